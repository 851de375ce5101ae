#include "company/chance.hpp"
#include "company/kinds.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "company/states/messages.hpp"
#include "market/platformScript.hpp"
#include "text/textScript.hpp"
#include <algorithm>

namespace {

// Something that changes the market for some months. Whoever is concerned reads its field of Market.
struct WorldEvent {
    int Market::*months;
    int odds;                 // it comes in one of so many months
    int harder;               // months that it can last longer with each step of difficulty
    int title, text, picture; // of its window
};
// In the order in which they are tried.
constexpr WorldEvent events[] = {
    {&Market::bankenkrise, 100, 1, 695, 696, 30},       // credit is dearer
    {&Market::legenden, 100, 1, 686, 687, 20},          // famous developers look for work
    {&Market::mitarbeitermangel, 100, 1, 684, 685, 17}, // nobody looks for work
    {&Market::gameCrash, 150, 1, 615, 616, 10},         // games sell half as well
    {&Market::gameBoom, 100, -1, 623, 624, 12},         // or half as well again
    {&Market::strom, 100, -1, 653, 654, 13},            // servers cost twice as much
    {&Market::auftragsflaute, 100, -1, 655, 656, 14},   // there are no new contracts
    {&Market::konsoleProdCosts, 100, -1, 679, 680, 15}, // consoles are dearer to build
};

constexpr int dearerConsoles = 100; // dollars for each, as long as parts are scarce

// Electricity matters to nobody who has no servers.
bool CanHappen(const WorldEvent& event, const mainScript& company) {
    return event.months != &Market::strom ||
           (company.freischaltungRoomServerRaum && company.forschung_FeaturesExist[Feature::online]);
}

void ChangeConsoleCosts(const logicScript& logic, int amount) {
    for (platformScript& platform : logic.scriptPlatforms)
        platform.AddZufallProduktionskosten(amount);
}

} // namespace

void monatsScript::UpdateZufall() {
    if (mS_->keinZufall) return;

    // One at a time, and a month in between.
    for (const WorldEvent& event : events) {
        int& months = *mS_.*event.months;
        if (months <= 0) continue;
        if (--months == 0 && event.months == &Market::konsoleProdCosts)
            ChangeConsoleCosts(*lS_, -dearerConsoles);
        return;
    }

    const auto started = std::ranges::find_if(events, [this](const WorldEvent& event) {
        return CanHappen(event, *mS_) && Rnd(0, event.odds) == 1;
    });
    if (started == std::end(events)) return;
    *mS_.*started->months = Rnd(3, 12 + started->harder * mS_->schwierigkeit);
    if (started->months == &Market::konsoleProdCosts) ChangeConsoleCosts(*lS_, dearerConsoles);

    if (mS_->menuState != MenuState::none) return;
    mS_->menuState = MenuState::worldEvent;
    mS_->eventTitle = tS_->text[started->title];
    mS_->eventString = tS_->text[started->text];
    mS_->eventPic = mS_->bmpSprites[started->picture];
}
