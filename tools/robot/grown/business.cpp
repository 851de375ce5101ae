/*
 * Adds the dealings with other firms to the grown company. The global objects here only register;
 * their moves run when Grow, Reach or a snapshot calls for them. Two stages buy goods and set out
 * offers, two tables tell how to get into the research and business dialogs, and two snapshots
 * show production. AwaitOffers and StopMachines bring about the conditions that these moves depend
 * on.
 */
#include "company/states/contracts.hpp"
#include "company/states/office.hpp"
#include "company/states/release.hpp"
#include "company/states/research.hpp"
#include "company/states/rooms.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "engine/view/camera.hpp"
#include "events/offers.hpp"
#include "market/platformScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"

namespace {

using namespace RoomType;
namespace M = MenuState;

// Plays on until a list has something to offer, and leaves it open.
void AwaitOffers(RobotPlayer& player, const InRoom& room, const std::vector<std::string>& presses) {
    // Tries up to 60 times, four weeks apart, which makes 240 weeks. If nothing has turned up by
    // then it returns all the same, with the list closed.
    for (int month = 0; month < 60; ++month) {
        SitThrough(player);
        ChooseOption(player, RoomOf(room.typ, room.number), room.option);
        player.pressAll(presses);
        if (player.rows() > 0) return;
        // The empty list has to be closed before time goes on, and it is opened afresh in the next
        // round.
        SitThrough(player);
        player.weeks(4);
    }
}

// Routes into production come here first, so that they start from an idle room. Nothing is pressed
// if it is idle already.
void StopMachines(RobotPlayer& player) {
    if (RoomOf(production).IsOnWork()) ChooseOption(player, RoomOf(production), "ProduktionAbbrechen");
}

// An engine of another studio and one of its own, dev kits, a licence and copy protection.
const Growth shops(Growth::research, [](RobotPlayer& player) {
    AwaitOffers(player, {office, "Engine"}, {"FEATURES"});
    player.pressAll({"#0", "BUY"});
    AwaitOffers(player, {office, "DevKit"}, {});
    // The second "#0" means whatever stands first after the first purchase.
    player.pressAll({"#0", "JA", "#0", "JA"});
    AwaitOffers(player, {office, "Kopierschutz"}, {});
    player.pressAll({"#0", "JA"});
    AwaitOffers(player, {office, "Lizenz"}, {"BUY"});
    player.pressAll({"#0", "JA"});
    SitThrough(player);

    ChooseOption(player, RoomOf(research), "Sonstiges");
    player.pressAll({"Automatic", "#0"});
    ChooseOption(player, RoomOf(development), "Engine");
    player.pressAll({"NEW_ENGINE", "RANDOM", "GENRE", "#0", "FEATURES"});
    // Ends on the engine's page again, where the next two presses belong.
    AddScrolling(player);
    player.pressAll({"Offered", "JA"});
    // Waits for the engine, so that later stages find the room free. The room is looked up anew at
    // each check.
    player.playUntil([] { return !RoomOf(development).IsOnWork(); });
});

// The research room is idle again, and every kind of offer waits.
const Growth waits(Growth::business, [](RobotPlayer& player) {
    // The routes to the research dialogs choose their options in this room, so a running project
    // is cancelled.
    if (RoomOf(research).IsOnWork()) ChooseOption(player, RoomOf(research), "Abbrechen");
    Auftrag(true);
    Auftragsspiele(true);
    player.frame();
});

// The underscore keeps the name apart from the room type research that the entries use. A number
// after the option picks a room of that type, counted from 0, so 2 is the third.
const Routes research_ = {
    {M::researchGenres, InRoom{research, "Genre"}},
    {M::researchTopics, InRoom{research, "Thema"}},
    {M::researchFeatures, InRoom{research, "Feature"}},
    {M::researchMisc, InRoom{research, "Sonstiges"}},
    {M::researchConsoleParts, InRoom{research, "Konsole"}},
    {M::training, InRoom{training, "Training"}},
    {M::engineMenu, InRoom{development, "Engine", 2}},
    {M::engineWizard, M::engineMenu, {"NEW_ENGINE"}},
    {M::engineOffer, M::engineMarket, {"#0"}},
    {M::engineOfferFromWizard, M::engineMarketFromWizard, {"#0"}},
    {M::ownEngine, M::ownEngines, {"#1"}},
};

// An entry may name a state that stands further down, because the table is only searched when a
// route is followed.
const Routes business = {
    {M::buyLicence, M::licenceOffers, {"#0"}},
    {M::buyLicenceFromWizard, M::licenceOffersFromWizard, {"#0"}},
    {M::sellLicence, M::ownLicences, {"#0"}},
    {M::publishingOffers,
     [](RobotPlayer& player) {
         // Time may pass on this route. It makes sure that the row pressed by the next entry is
         // there, if an offer comes in time.
         AwaitOffers(player, {office, "Publishing"}, {});
     }},
    {M::publishingOffer, M::publishingOffers, {"#0"}},
    {M::contractMenu, InRoom{development, "Auftragsarbeit", 2}},
    {M::acceptContractWork, M::contractWork, {"#0"}},
    {M::acceptContractGame,
     [](RobotPlayer& player) {
         // Every studio owns the dev kit of the PC; others may be lacking.
         for (auftragsspielScript& offer : world().all<auftragsspielScript>())
             offer.platform = platformScript::PC;
         if (Reach(player, M::contractGames)) player.pressRow(0);
     }},
    {M::cancelContractGame,
     [](RobotPlayer& player) {
         // There must be a running project to cancel, so the contract is accepted and its wizard
         // filled in and confirmed first.
         if (!Reach(player, M::acceptContractGame)) return;
         player.press("JA");
         // The empty braces are a default design, and FillWizard leaves a topic and genre that the
         // contract has set.
         FillWizard(player, {});
         player.press("JA");
         SitThrough(player);
         // The same room as in contractMenu, the third development room.
         ChooseOption(player, RoomOf(development, 2), "ProjektAbbrechen");
     }},
    {M::productionGames,
     [](RobotPlayer& player) {
         StopMachines(player);
         ChooseOption(player, RoomOf(production), "Produce");
     }},
    {M::productionContracts,
     [](RobotPlayer& player) {
         // Stopped before the wait, as the option for contracts is chosen in this very room.
         StopMachines(player);
         AwaitOffers(player, {production, "Auftrag"}, {});
     }},
    {M::acceptProductionContract, M::productionContracts, {"#0"}},
    {M::productionAmount, M::productionGames, {"#0"}},
    {M::sellStock, M::stockGames, {"#0"}},
    {M::withdrawGame, M::withdrawGames, {"#0"}},
    {M::marketingMenu, InRoom{marketing, "Marketing"}},
    {M::fanCampaigns, InRoom{support, "Support"}},
};

// Presses at work and shelves that fill, beside the strip of games on sale.
void MakeCopies(RobotPlayer& player, int watched) {
    // So many copies are ordered that the presses are still busy after the wait below. The company
    // must have a game of this name.
    if (!RoomOf(production).IsOnWork()) Produce(player, GameNamed("Star Plumber"), 10'000'000);
    // Measured after the order, so the wait is for 400,000 more than there are now: from 50,000 it
    // lasts until the stock is above 450,000.
    const int stock = GameNamed("Star Plumber").lagerbestand;
    player.playUntil([&] { return GameNamed("Star Plumber").lagerbestand > stock + 400'000; });
    world().find("Camera")->get<Camera>()->size = 5;
    player.lookAt(RoomOf(watched).Centre());
    // The clock runs during the last wait, so that the picture shows the work going on.
    player.mS->gameSpeedOrg = 1;
    player.wait(1.5f);
}
const Snapshot presses("presses", [](RobotPlayer& player) { MakeCopies(player, production); });
const Snapshot shelves("shelves", [](RobotPlayer& player) { MakeCopies(player, warehouse); });

} // namespace
