#include "company/fromPrefab.hpp"
#include "games/gameScript.hpp"
#include "market/publisherScript.hpp"
#include "player.hpp"
#include "staff/characterScript.hpp"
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

// Nobody's first game was their best, least of all one that the boss makes alone: only on Easy it is sure to
// earn what it has cost.
TEST(FirstGame, BringsMostOfItsCostsBack) {
    constexpr struct {
        const char* difficulty;
        float least; // of its costs
    } companies[] = {{"Easy", 1}, {"Normal", 0.7f}, {"Hard", 0.4f}, {"Legendary", 0.3f}};
    for (const auto& [difficulty, least] : companies) {
        SCOPED_TRACE(difficulty);
        Player player;
        player.found("Moonbase", difficulty);
        player.mS->BankAufnehmen(-1);
        gameScript& game = FirstGame(player);
        EXPECT_GT(player.mS->money, 0);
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
        EXPECT_GT(double(game.income), least * double(game.devKosten));
    }
}

} // namespace
