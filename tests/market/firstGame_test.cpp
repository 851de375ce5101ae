#include "company/fromPrefab.hpp"
#include "games/gameScript.hpp"
#include "market/publisherScript.hpp"
#include "player.hpp"
#include "robot/moves.hpp"
#include "rooms/roomType.hpp"
#include "staff/characterScript.hpp"
#include "staff/freePersonalScript.hpp"
#include "text/loadTextFiles.hpp"

namespace {

// What a beginner makes in the first weeks: something small for the PC, about a topic that suits it, with
// every slider left in the middle. The boss works on it alone.
gameScript& FirstGame(RobotPlayer& player) {
    gameScript& game = FromPrefab<gameScript>();
    game.playerGame = true;
    game.engine = 0;
    game.InitNewGame();
    game.maingenre = Genre::geschick;
    game.zielgruppe = TargetGroup::teen;
    game.platform[0] = 17;
    for (game.thema = 0; !Main<loadTextFiles>()->IsThemaPassend(game.thema, game.maingenre);)
        ++game.thema;
    game.CalculateDevCosts();
    game.StartDevelopment();

    const characterScript& boss = *player.world.find<characterScript>(1);
    constexpr float specialGenre = 3, share = 0.4f; // of all stretches of work bring a point of a kind
    auto points = [&](float skill) { return share * (1 + specialGenre + skill / 10) / 2; };
    while (!game.fertig) {
        game.pointsGameplay += points(boss.gamedesign);
        game.pointsGrafik += points(boss.grafik);
        game.pointsSound += points(boss.sound);
        game.pointsTechnik += points(boss.programmierung);
        game.Entwicklung(5);
    }
    return game;
}

// It needs no bank, at any difficulty: the start money pays for the smallest furnished room, the game and
// somebody's first month, and the game brings more than it and the room have cost.
TEST(FirstGame, IsPaidForByTheStartMoneyAndBringsItBack) {
    for (const char* difficulty : {"Easy", "Normal", "Hard", "Legendary"}) {
        SCOPED_TRACE(difficulty);
        Player player;
        player.found("Moonbase", difficulty);
        const int64_t start = player.mS->money;
        BuildRoom(player, RoomType::development, {{13, 8}, {15, 10}});
        gameScript& game = FirstGame(player);
        const int64_t left = player.mS->money;
        const auto applicants = player.world.all<freePersonalScript>();
        EXPECT_TRUE(std::any_of(applicants.begin(), applicants.end(),
                                [&](const freePersonalScript& one) { return one.gehalt <= left; }));
        player.mS->monat = 4; // it took them three months

        game.CalcReview();
        const publisherScript* best = nullptr;
        for (const publisherScript& publisher : player.world.all<publisherScript>())
            if (float(publisher.mindestSpielspass) <= game.wertungGesamt &&
                (!best || publisher.anteil > best->anteil))
                best = &publisher;
        ASSERT_TRUE(best);
        game.publisherID = best->ID;
        game.veroeffentlicht = true;
        player.weeks(40);
        EXPECT_GT(game.income, start - left);
    }
}

} // namespace
