/*
 * Checks how data files written in Lua turn into trees of Value, and what is said when they can't.
 * Each test writes its files into a temporary folder that the fixture makes and removes again.
 * Good texts are read and their tree is compared piece by piece; bad ones go through problem(),
 * which returns the message without the path, so that it begins with the number of the line.
 */
#include "engine/data/reader.hpp"
#include <fstream>
#include <gtest/gtest.h>

namespace {

class ReaderTest : public testing::Test {
protected:
    ReaderTest() { std::filesystem::create_directories(folder); }
    ~ReaderTest() override { std::filesystem::remove_all(folder); }

    std::filesystem::path write(const std::string& name, const std::string& text) {
        // The unnamed stream closes at the end of this statement, so the text is on disk before
        // anyone reads it.
        std::ofstream(folder / name) << text;
        return folder / name;
    }
    std::string problem(const std::string& text) {
        std::filesystem::path file = write("x.lua", text);
        try {
            DataReader({"box", "label"}, shared).read(file);
        } catch (const DataError& error) {
            // Cuts the path and the colon behind it: "x.lua:2: unknown word" becomes "2: unknown
            // word".
            return std::string(error.what()).substr(file.string().size() + 1);
        }
        return "none";
    }

    std::filesystem::path folder =
        std::filesystem::temp_directory_path() / ("reader" + std::to_string(getpid()));
    // Files whose functions the data may call. A test sets it before it calls problem().
    std::vector<std::filesystem::path> shared;
};

TEST_F(ReaderTest, WordsGiveTablesThatKnowTheirLine) {
    Value all = readData(write("x.lua", R"(
        local first = label "one" { "1", size = 3 }
        box {
            name = "outer", wide = true, depth = 0.5,
            first,
            label("two", 2),
            { 4, 5 },
        }
        label {}
        box { numbered { [0] = "a", [2] = "c" } }
    )"),
                         {"box", "label"});
    ASSERT_EQ(all.items.size(), 3u) << "what went into another table is no result of its own";
    const Value& box = all.items[0];
    EXPECT_EQ(box.text, "box");
    EXPECT_EQ(box.line, 3);
    EXPECT_EQ(box.textOf("name"), "outer");
    // A true reads as the number 1.
    EXPECT_EQ(box.numberOf("wide"), 1);
    EXPECT_EQ(box.numberOf("depth"), 0.5);
    EXPECT_EQ(box["height"], nullptr);
    // The line is where the label was written, 2, not where it was put into the box.
    EXPECT_EQ(box.items[0].line, 2);
    // What stands before the braces comes first, then the entries inside them.
    EXPECT_EQ(box.items[0].items[0].text + box.items[0].items[1].text, "one1");
    EXPECT_EQ(box.items[1].items[1].number, 2);
    EXPECT_EQ(box.items[2].items[1].number, 5);
    EXPECT_EQ(all.items[1].text, "label");
    // numbered counts from 0, so the missing [1] becomes an entry of kind Nothing.
    const Value& gaps = all.items[2].items[0];
    ASSERT_EQ(gaps.items.size(), 3u);
    EXPECT_EQ(gaps.items[0].text, "a");
    EXPECT_EQ(gaps.items[1].kind, Value::Nothing);
}

TEST_F(ReaderTest, SharedFunctionsCountForTheLineThatCallsThem) {
    // Level 0 keeps Lua from putting its own place before the message, which then carries the line
    // of the call.
    shared = {write("words.lua", "function pair(a, b)\n"
                                 "  if not a then error('a pair wants a name', 0) end\n"
                                 "  return box { label(a), label(b .. '!') }\n"
                                 "end\n")};
    Value all = DataReader({"box", "label"}, shared).read(write("x.lua", "\n\npair('x', 'y')"));
    EXPECT_EQ(all.items[0].line, 3);
    EXPECT_EQ(all.items[0].items[1].items[0].text, "y!");
    EXPECT_EQ(problem("\n\npair()"), "3: a pair wants a name");
    std::string inside = problem("\n\npair('x')");
    // Only the start is compared, as the rest is Lua's own wording.
    EXPECT_TRUE(inside.starts_with("3: attempt to concatenate")) << inside;
}

TEST_F(ReaderTest, ProblemsNameTheLine) {
    // In the case of 'size' set twice, neither the size of the inner label nor the one behind the
    // dashes counts. The last case holds a table that contains itself, which would otherwise be
    // followed without end.
    const std::pair<const char*, const char*> cases[] = {
        {"box {\n lable 'x' }", "2: unknown word 'lable'"},
        {"\nsize = 3", "2: 'size' must be local"},
        {"\nos.exit()", "2: unknown word 'os'"},
        {"box {\n size = 1, label { size = 2 }, -- size = 3\n size = [[\n]] }", "3: 'size' is set twice"},
        {"box {\n label 'x'", "2: '}' expected (to close '{' at line 1) near <eof>"},
        {"\nwhile true do end", "2: the file runs for ever"},
        {"\nbox { 1, nil, 3 }", "2: item 2 is nothing"},
        {"\nbox { label }", "2: a function stands where a value belongs"},
        {"local a = {}\na[1] = a\nbox(a)", "3: tables lie too deep in each other"},
    };
    for (auto& [text, expected] : cases)
        EXPECT_EQ(problem(text), expected) << text;
    EXPECT_THROW(readData(folder / "none.lua", {}), DataError);
}

} // namespace
