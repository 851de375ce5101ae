/*
 * Describes the tutorial as a table and finds what to point at for a step. tutorialGuide reads the
 * table through tutorialSteps to learn how far the studio has come, then passes the step and the
 * open dialog to TutorialTarget, which calls the row's own function or, in another dialog, mostly
 * WayOn. Facts and targets are worked out afresh from the game at each call, so progress isn't
 * remembered here. The target functions expect the dialog of their row to be open, as some follow
 * its parts untested.
 */
#include "hud/tutorialSteps.hpp"
#include "building/buildObjectScript.hpp"
#include "building/buildRoomScript.hpp"
#include "building/furnishing.hpp"
#include "company/mainScript.hpp"
#include "company/states/building.hpp"
#include "company/states/concept.hpp"
#include "company/states/messages.hpp"
#include "company/states/release.hpp"
#include "engine/ui/scroll.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameRules.hpp"
#include "games/gameScript.hpp"
#include "games/homeLanguage.hpp"
#include "games/newGameScript.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/roomButton.hpp"
#include "interface/listScript.hpp"
#include "interface/menuScript.hpp"
#include "interface/page.hpp"
#include "market/publisherScript.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "text/loadTextFiles.hpp"
#include "text/textScript.hpp"
#include <algorithm>

namespace {

using namespace MenuState;
using T = tutorialScript;
using Target = tutorialGuide::Target;

const Main<mainScript> mS_;

// ---- What the studio has

characterScript& Boss() {
    return *world().find<characterScript>(characterScript::player);
}

const roomScript& Office() {
    return *world().find<roomScript>(roomScript::bossOffice);
}

// The room that makes games. Of several, the one with the player's game, or else with people.
Ref<roomScript> Studio() {
    // Tuples compare from the left: (true, true, false), an own game that waits, beats (false,
    // true, true), one that doesn't but has people in its room.
    const auto worth = [](const roomScript& room) {
        const Ref<gameScript> game = room.JobAs<gameScript>();
        const bool own = game && game->Whose() == Owner::player;
        return std::tuple(own && room.IsGameWaiting(), own, room.amountWorkers > 0);
    };
    Ref<roomScript> studio;
    // Only a strictly better room replaces the one held, so among equals the first stays.
    for (roomScript& room : Rooms())
        if (room.placed && room.typ == RoomType::development && (!studio || worth(room) > worth(*studio)))
            studio = room;
    return studio;
}

template <class Fact> bool AnyOwnGame(Fact&& fact) {
    for (const gameScript& game : world().all<gameScript>())
        if (game.Whose() == Owner::player && fact(game)) return true;
    return false;
}

// Each also holds once nothing depends on it any more: a game that is made needs no desk, and one that is out
// no room.
bool Out() {
    return AnyOwnGame([](auto& game) { return game.veroeffentlicht; });
}
bool Made() {
    return AnyOwnGame([](auto& game) { return game.fertig; });
}
bool Room() {
    return Out() || Studio();
}
bool Desk() {
    return Made() || (Room() && Studio()->CountDesks() > 0);
}
// While the boss hangs on the pointer this is false even with others at work, so the tutorial
// stays with him until he is put down.
bool SomebodyAtWork() {
    return Made() || (Desk() && Studio()->amountWorkers > 0 && !Boss().grabbed);
}
bool Project() {
    return AnyOwnGame([](auto& game) { return game.startDevelopment; });
}
// An open review doesn't count yet, or else readReview would be over before anybody has read it.
bool Review() {
    return mS_->menuState != review && AnyOwnGame([](auto& game) { return game.review; });
}
// Keeps farewell open until the tutorial is closed, and gives StepAfter, which follows the first
// step that isn't done without a test, one to find.
bool Never() {
    return false;
}

// ---- Widgets

Widget* Part(std::string_view name) {
    menuScript* panel = PanelOf(mS_->menuState);
    // Null, where there is no such panel or part, makes a Target without a widget.
    return panel ? panel->Find(name) : nullptr;
}
Target Yes() {
    return {Part("JA")};
}
Target Cancel() {
    return {Part("CANCEL")};
}

// The first that can be chosen among those in view.
Widget* FirstRow(size_t from = 0, std::string_view name = "List", bool (*suits)(Widget& row) = nullptr) {
    const Widget* list = Part(name);
    if (!list) return nullptr;
    const auto& rows = list->object().get<listScript>()->rows->object().children();
    // Rows before `from` are passed over without a look. If it lies past the last row, or no row
    // passes, the result is null.
    for (size_t i = from; i < rows.size(); ++i)
        if (Widget* row = Widget::of(rows[i]); row->interactable() && (!suits || suits(*row))) return row;
    return nullptr;
}
Target FirstOffer() {
    return {FirstRow()};
}
Target Desks() {
    constexpr size_t place = 1; // after "All objects"
    return {FirstRow(place)};
}

Target OnHud(size_t position) {
    return {&Main<interfaceScript>()->interface_Objects[position]};
}
Target RoomsButton() {
    return OnHud(Hud::roomsButton);
}
Target FurnitureButton() {
    return OnHud(Hud::furnitureButton);
}
// Follow holds the speed at 0 in the steps before letTimeRun, so time has to be started by hand.
// Once it runs, there is nothing to point at.
Target Speed() {
    return mS_->gameSpeedOrg == 0 ? OnHud(Hud::speed3) : Target{};
}

// Goes by Studio(), so the button changes along with the room that counts as the studio.
Ref<roomButton> OverStudio() {
    for (const Object* child : mS_->CanvasRoomButtons_->object().children())
        if (const Ref<roomButton> over = child->get<roomButton>(); over && over->rS_ == Studio()) return over;
    return nullptr;
}

// ---- The building

Target Floor(glm::ivec2 cell) {
    // Both corners of Cells lie inside it, so the same cell twice is an area of one cell.
    return {nullptr, Cells{cell, cell}};
}
// Needs a studio: WayOn asks for one before it calls this.
Target InStudio() {
    return Floor(CellOf(Studio()->Centre()));
}

// How many of these places would be lost to something that stands here.
long Lost(const Cells& here, const std::vector<Cells>& places) {
    // Where `here` is itself in the list it counts too, which adds one to each candidate alike and
    // leaves their order as it is.
    return std::ranges::count_if(places, [&](const Cells& place) { return place.meets(here); });
}

std::vector<Cells> SitesForRooms() {
    std::vector<Cells> sites;
    Main<floorPlan>()->bounds.each([&](glm::ivec2 corner) {
        // `corner + 4` adds to both coordinates: corner (2, 3) gives (2, 3) to (6, 7), five by
        // five cells. The sites overlap, since each is a choice for one single room.
        if (const Cells site{corner, corner + 4}; CanBuild(RoomType::development, site))
            sites.push_back(site);
    });
    return sites;
}

// Where it leaves the most room for the next ones, and as far from the boss's office as that allows.
Target SiteForRoom() {
    const std::vector<Cells> sites = SitesForRooms();
    const glm::vec3 office = Office().Centre();
    // The smallest pair wins, so distance only decides between equal losses, and its minus sign
    // turns the farthest into the smallest. On open floor a site overlaps up to 81 sites, itself
    // included, but in a corner only 25, so corners are preferred. Of two that lose 25, the one 30
    // away gives (25, -30) and beats (25, -20).
    const auto site = std::ranges::min_element(sites, {}, [&](const Cells& one) {
        return std::pair(Lost(one, sites), -glm::distance(one.middle(), office));
    });
    return site == sites.end() ? Target{} : Target{nullptr, *site};
}

// Nothing can be built before a door.
Target SiteForDoor() {
    const std::optional<Cells>& drawn = Main<buildRoomScript>()->outline;
    if (!drawn) return {};
    const Cells& room = *drawn;
    std::vector<Cells> sites = SitesForRooms();
    // What the drawn room covers is lost wherever the door goes, so it mustn't weigh in the
    // choice.
    std::erase_if(sites, [&](const Cells& site) { return site.meets(room); });

    std::vector<glm::ivec2> doors;
    room.each([&](glm::ivec2 cell) {
        if (TakesDoor(room, cell)) doors.push_back(cell);
    });
    // The cell outside the door is lost for building, so the door goes where that cell spoils the
    // fewest sites. Among equals the one nearest to the middle of the room wins, which favours the
    // middle of a wall over its ends.
    const auto door = std::ranges::min_element(doors, {}, [&](glm::ivec2 cell) {
        const glm::ivec2 before = cell + room.outwards(cell);
        return std::pair(Lost({before, before}, sites), glm::distance(PlaceOf(cell), room.middle()));
    });
    return door == doors.end() ? Target{} : Floor(*door);
}

// Where the desk on the pointer fits as it is turned, and leaves the most room for others.
Target SiteForDesk() {
    const objectScript& desk = *Main<buildObjectScript>()->oS_;
    // Without the money no cell would help, so it shows the way out instead.
    if (mS_->money < desk.price) return Cancel();
    const glm::ivec2 own = CellOf(desk.object().position());
    // The covered cells are taken once, where the desk is now, and shifted for each cell of the
    // room. If the desk at (4, 4) covers (4, 4) to (5, 4), then cell (7, 9) shifts it by (3, 5),
    // to (7, 9) and (8, 9).
    const Cells under = Cells::Under(desk.Covers());
    std::vector<glm::ivec2> cells;
    std::vector<Cells> covered;
    CellsOf(*Studio()).each([&](glm::ivec2 cell) {
        if (!Fits(desk, cell - own)) return;
        // Both lists grow together: an index into `covered` has to mean the same position in
        // `cells`, which the return at the end relies on.
        cells.push_back(cell);
        covered.push_back({under.low + cell - own, under.high + cell - own});
    });
    if (cells.empty()) // a narrow room takes it only lengthways, and it turns only over the floor
        return desk.object().active() ? Target{Part("RIGHT")} : InStudio();
    // Each position is weighed against all that fit, so one at the edge tends to win over one that
    // breaks up the floor.
    const auto best =
        std::ranges::min_element(covered, {}, [&](const Cells& place) { return Lost(place, covered); });
    return Floor(cells[size_t(best - covered.begin())]);
}

// ---- The wizard

const gameScript& Concept() {
    return *Main<newGameScript>()->gS_;
}
bool TooDear() {
    return Concept().devKosten > mS_->money;
}

// A topic and a genre with which a first game can do well.
bool IsGoodStart(int topic, int genre) {
    return topic != mS_->trendThemaAnti && genre != mS_->trendGenreAnti &&
           Main<loadTextFiles>()->IsThemaPassend(topic, genre);
}
// Most rows are known by their label: its place in the text table is the number of the topic,
// genre, feature or publisher. The label therefore has to be the table's own text.
int Named(const TextTable& names, Widget& row) {
    return names.find(row.part("Name").text());
}
// For the rows of genres: each is tried with the topic that the game has already.
bool SuitsTopic(Widget& row) {
    return IsGoodStart(Concept().thema, Named(Main<textScript>()->genres, row));
}
bool SuitsAGenre(Widget& row) {
    // If the genre was chosen before the topic, it alone decides. Otherwise one genre that goes
    // with the topic is enough, among those with at least 1 in forschung_Genre.
    const int topic = Named(Main<textScript>()->themen, row), chosen = Concept().maingenre;
    if (chosen >= 0) return IsGoodStart(topic, chosen);
    for (int genre = 0; genre < Genre::count; ++genre)
        if (mS_->forschung_Genre[genre] >= 1 && IsGoodStart(topic, genre)) return true;
    return false;
}
bool SuitsGenre(Widget& row) {
    // Here the number is the row's place among its siblings, not its label, so the list has to
    // keep the order that the `unfit` numbers follow.
    const auto& groups = row.object().parent()->children();
    const int group = int(std::ranges::find(groups, &row.object()) - groups.begin());
    return !std::ranges::count(Main<gameRules>()->of(Concept().maingenre).unfit, group);
}

// If the player's own choice leaves nothing that suits, any will do.
Target Suitable(bool (*suits)(Widget& row)) {
    Widget* row = FirstRow(0, "List", suits);
    return {row ? row : Part("List")};
}

bool IsOnlineGame() {
    return Concept().typ != GameType::retail;
}
// The feature that it can't do without, which may lie further down in its list.
Target OnlineMode() {
    Widget* row = FirstRow(0, "Features 2", [](Widget& feature) {
        return Named(Main<textScript>()->features, feature) == Feature::online;
    });
    // With no such row to choose, it lets the player go on rather than point at nothing.
    if (!row) return Yes();
    Widget& list = *Widget::of(row->object().parent());
    const auto& rows = list.object().children();
    const auto above = std::ranges::find(rows, &row->object()) - rows.begin();
    // Moves the list only if the middle of the row is out of view. 1 is the top and 0 the end:
    // with 3 rows above it in a list of 13, the value is 1 - 3 / 12 = 0.75.
    if (!list.area().contains(row->area().middle()))
        Scroll::of(list)->value(1 - float(above) / float(rows.size() - 1));
    return {row};
}

// On each page whatever is still missing, and then its way on.

Target InIdea() {
    const gameScript& game = Concept();
    // If the chosen engine isn't ready for an online game, it is the type of the game that gets
    // pointed at, not the engine.
    const bool lacksEngine = IsOnlineGame() && !Main<newGameScript>()->IsEngineReadyForMMO(game.engine);
    // A negative number means not chosen yet, and the first gap in this order wins: with topic 3,
    // genre -1 and target group -1 it points at MAINGENRE.
    return {Part(game.thema < 0        ? "THEMA"
                 : game.maingenre < 0  ? "MAINGENRE"
                 : game.zielgruppe < 0 ? "ZIELGRUPPE"
                 : lacksEngine         ? "TYP"
                                       : "JA")};
}

// One platform in the first place is enough to go on.
Target InPlatforms() {
    return {Part(Concept().platform[0] < 0 ? "P1" : "JA")};
}

// Languages are what makes a first game too dear.
Target InFocus() {
    const auto& weights = Main<newGameScript>()->weights;
    // While points are left it points at the lowest weight, the first one among equals: of 10, 5
    // and 5 that is index 1. So the points get spread evenly.
    if (FocusUsed(weights) < focusPoints)
        return {Part(Numbered("Weight", size_t(std::ranges::min_element(weights) - weights.begin())))};
    // A negative result of HomeLanguage would become a huge size_t and skip the whole list, hence
    // the 0. If the row at that place can't be chosen, FirstRow takes the next one that can.
    if (Concept().GetSprachen() == 0)
        return {FirstRow(size_t(std::max(HomeLanguage(mS_->firmenStandort), 0)), "Languages")};
    // A single language can't be spared, so with only one the player goes on even if the game is
    // too dear.
    return {Part(TooDear() && Concept().GetSprachen() > 1 ? "SPRACHE" : "JA")};
}

// The order matters: online mode is added before the features are counted, so that it is part of
// what has to fit. Only when the number is right does the price send the player back.
Target InFeatures() {
    if (IsOnlineGame() && !Concept().features[Feature::online]) return OnlineMode();
    const bool tooMany = Concept().AmountFeatures() > mS_->maxFeaturesSize[Concept().gameSize];
    return {Part(tooMany ? "ENABLE" : TooDear() ? "BACK" : "JA")};
}

// ---- The other steps

Target Outline() {
    // cantCreateRoom tells whether what is drawn so far will do. Until then it shows a site,
    // afterwards the button that confirms.
    return Main<buildRoomScript>()->cantCreateRoom ? SiteForRoom() : Yes();
}
Target TheBoss() {
    return Floor(CellOf(Boss().object().position()));
}
// Gives the floor along with the button, and the floor remains even if no button is found over the
// room.
Target RoomSign() {
    const Ref<roomButton> over = OverStudio();
    return {over ? over->button : nullptr, InStudio().floor};
}
Target NewGame() {
    const Widget& options = mS_->CanvasRoomButtons_->part("Room Options");
    return {options.has("Game") ? &options.part("Game") : nullptr};
}
// F2P is followed untested, so this is only for the releaseHub dialog, as in its row.
Target Seller() {
    return {Part(Part("F2P")->shown() ? "F2P" : "PUBLISHER")};
}
// Of the offers in view the one that brings in the most: some publishers sell more copies of this game.
Target Publisher() {
    const gameScript& game = *Main<gameMenuScripts>()->selGameS_;
    Widget& list = *Part("List")->object().get<listScript>()->rows;
    const Rect view = list.area();
    // Cancel stays the answer if no offer in view is worth more than 0.
    Target best = Cancel();
    float most = 0;
    for (size_t i = list.placing.first; i < list.placing.end; ++i) {
        Widget& row = *Widget::of(list.object().children()[i]);
        // Table positions start at 0 and the numbers of the publishers at 1, so position 0 is
        // publisher 1.
        const publisherScript& publisher =
            *world().find<publisherScript>(Named(Main<textScript>()->publisher, row) + 1);
        // A share of 10 with a bonus of 0.2 is worth 12 and beats a share of 11 without one.
        const float worth = publisher.anteil * (1 + publisher.SalesBonus(game.maingenre, game.subgenre));
        // Rows scrolled out of view are passed over, since a pointer there would show nothing. Of
        // equal offers the first stays.
        if (worth <= most || !view.contains(row.area().middle())) continue;
        most = worth;
        best = {&row};
    }
    return best;
}
Target LastButton() {
    return {Widget::of(world().find("Farewell Button").get())};
}

// In a dialog that isn't the step's own.
Target WayOn() {
    // Goes by menuState alone, so open room options, which are a dialog only to the table, end up
    // under `none` here.
    switch (mS_->menuState) {
    case none: { // the finished game waits in its room
        const Ref<roomButton> over = OverStudio();
        return over && over->release->shown() ? Target{over->release, InStudio().floor} : Target{};
    }
    // Without a studio yet, whoever is carried goes to the boss's office, so that the hand gets
    // free again.
    case carrying:
        return Studio() ? InStudio() : Floor(CellOf(Office().Centre()));
    // Each of these lists is judged by what the game has already: topics by its genre, genres by
    // its topic, target groups by its genre.
    case pickTopic:
        return Suitable(SuitsAGenre);
    case pickGenre:
        return Suitable(SuitsTopic);
    case pickTargetGroup:
        return Suitable(SuitsGenre);
    case pickGameType:
        return FirstOffer();
    case pickPlatform:
        return FirstRow() ? FirstOffer() : Cancel();
    case confirmRelease:
        return Yes();
    default: // the way out that changes nothing, if there is one
        // CANCEL comes first, so OK is pointed at only where neither of the others exists.
        for (const char* button : {"CANCEL", "NEIN", "OK"})
            if (Part(button)) return {Part(button)};
        return Yes();
    }
}

using enum TutorialStep::Freedom;

// Neighbouring rows with the same `done` belong together: StepAfter finds the first row that isn't
// done and, among its neighbours with that function, the one whose dialog is open. With a room but
// no desk, furnitureCatalogue leads to openDesks. A row that gets another function, or moves away
// from its neighbours, therefore changes how the steps are followed, and within such a group no
// dialog should appear twice, as the first would win.
constexpr TutorialStep steps[] = {
    {T::openRooms, none, Room, RoomsButton, onlyThat},
    {T::chooseRoom, roomCatalogue, Room, FirstOffer, onlyThat},
    {T::drawRoom, drawingRoom, Room, Outline, noWayOut},
    {T::placeDoor, placingDoor, Room, SiteForDoor, noWayOut},

    {T::openFurniture, none, Desk, FurnitureButton, onlyThat},
    {T::openDesks, furnitureCatalogue, Desk, Desks, onlyThat},
    {T::chooseDesk, furnitureItems, Desk, FirstOffer, noWayOut},
    {T::placeDesk, placingObject, Desk, SiteForDesk, noWayOut},

    {T::stopPlacing, placingObject, SomebodyAtWork, Cancel, anything},
    {T::leaveDesks, furnitureItems, SomebodyAtWork, Cancel, onlyThat},
    {T::leaveFurniture, furnitureCatalogue, SomebodyAtWork, Cancel, onlyThat},
    {T::pickUpBoss, none, SomebodyAtWork, TheBoss, people},
    {T::putDownBoss, carrying, SomebodyAtWork, InStudio, people},

    {T::openOptions, none, Project, RoomSign, onlyThat},
    {T::startProject, roomOptions, Project, NewGame, onlyThat},
    {T::fillIdea, wizardIdea, Project, InIdea, noWayOut},
    {T::choosePlatform, wizardPlatforms, Project, InPlatforms, noWayOut},
    {T::setConcept, wizardConcept, Project, Yes, noWayOut},
    {T::setFocus, wizardFocus, Project, InFocus, noWayOut},
    {T::chooseFeatures, wizardFeatures, Project, InFeatures, noWayOut},

    {T::letTimeRun, none, Made, Speed, anything},

    {T::release, gameFinished, Review, Yes, onlyThat},
    {T::seekPublisher, releaseHub, Review, Seller, onlyThat},
    {T::signPublisher, publisherSearch, Review, Publisher, noWayOut},
    {T::seeExperience, experience, Review, Yes, anything},
    {T::seeCompetition, competition, Review, Yes, anything},
    {T::readReview, review, Review, Cancel, anything},

    {T::farewell, none, Never, LastButton, anything},
};
// The step number is used as an index into the table, so each row has to stand at the place of its
// own enum value. A step added or moved in only one of the two stops the build here.
static_assert(std::ranges::all_of(steps, [](auto& step) { return &steps[step.step] == &step; }));

} // namespace

const std::span<const TutorialStep> tutorialSteps = steps;

// `step` must be a real one, not `off`, which would index before the table; Follow returns before
// it gets that far.
Target TutorialTarget(int step, int dialog) {
    const TutorialStep& now = steps[step];
    if (dialog == now.dialog) return now.target();
    // Whoever may do anything knows where he went.
    const bool strayed = now.dialog != none || now.allows != TutorialStep::anything;
    return strayed || dialog == event || dialog == unlocked || dialog == carrying ? WayOn() : Target{};
}
