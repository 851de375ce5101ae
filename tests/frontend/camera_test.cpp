/*
 * Moves a camera by keys, wheel and script, and reads its position and size afterwards. The
 * fixture builds a small world of two walls and one eye, while the last test uses the real
 * building. Time passes only through wait and frame, so a test presses a key, lets time pass and
 * then looks.
 */
#include "company/states/options.hpp"
#include "interface/cameraScript.hpp"
#include "player.hpp"

namespace {

// A camera over a building whose walls stand between 0 and 30.
struct CameraTest : testing::Test, Player {
    // eye and script are members with initialisers and so exist before this body runs. The walls
    // and the Camera are added first and time passes last, so the script's first frames find them
    // all.
    CameraTest() {
        for (float at : {0.f, 30.f}) {
            Object& wall = world.make("Wall");
            wall.retag("Wall");
            wall.place({at, 0, at});
        }
        eye.attach(std::make_unique<Camera>(), typeOf<Camera>());
        eye.place({10, 15, 10});
        // The keys move the camera only while no menu is open.
        mS->menuState = MenuState::none;
        wait(0.1f);
    }
    void hold(SDL_Keycode key, float seconds) {
        input.key(key, true);
        wait(seconds);
        input.key(key, false);
        // Gives the camera time to come to rest, so that a test doesn't read a position that is
        // still changing.
        wait(2);
    }
    float seen() { return eye.get<Camera>()->size; }

    Object& eye = world.make("Eye");
    cameraScript& script = eye.add<cameraScript>();
};

TEST_F(CameraTest, GoesWhereTheKeysSayUntilTheWallsEnd) {
    const glm::vec3 before = eye.position();
    // The camera looks across the building at an angle, so a step to the right raises x and lowers
    // z.
    hold(SDLK_d, 0.3f);
    EXPECT_GT(eye.position().x, before.x);
    EXPECT_LT(eye.position().z, before.z);
    // 20 seconds would carry it far beyond the walls. It stops exactly at their largest x and z
    // and keeps its height of 15.
    hold(SDLK_w, 20);
    EXPECT_EQ(eye.position(), glm::vec3(30, 15, 30));

    mS->menuState = MenuState::options;
    hold(SDLK_s, 1);
    EXPECT_EQ(eye.position(), glm::vec3(30, 15, 30));
}

TEST_F(CameraTest, ZoomsWithinLimitsAndNotOverWidgets) {
    hold(SDLK_PAGEDOWN, 1);
    EXPECT_EQ(seen(), cameraScript::farthest);
    input.turnWheel(1);
    wait(0.1f);
    // One notch of the wheel brings it nearer by 1, and being at the limit doesn't block the way
    // back.
    EXPECT_EQ(seen(), cameraScript::farthest - 1);
}

TEST_F(CameraTest, GlidesToWhereWorkIsDone) {
    // The height given here is ignored: the camera arrives at 15, where it was.
    script.moveTo = {22, 0, 5};
    script.moveToBool = true;
    wait(1);
    // The script clears the flag itself on arrival, which hands control back.
    EXPECT_FALSE(script.moveToBool);
    EXPECT_LT(glm::distance(eye.position(), glm::vec3(22, 15, 5)), 1);
}

TEST_F(CameraTest, IsAsFastWhenFewerFramesAreDrawn) {
    struct Way {
        float zoom, pan, glide;
    } ways[2];
    for (int i : {0, 1}) {
        // The same 0.2 seconds in 12 frames or in 4, so about 0.017 or 0.05 seconds each. Movement
        // that counted frames instead of time would be three times as far in the first round.
        const auto pass = [&, frames = i == 0 ? 12 : 4] {
            for (int drawn = 0; drawn < frames; ++drawn)
                frame(0.2f / float(frames));
        };
        eye.place({10, 15, 10});
        eye.get<Camera>()->size = cameraScript::nearest;
        input.key(SDLK_PAGEDOWN, true);
        pass();
        input.key(SDLK_PAGEDOWN, false);
        ways[i].zoom = seen();

        input.key(SDLK_d, true);
        pass();
        input.key(SDLK_d, false);
        // Ten more passes, two seconds in all, let the movement after the key run out before it is
        // measured.
        for (int swings = 0; swings < 10; ++swings)
            pass();
        ways[i].pan = eye.position().x - 10;

        eye.place({10, 15, 10});
        script.moveTo = {30, 0, 30};
        script.moveToBool = true;
        pass();
        // Read on the way, since after arrival both rounds would show 30 whatever their speed.
        ways[i].glide = eye.position().x;
        // Lets the glide finish, or it would pull at the camera in the second round.
        wait(1);
    }
    EXPECT_NEAR(ways[0].zoom, ways[1].zoom, 0.01f);
    EXPECT_NEAR(ways[0].glide, ways[1].glide, 0.01f);
    // Panning depends more on the length of a frame, so the two distances may differ by 30
    // percent, where zoom and glide have to agree within 0.01.
    EXPECT_NEAR(ways[1].pan / ways[0].pan, 1, 0.3f);
}

TEST(Camera, FollowsTheKeysInTheFirstBuilding) {
    Player player;
    player.found("Moonbase");
    const Object& eye = *player.world.find("Camera");
    const glm::vec3 before = eye.position();
    player.input.key(SDLK_w, true);
    player.wait(0.5f);
    EXPECT_GT(eye.position().x, before.x);
    EXPECT_GT(eye.position().z, before.z);
}

} // namespace
