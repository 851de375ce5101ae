/*
 * Checks the translations in two ways: line by line in the files, and on the screen of a grown
 * company. For the first, LinesOf pairs the English lines with their translations, and the test
 * compares placeholders, figures and glyphs. For the second the language is switched to Russian,
 * where small Latin letters stand out. The labels seen right after the switch are compared with
 * those after a restore, and two saves show that the company itself stayed the same.
 */
#include "engine/ui/label.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "saved.hpp"
#include "text/textFiles.hpp"
#include "text/textScript.hpp"
#include <regex>

namespace {

// An English line and its translation, by their place.
struct Twins {
    std::string place, english, translated;
};

// A line is split at its first " | ", so "Back | Zurück" is filed under "Back". Lines without the
// separator are skipped, and of two with the same key the first stays.
std::map<std::string, std::string> CaptionsOf(const std::string& code) {
    constexpr std::string_view between = " | ";
    std::map<std::string, std::string> captions;
    for (const std::string& file : FilesIn(code + "/Captions"))
        for (const std::string& line : GetLinesByName(file))
            if (const size_t at = line.find(between); at != line.npos)
                captions.emplace(line.substr(0, at), line.substr(at + between.size()));
    return captions;
}

std::vector<Twins> LinesOf(const std::string& code) {
    std::vector<Twins> all;
    for (const std::string& englishFile : FilesIn("EN")) {
        // Only an EN at the start or the end is replaced: for GER, "EN/GenresEN" becomes
        // "GER/GenresGER", and an EN in the middle of a name stays.
        const std::string file = std::regex_replace(englishFile, std::regex("^EN|EN$"), code);
        const auto &english = GetLinesByName(englishFile), &translated = GetLinesByName(file);
        EXPECT_EQ(translated.size(), english.size()) << file;
        // A difference in length has been reported above, so only the lines that both files have
        // are paired.
        for (size_t i = 0; i < std::min(english.size(), translated.size()); ++i)
            all.push_back({file + ":" + std::to_string(i + 1), english[i], translated[i]});
    }
    auto captions = CaptionsOf(code);
    // The German captions serve as the list of what must be translated. Looking up a missing one
    // adds an empty text, which the test then reports as lacking.
    for (const auto& [english, german] : CaptionsOf("GER"))
        all.push_back({code + "/Captions: " + english, english, captions[english]});
    return all;
}

// What the game fills in: "<name>".
std::multiset<std::string> Placeholders(const std::string& line) {
    // A multiset, because a placeholder used twice must appear twice in the translation too, while
    // the order is free. In "Buy <name>" the brackets stand at 4 and 9, which gives 6 characters.
    std::multiset<std::string> found;
    for (size_t at = 0; (at = line.find('<', at)) != line.npos; ++at)
        found.insert(line.substr(at, line.find('>', at) - at + 1));
    return found;
}

// Prices, amounts and shares, which every language writes like the game: "$300", "10,000", "25%".
std::vector<std::string> Figures(const std::string& line) {
    // The form with thousands comes first, so that "$10,000" is taken whole and doesn't end at
    // "$10". A bare 300 is no figure here and may be written out in words.
    static const std::regex figure(R"(\$?\d+(,\d{3})+|\$\d+|\d+%)");
    return {std::sregex_token_iterator(line.begin(), line.end(), figure), {}};
}

TEST(Languages, HaveAllEnglishLinesWithTheirPlaceholdersAndFiguresInLettersThatTheFontsKnow) {
    Fonts fonts;
    // The first language is English itself and is left out.
    for (const Language& language : std::span(languages).subspan(1)) {
        fonts.language(language.locale);
        for (const auto& [place, english, translated] : LinesOf(std::string(language.code))) {
            EXPECT_EQ(translated.empty(), english.empty())
                << place << "; see tools/text lacks " << language.code;
            if (translated.empty()) continue;
            EXPECT_EQ(Placeholders(translated), Placeholders(english)) << place;
            for (const std::string& figure : Figures(english))
                EXPECT_NE(translated.find(figure), translated.npos) << place << " lacks " << figure;
            // Glyph 0 is what a font gives for a character that it lacks.
            EXPECT_EQ(std::ranges::count(fonts.layout(translated, {})->glyphs, 0u, &TextBlock::Glyph::number),
                      0)
                << place;
        }
    }
}

// A hidden widget hides all below it, and of the children only the range from placing.first to
// placing.end is visited. The bytes are taken as unsigned because islower must not get a negative
// value. Labels in capitals only, such as "OK", are not collected.
void CollectLatin(const Object& object, std::set<std::string>& texts) {
    const Widget* widget = Widget::of(&object);
    if (!widget || !widget->visible()) return;
    const Ref<Label> label = object.get<Label>();
    if (label && std::ranges::any_of(label->text, [](uint8_t c) { return std::islower(c); }))
        texts.insert(label->text);
    for (size_t i = widget->placing.first; i < std::min(widget->placing.end, object.children().size()); ++i)
        CollectLatin(*object.children()[i], texts);
}

// In Russian these can only be names, or English that was left behind.
std::set<std::string> LatinLabels(RobotPlayer& player) {
    std::set<std::string> texts;
    for (const Ref<Canvas>& canvas : player.ui.canvases())
        CollectLatin(canvas->object(), texts);
    return texts;
}

TEST(Languages, ChangeEveryLabelAtOnceAndNothingInTheCompany) {
    Player player;
    Grow(player);
    // With the time stopped, a difference between the two saves can come only from the change of
    // language.
    player.mS->gameSpeedOrg = 0;
    player.wait(20); // until the news have gone
    SitThrough(player);
    const SavedCompany company = Saved(1);

    player.escape();
    player.pressAll({"Language", "Русский", "OK"});
    player.closeDialog();
    player.wait(0.5f);
    const std::set<std::string> atOnce = LatinLabels(player);
    EXPECT_SAME(Saved(2), company);

    player.restore(1); // makes every label anew
    player.wait(0.5f);
    // A label that kept its English text shows up in atOnce but is gone once all labels are made
    // anew. Names are in both sets and pass.
    for (const std::string& text : atOnce)
        EXPECT_TRUE(LatinLabels(player).contains(text)) << text << " stayed as it was";
}

} // namespace
