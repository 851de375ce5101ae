// The small things that make a building look alive, and the controls and settings around it.
#include "building/objectScript.hpp"
#include "company/constants.hpp"
#include "company/states/building.hpp"
#include "company/states/office.hpp"
#include "company/states/refusals.hpp"
#include "engine/store/files.hpp"
#include "engine/store/preferences.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/colorGrading.hpp"
#include "engine/view/modelView.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/screenScript.hpp"
#include "interface/canvasScript.hpp"
#include "interface/touchAssistant.hpp"
#include "player.hpp"
#include "robot/moves.hpp"
#include "rooms/roomScript.hpp"
#include "saved.hpp"
#include "savegame/saveScript.hpp"
#include "savegame/saveSlot.hpp"
#include "staff/characterScript.hpp"

namespace {

struct InABuilding : testing::Test, Player {
    // The money test below starts from the $150,000 that this founding gives.
    InABuilding() { found("Moonbase", "Easy"); }
};

TEST_F(InABuilding, MonitorsScrollOnlyWhileSomebodyWorksAtThem) {
    roomScript& room = BuildRoom(*this, RoomType::development, {{9, 7}, {15, 12}});
    characterScript& worker = Hire(*this, room);
    // Counts the monitors whose picture moves. It notes the offset of every monitor, waits 0.1
    // seconds, notes them again and adds 1 for each pair that differs. If one of three offsets has
    // changed, the result is 1. The pairs match by position, so no monitor may be added or removed
    // in between.
    const auto moving = [&] {
        std::vector<glm::vec2> before, after;
        for (std::vector<glm::vec2>* offsets : {&before, &after}) {
            for (Object& piece : world.tagged(objectScript::tag))
                piece.each<screenScript>([&](screenScript& monitor) {
                    offsets->push_back(monitor.object().get<ModelView>()->offset());
                });
            wait(0.1f);
        }
        return std::inner_product(before.begin(), before.end(), after.begin(), 0, std::plus(),
                                  std::not_equal_to());
    };
    ASSERT_TRUE(playUntil([&] { return worker.isOnWork; }));
    lookAt(worker.object().worldPosition());
    wait(1);
    const int working = moving();
    EXPECT_GE(working, 1);
    // Taking the worker away from the object has to stop exactly one monitor; any others go on.
    worker.oS_->workerID = -1;
    wait(1);
    EXPECT_EQ(moving(), working - 1);
}

TEST_F(InABuilding, MugsAreHiddenWhileTheCameraIsFarAway) {
    const Object& desk = Buy(*this, 1, {10, 8})->object();
    const ModelView& mug = *desk.below("Mug")->get<ModelView>();
    Camera& camera = *world.find("Camera")->get<Camera>();
    // The limit of 20 is itself still near enough. The last step goes back to it, to show that a
    // hidden mug returns.
    for (const auto& [size, shown] : {std::pair{20.f, true}, {20.1f, false}, {25.f, false}, {20.f, true}}) {
        camera.size = size;
        wait(0.6f);
        EXPECT_EQ(mug.enabled(), shown) << size;
    }
}

TEST_F(InABuilding, TheGraphicsPageKeepsItsTicksAndStoresOnlyWhatIsItsOwn) {
    EXPECT_NE(ColorGrading::now().saturation, Grade().saturation);
    // Leaves a single mode to choose from, so that the entry pressed below exists whatever display
    // the test runs on.
    screen.modes = {{1280, 720, 60}};
    escape();
    pressAll({"GRAFIK", "No landscape, no weather", "RESOLUTION", "1280 x 720", "QUALITY"});
    escape();
    press("OK");
    EXPECT_FALSE(world.find("Background_QVL")->get<ModelView>()->enabled());
    // Read afresh from the file, so the values have really been written and are not just held in
    // memory.
    const Preferences stored(userFolder() / "preferences.txt");
    EXPECT_EQ(stored.whole("background"), 1);
    EXPECT_EQ(stored.whole("postProcess"), 1);
    // This setting is not on the graphics page, so storing the page must not write it.
    EXPECT_FALSE(stored.has("lockGames"));
}

TEST_F(InABuilding, AFailedAutosaveWaitsForTheOpenDialog) {
    FillDisk(saveScript::autosave);
    open(MenuState::bank);
    EXPECT_FALSE(Main<saveScript>()->SaveBuffer(saveScript::autosave));
    // Takes the reported problem out of the list while checking that there was exactly one.
    EXPECT_EQ(std::exchange(problems, {}).size(), 1u);
    // The notice must not push the bank dialog aside. It has to come up when Escape closes that
    // one.
    wait(1);
    EXPECT_EQ(mS->menuState, MenuState::bank);
    escape();
    EXPECT_EQ(mS->menuState, MenuState::notSaved);
}

TEST_F(InABuilding, TheCheatSwitchUndoesEveryExpense) {
    // The switch is static and shared with other tests, so its old value is kept and put back at
    // the end.
    const bool built = std::exchange(Constants::Cheats, true);
    mS->money = 5;
    frame();
    EXPECT_EQ(mS->money, 100000);
    Constants::Cheats = built;
}

TEST_F(InABuilding, TheMoneyOnTheScreenRunsAfterTheCompanysBehindADialogToo) {
    Widget& figure = Main<interfaceScript>()->interface_Objects[Hud::money];
    EXPECT_EQ(figure.text(), "$150,000");
    open(MenuState::bank);
    mS->money = 50'000;
    // The sum falls by 100,000, and one frame of a sixtieth of a second shows a fifth of that:
    // 150,000 becomes 130,000. Two seconds are enough for the rest.
    frame(1 / 60.f);
    EXPECT_EQ(figure.text(), "$130,000");
    wait(2);
    EXPECT_EQ(figure.text(), "$50,000");
}

TEST_F(InABuilding, ATooltipHidesNoButtonBesideItsOwn) {
    const WidgetList& hud = Main<interfaceScript>()->interface_Objects;
    for (const size_t button : {Hud::statisticsButton, Hud::speed2, Hud::lockGames}) {
        Widget& explained = hud[button];
        // Areas are in canvas units but the mouse moves in pixels, hence the division.
        input.mouseMove(explained.area().middle() / explained.canvas()->unitsPerPixel());
        wait(1);
        ASSERT_TRUE(mS->tooltipMain->shown());
        EXPECT_EQ(mS->tooltipText->text(), explained.tooltip());
        // The parent's children include the explained button too, so the tooltip may not cover
        // that one either.
        for (const Object* beside : explained.object().parent()->children())
            EXPECT_TRUE(Widget::of(beside)->area().common(mS->tooltipMain->area()).empty())
                << explained.tooltip();
    }

    ChooseOption(*this, BuildRoom(*this, RoomType::development, {{9, 7}, {15, 12}}), "Game");
    Widget &engine = widget("ENGINE"), &next = widget("JA");
    input.mouseMove(engine.area().middle() / engine.canvas()->unitsPerPixel());
    wait(1);
    ASSERT_EQ(mS->tooltipText->text(), engine.tooltip());
    // The dialog and the tooltip can lie on different canvases, so the tooltip's area is taken on
    // the canvas of the button before the two are compared.
    EXPECT_TRUE(next.area().common(AreaOn(*next.canvas(), *mS->tooltipMain)).empty())
        << "nor the one that leads on";

    while (mS->menuState != MenuState::none)
        escape();
    input.mouseMove(hud[Hud::date].area().middle() / engine.canvas()->unitsPerPixel());
    wait(1);
    // The tooltip is already up when the catalogue opens, and the pointer does not move again. It
    // has to stay visible and still leave the cross free.
    open(MenuState::roomCatalogue);
    wait(1);
    Widget& cross = widget("CANCEL");
    EXPECT_TRUE(mS->tooltipMain->shown());
    EXPECT_TRUE(cross.area().common(AreaOn(*cross.canvas(), *mS->tooltipMain)).empty())
        << "nor one that has come to lie under it";
}

TEST_F(InABuilding, FullScreenWaitsForTheDisplayAgainOnceThePlayerIsBack) {
    mS->fullscreen = true;
    for (const bool here : {false, true}) {
        // In full screen, sync goes off when the focus is lost and comes on again when it returns.
        world.tellFocus(here);
        frame();
        EXPECT_EQ(screen.sync, here);
    }
}

TEST_F(InABuilding, TheOnScreenControlIsTappedDraggedAndSteered) {
    TouchAssistant& hands = *world.find("TouchAssistant")->get<TouchAssistant>();
    EXPECT_FALSE(hands.ControlButton->visible());
    hands.Widget = true;
    frame();
    // Takes a place in canvas units, and keeps the finger there for the given time before the next
    // step.
    const auto finger = [&](glm::vec2 place, bool down, float seconds = 0.04f) {
        input.touch(1, place / hands.canvas->canvas()->unitsPerPixel(), down);
        wait(seconds);
    };

    const glm::vec2 button = hands.ControlButton->area().middle(), elsewhere(600, 400);
    // The panel is open at first, so one tap closes it and the next opens it again.
    for (const bool opens : {false, true}) {
        finger(button, true);
        finger(button, false);
        EXPECT_EQ(hands.ControlPanel->shown(), opens);
    }
    // Held for 0.3 seconds before it moves, the finger drags the button along. Letting go must not
    // count as a tap, so the panel stays open.
    finger(button, true, 0.3f);
    finger(elsewhere, true);
    finger(elsewhere, false);
    EXPECT_TRUE(hands.ControlButton->area().contains(elsewhere));
    EXPECT_TRUE(hands.ControlPanel->shown());

    const Rect pad = hands.TouchPanel->area();
    // A quarter of the pad's size from its middle is half way to the edge, which gives 0.5 and
    // -0.5. The finger then moves elsewhere without lifting, and the axes must still read the
    // same; lifting it sets them to zero.
    finger(pad.middle() + pad.size * glm::vec2(0.25f, -0.25f), true);
    finger(elsewhere + 100.f, true);
    EXPECT_LT(glm::distance(hands.GetAxes(), glm::vec2(0.5f, -0.5f)), 0.01f);
    finger(elsewhere + 100.f, false);
    EXPECT_EQ(hands.GetAxes(), glm::vec2(0));

    for (const bool down : {true, false}) {
        finger(hands.rotateLeft->area().middle(), down);
        EXPECT_EQ(hands.PressingLeft(), down);
        EXPECT_EQ(hands.PressingRight(), 0);
    }
}

} // namespace
