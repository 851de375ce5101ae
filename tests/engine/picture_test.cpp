/*
 * Checks how pictures are found, drawn, kept on disk and tidied away, and how colors are read from
 * text. The tests get their pixels through draw(), which asks the source of a picture for one
 * size. Two tests about kept drawings empty the cache folder first, because drawings left by an
 * earlier run would change what they count or find. What the program complains about gathers in
 * problems, so a test can also demand silence or a single complaint.
 */
#include "engine/data/reader.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/draw/pictureSource.hpp"
#include "engine/store/files.hpp"
#include "problems.hpp"
#include "showPictures.hpp"
#include <algorithm>
#include <fstream>
#include <set>

namespace {

class PictureTest : public testing::Test, protected HeardProblems {
protected:
    static Image draw(const Picture& picture, int width, int height) {
        return sourceOf(picture).draw(width, height);
    }
    // Looks at all four bytes of each pixel, so an image counts as empty only when every byte is
    // 0.
    static bool shows(const Image& image) {
        return std::any_of(image.data(), image.data() + size_t(image.width() * image.height()) * 4,
                           [](uint8_t part) { return part > 0; });
    }

    Fonts fonts;
};

TEST_F(PictureTest, NamesStayInTheirFolder) {
    EXPECT_TRUE(Picture("Genres/0").exists());
    // Not pictures: the empty path, a set without a number, numbers below zero or too long for an
    // integer, and paths that climb out of the folder or start at the root.
    for (const char* path :
         {"", "Genres", "Genres/", "Genres/-1", "Genres/99999999999999999999", "../Text/Credits",
          "Genres/../../pictures/Genres/0", "/etc/hostname", "shared/0/0", "nothing/0"})
        EXPECT_FALSE(Picture(path).exists()) << path;
    EXPECT_EQ(problems, std::vector<std::string>{}) << "asking is no mistake";
}

TEST_F(PictureTest, DrawingsAreKeptAndDamagedOnesReplaced) {
    const std::filesystem::path folder = cacheFolder() / "pictures";
    std::filesystem::remove_all(folder);
    const Picture picture("Genres/1");
    const Image fresh = draw(picture, 40, 40);
    ASSERT_TRUE(std::filesystem::exists(folder));
    // The folder was emptied above and one picture drawn since, so its first entry is that
    // drawing.
    const std::filesystem::path kept = std::filesystem::directory_iterator(folder)->path();

    Image marked(40, 40);
    // A single opaque pixel on an empty image: if it comes back from draw(), the file was read and
    // nothing was drawn anew.
    marked.at(3, 4)[3] = 255;
    marked.save(kept);
    EXPECT_EQ(draw(picture, 40, 40).at(3, 4)[3], 255) << "what is kept is used";
    EXPECT_TRUE(shows(draw(picture, 20, 20))) << "another size is another drawing";

    // The damaged file must give way to a drawing equal to the first one, byte for byte, with one
    // problem told.
    std::ofstream(kept) << "not a picture";
    const Image again = draw(picture, 40, 40);
    EXPECT_TRUE(std::equal(fresh.data(), fresh.data() + 40 * 40 * 4, again.data()));
    EXPECT_EQ(problems.size(), 1u);
}

TEST_F(PictureTest, AFontThatComesLaterShowsInPicturesThatWereKept) {
    const Picture picture("Icons/crown"); // an emoji
    // Adds up all bytes of the image, not just the alpha. The most it can reach is 6400 * 255 =
    // 1632000, which fits an int.
    const auto alpha = [&picture](std::vector<std::filesystem::path> folders) {
        // Nobody hands these fonts to draw(); they count because they exist while it runs.
        const Fonts found(std::move(folders));
        const Image image = draw(picture, 40, 40);
        return std::accumulate(image.data(), image.data() + 40 * 40 * 4, 0);
    };
    const int without = alpha({});
    EXPECT_GT(alpha({"/usr/share/fonts"}), without);
    // Without the fonts the first sum must return, so a drawing kept with them may not be used
    // here.
    EXPECT_EQ(alpha({}), without);
}

TEST_F(PictureTest, OnlyDrawingsThatNobodyUsesAreTidiedAway) {
    const std::filesystem::path folder = cacheFolder() / "pictures";
    std::filesystem::remove_all(folder);
    const auto age = [&folder] {
        for (const auto& file : std::filesystem::directory_iterator(folder))
            std::filesystem::last_write_time(file, file.last_write_time() - std::chrono::days(100));
    };
    const Picture picture("Genres/1");
    draw(picture, 40, 40);
    draw(picture, 20, 20);
    age();
    // Using the kept drawing makes it young again, while the one of 20x20 stays 100 days old and
    // is tidied away.
    draw(picture, 40, 40);
    tidyDrawings(folder);
    ASSERT_EQ(std::distance(std::filesystem::directory_iterator(folder), {}), 1);
    EXPECT_TRUE(std::filesystem::directory_iterator(folder)->path().string().ends_with("-40x40.png"));
}

TEST_F(PictureTest, AllPicturesCanBeDrawn) {
    const std::filesystem::path folder = dataFolder() / "pictures";
    std::set<std::string> sets;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
        const std::filesystem::path path = entry.path().lexically_relative(folder);
        // A Lua file is a set of its own and other files belong to the set of their folder:
        // "A/b.lua" gives "A/b", "A/b.png" gives "A".
        sets.insert(path.extension() == ".lua" ? path.parent_path() / path.stem() : path.parent_path());
    }
    for (const std::string& set : sets)
        for (const Picture& picture : picturesOf(set)) {
            EXPECT_GT(picture.size().x, 0) << picture.path();
            EXPECT_TRUE(shows(draw(picture, 32, 32))) << picture.path();
        }
    // A fixed count, so that the loop above can't pass by finding nothing.
    EXPECT_EQ(picturesOf("Genres").size(), 16u);
    for (const std::string& problem : problems)
        ADD_FAILURE() << problem;
}

TEST(ColorTest, IsReadFromDigitsAndNames) {
    // Has to come before the cases, one of which reads this name.
    nameColor("accent", {0, 0.5f, 1, 1});
    // With eight digits the last pair is the alpha: "#00ff0000" is green with alpha 0.
    const struct {
        const char* text;
        bool good;
        Color color;
    } cases[] = {
        {"#ff0000", true, {1, 0, 0, 1}},
        {"#00ff0000", true, {0, 1, 0, 0}},
        {"accent", true, {0, 0.5f, 1, 1}},
        {"#ff00", false, {}},
        {"#ff00zz", false, {}},
        {"#ff 000", false, {}},
        {"", false, {}},
        {"no such", false, {}},
    };
    for (const auto& one : cases) {
        // Starts as a gray that no case expects, which shows that a failed read leaves the color
        // untouched.
        Color color{0.25f, 0.25f, 0.25f, 1};
        const Value value{.kind = Value::Text, .text = one.text, .items = {}, .keys = {}};
        EXPECT_EQ(readValue(value, color), one.good) << one.text;
        EXPECT_EQ(color, one.good ? one.color : (Color{0.25f, 0.25f, 0.25f, 1})) << one.text;
    }
}

} // namespace
