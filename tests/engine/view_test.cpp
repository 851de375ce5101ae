/*
 * Checks how a scene is viewed: where points land in pixels, what a ray hits, what clips and
 * particles do as time passes, what is really painted, and how model descriptions are read. The
 * fixture keeps one camera in one world, and the checks aim at places in that world through
 * camera.project rather than at fixed pixels. The drawing tests open a window and read pixels
 * back, so they need OpenGL. The model tests use neither world nor camera, and two of them write
 * files to the temporary directory. Within a test the scene changes step by step, so the order of
 * statements matters.
 */
#include "engine/data/reader.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/draw/window.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/world.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/highlight.hpp"
#include "engine/view/modelFiles.hpp"
#include "engine/view/modelReader.hpp"
#include "engine/view/modelView.hpp"
#include "engine/view/particles.hpp"
#include "engine/view/solid.hpp"
#include "engine/view/worldText.hpp"
#include "engine/view/worldView.hpp"
#include "offscreen.hpp"
#include "problems.hpp"
#include <epoxy/gl.h>
#include <fstream>

namespace {

// Looks down at (8.9, 0, 8.9) from the usual side.
class ViewTest : public testing::Test, protected HeardProblems {
protected:
    // From 15 up and 50 degrees down, the middle of the view meets the ground 15 / tan 50 = 12.59
    // away; turned by 45 degrees, that is 8.9 along x and 8.9 along z.
    ViewTest() {
        camera.object().place({0, 15, 0});
        camera.object().turn({50, 45, 0});
    }

    // The cube reaches from -0.5 to 0.5 around its place, so the tests can tell by arithmetic
    // which points it covers. The box is given in the object's own space and turns and moves along
    // with it.
    Object& cube(const Name& name, const glm::vec3& place, int layer = 0) {
        Object& object = world.make(name);
        object.place(place);
        object.layer = layer;
        object.add<Solid>().boxes = {{glm::vec3(-0.5f), glm::vec3(0.5f)}};
        return object;
    }
    // Goes from the point to its pixel and back out along the ray, so it names the first thing in
    // front of that pixel, which may stand well before the point itself. Empty means that nothing
    // in these layers was hit.
    std::string nameAt(const glm::vec3& point, uint32_t layers = allLayers) {
        const Hit hit = nearestHit(camera.ray(camera.project(point)), layers);
        return hit.object ? hit.object->name() : "";
    }

    Screen screen;
    World world;
    // Initialised from the world, so it has to be declared after it; the constructor's body then
    // places and turns it.
    Camera& camera = world.make("Camera").add<Camera>();
};

// Pixels count from the lower left, as glReadPixels does too, and the third number is the depth.
// In the middle of the view the ground lies 15 / sin 50 = 19.58 deep.
TEST_F(ViewTest, PixelsAndWorldGoThereAndBack) {
    glm::vec3 middle = camera.project({8.9f, 0, 8.9f});
    EXPECT_NEAR(middle.x, 640, 1);
    EXPECT_NEAR(middle.y, 360, 1);
    EXPECT_NEAR(middle.z, 19.58f, 0.01f) << "in front of the camera";
    EXPECT_GT(camera.project({9.9f, 0, 7.9f}).x, middle.x + 40) << "x to the right of z";
    EXPECT_GT(camera.project({9.9f, 0, 9.9f}).y, middle.y + 30) << "what is farther away stands higher";

    // A pixel alone stands for a whole ray; together with its depth it has to give back the one
    // point. The points lie above, on and below the ground, and one is far to the left.
    for (glm::vec3 point : {glm::vec3(3, 1, 12), {-20, 0, 5}, {8, -2, 8}}) {
        glm::vec3 seen = camera.project(point);
        EXPECT_LT(glm::distance(camera.pointAt(seen, seen.z), point), 0.001f);
    }
}

TEST_F(ViewTest, RaysHitBoxesByLayerAndDistance) {
    const glm::vec3 spot{8, 0, 8};
    // Stands three units from the spot towards the camera, so it covers "far" unless its layer 3
    // is left out of the mask.
    cube("near", spot - camera.sight().way() * 3.f, 3);
    cube("far", spot, 5);
    cube("aside", {11, 0, 8});
    // Turned by 45 degrees, the cube reaches 0.71 from its middle along x instead of 0.5, so 8.65
    // is inside. Its corners are gone in return: 0.45 along both axes adds up to 0.9, which is
    // more than 0.71.
    Object& turned = cube("turned", {8, 0, 11});
    turned.turn({0, 45, 0});

    EXPECT_EQ(nameAt(spot), "near");
    EXPECT_EQ(nameAt(spot, layer(5) | layer(0)), "far");
    EXPECT_EQ(nameAt({2, 0, 2}), "");
    EXPECT_EQ(nameAt({8.65f, 0.5f, 11}), "turned") << "only a turned box reaches this far";
    EXPECT_EQ(nameAt({8.45f, 0.5f, 11.45f}), "") << "and leaves this corner free";
}

TEST_F(ViewTest, OnlyWhatIsThereIsHit) {
    const glm::vec3 spot{8, 0, 8};
    Object& parent = world.make("parent");
    Object& child = cube("child", spot);
    // The parent is still at the origin, so the child's place in the world stays (8, 0, 8).
    child.moveTo(&parent);
    EXPECT_EQ(nameAt(spot), "child");

    parent.place({3, 0, 0});
    EXPECT_EQ(nameAt(spot), "") << "it went along with its parent";
    EXPECT_EQ(nameAt({11, 0, 8}), "child");

    parent.activate(false);
    EXPECT_EQ(nameAt({11, 0, 8}), "");
    parent.activate(true);
    EXPECT_EQ(nameAt({11, 0, 8}), "child");

    // Parking is judged by the place in the world: 9999 - 9991 = 8 puts the child back on the
    // spot, although its own place looks parked. With the parent at the origin, 9999 or -9999
    // counts as not there.
    child.place({9999, 0, 9999});
    parent.place({-9991, 0, -9991});
    EXPECT_EQ(nameAt(spot), "child") << "not parked: its place in the world counts";
    parent.place({0, 0, 0});
    for (float away : {9999.f, -9999.f}) {
        child.place({away, 0, away});
        EXPECT_EQ(nameAt({away, 0, away}), "") << "parked";
    }

    child.place(spot);
    child.destroy();
    EXPECT_EQ(nameAt(spot), "");
}

// No window is made here: seen() has to work from the camera and the places alone. Without an
// active camera it answers no, and does not report a problem.
TEST_F(ViewTest, SeenByTheCameraWithoutDrawing) {
    ModelView& chair = world.make("chair").add<ModelView>();
    chair.show("Object2");
    auto seenAt = [&](const glm::vec3& place) {
        chair.object().place(place);
        return chair.seen();
    };
    EXPECT_TRUE(seenAt({8, 0, 8}));
    EXPECT_FALSE(seenAt({30, 0, 30}));
    EXPECT_FALSE(seenAt({9, 9999, 9}));
    // A larger size takes in more of the world, so the place that was outside before is now in
    // view.
    camera.size = 40;
    EXPECT_TRUE(seenAt({30, 0, 30}));

    chair.enable(false);
    EXPECT_FALSE(chair.seen());
    chair.enable(true);
    camera.object().activate(false);
    EXPECT_FALSE(chair.seen()) << "nobody looks";
    EXPECT_TRUE(problems.empty());
}

// The player is never told the time; it follows the frames of the running world. When a clip has
// ended, its last pose stays.
TEST_F(ViewTest, ClipsRunOnTheWorldsTimeAndLeaveTheirPose) {
    const Model& model = *Model::find("Door0");
    ClipPlayer player;
    // How far the edge of the door's leaf has come from the wall.
    auto opening = [&] {
        std::vector<glm::mat4> parts;
        player.pose(model, 0, parts);
        glm::vec4 edge{0.3f, 1, -0.45f, 1};
        // Compares the edge moved by the leaf's matrix with the same point unmoved, so a closed
        // door gives 0.
        return glm::distance(parts[size_t(model.part("leaf"))] * edge, edge);
    };
    player.play(*model.clip("door"), 1, 0);
    EXPECT_NEAR(opening(), 0, 0.01f);
    world.frame(0.1f);
    EXPECT_TRUE(player.playing());
    float half = opening();
    EXPECT_GT(half, 0.2f);
    // Together with the frame before, 0.6 seconds have passed, by which time the clip has to be
    // over.
    for (int i = 0; i < 5; ++i)
        world.frame(0.1f);
    EXPECT_FALSE(player.playing());
    float open = opening();
    EXPECT_GT(open, half + 0.2f) << "stays open";

    // Backwards, the clip begins at its open end, so the first pose must not jump.
    player.play(*model.clip("door"), -1, 0.2f);
    EXPECT_NEAR(opening(), open, 0.01f);
    world.frame(0.1f);
    // At speed 0 the clip stands still and no longer counts as playing. It was stopped 0.1 seconds
    // from the open end, and the opening has to match the one measured 0.1 seconds after the
    // closed end.
    player.speed(0);
    world.frame(0.1f);
    world.frame(0.1f);
    EXPECT_FALSE(player.playing());
    EXPECT_NEAR(opening(), half, 0.05f) << "held half way";
}

// After 2.1 seconds in all, the dust has taken its whole object out of the world, while the rain
// is still there. The dust's copies are counted early, as long as it can be found.
TEST_F(ViewTest, ParticlesEndByThemselvesUnlessTheyLast) {
    for (const char* kind : {"Dust", "Rain"})
        world.make(kind).add<Particles>().show(kind);
    std::vector<Drawing::Copy> copies;
    world.frame(0.1f);
    world.find("Dust")->get<Particles>()->add(copies, {});
    EXPECT_GT(copies.size(), 3u);
    for (int i = 0; i < 20; ++i)
        world.frame(0.1f);
    EXPECT_FALSE(world.find("Dust"));
    EXPECT_TRUE(world.find("Rain"));
}

// ---- On the screen, drawn part by part and all at once

struct ScreenTest : ViewTest, testing::WithParamInterface<bool> {};
// Runs each drawing test twice, with false and with true, so both ways of drawing have to pass the
// same checks.
INSTANTIATE_TEST_SUITE_P(AtOnce, ScreenTest, testing::Bool());

TEST_P(ScreenTest, DrawsWhatTheCameraSees) {
    drawOffscreen();
    screen.width = screen.height = 320;
    // Comes after drawOffscreen, and the test stops if the window cannot draw, since reading
    // pixels needs a working OpenGL.
    Window window("Test");
    ASSERT_TRUE(window.draws()) << "no OpenGL, not even an offscreen one";
    WorldView view(WorldView::High, GetParam());
    // Each picture gets fresh patches, and look() has to come before draw(), which is handed the
    // same ones. The view itself is kept, so what it remembers from earlier pictures is tested
    // too.
    const auto draw = [&] {
        Patches changed({320, 320});
        view.look(changed);
        view.draw(changed);
    };
    auto colorAt = [&](const glm::vec3& point) {
        glm::vec3 pixel = camera.project(point);
        uint8_t color[4];
        glReadPixels(int(pixel.x), int(pixel.y), 1, 1, GL_RGBA, GL_UNSIGNED_BYTE, color);
        // Red or blue has to lead the other by more than 60. A pixel of 210, 215, 220 leads by
        // only 10 and is light because its red is above 200.
        return color[0] > color[2] + 60   ? "red"
               : color[2] > color[0] + 60 ? "blue"
               : color[0] > 200           ? "light"
                                          : "dark";
    };
    auto hedge = [&](const glm::vec3& place, const Color& tint) -> ModelView& {
        ModelView& hedge = world.make("hedge").add<ModelView>();
        hedge.object().place(place);
        hedge.show("Hedge");
        hedge.tint(tint);
        return hedge;
    };
    ModelView& front = hedge({8, 0, 8}, {1, 0, 0, 1});
    hedge({8.5f, 0, 8.6f}, {0, 0, 1, 1});
    draw();
    EXPECT_STREQ(colorAt({8, 0.3f, 7.77f}), "red");
    EXPECT_STREQ(colorAt({8.5f, 0.57f, 8.6f}), "blue");
    EXPECT_STREQ(colorAt({8.5f, 0.1f, 8.37f}), "red") << "the front one covers the foot of the other";
    EXPECT_STREQ(colorAt({11, 0, 11}), "light") << "only the sky";

    // Both the place it left and the place it went to have to be painted anew, or the old red
    // would stay over the blue hedge.
    front.object().place({11, 0, 11});
    draw();
    EXPECT_STREQ(colorAt({11, 0.57f, 11}), "red");
    EXPECT_STREQ(colorAt({8.5f, 0.1f, 8.37f}), "blue");
    front.enable(false);
    draw();
    EXPECT_STREQ(colorAt({11, 0.57f, 11}), "light");

    // What is highlighted gets a rim; as a warning it turns red, also behind something else.
    Highlight& highlight = world.make("CameraOutline").add<Highlight>();
    // Both colours are red, so one count of red pixels serves for the rim and for the warning.
    highlight.color = highlight.warning = {1, 0, 0, 1};
    const auto pixelsOfRed = [&] {
        draw();
        std::vector<glm::u8vec4> all(320 * 320);
        glReadPixels(0, 0, 320, 320, GL_RGBA, GL_UNSIGNED_BYTE, all.data());
        return std::ranges::count_if(all, [](glm::u8vec4 one) { return one.r > one.b + 60; });
    };
    // Black and partly behind the blue hedge, so it adds no red of its own; what is counted later
    // comes from the highlight.
    Object& hidden = hedge({8.7f, -0.4f, 8.8f}, {0, 0, 0, 1}).object();
    EXPECT_EQ(pixelsOfRed(), 0);
    setLayer(hidden, Highlight::layer);
    const auto rim = pixelsOfRed();
    EXPECT_GT(rim, 40);
    highlight.red = true;
    EXPECT_GT(pixelsOfRed(), rim + 40);
    // Leaving the layer is enough to end the highlight, even with the warning still set.
    setLayer(hidden, 0);
    EXPECT_EQ(pixelsOfRed(), 0);

    // Letters follow their text, and shrink to their width.
    Fonts fonts;
    WorldText& sign = world.make("Sign").add<WorldText>();
    sign.object().place({9, 3, 9});
    sign.color = {1, 0, 0, 1};
    sign.size = 2;
    sign.text = "H";
    const auto letter = pixelsOfRed();
    EXPECT_GT(letter, 40);
    sign.text = "HHHH";
    EXPECT_GT(pixelsOfRed(), 3 * letter);
    // Four letters shrunk by a factor s cover 4 × s × s of what one full letter covers, so with s
    // below a half they have fewer pixels than the single H.
    sign.width = 2;
    EXPECT_LT(pixelsOfRed(), letter);
}

TEST_P(ScreenTest, ShadowsFallOnlyWhereTheyMay) {
    drawOffscreen();
    screen.width = screen.height = 320;
    Window window("Test");
    ASSERT_TRUE(window.draws());
    WorldView view(WorldView::High, GetParam());
    const auto show = [&](const char* model, const glm::vec3& place) -> ModelView& {
        ModelView& shown = world.make(model).add<ModelView>();
        shown.object().place(place);
        shown.show(model);
        return shown;
    };
    // Reads one pixel's green at a spot beside the hedge, which the hedge itself does not cover.
    const auto brightness = [&] { // of the ground, where the sun would send the hedge's shadow
        Patches changed({320, 320});
        view.look(changed);
        view.draw(changed);
        const glm::vec3 pixel = camera.project({9.4f, 0, 7.5f});
        uint8_t color[4];
        glReadPixels(int(pixel.x), int(pixel.y), 1, 1, GL_RGBA, GL_UNSIGNED_BYTE, color);
        return int(color[1]);
    };
    ModelView& ground = show("Hedge", {8, 0, 8});
    // Flattened to 0.05 and stretched by 20, the hedge model serves as a floor. It is measured
    // before anything stands above it, which gives the fully lit value.
    ground.object().resize({20, 0.05f, 20});
    const int lit = brightness();
    ModelView& hedge = show("Hedge", {8, 2, 8});
    EXPECT_LT(brightness(), lit - 20);
    hedge.leaveOutShadows();
    EXPECT_NEAR(brightness(), lit, 3) << "it casts none";
    // A second hedge at the same place casts the shadow again, so the last check shows that the
    // ground refuses it, not that nothing casts one.
    show("Hedge", {8, 2, 8});
    EXPECT_LT(brightness(), lit - 20);
    ground.leaveOutShadows();
    EXPECT_NEAR(brightness(), lit, 3) << "none falls on the ground";
}

// ---- Models

std::string problemOf(const std::string& text) {
    // The process number in the name keeps tests that run at the same time from using each other's
    // file.
    std::filesystem::path file =
        std::filesystem::temp_directory_path() / ("model" + std::to_string(getpid()) + ".lua");
    // The stream is a temporary and closes at the end of this statement, so the text is on disk
    // before it is read.
    std::ofstream(file) << text;
    std::string problem = "none";
    try {
        // Messages name the file by the second argument, so the expected texts can say x.lua
        // wherever the real file lies.
        buildModel(readData(file, modelWords()).items.at(0), "x.lua");
    } catch (const DataError& error) {
        problem = error.what();
    }
    std::filesystem::remove(file);
    return problem;
}

TEST(ModelTest, DamagedDescriptionsNameTheirLine) {
    const std::pair<const char*, const char*> cases[] = {
        {"model { 'a', box { 'oak', {0,0,0}, {1,1,1} } }", "none"},
        {"model { 'a',\n box { 'oka', {0,0,0}, {1,1,1} } }",
         "x.lua:2: the box wants a name of the palette as its material"},
        {"model { 'a',\n\n tube { 'oak', {0,0,0}, 1 } }", "x.lua:3: the tube wants a number as its height"},
        {"model { 'a', clip { 'turn',\n move { 'blade', { 0 } } } }",
         "x.lua:2: there is no part 'blade' to move"},
        {"model { 'a', model { 'b' } }", "x.lua:1: a model is no shape"},
    };
    for (auto& [text, expected] : cases)
        EXPECT_EQ(problemOf(text), expected) << text;
}

TEST(ModelTest, KeptModelsFollowTheirFiles) {
    auto folder = std::filesystem::temp_directory_path() / ("models" + std::to_string(getpid()));
    std::filesystem::create_directories(folder);
    // Joins the names without a gap, so one string shows how many models there are and in which
    // order.
    auto names = [&] {
        std::string names;
        for (const Model& model : loadModels(folder, folder / "kept"))
            names += model.name;
        return names;
    };
    std::ofstream(folder / "x.lua") << "model { 'a', box { 'oak', {0,0,0}, {1,1,1} } }";
    EXPECT_EQ(names(), "a");
    EXPECT_EQ(names(), "a") << "from the kept file";
    // Half a file is cut off in the middle of its data; the models then have to come from their
    // descriptions again.
    std::filesystem::resize_file(folder / "kept", std::filesystem::file_size(folder / "kept") / 2);
    EXPECT_EQ(names(), "a") << "the kept file is damaged";
    // The kept file knows only "a" by now, so a new description has to make it count as outdated.
    std::ofstream(folder / "y.lua") << "model { 'b', box { 'oak', {0,0,0}, {1,1,1} } }";
    EXPECT_EQ(names(), "ab");
    std::filesystem::remove_all(folder);
}

TEST(ModelTest, AllModelsOfTheGameCanBeBuilt) {
    const NoProblems heard;
    // A model without triangles could be found and shown, yet nothing would appear.
    for (const std::string& name : Model::names())
        EXPECT_FALSE(Model::find(name)->mesh.triangles.empty()) << name;
}

} // namespace
