/*
 * Checks the texts and what is read from text files: languages laid over English, names for rival
 * games, titles filled into sentences, and the records of platforms. The fixture puts the scripts
 * concerned on one "Main" object in a world of its own, and the tests call them directly without
 * running a frame. TextTable is tried alone with a few lines made up for it.
 */
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/screen.hpp"
#include "problems.hpp"
#include "text/loadTextFiles.hpp"
#include "text/placeholders.hpp"
#include "text/textFiles.hpp"
#include "text/textScript.hpp"
#include <set>

namespace {

// The order of the members matters: the references are made from world and main, which must exist
// before them.
struct Texts : testing::Test {
    Screen screen;
    World world;
    Object& main = world.make("Main");
    textScript& texts = main.add<textScript>();
    loadTextFiles& names = main.add<loadTextFiles>();
    logicScript& logic = main.add<logicScript>();
    mainScript& company = main.add<mainScript>();
};

TEST_F(Texts, AnotherLanguageLiesOverEnglish) {
    ASSERT_TRUE(texts.LoadText(0));
    const std::string english = texts.genres[4];
    ASSERT_TRUE(texts.LoadText(1));
    EXPECT_NE(texts.genres[4], english);
    // Going back shows that nothing of the other language is left lying over the English lines.
    ASSERT_TRUE(texts.LoadText(0));
    EXPECT_EQ(texts.genres[4], english);
    // A language that doesn't exist is refused, and an index outside the table, even a negative
    // one, reads as an empty text.
    EXPECT_FALSE(texts.LoadText(18));
    EXPECT_EQ(texts.genres[-1], "");
    EXPECT_EQ(texts.genres[999], "");
    EXPECT_EQ(DeviceLanguage("nl"), 13);
    // A device language without a translation falls back to English.
    EXPECT_EQ(DeviceLanguage("ja"), 0);
}

TEST_F(Texts, EveryTopicHasItsLineOfGenres) {
    EXPECT_EQ(GetLinesByName("ThemesFit").size(), size_t(company.anzThemen));
}

TEST(TextTable, KeepsEnglishWhereALanguageLacksALine) {
    TextTable table;
    table.overlay({"Yes", "No", "Back"});
    // Both kinds of gap are tried: the second line is there but empty, and the third is missing
    // altogether.
    table.overlay({"Oui", ""});
    EXPECT_EQ(std::vector({table[0], table[1], table[2]}), std::vector<std::string>({"Oui", "No", "Back"}));
}

TEST_F(Texts, ResearchOfTopicsSurvivesALanguageChange) {
    // The topic is marked as researched before the first load, so any load that made the list anew
    // would lose the mark.
    company.forschung_themen[3] = 1;
    const int kindsOfWork = company.anzAuftragsarbeiten;
    for (size_t id = 0; id < languages.size(); ++id) {
        texts.LoadText(int(id));
        ASSERT_EQ(company.forschung_themen[3], 1) << languages[id].code;
        ASSERT_EQ(company.anzAuftragsarbeiten, kindsOfWork) << languages[id].code;
    }
    EXPECT_EQ(logic.konkurrenz_Themen.size(), company.forschung_themen.size());
}

TEST_F(Texts, RivalGamesSuitTheirGenreAndAreNumbered) {
    for (int genre = 0; genre < 16; ++genre)
        EXPECT_GE(names.GetRandomNpcGameName(genre), 0) << genre;
    // The genres run from 0 to 15, so 16 is the first one without names.
    EXPECT_EQ(names.GetRandomNpcGameName(16), -1);
    EXPECT_FALSE(names.IsThemaPassend(0, -1));

    std::set<std::string> taken;
    for (int i = 0; i < 3000; ++i)
        EXPECT_TRUE(taken.insert(names.TakeNpcGameName(7)).second) << "a name came twice";
}

TEST_F(Texts, ATitleWithAFullStopEndsItsSentence) {
    // Only the stop at the end is merged with that of the title, which would otherwise give
    // "Inc..". Within the sentence the title keeps its own.
    EXPECT_EQ(Filled("<name> sells. Buy <name>.", "<name>", "Ducks Inc."),
              "Ducks Inc. sells. Buy Ducks Inc.");
}

TEST_F(Texts, PlatformsAreReadRecordByRecord) {
    const HeardProblems heard;
    // Of the five records two are kept. The ID before the first marker belongs to none. The number
    // "+3" is read as 3, and blanks go from the picture's name but stay in the title. The byte
    // order mark doesn't hide its marker, and of the IDs 4 and 5 the later one counts. The records
    // with an ID that is no number, with none at all, and with a size of 5 are dropped.
    const auto platforms = ReadPlatforms(
        {"<ID>9", "(CREATEPLATFORM)", "<NAME>  Two Blanks", "<ID>+3", "<PIC1> a b .png", "<ENDYEAR>-1",
         "<COLOUR>red", "", "(CREATEPLATFORM)", "<ID>many", "<NAME>Broken", "\xEF\xBB\xBF(CREATEPLATFORM)",
         "<ID>4", "  <ID>5", "(CREATEPLATFORM)", "<NAME>Nobody", "(CREATEPLATFORM)", "<ID>6", "<SIZE>5"});
    ASSERT_EQ(platforms.size(), 2u);
    EXPECT_EQ(platforms[0].ID, 3);
    EXPECT_EQ(platforms[0].Name, "  Two Blanks");
    EXPECT_EQ(platforms[0].Pic1, "ab.png");
    EXPECT_EQ(platforms[1].ID, 5);
    EXPECT_EQ(heard.problems.size(), 3u);

    // The history that the game comes with.
    std::set<int> ids;
    for (const ModPlatform& platform : names.modPlatform)
        EXPECT_TRUE(ids.insert(platform.ID).second) << platform.Name;
    EXPECT_GE(ids.size(), 50u);
    EXPECT_TRUE(ids.contains(17));
}

} // namespace
