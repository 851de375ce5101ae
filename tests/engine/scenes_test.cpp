/*
 * Checks how scene files become objects with components: trees, templates, lists, calls, plans,
 * shared files and the messages for mistakes. Sign and Shop are the components that the scenes
 * fill and call. open() writes a text as a new scene, and reopen() lets the world build it through
 * its maker, which passes the name on to scenes; both return the problems heard, so a good scene
 * gives an empty list. The tests then look at the objects in the world, make copies of templates
 * or run calls themselves.
 */
#include "engine/data/calls.hpp"
#include "engine/data/scenes.hpp"
#include "engine/data/template.hpp"
#include "engine/scene/world.hpp"
#include "engine/view/stage.hpp"
#include "problems.hpp"
#include <fstream>

namespace {

// Its defaults show in a test which fields a scene has left alone.
struct Sign : Component {
    std::string text = "empty";
    int size = 1;
};
const auto sign = component<Sign>().data<&Sign::text, &Sign::size>();

// A list whose places also have names: a scene may write "right" for 2. Filling only that place
// makes the list three long, with empty entries before it.
struct Front : std::vector<Ref<Sign>> {
    enum Names : size_t { left = 0, right = 2 };
};

// Offers a scene many kinds of fields: numbers, references by name, lists, templates and calls.
// log is not among the registered data, so a scene changes it only through the methods.
struct Shop : Component {
    std::vector<int> prices;
    std::vector<Ref<Sign>> signs;
    Front front;
    Ref<Object> door;
    Ref<Sign> board;
    std::vector<Template> goods;
    Calls closing;
    std::string log;
    void Sell(int what) { log += "sold " + std::to_string(what) + ", "; }
    void Say(const std::string& word) { log += word + ", "; }
    // Stops after its first entry until a later frame, so "closed" is missing from the log until
    // the world has run on.
    Routine Close() {
        log += "closing, ";
        co_await NextFrame{};
        log += "closed";
    }
};
// Only what is listed here has a name in scene files, such as "Shop.signs" or "Shop.Sell".
const auto shop = component<Shop>()
                      .data<&Shop::prices, &Shop::signs, &Shop::front, &Shop::door, &Shop::board,
                            &Shop::goods, &Shop::closing>()
                      .calls<&Shop::Sell, &Shop::Say, &Shop::Close>();

class ScenesTest : public testing::Test, protected HeardProblems {
protected:
    ScenesTest() {
        // Runs inside openScene, which is why reopen() finds the problems as soon as that returns.
        world.maker = [this](World&, const std::string& name) { scenes.open(name); };
    }
    ~ScenesTest() override { std::filesystem::remove_all(folder); }

    using Lines = std::vector<std::string>;
    void write(const std::string& name, const std::string& text) {
        // The name may hold folders, as in "scenes/scene1.lua", and a stream doesn't make them.
        std::filesystem::create_directories((folder / name).parent_path());
        std::ofstream(folder / name) << text;
    }
    // Opens a scene and returns what was wrong in it.
    Lines open(const std::string& text) {
        // A new name for each call, so that a test can open many texts without writing over an
        // earlier scene.
        std::string name = "scene" + std::to_string(++opened);
        write("scenes/" + name + ".lua", text);
        return reopen(name);
    }
    Lines reopen(const std::string& name) {
        // Forgets what earlier scenes complained about, so that the result belongs to this one.
        problems.clear();
        world.openScene(name);
        // The empty name adds a slash at the end, so that messages keep just "data.lua:3". The
        // path is taken out wherever it occurs, as one message can name two files.
        const std::string path = (folder / "").string();
        for (std::string& problem : problems)
            for (size_t at; (at = problem.find(path)) != std::string::npos;)
                problem.erase(at, path.size());
        return problems;
    }
    // The object has to exist, since the result of find is followed without a check.
    Object& object(const char* name) { return *world.find(name); }
    Shop& shopOf(const char* name) { return *object(name).get<Shop>(); }

    std::filesystem::path folder =
        std::filesystem::temp_directory_path() / ("scenes" + std::to_string(getpid()));
    // Stands after folder because it is built from it, and members are made in the order of their
    // declaration.
    Scenes scenes{folder};
    World world;
    int opened = 0;
};

TEST_F(ScenesTest, AComponentBeginsSwitchedOffUntilAnotherSwitchesItOn) {
    // meshRenderer_ names the object whose ModelView is switched on. "Hidden" has no such script
    // pointing to it and stays off.
    EXPECT_EQ(open(R"(
        object "Hidden" { ModelView { enabled = false } }
        object "Shown" { ModelView { enabled = false }, enableRenererScript { meshRenderer_ = "Shown" } }
    )"),
              Lines());
    EXPECT_FALSE(object("Hidden").get<ModelView>()->enabled());
    EXPECT_TRUE(object("Shown").get<ModelView>()->enabled());
}

TEST_F(ScenesTest, PartsOfAModelGiveUpTheirShadows) {
    // The script sits on Lamp but changes Cube, two levels below it. Lamp's own model keeps its
    // shadow.
    EXPECT_EQ(open(R"(
        object "Lamp" {
            ModelView { model = "Hedge" }, fixScript { fixCubeShadow = true },
            object "Arm" { object "Cube" { ModelView { model = "Hedge" } } },
        }
    )"),
              Lines());
    // The world's frame comes before the stage looks, so that what the script does is seen in the
    // copies.
    world.frame(0.1f);
    Stage stage;
    stage.look({}, 0.1f);
    for (const auto& [name, shaded] : {std::pair{"Lamp", true}, {"Cube", false}}) {
        // The number of a ModelView is its place among the copies of the drawing; at() throws if
        // there is no such place.
        const int number = object(name).get<ModelView>()->number();
        const Drawing::Copy& copy = stage.drawing.copies.at(size_t(number));
        EXPECT_EQ(copy.shadow, shaded) << name;
        EXPECT_EQ(copy.unshaded, !shaded) << name;
    }
}

TEST_F(ScenesTest, ObjectsStandAsWritten) {
    // Cellar names a parent that is written after it, so the order of objects in the file must not
    // matter. With Cellar inside House there are two doors, and its Shop has to find the one in
    // Cellar.
    EXPECT_EQ(open(R"(
        object "Cellar" { parent = "House", object "Door" {}, Shop { door = "Door" } }
        object "House" {
            object "Door" {},
            object "Board" { Sign { text = "open" } },
            tag = "Building", layer = 4, active = false,
            position = { 1, 0, 2 }, angles = { 0, 90, 0 }, scale = 2,
        }
        main { Shop { prices = { 1, 2 }, board = "Board", signs = numbered { [2] = "Board" } } }
    )"),
              Lines());
    Object& house = object("House");
    EXPECT_EQ(house.tag(), "Building");
    EXPECT_EQ(house.layer, 4);
    EXPECT_FALSE(house.active());
    EXPECT_EQ(house.position(), glm::vec3(1, 0, 2));
    EXPECT_EQ(house.angles(), glm::vec3(0, 90, 0));
    // One number for the scale goes for all three axes.
    EXPECT_EQ(house.scale(), glm::vec3(2));
    EXPECT_EQ(house.child("Cellar"), &object("Cellar"));
    EXPECT_EQ(shopOf("Cellar").door, object("Cellar").child("Door")) << "the nearest of a name is meant";
    EXPECT_EQ(shopOf("Main").prices, (std::vector<int>{1, 2}));
    EXPECT_EQ(shopOf("Main").board->text, "open");
    // numbered counts from 0, so [2] alone makes three entries, the first two of them empty.
    ASSERT_EQ(shopOf("Main").signs.size(), 3u);
    EXPECT_FALSE(shopOf("Main").signs[0]);
}

TEST_F(ScenesTest, EachCopyOfATemplatePointsToItsOwnParts) {
    // Three layers: BigStall changes Stall, and "Mine" changes BigStall. The "Flap" at the end
    // belongs to no stall; it is there to catch a copy that looks for its door in the whole scene
    // instead of in itself. In Lua, `into = nil` is the same as leaving it out.
    EXPECT_EQ(open(R"(
        main { Shop { goods = numbered { [1] = "Stall" } } }
        template "Stall" { object "Stall" {
            position = { 0, 1, 0 },
            Shop { prices = { 5 }, door = "Flap" }, Sign {},
            object "Flap" { Sign { text = "flap", into = nil } },
            object { widgets = "Shop.signs", object { at = 1, Sign { text = "second" } } },
        } }
        template "BigStall" { use "Stall" { Sign { size = 9 }, part "Flap" { tag = "Big", Sign { text = "wide" } } } }
        use "BigStall" { name = "Mine", Shop { prices = { 6 } } }
        object "Flap" {}
    )"),
              Lines());
    const Template stall = shopOf("Main").goods[1];
    EXPECT_FALSE(shopOf("Main").goods[0]);
    // Reads a component of the template itself, before this test has made a copy of it.
    EXPECT_EQ(stall.peek<Shop>()->prices[0], 5);
    // A template that points to nothing throws when it is asked for a copy.
    EXPECT_THROW(Template().make(), Gone);

    // With only a parent, the copy keeps the place written in the template. A given position
    // replaces that place and is not added to it: { 0, 1, 0 } becomes { 3, 0, 0 }.
    Object &one = stall.make(&object("Main")), &two = stall.make({3, 0, 0}, {0, 90, 0});
    EXPECT_EQ(one.parent(), &object("Main"));
    EXPECT_EQ(one.position(), glm::vec3(0, 1, 0));
    EXPECT_EQ(two.position(), glm::vec3(3, 0, 0));
    for (Object* copy : {&one, &two, &object("Mine")}) {
        EXPECT_EQ(copy->get<Shop>()->door, copy->child("Flap"));
        EXPECT_EQ(copy->get<Shop>()->signs[1]->text, "second");
    }
    // A copy of plain Stall still says "flap", so the changes of BigStall didn't touch the
    // template it uses.
    EXPECT_EQ(two.child("Flap")->get<Sign>()->text, "flap");
    // The 9 comes from BigStall, the price 6 below from "Mine", which wins over the 5 of Stall.
    EXPECT_EQ(object("Mine").get<Sign>()->size, 9);
    EXPECT_EQ(shopOf("Mine").prices[0], 6);
    EXPECT_EQ(shopOf("Mine").door->tag(), "Big");
    EXPECT_EQ(shopOf("Mine").door->get<Sign>()->text, "wide");
}

TEST_F(ScenesTest, WidgetsEnterTheListsOfTheNearestComponentOrOfMain) {
    // The outer object names the list for all below it. Its children have no Shop above them and
    // enter the one of Main, but "own 0" lies in "Inner", whose own Shop is nearer, although that
    // Shop is written after the child. An `into` can name several places at once.
    EXPECT_EQ(open(R"(
        main { Shop {} }
        object {
            widgets = "Shop.signs",
            object { Sign { text = "main 3" }, at = 3 },
            object { object { Sign { text = "own 0" }, at = 0, }, Shop {}, name = "Inner" },
            object { Sign { text = "both" }, into = { { "Shop.signs", 0 }, { "Shop.signs", 1 } } },
            object { Sign { text = "right" }, into = { "Shop.front", "right" } },
        }
    )"),
              Lines());
    // The highest place is 3, so the list has four entries, and 2 stays empty because nothing
    // enters it.
    EXPECT_EQ(shopOf("Main").signs.size(), 4u);
    EXPECT_EQ(shopOf("Main").signs[0]->text, "both");
    EXPECT_EQ(shopOf("Main").signs[1]->text, "both");
    EXPECT_FALSE(shopOf("Main").signs[2]);
    EXPECT_EQ(shopOf("Main").signs[3]->text, "main 3");
    EXPECT_EQ(shopOf("Inner").signs[0]->text, "own 0");
    ASSERT_EQ(shopOf("Main").front.size(), 3u);
    EXPECT_EQ(shopOf("Main").front[Front::right]->text, "right");
}

TEST_F(ScenesTest, CallsReachTheNearestComponentOrMain) {
    EXPECT_EQ(open(R"(
        main { Shop { closing = { { "Shop.Sell", 3 }, { "Shop.Say", "thanks" }, { "Shop.Close" } } } }
        object "Stall" { Shop {}, object "Button" {} }
        object "Elsewhere" {}
    )"),
              Lines());
    // A copy, because Main, which holds the original, is destroyed before the last run.
    const Calls calls = shopOf("Main").closing;
    // The object given to run decides who is called: Button lies in Stall, which has a Shop, while
    // Elsewhere has none above it and falls back to Main.
    calls.run(object("Button"));
    calls.run(object("Elsewhere"));
    // Close waits for a frame, so these let both runs reach their end.
    world.frame(0.01f);
    world.frame(0.01f);
    EXPECT_EQ(shopOf("Stall").log, "sold 3, thanks, closing, closed");
    EXPECT_EQ(shopOf("Main").log, "sold 3, thanks, closing, closed");
    object("Main").destroy();
    // Without Main no Shop is left for Elsewhere, and the call throws instead of being dropped in
    // silence.
    EXPECT_THROW(calls.run(object("Elsewhere")), std::runtime_error);
}

TEST_F(ScenesTest, PlansAreDrawnFromAbove) {
    // Lua drops the line break right after the opening brackets, so ".." is the first row. A blank
    // in a row leaves its place empty, and T puts down two things, a Tile and a Tree.
    EXPECT_EQ(open(R"(
        template "Tile" { object { tag = "Tile" } }
        template "Tree" { object "Tree" { position = { 0, 2, 0 }, angles = { 0, 10, 0 } } }
        object "Ground" {}
        object "Garden" {}
        plan { at = { 10, 0, 20 }, parent = "Ground",
            legend = { ["."] = "Tile", ["T"] = { "Tile", { "Tree", turn = 90, parent = "Garden" } } },
            rows = [[
..
. T
]] }
    )"),
              Lines());
    // The last row lies at z = 20, where `at` says, and each row above it one further on. Columns
    // run along x from 10, so the T in the third column stands at x = 12.
    std::vector<glm::vec3> places;
    for (Object& tile : world.tagged("Tile"))
        places.push_back(tile.position());
    EXPECT_EQ(places, (std::vector<glm::vec3>{{10, 0, 21}, {11, 0, 21}, {10, 0, 20}, {12, 0, 20}}));
    // Three dots and the T give four tiles. The tree is not among them, since its own parent in
    // the legend wins over that of the plan.
    EXPECT_EQ(object("Ground").children().size(), 4u);
    EXPECT_EQ(object("Tree").parent(), &object("Garden"));
    // The place in the plan is added to what the template says: { 12, 0, 20 } and { 0, 2, 0 } make
    // { 12, 2, 20 }. The turn is added too, 10 + 90 = 100.
    EXPECT_EQ(object("Tree").position(), glm::vec3(12, 2, 20));
    EXPECT_EQ(object("Tree").angles(), glm::vec3(0, 100, 0));
}

TEST_F(ScenesTest, ScenesShareFiles) {
    // The files lean on each other: a.lua calls a function from words and names the template 'Row'
    // that stands in b.lua. The file a.lua is reached twice, through its folder and through b.lua,
    // and that must not count as a problem.
    write("words/shop.lua", "function stall(name) return object(name) { Shop { goods = { 'Row' } } } end");
    write("tables/a.lua", "main { Shop { prices = { 1 } } } stall 'Stall'");
    write("tables/b.lua", "template 'Row' { object { Sign {} } } files { 'tables/a' }");
    write("scenes/small.lua", "files { 'tables' }");
    write("scenes/large.lua", "files { 'tables' } main { Shop { prices = { 2 } } }");
    EXPECT_EQ(reopen("small"), Lines());
    EXPECT_EQ(shopOf("Main").prices[0], 1);
    EXPECT_EQ(reopen("large"), Lines());
    EXPECT_EQ(shopOf("Main").prices[0], 2) << "the scene's own file wins";
    EXPECT_TRUE(shopOf("Stall").goods[0].peek<Sign>());

    write("tables/a.lua", "main { Shop { prices = { 3 } } }");
    // Two seconds ahead, so that the file looks newer even where the file system keeps only coarse
    // times.
    std::filesystem::last_write_time(folder / "tables/a.lua",
                                     std::filesystem::file_time_type::clock::now() + std::chrono::seconds(2));
    EXPECT_EQ(reopen("small"), Lines());
    EXPECT_EQ(shopOf("Main").prices[0], 3) << "a file that has changed is read again";
}

TEST_F(ScenesTest, EachKeepsItsOwnTemplateOfTheSameName) {
    // Both scenes call their template 'Ground', but its Sign carries the name of the scene.
    for (const std::string name : {"garage", "cinema"})
        write("scenes/" + name + ".lua", "template 'Ground' { object 'Tile' { Sign { text = '" + name +
                                             "' } } }\n"
                                             "plan { legend = { ['.'] = 'Ground' }, rows = '.' }");
    // The garage comes again at the end, to show that the template of the cinema doesn't stay
    // behind.
    for (const char* name : {"garage", "cinema", "garage"}) {
        EXPECT_EQ(reopen(name), Lines());
        EXPECT_EQ(world.find("Tile")->get<Sign>()->text, name);
    }
}

TEST_F(ScenesTest, EveryProblemIsToldWithItsPlace) {
    const std::string begin = "main { Shop {} } template 'Row' { object { object 'Part' {} } }\n";
    const std::pair<std::string, Lines> cases[] = {
        {"object {\n Sign { text = 'a',\n  size = 'x' },\n Sgn {} }\nobjct 'A' { Sign {} }",
         {"5: unknown word 'Sgn'", "6: unknown word 'objct'"}},
        {"object {\n Sign { text = 'a',\n  size = 'x' },\n Sign { colour = 1 }, hight = 2, scale = 'big' }",
         {"4: Sign.size wants a whole number, not \"x\"", "5: Sign has no field \"colour\"",
          "5: an object has no \"hight\"", "5: scale wants a number or { x, y, z }, not \"big\""}},
        {"object { Shop { prices = { 1, 2, 3.5 },\n goods = { 'Row', 'Raw' } } }",
         {"3: Shop.goods wants a list, each entry the name of a template, not \"Raw\" at position 1",
          "2: Shop.prices wants a list, each entry a whole number, not 3.5 at position 2"}},
        {"object { Shop {\n door = 'Dor',\n board = 'Plain' }, object 'Plain' {}, object 'Dor2' {} }",
         {"4: Shop.board wants an object with a Sign", "3: no object is named \"Dor\""}},
        {"object { Shop { door = 'A' }, object 'A' {}, object 'A' {} }",
         {"2: several objects are named \"A\""}},
        {"object { widgets = 'Shop.signs',\n object { Sign {}, at = 1 },\n object { Sign {}, at = 1 } }",
         {"4: Shop.signs[1] is taken by data.lua:3"}},
        {"object { at = 1 }\nobject { into = { 'Shop.doors', 1 } }\nobject { into = { 'Shop.signs', -1 } }",
         {"2: no object above says widgets = \"component.list\"", "3: no component has a list \"Shop.doors\"",
          "4: a position is a whole number from 0, not -1"}},
        {"object { into = { 'Shop.signs', 'left' } }\nobject { into = { 'Shop.front', 'middle' } }",
         {"2: a position is a whole number from 0, not \"left\"",
          "3: a position is a whole number from 0 or its name, not \"middle\""}},
        {"object { Shop { closing = { 'Shop.Sell' } } }\nobject { Shop { closing = { 'Shop.Buy', 1 } } }",
         {"2: Shop.closing wants \"component.Method\" that exists, with what it takes, not \"Shop.Sell\" at "
          "position 0",
          "3: Shop.closing wants \"component.Method\" that exists, with what it takes, not \"Shop.Buy\" at "
          "position 0"}},
        {"use 'Raw' {}\nuse 'Row' { part 'None' {} }\ntemplate 'Own' { use 'Own' {} }\nobject { parent = "
         "'None' }",
         {"4: the template \"Own\" uses itself", "2: no template is named \"Raw\"",
          "3: the template has no part \"None\"", "5: no object is named \"None\""}},
        {"main { Sign { size = 1 } }\nmain { Sign { size = 2 } }\nmain { object {} }",
         {"3: Sign.size is set at data.lua:2 too",
          "4: only components belong here; an object says parent = \"Main\""}},
        {"plan { legend = { ['#'] = 'Row', ['+'] = 'Raw' },\n rows = '#?+' }\nfiles { 'none' }",
         {"2: no template is named \"Raw\"", "3: the legend has no \"?\"",
          "4: there is no file or folder \"none\""}},
    };
    for (auto& [text, expected] : cases) {
        write("data.lua", begin + text);
        // The scene only names the file data.lua, so the lines in the messages are those of begin
        // and the case.
        Lines found = open("files { 'data' }");
        // Cuts the name of the file: "data.lua:4: Sign.size" becomes "4: Sign.size". In a message
        // without a colon, npos + 1 is 0 and nothing is cut.
        for (std::string& line : found)
            line.erase(0, line.find(':') + 1);
        // Both lists are sorted, so the test doesn't depend on the order in which problems are
        // told.
        std::sort(found.begin(), found.end());
        Lines sorted = expected;
        std::sort(sorted.begin(), sorted.end());
        EXPECT_EQ(found, sorted) << text;
    }
}

} // namespace
