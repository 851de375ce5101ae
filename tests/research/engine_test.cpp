/*
 * Checks engines in a bare studio, without the interface: which features a rival's engine has at a
 * given date, what an update costs, how a finished update merges into the old engine, and where an
 * engine goes that has lost its room. The fixture builds engines, rooms and games by hand, and the
 * tests drive them by calling the development and step methods themselves.
 */
#include "bareStudio.hpp"
#include "company/fromPrefab.hpp"
#include "company/states/concept.hpp"
#include "games/gameScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"
#include <gtest/gtest.h>
#include <set>

namespace {

struct Engines : testing::Test {
    BareStudio studio;
    Main<mainScript> mS;

    engineScript& Own(std::initializer_list<int> features, int room = -1) {
        engineScript& engine = FromPrefab<engineScript>();
        engine.InitNewEngine(room);
        engine.eigenproduktion = engine.imBesitz = true;
        for (int feature : features)
            engine.features[size_t(feature)] = true;
        return engine;
    }
    // Adds the features of the old engine to the new ones and notes the old ID, which is how the
    // update later finds the engine it replaces. The old engine itself stays unchanged.
    engineScript& Update(const engineScript& old, std::initializer_list<int> features, int room) {
        engineScript& engine = Own(features, room);
        for (size_t i = 0; i < old.features.size(); ++i)
            engine.features[i] |= old.features[i];
        engine.alteVersionID = old.ID;
        engine.engineErsetzen = true;
        return engine;
    }
    roomScript& Room(int id, int type = RoomType::development) {
        roomScript& room =
            world().make(std::string(roomScript::prefix) + std::to_string(id)).add<roomScript>();
        room.object().retag(roomScript::tag);
        room.ID = id;
        room.typ = type;
        return room;
    }
    gameScript& Game(int engine, bool player, bool ended) {
        gameScript& game = world().make("Game").add<gameScript>();
        game.object().retag(gameScript::tag);
        game.engine = engine;
        game.playerGame = player;
        game.verkaufEnde = ended;
        return game;
    }
};

TEST_F(Engines, RivalsKnowWhatTheirTimeKnows) {
    const struct {
        int year, month;
        std::set<int> features;
    } cases[] = {
        {1980, 2, {20, 30}},
        {1980, 7, {20, 21, 30}},
        {1980, 8, {0, 20, 21, 30}},
        {1981, 2, {0, 2, 20, 21, 30, 31}},
    };
    // Feature 5 is in none of the expected sets, so the call must also take away what an engine
    // had before.
    engineScript& engine = Own({5});
    for (const auto& test : cases) {
        // Years count from 1, which stands for 1980.
        engine.jahr = test.year - 1979;
        engine.monat = test.month;
        engine.SetzeFeaturesFuerFremdEngine();
        std::set<int> features;
        for (int i = 0; i < Feature::count; ++i)
            if (engine.features[size_t(i)]) features.insert(i);
        EXPECT_EQ(features, test.features) << test.year;
    }
    engine.jahr = 41;
    engine.SetzeFeaturesFuerFremdEngine();
    EXPECT_EQ(engine.AmountFeatures(), 53);
}

TEST_F(Engines, AnUpdatePaysForWhatIsNew) {
    mS->featuresCosts.assign(Feature::count, 10);
    mS->featuresCosts[5] = 700;
    engineScript& first = Own({0, 1});
    first.CalculateDevCosts();
    first.StartDevelopment();
    // A new engine comes with two features of its own. With 0 and 1 that makes four at 10 each.
    EXPECT_EQ(first.devKosten, 40);
    EXPECT_EQ(first.arbeitspunkteMax, 120);
    EXPECT_EQ(first.GetFortschritt(), 0);

    engineScript& update = Update(first, {5, 6}, -1);
    EXPECT_EQ(update.GetFortschritt(), 0); // still in the hands of the player
    update.CalculateDevCosts();
    update.StartDevelopment();
    // Only 5 and 6 are new: 700 + 10. The features taken over cost nothing again.
    EXPECT_EQ(update.devKosten, 710);
    EXPECT_EQ(update.arbeitspunkteMax, 100);
}

TEST_F(Engines, AFinishedUpdateTakesTheOldVersionsPlace) {
    roomScript& room = Room(5);
    engineScript& old = Own({0});
    old.fertig = old.showGUI = true;
    old.devKosten = 100;
    const int id = old.ID;
    Ref<engineScript> update = Update(old, {1, 2}, 5);
    update->engineName = "Mark II";
    update->devKosten = 50;
    update->StartDevelopment();
    EXPECT_EQ(room.engineID, update->ID);
    // Three games on the old engine: a rival's that has left the shops, a rival's still on sale,
    // and an own one. Only the first loses its engine below.
    gameScript &rival = Game(id, false, true), &selling = Game(id, false, false), &own = Game(id, true, true);

    // Half a point is missing after this call, so the next one finishes the update and frees the
    // room.
    update->Entwicklung(float(update->arbeitspunkteMax) - 0.5f);
    EXPECT_FALSE(update->fertig);
    update->Entwicklung(1);
    EXPECT_TRUE(update->fertig);
    EXPECT_EQ(room.engineID, -1);
    room.engineID = 777;
    update->Entwicklung(1);
    EXPECT_EQ(room.engineID, 777) << "a late point leaves the room's next engine alone";
    // Uses the update by its own ID before the merge, and must be moved to the old engine, whose
    // ID survives.
    gameScript& eager = Game(update->ID, true, false);

    // While another dialog is open the update has to wait. In the next step it hands over its
    // name, features and costs (100 + 50) and then disappears.
    mS->menuState = MenuState::wizardIdea;
    update->step(0);
    EXPECT_FALSE(update->showGUI);
    mS->menuState = MenuState::none;
    update->step(0);
    EXPECT_FALSE(update);
    EXPECT_EQ(old.engineName, "Mark II");
    EXPECT_EQ(old.AmountFeatures(), 5);
    EXPECT_EQ(old.devKosten, 150);
    EXPECT_EQ(rival.engine, 0);
    EXPECT_EQ(selling.engine, id);
    EXPECT_EQ(own.engine, id);
    EXPECT_EQ(eager.engine, id);
}

TEST_F(Engines, AfterAMoveItTakesTheFirstFreeRoom) {
    // Room 5 is busy and room 6 is of another kind, which leaves 8. The engine was made without a
    // room and looks for one in its step.
    Room(5).workID = 7;
    Room(6, RoomType::research);
    roomScript& free = Room(8);
    engineScript& engine = Own({0});
    engine.StartDevelopment();
    engine.step(0);
    EXPECT_EQ(engine.roomID, 8);
    EXPECT_EQ(free.engineID, engine.ID);

    // Already finished, and room 99 doesn't exist: such an engine is gone after one step.
    Ref<engineScript> homeless = Own({0}, 99);
    homeless->fertig = true;
    homeless->step(0);
    EXPECT_FALSE(homeless);
}

} // namespace
