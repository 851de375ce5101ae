#include "events/worldEvents.hpp"
#include "company/chance.hpp"
#include "company/kinds.hpp"
#include "company/mainScript.hpp"
#include "company/states/messages.hpp"
#include "market/platformScript.hpp"
#include "text/textScript.hpp"
#include <algorithm>

namespace {

const Main<mainScript> mS_;

// Something that changes the market for some months. Whoever is concerned reads its field of Market.
struct WorldEvent {
    int Market::*months;
    int odds;                           // it comes in one of so many months
    int harder;                         // months that it can last longer with each step of difficulty
    const char *title, *text, *picture; // of its window
};
// In the order in which they are tried.
constexpr WorldEvent events[] = {
    {&Market::bankenkrise, 100, 1, "Banking crisis",
     "The banks have mislaid some money and would like yours. For some months interest on your credit is "
     "three times as high.",
     "Icons/bank_crisis"}, // credit is dearer
    {&Market::legenden, 100, 1, "Legends look for work",
     "Some of the great names of the trade are bored at home. For some months legendary developers apply "
     "more often. Tidy up your office.",
     "Icons/legends"}, // famous developers look for work
    {&Market::mitarbeitermangel, 100, 1, "Nobody wants a job",
     "All the talents are taken, on holiday or writing a novel. For some months no new applicants turn up.",
     "Icons/staff_shortage"}, // nobody looks for work
    {&Market::gameCrash, 150, 1, "Games market crash",
     "The shelves are full and the wallets are empty. For some months games sell only half as well. Keep "
     "your costs low and your nerves steady.",
     "Icons/game_crash"}, // games sell half as well
    {&Market::gameBoom, 100, -1, "Everybody plays",
     "Grandparents compare high scores and the postman asks for tips. For some months games sell fifty "
     "percent more copies. If you have one ready, now is the time.",
     "Icons/game_boom"}, // or half as well again
    {&Market::strom, 100, -1, "Electricity prices soar",
     "The power company has discovered your servers. For some months servers and online games cost twice as "
     "much to run.",
     "Icons/power"}, // servers cost twice as much
    {&Market::auftragsflaute, 100, -1, "Contracts dry up",
     "The phone is silent, and it isn't even broken. For some months no new contracts are on offer.",
     "Icons/contract_lull"}, // there are no new contracts
    {&Market::konsoleProdCosts, 100, -1, "Parts become scarce",
     "A ship full of chips is stuck somewhere. For some months every console costs 100 dollars more to "
     "build.",
     "Icons/console_costs"}, // consoles are dearer to build
};

// Electricity matters to nobody who has no servers.
bool CanHappen(const WorldEvent& event, const mainScript& company) {
    return event.months != &Market::strom ||
           (company.freischaltungRoomServerRaum && company.forschung_FeaturesExist[Feature::online]);
}

void ChangeConsoleCosts(int amount) {
    for (platformScript& platform : world().all<platformScript>())
        platform.AddZufallProduktionskosten(amount);
}

} // namespace

void UpdateZufall() {
    if (mS_->keinZufall) return;

    // One at a time, and a month in between.
    for (const WorldEvent& event : events) {
        int& months = *mS_.*event.months;
        if (months <= 0) continue;
        if (--months == 0 && event.months == &Market::konsoleProdCosts)
            ChangeConsoleCosts(-platformScript::scarceParts);
        return;
    }

    const auto started = std::ranges::find_if(
        events, [](const WorldEvent& event) { return CanHappen(event, *mS_) && Rnd(0, event.odds) == 1; });
    if (started == std::end(events)) return;
    *mS_.*started->months = Rnd(3, 12 + started->harder * mS_->schwierigkeit);
    if (started->months == &Market::konsoleProdCosts) ChangeConsoleCosts(platformScript::scarceParts);

    if (mS_->menuState != MenuState::none) return;
    mS_->menuState = MenuState::worldEvent;
    mS_->eventTitle = Caption(started->title);
    mS_->eventString = Caption(started->text);
    mS_->eventPic = Picture(started->picture);
}
