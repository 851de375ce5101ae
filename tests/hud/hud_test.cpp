/*
 * Drives the HUD of a running building with keys, clicks and frames, and checks what becomes of
 * the company's state and of the widgets. The fixture opens a building scene, in which Dispatcher
 * calls the HUD and the weather once a frame. Both sides share mainScript: a test sets a field
 * such as menuState or reads what the HUD has set there. Since widgets follow the state only when
 * they are rendered, a frame or more has to pass between a change and the look at its effect.
 */
#include "building/buildObjectScript.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "company/states/building.hpp"
#include "company/states/contracts.hpp"
#include "company/states/office.hpp"
#include "company/states/options.hpp"
#include "company/states/refusals.hpp"
#include "company/states/staff.hpp"
#include "company/states/statistics.hpp"
#include "company/templates.hpp"
#include "engine/data/reader.hpp"
#include "engine/data/scenes.hpp"
#include "engine/store/preferences.hpp"
#include "engine/uiStage.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/cameraScript.hpp"
#include "interface/flyingMoneyScript.hpp"
#include "interface/newsScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"

namespace {

// What the controller does for the HUD in each frame, without the calendar.
struct Dispatcher : Component {
    static constexpr int place = Place::main;
    void step(float seconds) override {
        // The player's choice lives in gameSpeedOrg and is copied here in each frame. A test that
        // sets gameSpeed itself must therefore not let a frame pass, or the value is lost.
        mS->gameSpeed = mS->gameSpeedOrg;
        // Worked out anew from the rooms, so options that were just closed still count until the
        // next frame.
        mS->showRoomOptions = roomScript::ShowsAnyOptions();
        hud->GUI_RenderBars("");
        hud->RenderMyGames();
        hud->GUI_MainButtons("");
        mS->UpdateRain(seconds);
        mS->UpdateSnow(seconds);
    }
    Main<mainScript> mS;
    Main<interfaceScript> hud;
};
const auto dispatcher = component<Dispatcher>();

// A building with its HUD, on a screen where a pixel is a canvas unit.
struct HudTest : UiStage {
    HudTest() {
        screen.width = 1324;
        screen.height = 745;
        // Static, so the scenes are read once for all tests of this fixture.
        static Scenes scenes(dataFolder());
        // Has to be set before openScene, which calls it for the new world.
        world.maker = [this](World&, const std::string&) {
            scenes.open((dataFolder().parent_path() / "tests/hud/building").string());
            // Dispatcher does the part of the main script's step that is needed here; with both at
            // work it would be done twice.
            mS->enable(false);
            mS->tutorialDeaktivieren = true;
            tS->LoadText(0);
        };
        world.openScene("scene002");
        mS->trendGenre = mS->trendThema = mS->trendGenreAnti = mS->trendThemaAnti = 1;
        mS->windowAnim = true;
        pass(0.2f);
    }

    Widget& at(size_t position) { return hud->interface_Objects[position]; }
    void pass(float seconds) {
        // A remainder above zero still gets a whole frame, so with rounding pass(0.1f) may be five
        // frames or six.
        for (; seconds > 0; seconds -= 0.02f)
            frame();
    }
    void key(SDL_Keycode code) {
        // Press and release get a frame each, so that the HUD sees the key go down, and sees it as
        // new the next time. Modifiers are held through `input` around this call.
        input.key(code, true);
        frame();
        input.key(code, false);
        frame();
    }
    void clickOn(Widget& widget) {
        const glm::vec2 middle = widget.area().middle();
        click(middle.x, middle.y);
    }
    int room(int type, int work = -1) {
        // Goes on counting across tests, so no two rooms share an ID. The first one is 101.
        static int id = 100;
        Object& made = world.make("room");
        made.retag(roomScript::tag);
        roomScript& room = made.add<roomScript>();
        room.ID = ++id;
        room.typ = type;
        room.workID = work;
        return id;
    }

    Main<mainScript> mS;
    Main<interfaceScript> hud;
    Main<textScript> tS;
};

TEST_F(HudTest, KeysAndButtonsOpenTheLargeDialogs) {
    const struct {
        SDL_Keycode key;
        size_t button;
        int state;
    } cases[] = {{SDLK_F1, Hud::roomsButton, MenuState::roomCatalogue},
                 {SDLK_F2, Hud::furnitureButton, MenuState::furnitureCatalogue},
                 {SDLK_F3, Hud::staffButton, MenuState::staffMenu},
                 {SDLK_F4, Hud::statisticsButton, MenuState::statistics},
                 {SDLK_F5, Hud::propertyButton, MenuState::properties},
                 {SDLK_F6, Hud::bankButton, MenuState::bank}};
    for (const auto& one : cases) {
        key(one.key);
        EXPECT_EQ(mS->menuState, one.state);
        frame();
        EXPECT_FALSE(at(Hud::mainBar).shown());
        // Closes the dialog without a key. The frame after it brings the bar back, and only then
        // can its button be clicked.
        mS->menuState = MenuState::none;
        frame();
        clickOn(at(one.button));
        EXPECT_EQ(mS->menuState, one.state);
        mS->menuState = MenuState::none;
        frame();
    }
    // With Ctrl the same keys call a group of employees.
    input.key(SDLK_LCTRL, true);
    key(SDLK_F3);
    EXPECT_EQ(mS->menuState, MenuState::none);
}

TEST_F(HudTest, EscapeOpensTheOptionsAndLeavesThemClosed) {
    key(SDLK_ESCAPE);
    EXPECT_EQ(mS->menuState, MenuState::options);
    pass(0.1f);
    key(SDLK_ESCAPE);
    EXPECT_EQ(mS->menuState, MenuState::none);
    // A few frames more show that the press which closed the options doesn't open them again.
    pass(0.1f);
    EXPECT_EQ(mS->menuState, MenuState::none);
}

TEST_F(HudTest, EscapeClosesTheListOfUnlocksFirst) {
    hud->ButtonUnlocks();
    pass(0.1f);
    ASSERT_TRUE(at(Hud::unlockPanel).shown());
    key(SDLK_ESCAPE);
    // The press is spent on the list. If it went on to the HUD, the options would be open now.
    EXPECT_EQ(mS->menuState, MenuState::none);
    EXPECT_FALSE(at(Hud::unlockPanel).shown());
}

TEST_F(HudTest, EscapeClosesTheOptionsOfARoomFirst) {
    room(RoomType::research);
    world.find("room")->get<roomScript>()->KlickOnMainButton();
    pass(0.1f);
    ASSERT_TRUE(mS->showRoomOptions);
    key(SDLK_ESCAPE);
    EXPECT_EQ(mS->menuState, MenuState::none);
    pass(0.1f);
    EXPECT_FALSE(mS->showRoomOptions);
}

TEST_F(HudTest, SpaceGoesOnAtTheSpeedThatItStopped) {
    key(SDLK_4);
    EXPECT_EQ(mS->gameSpeed, 4);
    key(SDLK_SPACE);
    EXPECT_EQ(mS->gameSpeed, 0);
    key(SDLK_SPACE);
    EXPECT_EQ(mS->gameSpeed, 4);
    // After a pause by any other way it goes on at the normal speed.
    clickOn(at(Hud::pause));
    EXPECT_EQ(mS->gameSpeedOrg, 0);
    key(SDLK_SPACE);
    EXPECT_EQ(mS->gameSpeed, 1);
    // A dialog has the keys for itself.
    mS->menuState = MenuState::statistics;
    key(SDLK_3);
    EXPECT_EQ(mS->gameSpeedOrg, 1);
}

TEST_F(HudTest, ViewSwitchesWorkInEveryDialogAndAreKept) {
    // The walls start out hidden, so the first press gives false and the second true. Two rows
    // cover both shift keys, and a dialog as well as none.
    const std::tuple<SDL_Keycode, int, bool> presses[] = {{SDLK_LSHIFT, MenuState::options, false},
                                                          {SDLK_RSHIFT, MenuState::none, true}};
    for (const auto& [shift, open, on] : presses) {
        mS->menuState = open;
        input.key(shift, true);
        key(SDLK_F4);
        input.key(shift, false);
        EXPECT_EQ(mS->menuState, open) << "it isn't the key for the statistics";
        EXPECT_EQ(mS->invisWalls, on);
        // The default of -1 tells a stored 0 from a value that was never stored.
        EXPECT_EQ(preferences().whole("invisWalls", -1), on);
    }
}

TEST_F(HudTest, HiddenItTakesNoKeyAndNoClick) {
    input.key(SDLK_LALT, true);
    key(SDLK_i);
    input.key(SDLK_LALT, false);
    key(SDLK_4);
    clickOn(at(Hud::speed2));
    EXPECT_EQ(mS->gameSpeedOrg, 1);
}

TEST_F(HudTest, OffersNeedARoomThatIsFree) {
    monatsScript& market = *Main<monatsScript>();
    // There are offers enough, so only the lack of a room can be the reason for a refusal.
    market.amountAuftraegeProgrammierung = market.amountAuftraegePublishingAngebote = 2;
    room(RoomType::development, 7);
    hud->GUI_RenderBars("contract_programmierung");
    EXPECT_EQ(mS->menuState, MenuState::noDevelopmentRoom); // all are busy
    mS->menuState = MenuState::none;
    const int free = room(RoomType::development);
    frame();
    hud->GUI_RenderBars("contract_programmierung");
    EXPECT_EQ(mS->menuState, MenuState::contractWork);
    // It is the room without work, though the busy one was made before it.
    EXPECT_EQ(mS->selectedRoomID, free);
}

TEST_F(HudTest, SpeaksAnotherLanguageAtOnce) {
    EXPECT_EQ(at(Hud::roomsButton).text(), "Rooms");
    tS->LoadText(1);
    // No frame passes before the checks, so this call itself has to rewrite the labels that are
    // already on the screen.
    mS->SetFontLanguage();
    EXPECT_EQ(at(Hud::roomsButton).text(), "Räume");
    EXPECT_EQ(at(Hud::roomsButton).tooltip(), "Räume bauen (F1)");
}

TEST_F(HudTest, CountsFansInTheWayOfTheLanguage) {
    struct {
        // The figure on the bar has a separator and the one in the tooltip has none. `tip` is only
        // the beginning of the tooltip.
        std::string_view code, count, tip;
    } cases[] = {{"EN", "1,200 Fans", "[Fans: 1200] Unhappy fans"},
                 {"ES", "1,200 fans", "[Fans: 1200] "},
                 {"RU", "Фанаты: 1,200", "[Фанаты: 1200] "},
                 {"JA", "ファン：1,200", "[ファン：1200]不満"}};
    mS->fans = 1200;
    mS->fansHappy = false;
    for (const auto& [code, count, tip] : cases) {
        // Both `sprache` and LoadText take a language by its position in the list, so the code is
        // looked up there.
        mS->sprache = int(std::ranges::find(languages, code, &Language::code) - languages.begin());
        tS->LoadText(mS->sprache);
        pass(0.6f);
        EXPECT_EQ(at(Hud::fans).text(), count);
        EXPECT_TRUE(at(Hud::fansMood).tooltip().starts_with(tip)) << at(Hud::fansMood).tooltip();
    }
}

TEST_F(HudTest, FinishedWorkLeadsToItsRoomOrIsPutAway) {
    const int id = room(RoomType::research);
    // The notice is given just the ID, while the room is to be found by a name of prefix and ID,
    // which room() doesn't set.
    world.find("room")->rename(roomScript::prefix, id);
    // A reference to the living list: its size and its indices change as notices come and go.
    const std::vector<Object*>& icons = at(Hud::workIcons).object().children();
    for (int i = 0; i < 3; ++i)
        mS->AddWorkDoneIcon(id, "Done", {});
    pass(0.1f);
    clickOn(*icons[0]->get<Widget>());
    EXPECT_EQ(icons.size(), 2u);
    EXPECT_TRUE(world.find("Camera")->get<cameraScript>()->moveToBool);
    EXPECT_TRUE(mS->showRoomOptions);
    key(SDLK_ESCAPE); // the options may lie where the icons are
    pass(0.1f);
    const glm::vec2 place = icons[0]->get<Widget>()->area().middle();
    mouse(place.x, place.y);
    // Held for a frame and released in the next, as with keys. It takes away one notice of the
    // two.
    input.mouseButton(1, true);
    frame();
    input.mouseButton(1, false);
    frame();
    EXPECT_EQ(icons.size(), 1u);
    mS->menuState = MenuState::statistics; // time with a dialog doesn't count
    // Were this time counted, the notice would be gone at the next check, as 121 seconds without a
    // dialog are enough to end it.
    pass(130);
    EXPECT_EQ(icons.size(), 1u);
    mS->menuState = MenuState::none;
    pass(121);
    EXPECT_EQ(icons.size(), 0u);
}

TEST_F(HudTest, FinishedWorkStaysUnderThePointer) {
    const int id = room(RoomType::research);
    world.find("room")->rename(roomScript::prefix, id);
    const std::vector<Object*>& icons = at(Hud::workIcons).object().children();
    const auto add = [&](const std::string& what) {
        mS->AddWorkDoneIcon(id, what, {});
        pass(0.1f);
    };
    add("0");
    const glm::vec2 first = icons[0]->get<Widget>()->area().middle();
    for (int i = 1; i < 8; ++i)
        add(std::to_string(i));
    EXPECT_EQ(icons.size(), 8u);
    const Rect second = icons[1]->get<Widget>()->area();
    EXPECT_EQ(second.middle().y, first.y);
    // Just left of the second notice, in the gap between it and the first.
    mouse(second.left() - 2, first.y);
    EXPECT_TRUE(ui.pointerOver()) << "a click between them doesn't reach the building";
    // Eight is the most that are kept. "8" takes the place of "0" and "9" that of "1", while "2"
    // stays third. If the others moved up instead, the notice under the pointer would change with
    // each new one.
    for (const char* newest : {"8", "9"})
        add(newest);
    EXPECT_EQ(icons.size(), 8u) << "the oldest have left";
    mouse(first.x, first.y);
    EXPECT_EQ(ui.explained()->tooltip(), "8");
    EXPECT_EQ(icons[1]->get<Widget>()->area(), second);
    EXPECT_EQ(icons[1]->get<Widget>()->tooltip(), "9");
    EXPECT_EQ(icons[2]->get<Widget>()->tooltip(), "2");
}

TEST_F(HudTest, RepeatingWorkTakesOnlyThePlaceOfItsOwnLastNotice) {
    const std::vector<Object*>& icons = at(Hud::workIcons).object().children();
    const auto finish = [&](int id, const char* what, bool repeats) {
        mS->AddWorkDoneIcon(id, what, {}, repeats);
        pass(0.1f);
    };
    std::vector<int> ids;
    for (int i = 0; i < 2; ++i) {
        ids.push_back(room(RoomType::research));
        // Renamed at once, so that the next find("room") meets the new room and not this one.
        world.find("room")->rename(roomScript::prefix, ids.back());
    }
    finish(ids[0], "Engine", false);
    // "Genre" replaces "Topic", both being repeating work of the same room. "Engine" doesn't
    // repeat and stays, which makes two.
    for (const char* what : {"Topic", "Genre"})
        finish(ids[0], what, true);
    ASSERT_EQ(icons.size(), 2u);
    EXPECT_EQ(icons[1]->get<Widget>()->tooltip(), "Genre");
    for (int i = 0; i < 6; ++i)
        finish(ids[1], "Engine", false);
    // The row is full: "Genre" in the second place and seven times "Engine", one from the first
    // room and six from the other. In the end all seven are still there and "Topic" is second, so
    // neither repeating notice has pushed out an "Engine".
    finish(ids[1], "Feature", true);
    finish(ids[0], "Topic", true);
    ASSERT_EQ(icons.size(), 8u);
    for (size_t i = 0; i < icons.size(); ++i)
        EXPECT_EQ(icons[i]->get<Widget>()->tooltip(), i == 1 ? "Topic" : "Engine");
}

TEST_F(HudTest, SpentMoneyRisesAndIsGone) {
    Object& money = mS->prefabs.at(Prefab::flyingMoney).make({5, 0, 5});
    money.get<flyingMoneyScript>()->amount = 2500;
    frame();
    frame();
    // A Ref turns false when its object is gone, which the last check relies on. `shown` below is
    // a plain reference and may be used only until then.
    Ref<Object> label = world.find("Cost Label");
    ASSERT_TRUE(label);
    Widget& shown = *label->get<Widget>();
    EXPECT_EQ(shown.text(), "- $2,500");
    const float height = shown.area().middle().y;
    pass(0.5f);
    EXPECT_GT(shown.area().middle().y, height);
    mS->menuState = MenuState::statistics;
    frame();
    EXPECT_FALSE(shown.visible());
    // Placing furniture is a menu state as well, but the building stays in view, so the figure has
    // to come back.
    Main<buildObjectScript>()->CreateGhostObject(0, MenuState::placingObject);
    frame();
    EXPECT_TRUE(shown.visible());
    pass(1.2f);
    EXPECT_FALSE(label);
}

TEST_F(HudTest, WagesThatWouldCoverEachOtherAreOneFigure) {
    // The first two are half a unit apart and become one figure of $5,000. The third, at 12, is
    // far enough away to keep its $2,500.
    for (const glm::vec3 place : {glm::vec3(5, 0, 5), {5.5f, 0, 5}, {12, 0, 5}})
        mS->prefabs.at(Prefab::flyingMoney).make(place).get<flyingMoneyScript>()->amount = 2500;
    pass(0.1f);
    std::multiset<std::string> figures;
    // Gathered in a multiset, since the order of the labels doesn't matter, but their number does.
    for (const Object* child : mS->CanvasOverlays->object().children())
        if (child->name() == "Cost Label") figures.insert(Widget::of(child)->text());
    EXPECT_EQ(figures, (std::multiset<std::string>{"- $2,500", "- $5,000"}));
}

TEST_F(HudTest, SnowFallsOnlyInWinter) {
    for (int month = 1; month <= 12; ++month) {
        mS->monat = month;
        bool snowed = false;
        // Snow begins by chance, so each month gets 600 updates of a second in which it may.
        for (int second = 0; second < 600; ++second) {
            mS->UpdateSnow(1);
            snowed = snowed || mS->snowAlpha > 0;
        }
        EXPECT_EQ(snowed, month == 12 || month <= 2) << month;
        // Clears what this month has left. Otherwise the cover of February would still lie in
        // March and be taken for snowfall.
        mS->snow = false;
        mS->snowTimer = 0;
        mS->monat = 6;
        mS->UpdateSnow(1); // melts
    }
}

TEST_F(HudTest, ThePausedLandKeepsItsSeason) {
    mS->monat = 1;
    // First waits for full cover and pauses there, then for bare ground. The exact comparison ends
    // only because the cover comes to rest at just 1 and 0. Time passes by UpdateSnow alone, as a
    // frame would set gameSpeed again.
    for (const float cover : {1.f, 0.f}) {
        mS->gameSpeed = 1;
        while (mS->snowAlpha != cover)
            mS->UpdateSnow(1);
        mS->gameSpeed = 0;
        for (int second = 0; second < 600; ++second) {
            mS->UpdateSnow(1);
            ASSERT_EQ(mS->snowAlpha, cover) << second;
        }
        EXPECT_FALSE(mS->snow) << "it stops, and doesn't begin again";
    }
    mS->gameSpeed = 1;
    while (mS->snowAlpha == 0)
        mS->UpdateSnow(1);
    mS->gameSpeed = 0;
    mS->disableRain = true; // the player wants no snow, now
    // One update is enough to clear the cover, even in a paused game.
    mS->UpdateSnow(1);
    EXPECT_EQ(mS->snowAlpha, 0);
}

TEST_F(HudTest, MessagesTakeTurns) {
    Main<newsScript>()->AddNachricht("First", "1", {});
    Main<newsScript>()->AddNachricht("Second", "2", {});
    const WidgetList& news = hud->RenderNachricht_Objects;
    // A message has about four seconds. After 3.9 the first is still up, the 3 seconds under the
    // dialog don't count, and a frame and 0.2 seconds later the second has its turn.
    pass(3.9f);
    EXPECT_EQ(news[0].text(), "First");
    const glm::vec2 middle = news[3].area().middle();
    mouse(middle.x, middle.y);
    frame();
    EXPECT_FALSE(ui.pointerOver()) << "a click is on whatever lies below";
    mS->menuState = MenuState::statistics; // a dialog stops the clock of messages
    pass(3);
    EXPECT_FALSE(news[3].shown());
    mS->menuState = MenuState::none;
    frame();
    EXPECT_EQ(news[0].text(), "First");
    pass(0.2f);
    EXPECT_EQ(news[0].text(), "Second");
    EXPECT_TRUE(news[3].shown());
    pass(4);
    EXPECT_FALSE(news[3].shown());

    mS->beraterHinweise = true; // no advice
    Main<newsScript>()->SetMitarbeiterHinweis(3);
    frame();
    EXPECT_FALSE(hud->RenderGameHinweis_Objects[1].shown());
}

} // namespace
