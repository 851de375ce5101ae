#include "robot/manager.hpp"
#include "building/construction.hpp"
#include "business/campaigns.hpp"
#include "business/immobilienScript.hpp"
#include "company/states/consoles.hpp"
#include "company/states/office.hpp"
#include "company/states/release.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "development/studios.hpp"
#include "games/gameTask.hpp"
#include "games/series.hpp"
#include "market/consoleDesign.hpp"
#include "research/engineScript.hpp"
#include "research/research.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "staff/characterScript.hpp"
#include "staff/freePersonalScript.hpp"
#include <set>

namespace {

namespace M = MenuState;
using U = Unlocks;
using namespace RoomType;

struct Bankrupt {}; // ends whatever the manager is doing

// The rooms that a manager wants, the most urgent first.
constexpr struct Wish {
    int typ;
    bool Unlocks::*unlocked;
    const char* trade; // of its staff
    float share;       // of the size of the development team
} wishes[] = {
    {development, nullptr, "DESIGN", 1},
    {qualityAssurance, &U::freischaltungRoomAlphaTesting, "PROGRAMM", 0.4f},
    {research, &U::freischaltungRoomForschung, "DESIGN", 0.4f},
    {toilet, &U::freischaltungRoomAufenthaltsraum, nullptr, 0},
    {grafik, &U::freischaltungRoomGrafik, "GRAFIK", 0.25f},
    {sound, &U::freischaltungRoomSound, "SOUND", 0.2f},
    {marketing, &U::freischaltungRoomMarketing, "BUERO", 0.2f},
    {breakRoom, &U::freischaltungRoomAufenthaltsraum, nullptr, 0},
    {console, &U::freischaltungRoomConsole, "PROGRAMM", 0.25f},
};

constexpr int smallLoan = 100'000; // the least that it goes to the bank for
constexpr int roomPrice = 60'000;  // of a small one with all that stands in it
constexpr int teamByProperty[immobilienScript::count] = {3, 4, 6, 6, 8, 10, 10, 12, 12, 14, 16, 16};

Ref<roomScript> Room(int typ) {
    for (roomScript& room : Rooms())
        if (room.typ == typ) return room;
    return nullptr;
}

int Workers(const roomScript& room) {
    const auto staff = world().all<characterScript>();
    return int(std::count_if(staff.begin(), staff.end(),
                             [&](const characterScript& one) { return one.roomID == room.ID; }));
}

// It is there, has people and nothing to do.
Ref<roomScript> Idle(int typ) {
    const Ref<roomScript> room = Room(typ);
    return room && !room->IsOnWork() && Workers(*room) > 0 ? room : nullptr;
}

// How far its opposite corners lie apart, for the furnishing to put in so many workplaces.
glm::ivec2 ExtentFor(int typ, int desks) {
    if (desks == 0) return {3, 3};
    if (typ == sound) return {4 * desks, 4};
    if (typ == grafik) return {3 * desks, 4};
    return desks > 4 ? glm::ivec2(desks + desks % 2, 7) : glm::ivec2(std::max(2 * desks, 3), 4);
}

// Whether people still get everywhere with a room here.
bool KeepsHallWhole(const Cells& site) {
    constexpr auto before = [](glm::ivec2 a, glm::ivec2 b) {
        return std::tie(a.x, a.y) < std::tie(b.x, b.y);
    };
    std::set<glm::ivec2, decltype(before)> hall;
    Main<floorPlan> plan;
    plan->bounds.each([&](glm::ivec2 cell) {
        if (plan->at(cell).floor && plan->at(cell).roomID == 0 && !site.holds(cell)) hall.insert(cell);
    });
    std::vector<glm::ivec2> reached;
    if (!hall.empty()) reached.push_back(hall.extract(hall.begin()).value());
    while (!reached.empty()) {
        const glm::ivec2 cell = reached.back();
        reached.pop_back();
        for (glm::ivec2 step : floorPlan::towards)
            if (hall.erase(cell + step)) reached.push_back(cell + step);
    }
    return hall.empty();
}

// With its door where the robot puts it, and a corridor all round it. Where there is no room for that, it may
// lean on others behind it, which don't hide its floor.
std::optional<Cells> FindSite(int typ, glm::ivec2 extent) {
    std::optional<Cells> found, leaning;
    Main<floorPlan> plan;
    const auto inHall = [&](const Cells& cells) {
        bool free = true;
        cells.each([&](glm::ivec2 cell) { free &= plan->at(cell).floor && plan->at(cell).roomID == 0; });
        return free;
    };
    plan->bounds.each([&](glm::ivec2 corner) {
        const Cells site{corner, corner + extent};
        if (found || !CanBuild(typ, site) || !TakesDoor(site, {corner.x + 1, corner.y})) return;
        if (inHall(site.grown(1)))
            found = site;
        else if (!leaning && typ != development && inHall({site.low - 1, site.high}) && KeepsHallWhole(site))
            leaning = site;
    });
    return found ? found : leaning;
}

int64_t MonthlyCosts() {
    Main<immobilienScript> properties;
    int64_t sum = properties->GetImmobilienMonatskosten(properties->GetImmoNum());
    for (const characterScript& one : world().all<characterScript>())
        sum += one.gehalt;
    return sum;
}

// All that it could pay today, with what the bank would still lend.
int64_t Liquid() {
    Main<mainScript> mS_;
    return mS_->money + mS_->kreditLimit - mS_->kredit;
}

// Of the last games that have left the shops.
int64_t UsualIncome() {
    int64_t usual = 0;
    for (const gameScript& game : world().all<gameScript>())
        if (game.playerGame && game.verkaufEnde) usual = (2 * usual + game.income) / 3;
    return usual;
}

// What a game costs with all that the company can put into it, or with nothing that could be left out.
int64_t GamePrice(const platformScript* platform, int size, bool plain) {
    Main<mainScript> mS_;
    int64_t price =
        (mS_->devKostenTyp[GameType::retail] + mS_->devKostenSize[size_t(size)]) * (mS_->schwierigkeit + 1) +
        (platform ? platform->devKosten : 0);
    const engineScript& engine = RichestEngine();
    for (int feature = 0; feature < Feature::count; ++feature)
        if (plain ? feature == Feature::basicGrafik || feature == Feature::basicSound
                  : bool(engine.features[feature]))
            price += mS_->featuresCosts[feature];
    return price;
}

// One for the PC.
int64_t SmallGame(bool plain) {
    const Ref<platformScript> pc = world().find<platformScript>(platformScript::PC);
    return GamePrice(pc.get(), SizeClass::B, plain);
}

// What a game may be expected to bring; before the first success, what it costs is the only measure.
int64_t Prospects(const gameScript& game) {
    return std::max(UsualIncome(), 2 * int64_t(game.devKosten));
}

// The score of the last one that came out, own or to order.
float LastScore() {
    const gameScript* last = nullptr;
    for (const gameScript& game : world().all<gameScript>())
        if ((game.playerGame || game.auftrag) && game.veroeffentlicht && game.wertungGesamt > 0 &&
            (!last || game.wochenSeitVeroeffentlichung < last->wochenSeitVeroeffentlichung))
            last = &game;
    return last ? last->wertungGesamt : 100;
}

// Of the games of the last two years, by the year. A young company is judged by the time that it has sold
// any.
int64_t YearsIncome() {
    constexpr int year = 48; // weeks
    int64_t sum = 0;
    int weeks = year / 2; // the first ones say little
    for (const gameScript& game : world().all<gameScript>()) {
        if (!game.playerGame || !game.veroeffentlicht || game.wochenSeitVeroeffentlichung >= 2 * year)
            continue;
        sum += game.income;
        weeks = std::max(weeks, game.wochenSeitVeroeffentlichung);
    }
    return sum * year / weeks;
}

} // namespace

void Manager::Settle() {
    Build();
    Staff();
}

bool Manager::PlayWeek() try {
    for (auto chore : {&Manager::Bank, &Manager::Move, &Manager::Build, &Manager::Staff, &Manager::Develop,
                       &Manager::Research, &Manager::MakeConsole}) {
        if (mS_->menuState != M::none) Calm();
        (this->*chore)();
    }
    constexpr int mostFrames = 1000;
    const int week = mS_->woche;
    for (int frames = 0; mS_->woche == week; ++frames) {
        if (frames == mostFrames) throw std::runtime_error("the calendar stands still");
        mS_->gameSpeedOrg = 4;
        player_.frame(World::longestFrame);
        Answer();
    }
    return true;
} catch (const Bankrupt&) {
    return false;
}

void Manager::Answer() {
    if (mS_->menuState == M::consoleFinished) {
        player_.frame();
        player_.pressAll({"JA", "JA"});
    } else if (mS_->menuState == M::bankrupt) {
        player_.frame();
        player_.press("KREDIT");
        if (mS_->kredit < mS_->kreditLimit) player_.pressIn("Borrow", "Everything");
        player_.press("CANCEL");
        if (mS_->money < Ledger::bankruptcy) throw Bankrupt{};
    } else {
        player_.closeDialog();
    }
}

// Before it does anything: stops the calendar, lets the last work points arrive, and reads all news.
void Manager::Calm() {
    constexpr int quietFrames = 25, mostFrames = 600; // the points of one feature take two seconds
    mS_->gameSpeedOrg = 0;
    for (int quiet = 0, frames = 0; quiet < quietFrames; ++quiet) {
        if (++frames == mostFrames)
            throw std::runtime_error("no way out of " + std::string(MenuState::NameOf(mS_->menuState)));
        player_.frame(World::longestFrame);
        if (mS_->menuState != M::none) quiet = 0;
        Answer();
    }
}

int64_t Manager::Savings() const {
    return careless_ ? mS_->money : mS_->money - mS_->kredit - 9 * MonthlyCosts();
}

int64_t Manager::Spare() const {
    return Savings() + (careless_ ? 0 : std::max(seedCredit_, mS_->kreditLimit / 2));
}

// ---- The studio

// Interest is dear: it borrows only for what it is about to buy, and pays back what it doesn't need.
void Manager::Bank() {
    if (mS_->gameNummer == 0 && (mS_->jahr > 1 || gifted_)) seedCredit_ = mS_->kreditLimit / 5 * 3;
    const int64_t cushion = 30'000 + seedCredit_ / 50 + 3 * MonthlyCosts();
    const int64_t surplus = mS_->money - cushion;
    if (mS_->kredit > 0 && surplus > std::min(mS_->kredit, smallLoan)) Transfer("Repay", surplus);
}

void Manager::Raise(int64_t cash) {
    if (mS_->money < cash && mS_->kredit < mS_->kreditLimit)
        Transfer("Borrow", cash - mS_->money + smallLoan);
}

// At one of the bank's counters, in its steps, and never more than this.
void Manager::Transfer(const std::string& counter, int64_t amount) {
    constexpr std::pair<const char*, int> steps[] = {{"$1,000,000", 1'000'000}, {"$100,000", smallLoan}};
    Calm();
    const int64_t most = counter == "Repay" ? mS_->kredit : mS_->kreditLimit - mS_->kredit;
    if (most <= 0) return;
    player_.press("BANK");
    if (amount >= most)
        player_.pressIn(counter, "Everything");
    else
        for (const auto& [button, step] : steps)
            for (; amount >= step; amount -= step)
                player_.pressIn(counter, button);
    player_.press("CANCEL");
}

// At the start or between two games, and into the largest building that costs no more than a quarter of what
// it can spare, or half of it if there is no room left.
void Manager::Move() {
    const bool founding = !Room(development) && mS_->gameNummer == 0;
    if (!(founding || Idle(development)) || (Room(console) && Room(console)->IsOnWork())) return;
    Main<immobilienScript> properties;
    const int64_t most = founding ? (Savings() + seedCredit_) / 8 : Savings() / (cramped_ ? 2 : 4);
    int best = properties->GetImmoNum();
    while (best + 1 < immobilienScript::count && properties->GetImmobilienpreis(best + 1) <= most)
        ++best;
    if (best - properties->GetImmoNum() < (cramped_ ? 1 : 2)) return;
    Raise(properties->GetImmobilienpreis(best));
    Calm();
    MoveTo(player_, best);
    cramped_ = false;
}

// Beside the developers only those whose wages its games would pay.
void Manager::Build() {
    const int team = teamByProperty[Main<immobilienScript>()->GetImmoNum()] * (careless_ ? 3 : 1);
    const bool carriesMore = careless_ || seedCredit_ > 0 || YearsIncome() > 24 * MonthlyCosts();
    for (const Wish& wish : wishes) {
        if (Room(wish.typ) || (wish.unlocked && !(*mS_.*wish.unlocked))) continue;
        if (careless_ && wish.typ == qualityAssurance) continue;
        if (wish.typ == console && Savings() < 5'000'000) continue;
        if (wish.typ != development &&
            (cramped_ || !carriesMore || (seedCredit_ > 0 ? Spare() : Savings()) < roomPrice))
            return;
        cramped_ |= !BuildOne(wish.typ, int(std::ceil(float(team) * wish.share)));
    }
}

// Smaller than it was meant, if it doesn't fit otherwise.
bool Manager::BuildOne(int typ, int desks) {
    for (const int least = std::min(desks, 1); desks >= least; --desks)
        if (const auto site = FindSite(typ, ExtentFor(typ, desks))) {
            // The first room is paid from what there is.
            if (seedCredit_ > 0 || mS_->gameNummer > 0)
                Raise(seedCredit_ > 0 ? 50'000 * (desks + 1) : std::max(roomPrice, 10'000 * (desks + 1)));
            Calm();
            BuildRoom(player_, typ, *site, Spare() > 3'000'000 ? 2 : 0);
            return true;
        }
    return false;
}

// One person a week: whoever has no room gets one, or somebody new is hired.
void Manager::Staff() {
    const Wish* emptiest = nullptr;
    const auto filled = [](const Wish& wish) { return float(Workers(*Room(wish.typ))) / wish.share; };
    for (const Wish& wish : wishes)
        if (const Ref<roomScript> room = Room(wish.typ);
            room && wish.trade && Workers(*room) < room->CountDesks())
            if (!emptiest || filled(wish) < filled(*emptiest)) emptiest = &wish;
    if (!emptiest) return;

    const roomScript& room = *Room(emptiest->typ);
    for (characterScript& one : world().all<characterScript>())
        if (!one.rS_ || one.rS_->typ == office) {
            Calm();
            return Carry(player_, one, room);
        }
    if (world().all<freePersonalScript>().size() == 0) return;
    constexpr int enough = 3;
    const bool needed = Workers(room) == 0 || (room.typ == development && Workers(room) < enough);
    const bool carried = needed || seedCredit_ > 0 || 36 * MonthlyCosts() < YearsIncome();
    if (!careless_ && (!carried || Spare() < 3 * MonthlyCosts() + 20'000)) return;
    Calm();
    constexpr const char* team[] = {"DESIGN", "PROGRAMM", "GRAFIK", "SOUND"};
    Hire(player_, room, room.typ == development ? team[Workers(room) % 4] : emptiest->trade);
}

// ---- The work

// A studio that starts late learns its trade on small games: they open the dev kits and tell what the
// genre wants, and cost little when they fail.
bool Manager::Practising() const {
    constexpr int practiceGames = 5;
    return seedCredit_ > 0 && !careless_ && !gifted_ && mS_->gameNummer < practiceGames;
}

int64_t Manager::Budget() const {
    const int64_t plainest = SmallGame(true);
    if (Practising()) return plainest + 60'000;
    const int64_t credit = mS_->kreditLimit - mS_->kredit;
    const int64_t least = std::max(plainest + 40'000, std::min(credit / 3, SmallGame(false)));
    return std::max({mS_->money * 2 / 3, std::min(credit / 3, UsualIncome() + seedCredit_), least});
}

void Manager::Develop() {
    constexpr int mostPolishing = 8;
    const Ref<roomScript> room = Room(development);
    if (!room) return;
    if (Idle(development)) {
        if (TakeWork(*room)) return;
        Shop();
        const int64_t budget = Budget();
        Raise(budget);
        Calm();
        if (!TakeOrder(*room) && !ContinueSeries(*room)) ChooseOption(player_, *room, "Game");
        designer_.Start(std::min(budget, mS_->money));
    }
    const Ref<gameScript> game = room->JobAs<gameScript>();
    if (!careless_) Test(game.get());
    if (game && !game->auftrag) {
        Improve(*game);
        Advertise(*game);
    }
    if (!room->IsGameWaiting()) return;

    const bool polished = std::ranges::none_of(
        studios, [&](const Studio& studio) { return GameTask::AnyFor(studio.job, game->ID); });
    if ((!polished || game->CheckBugfixing()) && ++polishing_ < mostPolishing) return;
    polishing_ = 0;
    Calm();
    PressOver(player_, *room, "Release");
    player_.press("JA");
    if (mS_->menuState == M::releaseHub) player_.pressAll({"PUBLISHER", "#0"});
}

// Whoever owes money works for others first, as long as there is anything to do.
bool Manager::TakeWork(const roomScript& room) {
    bool offered = false;
    for (const auftragScript& job : world().all<auftragScript>())
        offered |= job.IsOffer();
    if (careless_ || mS_->kredit == 0 || !offered) return false;
    Calm();
    ChooseOption(player_, room, "Auftragsarbeit");
    player_.pressAll({"NORMAL", "#0", "JA"});
    return true;
}

// A game to order, if the money is short and one looks easy and leaves enough. That leaves the wizard open.
bool Manager::TakeOrder(const roomScript& room) {
    if (careless_ || Savings() > 250'000) return false;
    const int easyScore = int(LastScore()) - 10;
    const auftragsspielScript* best = nullptr;
    int64_t most = 0;
    for (const auftragsspielScript& offer : world().all<auftragsspielScript>()) {
        const Ref<platformScript> platform = world().find<platformScript>(offer.platform);
        if (!platform || !platform->imBesitz || offer.typ != GameType::retail) continue;
        if (offer.bewertung > easyScore || offer.size > SizeClass::Bplus) continue;
        const int64_t left = offer.gehalt - GamePrice(platform.get(), offer.size, false);
        if (offer.gehalt <= UsualIncome() / 2 || left < offer.gehalt / 3 || left <= most) continue;
        best = &offer;
        most = left;
    }
    if (!best) return false;
    ChooseOption(player_, room, "Auftragsarbeit");
    player_.pressAll({"GAME", best->gameName, "JA"});
    return true;
}

// The next part of what the press has liked most, whose fans are waiting. That leaves the wizard open, too.
bool Manager::ContinueSeries(const roomScript& room) {
    if (!gifted_ || !mS_->freischaltungNachfolger) return false;
    const gameScript* liked = nullptr;
    for (const gameScript& game : world().all<gameScript>())
        if (MayHaveSequel(game) && (!liked || game.wertungGesamt >= liked->wertungGesamt)) liked = &game;
    if (!liked || SequelHype(*liked) < 6'000) return false;
    ChooseOption(player_, room, "Nachfolger");
    player_.press("NACHFOLGER");
    PressGame(player_, *liked);
    return true;
}

// The dearest campaign that a game is worth and that still raises its hype.
void Manager::Advertise(const gameScript& game) {
    const Ref<roomScript> room = Idle(marketing);
    if (!room || game.fertig) return;
    const int64_t left =
        std::min((seedCredit_ ? Liquid() : Spare()) / 4, Prospects(game) / 4 - game.ausgaben_marketing);
    int kind = campaignKinds - 1;
    while (kind >= 0 && Main<marketingScript>()->marketing_preis[kind] > left / 2)
        --kind;
    if (kind < 0 || game.marketing > marketingScript::HypeCap(kind) * 0.8f) return;
    Raise(Main<marketingScript>()->marketing_preis[kind]);
    Calm();
    if (room->IsOnWork() || game.fertig) return;
    ChooseOption(player_, *room, "Marketing");
    player_.pressAll({"GAMES", "TARGET"});
    PressGame(player_, game);
    player_.pressRow(size_t(kind));
}

// A newer engine, and the dev kits of the platforms that matter.
void Manager::Shop() {
    const roomScript& office = *world().find<roomScript>(roomScript::bossOffice);
    int features = 0;
    const engineScript* better = nullptr;
    for (const bool owned : {true, false})
        for (const engineScript& engine : world().all<engineScript>()) {
            if (engine.imBesitz != owned || engine.AmountFeatures() <= features) continue;
            if (!owned && engine.preis > std::max(Spare(), mS_->money / 2) / 3) continue;
            features = engine.AmountFeatures();
            if (!owned) better = &engine;
        }
    if (better && !Practising()) {
        Raise(better->preis);
        Calm();
        ChooseOption(player_, office, "Engine");
        player_.pressAll({better->engineName, "BUY", "CANCEL"});
    }
    for (const platformScript& platform : world().all<platformScript>()) {
        if (!mS_->freischaltungDevKits || Practising() || platform.imBesitz || platform.removed) continue;
        if (platform.marketshare < 7 || platform.devKitPreis > Spare() / 2) continue;
        if (platform.devKosten > Budget() / 2) continue; // no game of it would be made for this one
        Raise(platform.devKitPreis);
        Calm();
        ChooseOption(player_, office, "DevKit");
        player_.pressAll({platform.platformName, "JA", "CANCEL"});
    }
}

void Manager::Improve(const gameScript& game) {
    constexpr std::pair<int, const char*> rooms[] = {
        {qualityAssurance, "Gameplay"}, {sound, "Sound"}, {grafik, "Grafik"}};
    for (size_t i = 0; i < std::size(rooms); ++i) {
        const Ref<roomScript> room = Idle(rooms[i].first);
        if (!room || game.fertig) continue;
        const Studio& studio = studios[i];
        std::vector<std::string> presses;
        const int64_t most = std::min(Liquid() / 4, Prospects(game) / 10);
        int64_t price = 0;
        for (int slot = 0; slot < Studio::slots; ++slot)
            if (!(game.*studio.done)[slot] && studio.Researched(slot) && studio.Suits(game, slot) &&
                price + studio.Price(slot) < most) {
                price += studio.Price(slot);
                presses.push_back("#" + std::to_string(slot));
            }
        if (presses.empty() || std::ranges::count(game.*studio.done, true) > 0) continue;
        Raise(price);
        Calm();
        if (room->IsOnWork() || game.fertig) continue; // it was only between two steps
        ChooseOption(player_, *room, rooms[i].second);
        player_.pressAll(presses);
        player_.press("JA");
    }
}

// Bugs are hunted towards the end of a game. Before that there is time for a report on the last one.
void Manager::Test(const gameScript* game) {
    const Ref<roomScript> room = Idle(qualityAssurance);
    if (!room) return;
    const gameScript* last = nullptr;
    for (const gameScript& old : world().all<gameScript>())
        if (old.playerGame && old.veroeffentlicht && old.review) last = &old;
    const bool hunt = game && game->GetFortschritt() > 60 && game->pointsBugs > 10;
    if (!hunt && (!last || last->hasSpielbericht)) return;
    Calm();
    if (room->IsOnWork() || (!hunt && last->hasSpielbericht)) return; // the last job was only just ending
    ChooseOption(player_, *room, hunt ? "Bugs" : "Spielbericht");
    if (!hunt) player_.press("CREATE");
    PressGame(player_, hunt ? *game : *last);
}

// The cheapest first, though what makes games bigger and better seems cheaper to it than the rest.
void Manager::Research() {
    constexpr struct {
        const char* option;
        int reluctance;
    } kinds[ResearchKind::count] = {
        {"Feature", 4}, {"Genre", 2}, {"Thema", 4}, {"Sonstiges", 1}, {"Konsole", 3}};
    constexpr int enoughTopics = 12;
    const Ref<roomScript> room = Idle(research);
    if (!room) return;
    std::optional<ResearchItem> next;
    const auto weight = [&](const ResearchItem& item) {
        return int64_t(item.Price()) * kinds[item.typ].reluctance;
    };
    for (int typ = 0; typ < ResearchKind::count; ++typ) {
        if (typ == ResearchKind::topic && std::ranges::count(mS_->forschung_themen, 1) >= enoughTopics)
            continue;
        if (typ == ResearchKind::consolePart && !Room(console)) continue;
        // On credit it only finds out what its next game is better for; features come with the engine.
        const bool pays = typ == ResearchKind::misc || typ == ResearchKind::topic ||
                          (typ == ResearchKind::genre && !mS_->freischaltungUntergenre);
        const int64_t means = pays ? Spare() : Savings();
        for (const ResearchItem& item : OpenResearch(typ))
            if (!item.locked && item.Price() < (means - 100'000) / 6 &&
                (!next || weight(item) < weight(*next)))
                next = item;
    }
    if (!next) return;
    Raise(next->Price());
    Calm();
    ChooseOption(player_, *room, kinds[next->typ].option);
    player_.press(next->Name());
}

void Manager::MakeConsole() {
    const Ref<roomScript> room = Idle(console);
    if (!room || OnMarket(false) != -1 || Savings() < 20'000'000) return;
    if (std::ranges::any_of(consoleSlots,
                            [](const ConsoleSlot& slot) { return slot.Choices(false).empty(); }))
        return;
    Calm();
    ChooseOption(player_, *room, "NeueKonsole");
    player_.pressAll({"KONSOLE", "JA"});
}
