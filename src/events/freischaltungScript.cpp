/*
 * Measures how far the studio has got and opens what it has earned. CheckFreischaltung() has
 * ProgressOf() gather the figures in one walk over the games, then compares them with the table of
 * unlocks. It opens the first closed entry whose figure suffices, and leaves any others for later
 * calls, so that the player hears of them one at a time.
 */
#include "events/freischaltungScript.hpp"
#include "business/immobilienScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "company/states/messages.hpp"
#include "games/gameScript.hpp"
#include "staff/characterScript.hpp"
#include "text/textScript.hpp"
#include <algorithm>

static const auto known = component<freischaltungScript>();

namespace {

// How far the studio has got, as far as unlocks ask for it.
struct Progress {
    // All figures are int64_t so that one type of member pointer in the table can reach each of
    // them. ProgressOf() names some in its initializer, which must keep the order of declaration.
    int64_t fans, people, cash;              // cash: without what the bank has lent
    int64_t released = 0, copies = 0;        // games, and copies of the best-selling one
    int64_t ownReleased = 0;                 // without those taken over from rivals
    int64_t score = 0;                       // of the best own game
    int64_t bugs = 0, sound = 0, grafik = 0; // the most points that an own game has
    int64_t features, genres;                // researched
    int64_t onlineGames, movies;             // researched: 1
    int64_t moved;                           // out of the first building: 1
    int64_t week;                            // on the calendar
};

// The order matters when several are due: the upper row opens first. With two own games released,
// the dev kits come before the second platform, though both need 2.
constexpr struct {
    bool Unlocks::*flag;
    int64_t Progress::*what;
    int64_t needed;
} unlocks[] = {
    {&Unlocks::freischaltungRoomSupport, &Progress::fans, 5'000},
    {&Unlocks::freischaltungRoomAufenthaltsraum, &Progress::people, 3},
    {&Unlocks::freischaltungRoomForschung, &Progress::released, 1},
    {&Unlocks::freischaltungKopierschutz, &Progress::copies, 10'000},
    {&Unlocks::freischaltungRoomAlphaTesting, &Progress::bugs, 50},
    {&Unlocks::freischaltungRoomSound, &Progress::sound, 200},
    {&Unlocks::freischaltungRoomGrafik, &Progress::grafik, 200},
    {&Unlocks::freischaltungNachfolger, &Progress::score, 70},
    {&Unlocks::freischaltungDevKits, &Progress::ownReleased, 2},
    {&Unlocks::freischaltungPlatform2, &Progress::ownReleased, 2},
    {&Unlocks::freischaltungPlatform3, &Progress::ownReleased, 5},
    {&Unlocks::freischaltungPlatform4, &Progress::ownReleased, 10},
    {&Unlocks::freischaltungEngine, &Progress::features, 3},
    {&Unlocks::freischaltungUntergenre, &Progress::genres, 4},
    {&Unlocks::freischaltungLizenz, &Progress::cash, 250'000},
    {&Unlocks::freischaltungRoomProduktion, &Progress::cash, 1'000'000},
    {&Unlocks::freischaltungRoomTraining, &Progress::moved, 1},
    {&Unlocks::freischaltungRoomMarketing, &Progress::week, WeekOf(3, 1, 2)},
    {&Unlocks::freischaltungRoomServerRaum, &Progress::onlineGames, 1},
    {&Unlocks::freischaltungRoomMotionCapturing, &Progress::movies, 1},
    {&Unlocks::freischaltungRoomConsole, &Progress::cash, 5'000'000},
};

int64_t Researched(const std::vector<int>& items) {
    return std::ranges::count_if(items, [](int state) { return state >= 1; });
}

// The figures not named here start at 0 and are raised in the loop, whose checks narrow step by
// step: the player's games, then those made here, then the released ones among them.
Progress ProgressOf(const mainScript& studio) {
    Progress now{.fans = studio.fans,
                 .people = int64_t(world().all<characterScript>().size()),
                 .cash = studio.money - studio.kredit,
                 .features = Researched(studio.forschung_Features),
                 .genres = Researched(studio.forschung_Genre),
                 .onlineGames = studio.forschung_Features[Feature::online],
                 .movies = studio.forschung_Genre[Genre::movie],
                 .moved = PropertyOf(world().scene()) != immobilienScript::garage,
                 .week = WeekOf(studio.jahr, studio.monat, studio.woche)};
    auto atLeast = [](int64_t& most, double one) { most = std::max(most, int64_t(one)); };
    for (const gameScript& game : world().all<gameScript>()) {
        if (!game.playerGame) continue;
        if (game.veroeffentlicht) {
            ++now.released;
            atLeast(now.copies, game.verkauftInsgesamt_Show);
        }
        if (!game.IsMadeHere()) continue;
        // These count during development too: an own game with 200 sound points opens the sound
        // room before it is released.
        atLeast(now.bugs, RoundEven(game.pointsBugs));
        atLeast(now.sound, RoundEven(game.pointsSound));
        atLeast(now.grafik, RoundEven(game.pointsGrafik));
        if (!game.veroeffentlicht) continue;
        ++now.ownReleased;
        // The score counts only once the game has a review.
        if (game.review) atLeast(now.score, game.wertungGesamt);
    }
    return now;
}
} // namespace

int freischaltungScript::GetFreischaltungen() const {
    return int(std::ranges::count_if(unlockFlags, [&](auto flag) { return (*mS_).*flag; }));
}

void freischaltungScript::CheckFreischaltung() {
    // With everything open, this spares the walk over all games in each frame. An open menu holds
    // back the next unlock until the player has closed it.
    if (mS_->menuState != MenuState::none || GetFreischaltungen() == int(unlockFlags.size())) return;
    const Progress now = ProgressOf(*mS_);
    for (auto [flag, what, needed] : unlocks) {
        // Nothing here closes a flag again, so cash that later falls below the mark takes nothing
        // away.
        if ((*mS_).*flag || now.*what < needed) continue;
        (*mS_).*flag = true;
        // The text goes by the flag's own index, not by its row in the table, so rows may be moved
        // freely.
        mS_->freischaltungString = tS_->freischaltung_Text[UnlockIndex(flag)];
        // Without a text no menu opens, and the next unlock may follow on the very next call.
        if (!mS_->freischaltungString.empty()) mS_->menuState = MenuState::unlocked;
        return mS_->PlaySound("SoundFreischaltung");
    }
}
