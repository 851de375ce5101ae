/*
 * Checks what World promises its components: the order of starting and stepping, what destroying
 * and switching off do at once, tags, names, routines, copies and the change of scene. The
 * components write into one shared diary; frame() empties it, runs one frame and returns what was
 * written, so a comparison shows that frame's calls in order. What is made between frames usually
 * starts in the next one and steps in the one after, which is why many tests run a frame before
 * they look.
 */
#include "engine/scene/world.hpp"
#include "problems.hpp"

namespace {

std::vector<std::string> diary; // what the components below did, in order

// Writes down each call under its word. The two kinds of references are there for the copying
// test, which follows them into the copy.
struct Diarist : Component {
    std::string word = "diarist";
    Ref<Diarist> friend_;
    std::vector<Ref<Object>> parts;
    void start() override { diary.push_back("start " + word); }
    void step(float) override { diary.push_back("step " + word); }
    void switchedOff() override { diary.push_back("off " + word); }
    void Say(const std::string& what) { diary.push_back(word + " says " + what); }
    // Three stretches with two kinds of waiting between them: one for a frame, one for 0.05
    // seconds of the world's time.
    Routine Count() {
        diary.push_back(word + " 1");
        co_await NextFrame{};
        diary.push_back(word + " 2");
        co_await Seconds{0.05f};
        diary.push_back(word + " 3");
    }
};
const auto diarist =
    component<Diarist>().data<&Diarist::word, &Diarist::friend_, &Diarist::parts>().calls<&Diarist::Say>();

// The two orders are separate: the lower place makes it step before a plain Diarist, the higher
// startPlace makes it start after one.
struct Early : Diarist {
    static constexpr int place = -1;
    static constexpr int startPlace = 1;
};

// Components at this place go on stepping while a scene is waiting to be loaded.
struct Panel : Diarist {
    static constexpr int place = World::panels;
};

class WorldTest : public testing::Test, protected HeardProblems {
protected:
    // The diary is global and would otherwise still hold the lines of the test before.
    WorldTest() { diary.clear(); }

    template <class T = Diarist> T& add(const std::string& word, Object* parent = nullptr) {
        // The word is set after the component was added, which works because start() waits for a
        // frame.
        T& made = world.make(word, parent).add<T>();
        made.word = word;
        return made;
    }
    std::vector<std::string> frame(float seconds = 0.01f) {
        diary.clear();
        world.frame(seconds);
        return diary;
    }
    using Lines = std::vector<std::string>;

    World world;
};

TEST_F(WorldTest, ComponentsStartOnceBeforeTheyStepAndInTheirOrder) {
    add("a");
    add<Early>("early");
    add("hidden").object().activate(false);
    EXPECT_EQ(frame(), (Lines{"start a", "start early"}))
        << "made in this frame: the first step is in the next";
    EXPECT_EQ(frame(), (Lines{"step early", "step a"}));

    // Starting was only put off while the object was inactive. It starts now, after the others
    // have stepped, and takes its first step a frame later.
    world.find("hidden")->activate(true);
    EXPECT_EQ(frame(), (Lines{"step early", "step a", "start hidden"}));
    EXPECT_EQ(frame(), (Lines{"step early", "step a", "step hidden"}));

    world.find("a")->activate(false);
    EXPECT_EQ(frame(), (Lines{"step early", "step hidden"}));
}

TEST_F(WorldTest, DestroyedIsGoneAtOnce) {
    Diarist &parent = add("parent"), &child = add("child", &parent.object());
    parent.object().retag("Thing");
    Ref<Diarist> held = child;
    // Taken before the destruction on purpose: the list is already made, and walking it must still
    // skip what has gone since.
    auto walk = world.tagged("Thing");
    parent.object().destroy();

    // Only the parent was destroyed, but the reference to its child is empty at once too.
    EXPECT_FALSE(held);
    EXPECT_FALSE(world.find("child"));
    EXPECT_EQ(world.tagged("Thing").size(), 0u);
    for (Object& object : walk)
        ADD_FAILURE() << "a walk that had begun still meets " << object.name();
    EXPECT_EQ(parent.word, "parent") << "the memory stays until the frame's end";
    EXPECT_EQ(frame(), Lines{});
}

TEST_F(WorldTest, AStepThatDestroysItsObjectHarmsNothingElse) {
    // Destroys itself and then goes on using its object. Nothing after destroy() may take effect:
    // no second namesake, no second Thing and no row. The global world() needs its colons because
    // the fixture has a member of that name.
    struct Hasty : Diarist {
        void step(float) override {
            object().destroy();
            object().rename("namesake");
            object().retag("Thing");
            object().add<Diarist>();
            ::world().make("row", &object());
            diary.push_back("a row of something gone");
        }
    };
    add("namesake").object().retag("Thing");
    add<Hasty>("hasty").object().retag("Thing");
    frame();
    // The first frame only started both; this is the one in which Hasty steps and is ended.
    EXPECT_EQ(frame(), Lines{"step namesake"});
    EXPECT_EQ(problems.size(), 1u) << "the step ends where it uses what is gone";
    EXPECT_EQ(frame(), Lines{"step namesake"});
    EXPECT_EQ(world.find("namesake")->get<Diarist>()->word, "namesake");
    EXPECT_EQ(world.tagged("Thing").size(), 1u);
    EXPECT_FALSE(world.find("row"));
}

TEST_F(WorldTest, AnObjectThatSwitchesItselfBackStaysOff) {
    // Switches the object off again from inside activate(true). The other component on it must not
    // be started as if the object were on.
    struct Shy : Diarist {
        void switchedOn() override { object().activate(false); }
    };
    Object& object = add<Shy>("shy").object();
    object.add<Diarist>().word = "other";
    object.activate(false);
    object.activate(true);
    EXPECT_EQ(frame(), Lines{});
}

TEST_F(WorldTest, TagsAreWalkedByNumberAndStayFixedMeanwhile) {
    // Only "a" and "c" get the tag here; "b" follows below and so comes last in the walk, although
    // it was made before "c".
    for (const char* name : {"a", "b", "c"})
        add(name).object().retag(std::string(name) == "b" ? "other" : "tag");
    world.find("b")->retag("tag"); // the last of the three
    std::string met;
    for (Diarist& one : world.tagged<Diarist>("tag")) {
        met += one.word;
        // At this point "b" is still ahead and "d" is new. The walk skips the one and does not
        // take in the other, but a fresh list has both changes: a, c and d.
        if (one.word == "c") {
            world.find("b")->destroy();
            add("d").object().retag("tag");
        }
    }
    EXPECT_EQ(met, "ac");
    EXPECT_EQ(world.tagged("tag").size(), 3u);
}

TEST_F(WorldTest, NamesFindTheOldestAndFollowARename) {
    Object& first = world.make("GAME_12");
    Object& second = world.make("x");
    // Text and number together make the name, so this is GAME_12 as well, and the number 12 finds
    // either.
    second.rename("GAME_", 12);
    EXPECT_EQ(world.find("GAME_", 12), &first);
    first.rename("gone");
    EXPECT_EQ(world.find("GAME_", 12), &second);
    EXPECT_FALSE(world.find("GAME_", 13));
}

TEST_F(WorldTest, RoutinesWaitAndEndWithTheirHost) {
    Diarist &a = add("a"), &b = add("b");
    frame();
    diary.clear();
    // Runs between two frames, and that still counts as the earlier one: NextFrame therefore lets
    // one whole frame pass before "a 2".
    a.run(a.Count());
    b.run(b.Count());
    EXPECT_EQ(diary, (Lines{"a 1", "b 1"})) << "the first stretch runs inside the call";
    frame();
    EXPECT_EQ(diary, (Lines{"step a", "step b"})) << "begun in this frame, resumed in the next";
    frame();
    EXPECT_EQ(diary, (Lines{"step a", "step b", "a 2", "b 2"}));
    b.object().destroy();
    // The wait of 0.05 seconds began in the frame before. After 0.04 it is not over, after 0.08 it
    // is; b's routine ended with its object.
    frame(0.04f);
    EXPECT_EQ(diary, (Lines{"step a"}));
    frame(0.04f);
    EXPECT_EQ(diary, (Lines{"step a", "a 3"}));
}

TEST_F(WorldTest, ARoutineEndsWithItsCondition) {
    struct Waiter : Diarist {
        Routine After(std::function<bool()> met) {
            co_await Until{std::move(met)};
            diary.push_back("goes on");
        }
    };
    Waiter &fails = add<Waiter>("fails"), &leaves = add<Waiter>("leaves");
    frame();
    // A condition that throws ends its routine and is not asked again, or there would be a problem
    // in each frame.
    fails.run(fails.After([]() -> bool { throw Gone(); }));
    // The condition is met, but its host is gone by then, so the routine must not go on.
    leaves.run(leaves.After([&leaves] {
        leaves.object().destroy();
        return true;
    }));
    for (int i = 0; i < 3; ++i)
        frame();
    EXPECT_EQ(diary, Lines{"step fails"});
    EXPECT_EQ(problems.size(), 1u) << "said once";
}

TEST_F(WorldTest, UsingSomethingGoneEndsOnlyThatStep) {
    // The reference is empty, so using it throws. The world ends this step, reports it with the
    // object's name and still steps "after".
    struct Careless : Component {
        Ref<Diarist> other;
        void step(float) override { other->word = "never"; }
    };
    world.make("careless").add<Careless>();
    add("after");
    frame();
    EXPECT_EQ(frame(), Lines{"step after"});
    ASSERT_EQ(problems.size(), 1u);
    EXPECT_NE(problems[0].find("careless"), std::string::npos);
}

TEST_F(WorldTest, ACopyPointsToItsOwnParts) {
    Diarist &whole = add("whole"), &part = add("part", &whole.object()), &outside = add("outside");
    // One reference inside the copied tree, one leading out of it and an empty one: the first has
    // to point into the copy, the second stays as it is, the third stays empty.
    whole.friend_ = part;
    part.friend_ = outside;
    whole.parts = {nullptr, part.object()};
    frame();
    Object& copy = world.copy(whole.object());
    Ref<Diarist> copied = copy.get<Diarist>(), copiedPart = copy.child("part")->get<Diarist>();
    EXPECT_EQ(copied->friend_, copiedPart);
    EXPECT_EQ(copied->parts[1], copy.child("part"));
    EXPECT_FALSE(copied->parts[0]);
    EXPECT_EQ(copiedPart->friend_, &outside);
    EXPECT_NE(copiedPart, &part);
    EXPECT_EQ(frame(), (Lines{"step whole", "step part", "step outside", "start whole", "start part"}))
        << "a copy of something that runs starts anew";
}

TEST_F(WorldTest, ASceneReplacesTheWorldOnceTheLoadingPictureWasDrawn) {
    // Fills the world when a scene is really loaded, so the names in the diary show which scene
    // was made.
    world.maker = [this](World&, const std::string& scene) { add("of " + scene); };
    add("old").object().staysOnLoad = false;
    add<Panel>("panel");
    add("kept").object().staysOnLoad = true;
    frame();
    world.loadScene("another");
    EXPECT_EQ(frame(), Lines{"step panel"});
    // Replaces the scene that was asked for, but the two frames of waiting still count from the
    // first call. "another" is never made.
    world.loadScene("next"); // a second thought delays nothing
    EXPECT_EQ(frame(), Lines{"step panel"});
    // What the scene made starts and takes its first step in the same frame, unlike things made
    // between frames.
    EXPECT_EQ(frame(), (Lines{"start of next", "step kept", "step of next"}));
    EXPECT_FALSE(world.find("old"));
    EXPECT_EQ(world.scene(), "next");
}

TEST_F(WorldTest, MainIsFoundWithoutSettingUp) {
    // Made while there is no such object, and still finds the one that comes later. Once that is
    // destroyed it is empty again, and using it throws.
    Main<Diarist> main;
    EXPECT_FALSE(main);
    Diarist& there = world.make("Main").add<Diarist>();
    EXPECT_EQ(main.get(), &there);
    there.object().destroy();
    EXPECT_FALSE(main);
    EXPECT_THROW(main->word.clear(), Gone);
}

// The older world's end must not clear what world() returns, since a newer one has taken over.
TEST(Worlds, TheNewestStaysTheRunningOneWhenAnOlderOneGoes) {
    auto older = std::make_unique<World>();
    const World newest;
    older.reset();
    EXPECT_EQ(&world(), &newest);
}

} // namespace
