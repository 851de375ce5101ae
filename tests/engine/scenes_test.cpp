#include "engine/data/scenes.hpp"
#include "engine/data/calls.hpp"
#include "engine/data/template.hpp"
#include "engine/log.hpp"
#include "engine/scene/world.hpp"
#include <fstream>
#include <gtest/gtest.h>

namespace {

struct Sign : Component {
    std::string text = "empty";
    int size = 1;
};
const auto sign = component<Sign>().data<&Sign::text, &Sign::size>();

struct SignList : std::vector<Ref<Sign>> {};

struct Shop : Component {
    std::vector<int> prices;
    SignList signs;
    Ref<Object> door;
    Ref<Sign> board;
    std::vector<Template> goods;
    Calls closing;
    std::string log;
    void Sell(int what) { log += "sold " + std::to_string(what) + " "; }
    void Say(const std::string& word) { log += word + " "; }
    Routine Close() {
        log += "closing ";
        co_await NextFrame{};
        log += "closed ";
    }
};
const auto shop = component<Shop>()
                      .data<&Shop::prices, &Shop::signs, &Shop::door, &Shop::board, &Shop::goods, &Shop::closing>()
                      .calls<&Shop::Sell, &Shop::Say, &Shop::Close>();

class ScenesTest : public testing::Test {
protected:
    ScenesTest() {
        listenToProblems([this](std::string_view text) { problems.emplace_back(text); });
    }
    ~ScenesTest() override {
        listenToProblems({});
        std::filesystem::remove_all(folder);
    }

    void write(const std::string& name, const std::string& text) {
        std::filesystem::create_directories((folder / name).parent_path());
        std::ofstream(folder / name) << text;
    }
    // A scene of one file; what is wrong in it, without the path.
    std::vector<std::string> open(const std::string& text) {
        static int number = 0;
        std::string name = "s" + std::to_string(++number);
        write("scenes/" + name + ".lua", text);
        problems.clear();
        world.openScene(name);
        std::string path = (folder / "scenes" / (name + ".lua")).string() + ":";
        for (std::string& problem : problems)
            for (size_t at; (at = problem.find(path)) != std::string::npos;) problem.erase(at, path.size());
        return problems;
    }
    Shop& mainShop() { return *world.find("Main")->get<Shop>(); }
    using Lines = std::vector<std::string>;

    std::filesystem::path folder = std::filesystem::temp_directory_path() / ("scenes" + std::to_string(getpid()));
    Scenes scenes{folder};
    World world;
    Lines problems;
};

} // namespace

#define SCENE(name) TEST_F(ScenesTest, name)
SCENE(ObjectsStandAsWritten) {
    world.maker = [this](World&, const std::string& name) { scenes.open(name); };
    EXPECT_EQ(open(R"(
        main { Shop { prices = { 1, 2 }, door = "Door", board = "Board" } }
        object "House" {
            tag = "Building", layer = 4, active = false,
            position = { 1, 0, 2 }, angles = { 0, 90, 0 }, scale = 2,
            object "Door" {},
            object "Board" { Sign { text = "open" } },
        }
        object "Cellar" { parent = "House" }
    )"), Lines());
    Object& house = *world.find("House");
    EXPECT_EQ(house.tag(), "Building");
    EXPECT_EQ(house.layer, 4);
    EXPECT_FALSE(house.active());
    EXPECT_EQ(house.position(), glm::vec3(1, 0, 2));
    EXPECT_EQ(house.angles(), glm::vec3(0, 90, 0));
    EXPECT_EQ(house.scale(), glm::vec3(2));
    EXPECT_EQ(house.children().size(), 3u);
    EXPECT_EQ(mainShop().prices, (std::vector<int>{1, 2}));
    EXPECT_EQ(mainShop().door, house.child("Door"));
    EXPECT_EQ(mainShop().board->text, "open");
}
