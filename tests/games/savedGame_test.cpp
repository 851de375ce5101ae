/*
 * Writes three games with two record families, destroys their studio and reads them into a new
 * one. Values are picked where a careless format would lose something: large numbers, negative
 * ones, high feature numbers and zeros within a list.
 */
#include "bareStudio.hpp"
#include "company/fromPrefab.hpp"
#include "games/gameScript.hpp"
#include "record/recordFamily.hpp"
#include <gtest/gtest.h>

namespace {

constexpr const char* families[] = {"Game", "Game, package 2"};

gameScript& made(int id) {
    gameScript& game = FromPrefab<gameScript>();
    // Object name and ID get the same number, so that the game can be found by it after loading.
    game.object().rename(gameScript::prefix, id);
    game.ID = id;
    return game;
}

TEST(SavedGames, ComeBackAsTheyWere) {
    SaveWriter writer;
    {
        BareStudio studio;
        gameScript &first = made(7), &ended = made(8), &begun = made(9);
        first.gameName = "Moon Farmer";
        // Too large for 32 bits, so a narrower field would cut it off.
        first.income = 5'000'000'000;
        first.platform = {17, 5, -1, -1};
        first.auftrag_wochen = -3;
        first.genreAbzug = 0.5f;
        first.auftrag = true;
        // Five features, most of them above number 31, so a single 32-bit mask couldn't hold them.
        first.features[0] = first.features[40] = first.features[41] = first.features[47] =
            first.features[52] = true;
        first.remaster = true;
        first.wertungGameplay = 61;
        first.verkauftArray = {5, 0, 7};
        first.verkauftDieseWoche_Show = 9.5f;
        begun.verkauftArray = {6, 2}; // and nothing yet in the week that has just begun
        ended.verkaufEnde = true;
        ended.verkauftArray = {3};
        for (const char* family : families)
            RecordFamily::find(family)->write(writer);
    }
    BareStudio studio;
    SaveReader reader(writer.finish());
    for (const char* family : families) {
        // An empty string means no objection; reading starts only after that.
        ASSERT_EQ(RecordFamily::find(family)->check(reader), "");
        RecordFamily::find(family)->read(reader);
    }
    // Still three after both families: the second adds to the games of the first instead of making
    // its own.
    ASSERT_EQ(world().all<gameScript>().size(), 3u);
    const gameScript& game = *world().find<gameScript>(7);
    EXPECT_EQ(game.gameName, "Moon Farmer");
    EXPECT_EQ(game.income, 5'000'000'000);
    EXPECT_EQ(game.platform, (std::array{17, 5, -1, -1}));
    EXPECT_EQ(game.auftrag_wochen, -3);
    EXPECT_EQ(game.genreAbzug, 0.5f);
    EXPECT_TRUE(game.auftrag && game.remaster);
    EXPECT_EQ(game.AmountFeatures(), 5);
    EXPECT_TRUE(game.features[40] && game.features[41] && game.features[52]);
    EXPECT_EQ(game.wertungGameplay, 61);
    EXPECT_EQ(game.verkauftArray, (std::vector<float>{5, 0, 7}));
    EXPECT_EQ(world().find<gameScript>(9)->verkauftArray, (std::vector<float>{6, 2}));
    // Its one week was written above, but a game whose sale has ended comes back without its sales
    // curve.
    EXPECT_TRUE(world().find<gameScript>(8)->verkauftArray.empty());
}

} // namespace
