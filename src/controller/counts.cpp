/*
 * Derives figures from what stands in the world: capacities, games per platform, consoles sold,
 * the quality of the office. They are counted from the start instead of being kept up to date
 * piece by piece, so a repeated call does no harm. Furniture is the exception: RenderObjectGUI
 * runs in each frame and counts again just when the list of objects has changed. Moving walls and
 * leaving a platform stand here too.
 */
#include "building/objectScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "games/gameScript.hpp"
#include "market/platformScript.hpp"
#include "rooms/roomScript.hpp"
#include <algorithm>

void logicScript::CountAnew() {
    for (roomScript& room : Rooms())
        room.CountCapacities();
    UpdateMarketshares();
    CalcKonkurrenz();
    Main<monatsScript> books;
    books->Kreditlimit();
    books->CalcAmountAuftraege();
}

void logicScript::UpdateMarketshares() {
    for (platformScript& platform : world().all<platformScript>())
        platform.GetMarketshare();
}

void logicScript::LeavePlatform(int id) {
    for (gameScript& game : world().all<gameScript>()) {
        // Without this, a game whose slots are all empty would be given the PC below although it
        // never was on this platform.
        if (!std::ranges::count(game.platform, id)) continue;
        std::ranges::replace(game.platform, id, -1);
        // A game must keep a platform: if all slots are -1 now, the first becomes PC. Otherwise
        // the gap stays where it was, so 3, 7 without 3 is -1, 7, and readers have to skip -1 in
        // any slot.
        if (std::ranges::max(game.platform) == -1) game.platform[0] = platformScript::PC;
    }
}

int64_t logicScript::HowManyConsoles(const gameScript& game) const {
    int64_t units = 0;
    int found = 0;
    // It goes through the platforms and not the slots, so an ID that stands in two slots is added
    // once.
    for (const platformScript& platform : world().all<platformScript>()) {
        if (std::find(game.platform.begin(), game.platform.end(), platform.ID) == game.platform.end())
            continue;
        units += platform.verkauftInsgesamt;
        if (++found == 4) break;
    }
    return units;
}

void logicScript::UpdateGamesForPlatforms() {
    // All counters go to 0 before the first game is added, since AddGameToPlatform only counts up.
    for (platformScript& platform : world().all<platformScript>())
        platform.games = 0;
    for (const gameScript& game : world().all<gameScript>()) {
        if (!game.veroeffentlicht) continue;
        for (int id : game.platform)
            if (id != -1) AddGameToPlatform(id);
    }
}

// A console in development counts its games once it is on the market.
void logicScript::AddGameToPlatform(int id) {
    const Ref<platformScript> platform = world().find<platformScript>(id);
    if (platform && (platform->complete || !platform->player)) ++platform->games;
}

void logicScript::AddHistory(std::string_view text) {
    mS_->historyArray.push_back(mS_->GetDatum(mS_->jahr, mS_->monat, mS_->woche) + ": " + std::string(text));
}

// Doors stay, so that they can still be seen and moved.
void logicScript::SetWallTransparent(bool show) {
    // The height is multiplied by the wall's own scale, so a wall of scale 2 sinks by 3.6.
    const float height = show ? 0 : -1.8f; // just below the floor
    auto move = [height](Object& wall) {
        wall.place({wall.position().x, height * wall.scale().y, wall.position().z});
    };
    for (Object& wall : world().tagged("Wall"))
        if (wall.root().tag() == Name(roomScript::tag)) move(wall);
    for (Object& hidden : world().tagged("Hide"))
        move(hidden);
}

// Furniture makes the office better and healthier.
void logicScript::CountFurniture() {
    // Keeps the list that the totals belong to; RenderObjectGUI compares it with the current one.
    counted_ = world().all<objectScript>();
    mS_->roomQualitaet = mS_->amountArztSchrank = 0;
    machines_.clear();
    for (objectScript& object : *counted_) {
        mS_->roomQualitaet += object.quality;
        mS_->amountArztSchrank += object.isArzt;
        if (object.isArcade || object.isProduktion) machines_.emplace_back(object);
    }
}

// Machines that the player can see are heard.
void logicScript::RenderObjectGUI() {
    if (counted_ != world().all<objectScript>()) CountFurniture();
    bool arcade = false, production = false;
    for (const Ref<objectScript>& machine : machines_) {
        // The loop goes on after both sounds are found, because RenderGUI has to run for each
        // machine. A reference may be empty by now.
        if (!machine || !machine->RenderGUI()) continue;
        arcade |= machine->isArcade;
        production |= machine->isProduktion;
    }
    arcade ? arcades_.keep("SoundArcade", mS_->volumeObjects) : arcades_.stop();
    production ? presses_.keep("SoundProduktion", mS_->volumeObjects) : presses_.stop();
}
