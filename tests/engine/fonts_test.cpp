/*
 * Checks how texts are broken into lines, measured, cut short and mapped between bytes and caret
 * positions, and how UTF-8 is read one character at a time. Lines are compared through their byte
 * ranges in the source text, so the expected strings show exactly which bytes a line keeps.
 * Folders without the needed fonts are tried as well, where a layout must still come out.
 */
#include "engine/draw/fonts.hpp"
#include "engine/utf8.hpp"
#include "problems.hpp"

namespace {

// An empty line shows as two bars side by side, and a bar at the end stands for the empty line
// after a last line feed.
std::string joined(const std::string& text, const Text& block) {
    std::string lines;
    for (const auto& line : block->lines)
        lines += (lines.empty() ? "" : "|") + text.substr(line.begin, line.end - line.begin);
    return lines;
}

TEST(FontsTest, LinesBreakWhereAReaderExpectsIt) {
    Fonts fonts;
    // A Han character is as wide as the font size, so 4 letters at size 20 allow a width of 80; 0
    // sets no limit. In "我们制作，最好（的）" four characters would fit, but a comma may not begin a line,
    // so 作 moves down with it. Blanks at a break belong to neither line, while those inside a line
    // stay.
    const struct {
        float letters; // the width, in Han characters
        const char *text, *lines;
    } cases[] = {
        {0, "One line, however long it is", "One line, however long it is"},
        {6, "Make games people love", "Make games|people love"},
        {6, "two  blanks   between  them", "two  blanks|between|them"},
        {5, "one\ntwo\n\nfour\n", "one|two||four|"},
        {3, "Donaudampfschiff", "Dona|udam|pfschi|ff"},
        {4, "我们制作最好的游戏。", "我们制作|最好的游|戏。"},
        {4, "我们制作，最好（的）", "我们制|作，最好|（的）"},
        {3, "「ゲーム」を作る", "「ゲー|ム」を|作る"},
        {4, "게임을만들자", "게임을만|들자"},
        {5, "售出1000份RPG游戏", "售出1000|份RPG游戏"},
        {4, "ab \xFF\xC3 cd", "ab \xFF\xC3|cd"},
        {4, "to 🇩🇪 \uFFFF now", "to 🇩🇪 \uFFFF|now"},
        {0, "", ""},
    };
    for (const auto& one : cases)
        EXPECT_EQ(joined(one.text, fonts.layout(one.text, {.size = 20}, one.letters * 20)), one.lines)
            << one.text;
}

TEST(FontsTest, ATextFitsIntoItsOwnWidthAtEverySize) {
    Fonts fonts;
    // Fractional sizes such as 9.7 bring rounding into play: a width measured slightly too small
    // would push the last word onto a second line.
    for (float size = 9; size < 40; size += 0.7f) {
        const TextStyle style{.size = size, .bold = true};
        const Text free = fonts.layout("Würfel & Töne: 1.250.000 $", style);
        EXPECT_EQ(fonts.layout("Würfel & Töne: 1.250.000 $", style, free->size.x)->lines.size(), 1u) << size;
    }
}

TEST(FontsTest, OneLineEndsInDotsWhereItMust) {
    Fonts fonts;
    const TextStyle style{.oneLine = true};
    const Text whole = fonts.layout("A rather\nlong name", style),
               cut = fonts.layout("A rather\nlong name", style, 70);
    // The line feed must not break the text here, even without a width.
    EXPECT_EQ(whole->lines.size(), 1u);
    EXPECT_LE(cut->size.x, 70);
    EXPECT_GT(cut->size.x, 50);
    EXPECT_LT(cut->glyphs.size(), whole->glyphs.size());
    EXPECT_EQ(cut->glyphs.back().number, fonts.layout("…", style)->glyphs[0].number);
    EXPECT_EQ(fonts.layout("Name", style, 2)->glyphs.size(), 1u) << "even where nothing fits";
}

TEST(FontsTest, CaretsStandBetweenWholeCharacters) {
    Fonts fonts;
    const Text text = fonts.layout("aé👩‍💻b\nx", {});
    // The letter a takes 1 byte and é takes 2, so the emoji starts at 3. Its parts take 4, 3 and 4
    // bytes, so b stands at 14, the line feed at 15 and x at 16.
    const size_t laptop = 3, b = laptop + 11; // one emoji made of three characters
    EXPECT_EQ(text->caret(0), 0);
    EXPECT_LT(text->caret(1), text->caret(laptop));
    EXPECT_EQ(text->byteAt(0, text->caret(laptop) + 1), laptop);
    EXPECT_EQ(text->byteAt(0, text->caret(b) - 1), b);
    EXPECT_EQ(text->byteAt(0, 999), b + 1) << "the line's end, before the line feed";
    EXPECT_EQ(text->lineOf(b + 2), 1u);
    EXPECT_EQ(text->caret(b + 2), 0);
}

TEST(FontsTest, AMissingFontIsReplacedByWhatIsThere) {
    const HeardProblems heard;
    Fonts dejavu({"/usr/share/fonts/truetype/dejavu"}), none({"/no/such/folder"});
    EXPECT_NE(dejavu.layout("Text 游戏 👾", {})->glyphs[0].number, 0u);
    // Counted after the first text, whose characters DejaVu lacks in part. The second needs the
    // same replacements, so the number must not grow.
    const size_t once = heard.problems.size();
    EXPECT_GT(once, 0u);
    dejavu.layout("More text 游戏 👾", {});
    EXPECT_EQ(heard.problems.size(), once) << "one line for each font, not for each text";

    const Text text = none.layout("Some words without any font", {}, 100);
    EXPECT_GT(text->lines.size(), 1u);
    EXPECT_EQ(none.face(text->glyphs[0]), nullptr);
}

// A bad sequence yields U+FFFD and moves on by a single byte. After \xE2 in "\xE2(x" the bracket
// is therefore still read as a character of its own.
TEST(Utf8Test, BadBytesCountOneByOne) {
    const struct {
        std::string_view text;
        char32_t code;
        size_t end;
    } cases[] = {
        {"a", 'a', 1},
        {"ß", U'ß', 2},
        {"€", U'€', 3},
        {"👾", U'👾', 4},
        {"\xC3", 0xFFFD, 1},
        {"\xC0\x80", 0xFFFD, 1},
        {"\xED\xA0\x80", 0xFFFD, 1},
        {"\xF5\x80\x80\x80", 0xFFFD, 1},
        {"\xE2(x", 0xFFFD, 1},
    };
    for (const auto& one : cases) {
        const Character read = characterAt(one.text, 0);
        EXPECT_EQ(read.code, one.code) << one.text;
        EXPECT_EQ(read.end, one.end) << one.text;
    }
}

} // namespace
