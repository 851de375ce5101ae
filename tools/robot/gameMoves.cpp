/*
 * Carries a game from the wizard to the shops by pressing what a player would press. Widgets are
 * found by name, while the game's own state decides when to go on, so the moves can be chained:
 * StartGame opens and fills the wizard, FinishGame plays until the hub, and the selling moves go
 * on from there. Many of them expect a certain dialog to be open already, and the selling moves
 * end in SitThrough, which clears the dialogs that follow.
 */
#include "robot/gameMoves.hpp"
#include "company/states/release.hpp"
#include "games/newGameScript.hpp"
#include "hud/tutorialGuide.hpp"
#include "interface/listScript.hpp"
#include "robot/grown.hpp"
#include "text/textScript.hpp"

namespace M = MenuState;

void FillWizard(RobotPlayer& player, const Design& design) {
    const gameScript& game = *Main<newGameScript>()->gS_;
    // Fields that can't be used are passed over, so the same design also works for drafts in which
    // some choices are fixed.
    const auto choose = [&](const char* field, int row) {
        if (player.widget(field).interactable()) player.pressAll({field, "#" + std::to_string(row)});
    };
    if (!design.name.empty()) player.type("Name", design.name);
    choose("TYP", design.typ);
    // Topic and genre are picked only if the draft has none yet, so those of a contract or a
    // sequel stay.
    if (game.thema < 0) choose("THEMA", design.topic);
    if (game.maingenre < 0) choose("MAINGENRE", design.genre);
    choose("ZIELGRUPPE", TargetGroup::all);
    choose("ENGINE", 0);
    player.press("JA");
    choose("P1", 0);
    player.pressAll({"JA", "JA", "JA"});

    Main<textScript> tS_;
    const int most = player.mS->maxFeaturesSize[game.gameSize];
    for (int feature = 0; feature < Feature::count; ++feature) {
        // Online may go only from a retail game, and the two basic features always stay. A small
        // design drops all others; a larger one drops them in order of number until the count
        // fits. With 13 features and room for 10, the first three that may go are pressed.
        const bool needed = feature == Feature::online && game.typ != GameType::retail;
        const bool basic = feature == Feature::basicGrafik || feature == Feature::basicSound;
        if (game.features[feature] && !needed && !basic && (design.small || game.AmountFeatures() > most))
            player.press(tS_->features[feature]);
    }
}

void AddScrolling(RobotPlayer& player) {
    constexpr int scrolling = 1;
    player.pressAll({Main<textScript>()->features[scrolling], "JA"});
}

gameScript& StartGame(RobotPlayer& player, const roomScript& room, const Design& design) {
    ChooseOption(player, room, "Game");
    // Fetched while the wizard is open and held by reference, so what is returned doesn't depend
    // on where gS_ points after the last press.
    gameScript& game = *Main<newGameScript>()->gS_;
    FillWizard(player, design);
    player.press("JA");
    if (design.typ == GameType::f2p) player.press("ALLES");
    if (design.typ != GameType::retail) player.press("JA");
    return game;
}

void FinishGame(RobotPlayer& player, const gameScript& game) {
    // Gives up without a press if the game isn't finished within the limit, so the caller may have
    // to check.
    if (!player.playUntil([&] { return game.fertig; }, 200)) return;
    // If the finished game hasn't brought up its own dialog, whatever else is open is closed first
    // and the hub is opened from the game's room.
    if (player.mS->menuState != M::gameFinished) {
        SitThrough(player);
        PressOver(player, *world().find<roomScript>(game.roomID), "Release");
    }
    player.press("JA");
}

// Stops the clock and leaves it stopped, so a caller that wants time to pass must start it again.
// The frame before each closing gives the next dialog a chance to open.
void SitThrough(RobotPlayer& player) {
    player.mS->gameSpeedOrg = 0;
    for (int i = 0; i < 12; ++i) {
        player.frame();
        player.closeDialog();
    }
}

void SignPublisher(RobotPlayer& player) {
    player.pressAll({"PUBLISHER", "#0"});
    SitThrough(player);
}

void SellAlone(RobotPlayer& player, int weeksAhead) {
    // From the hub it takes one press more; otherwise the page with the delay must be open
    // already.
    if (player.mS->menuState == M::releaseHub) player.press("VERTRIEB");
    player.slide("Delay Slider", float(weeksAhead));
    player.pressAll({"JA", "JA"});
    SitThrough(player);
}

void PressGame(RobotPlayer& player, const gameScript& game) {
    const std::vector<std::string> names = player.column("Name");
    // Takes the row from the place of the name in its column, so of two games with one name the
    // upper is pressed. The list must contain the game.
    player.pressRow(size_t(std::ranges::find(names, game.gameName) - names.begin()));
}

void Produce(RobotPlayer& player, const gameScript& game, int copies, bool again) {
    ChooseOption(player, RoomOf(RoomType::production), "Produce");
    PressGame(player, game);
    player.type("Typed", std::to_string(copies));
    // The press toggles the box, so it is made only if the box differs from what is wanted.
    if (player.widget("Again").checked() != again) player.press("Again");
    player.press("OK");
}

void Withdraw(RobotPlayer& player, const gameScript& game) {
    ChooseOption(player, RoomOf(RoomType::office), "VomMarktNehmen");
    PressGame(player, game);
    player.pressAll({"JA", "JA"});
}

gameScript& GameNamed(std::string_view name) {
    Ref<gameScript> newest;
    // Runs on after a match, so that the last game of that name in the world's order is the one
    // returned. One must exist.
    for (gameScript& game : world().all<gameScript>())
        if (game.gameName == name) newest = game;
    return *newest;
}

void FollowHighlight(RobotPlayer& player) {
    // Gives the guide time to settle on its next target before that is read.
    player.wait(0.3f);
    const auto [widget, floor] = Main<tutorialGuide>()->target;
    if (widget && widget->object().get<listScript>()) return player.pressRow(0); // any will do
    if (widget && floor) player.lookAt(PlaceOf(floor->low));                     // the bars may cover it
    // A widget goes before a place on the floor. Two different corners ask for a drag and a single
    // tile for a click, raised by 0.6 if no dialog is open. With no target at all, an open dialog
    // is closed, or time passes until one opens.
    if (widget)
        player.clickOn(*widget);
    else if (floor && floor->low != floor->high)
        player.drag(PlaceOf(floor->low), PlaceOf(floor->high));
    else if (floor)
        player.click(PlaceOf(floor->low) + glm::vec3(0, player.mS->menuState == M::none ? 0.6f : 0, 0));
    else if (player.mS->menuState != M::none)
        player.closeDialog();
    else
        player.playUntil([&] { return player.mS->menuState != M::none; });
}
