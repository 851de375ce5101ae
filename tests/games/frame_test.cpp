/*
 * Steps games without a player and watches what they do on their own: open dialogs, take and leave
 * rooms, end their sales, get a name or vanish with the game they belong to. A step reports
 * through the company's menuState, which the tests set back to none by hand, as a player would by
 * closing the dialog, before they look for the next one.
 */
#include "allocations.hpp"
#include "company/states/concept.hpp"
#include "company/states/release.hpp"
#include "games/gameStage.hpp"

namespace {

// What a game does by itself from frame to frame.
struct Frames : GameStage {
    // Gives each game one step and returns the dialog that is open afterwards, which may be one
    // left from an earlier frame.
    int frame() {
        for (gameScript& game : world.all<gameScript>())
            game.step(0.02f);
        return company.menuState;
    }
    gameScript& released(int id = 1) {
        gameScript& made = game(id);
        // With all three flags set, neither the dialog for finishing nor the one for the review is
        // still due.
        made.fertig = made.veroeffentlicht = made.review = true;
        return made;
    }
    const gameMenuScripts& dialogs = *main.get<gameMenuScripts>();
};

TEST_F(Frames, OneDialogAtATime) {
    gameScript &first = game(1), &second = game(2);
    first.fertig = second.fertig = true;
    first.roomID = second.roomID = 5;
    EXPECT_EQ(frame(), MenuState::gameFinished);
    EXPECT_EQ(dialogs.selGameS_, &first);
    first.veroeffentlicht = true;
    EXPECT_FALSE(first.review);

    // The first game goes on to its review before the second gets its turn, though that one has
    // been finished just as long.
    company.menuState = MenuState::none;
    EXPECT_EQ(frame(), MenuState::review);
    EXPECT_EQ(dialogs.selGameS_, &first);
    company.menuState = MenuState::none;
    EXPECT_EQ(frame(), MenuState::gameFinished);
    EXPECT_EQ(dialogs.selGameS_, &second);
    second.warteAufAbschluss = true;
    company.menuState = MenuState::none;
    EXPECT_EQ(frame(), MenuState::none);
}

TEST_F(Frames, WhenSalesEnd) {
    // The first row has all that ends sales, and the next four each spoil it with one value. With
    // autoRemove a game without a publisher stays on sale even after 40 weeks, while one with a
    // publisher still ends.
    const struct {
        int weeks, lastWeek, waiting, subscribers, publisher;
        bool autoRemove, ends;
    } cases[] = {
        {4, 0, 0, 0, -1, false, true},  {3, 0, 0, 0, -1, false, false}, {4, 1, 0, 0, -1, false, false},
        {4, 0, 1, 0, -1, false, false}, {4, 0, 0, 1, -1, false, false}, {40, 0, 0, 0, -1, true, false},
        {4, 0, 0, 0, 2, true, true},
    };
    int id = 0;
    for (const auto& c : cases) {
        gameScript& game = released(++id);
        game.wochenImVerkauf = c.weeks;
        game.verkauftDieseWoche = c.lastWeek;
        game.warteliste = c.waiting;
        game.abos = c.subscribers;
        game.publisherID = c.publisher;
        company.autoRemove = c.autoRemove;
        company.menuState = MenuState::none;
        // Steps this game alone, so that those of earlier rows can't open a dialog.
        game.step(0.02f);
        EXPECT_EQ(game.verkaufEnde, c.ends) << "case " << id;
        EXPECT_EQ(company.menuState, c.ends ? int(MenuState::salesEnded) : int(MenuState::none));
    }
}

TEST_F(Frames, ATrendIsNotLostWhenSalesEndAtTheSameTime) {
    gameScript& game = released();
    game.wochenImVerkauf = 10;
    // Both dialogs are due in the same frame. The trend comes first, and the end of sales has to
    // wait for the next frame without being dropped.
    game.setNewTrend = true;
    game.verkauftInsgesamt = 1000001;
    EXPECT_EQ(frame(), MenuState::newTrend);
    company.menuState = MenuState::none;
    EXPECT_EQ(frame(), MenuState::salesEnded);
}

TEST_F(Frames, ProjectsTakeFreeRooms) {
    roomScript &office = add<roomScript>(1), &busy = add<roomScript>(2), &free = add<roomScript>(3);
    office.typ = RoomType::office;
    busy.typ = free.typ = RoomType::development;
    busy.engineID = 200;
    gameScript &first = game(1), &second = game(2);
    frame();
    EXPECT_EQ(first.roomID, 3);
    EXPECT_EQ(free.workID, 1);
    EXPECT_EQ(second.roomID, -1) << "it waits for an idle room";

    busy.engineID = -1;
    frame();
    EXPECT_EQ(second.roomID, 2);

    // No frame follows, since in it a project without a room could move straight back in.
    first.LeaveRoom();
    EXPECT_EQ(free.workID, -1);
    EXPECT_EQ(busy.workID, 2);
}

TEST_F(Frames, ANameThatWasErasedGivesWayToTheNumber) {
    texts.text.replace({"", "", "", "Game "});
    company.gameNummer = 7;
    gameScript& nameless = game();
    company.menuState = MenuState::wizardIdea;
    frame();
    EXPECT_EQ(nameless.gameName, "") << "it is still being written";
    company.menuState = MenuState::none;
    frame();
    EXPECT_EQ(nameless.gameName, "Game 7");
}

TEST_F(Frames, AnAddonGoesWithItsGame) {
    gameScript &online = released(1), &onSale = released(2), &inWork = game(3);
    roomScript& room = add<roomScript>(8);
    room.typ = RoomType::development;
    online.verkaufEnde = true;
    for (gameScript* addon : {&onSale, &inWork}) {
        addon->mmoAddon = true;
        addon->mmoID = 1;
    }
    EXPECT_EQ(frame(), MenuState::salesEnded);
    EXPECT_TRUE(onSale.verkaufEnde);
    company.menuState = MenuState::none;
    // The add-on still in work is removed from the world here, so inWork must not be used after
    // this frame.
    frame();
    EXPECT_FALSE(world.find("GAME_3"));
    EXPECT_EQ(room.workID, -1);
}

TEST_F(Frames, OldGamesCostNothing) {
    for (int id = 1; id <= 3000; ++id)
        released(id).verkaufEnde = true;
    // Run before the count is taken, so that what is allocated just once doesn't matter.
    frame();
    const size_t before = allocations();
    for (int i = 0; i < 10; ++i)
        frame();
    EXPECT_EQ(allocations(), before);
}

} // namespace
