/*
 * Puts files, preferences and saves through real failures: a full device, a size limit, lost
 * rights, a kill in the middle of writing, and flipped bytes. Whatever would harm the test program
 * itself runs in a forked child. The tests of saves use one company, which SaveWriter puts
 * together and SaveReader takes apart again. Throughout, the old content must survive or the
 * damage must be reported.
 */
#include "engine/random.hpp"
#include "engine/store/files.hpp"
#include "engine/store/preferences.hpp"
#include "engine/store/saveReader.hpp"
#include "engine/store/saveWriter.hpp"
#include "problems.hpp"
#include <csignal>
#include <fstream>
#include <sys/resource.h>
#include <sys/wait.h>
#include <thread>
#include <unistd.h>

namespace fs = std::filesystem;

namespace {

// Each test has an empty folder and listens to what the store complains about.
class StoreTest : public testing::Test, protected HeardProblems {
protected:
    // The two paths are declared below but are already set when this body runs. Clearing at the
    // start also removes what an interrupted run has left.
    StoreTest() {
        fs::remove_all(folder);
        fs::create_directories(folder);
    }

    void write(const fs::path& file, std::string_view content) {
        std::ofstream(file, std::ios::binary) << content;
    }

    fs::path folder = userFolder() / "store";
    fs::path file = folder / "company.txt";
};

// What a program that ends at once answers: whether it could save.
template <class Action> bool inChild(Action&& action) {
    // The child has its own copy of the memory, so the exit code is its only answer here. It
    // leaves with _exit, which runs no destructors and none of the remaining tests.
    pid_t child = ::fork();
    if (child == 0) {
        listenToProblems([](std::string_view) {});
        ::_exit(action() ? 0 : 1);
    }
    int status = -1;
    ::waitpid(child, &status, 0);
    EXPECT_TRUE(WIFEXITED(status));
    // A child that was ended by a signal counts as one that could not save.
    return WIFEXITED(status) && WEXITSTATUS(status) == 0;
}

TEST_F(StoreTest, AFailedWriteLeavesTheOldFile) {
    ASSERT_TRUE(replaceFile(file, "the old company"));
    fs::path beside = file.string() + ".new";

    // replaceFile first writes under this name beside the file. Through the link the writing goes
    // to /dev/full, where it fails for want of space.
    fs::create_symlink("/dev/full", beside);
    EXPECT_FALSE(replaceFile(file, "new")) << "a full disk";
    EXPECT_EQ(problems.size(), 1u);

    EXPECT_FALSE(inChild([&] {
        // By default this signal would kill the child at the limit. When it is ignored, the write
        // fails with an error, after 1000 of the 5000 bytes. The limit can't be raised again
        // without privileges, which is why a child takes it on.
        std::signal(SIGXFSZ, SIG_IGN);
        rlimit limit{1000, 1000};
        ::setrlimit(RLIMIT_FSIZE, &limit);
        return replaceFile(file, std::string(5000, 'n'));
    })) << "a disk that fills up on the way";

    // Others may pass through the folder, so that the user chosen below reaches the file but can't
    // create one beside it.
    fs::permissions(folder, fs::perms::owner_read | fs::perms::owner_exec | fs::perms::others_exec);
    EXPECT_FALSE(inChild([&] {
        // Root may write regardless of the permissions, so the child gives up that right. If it
        // can't, the answer true makes the expectation fail instead of passing unproven.
        if (::getuid() == 0 && ::seteuid(65534) != 0) return true;
        return replaceFile(file, "new");
    })) << "no right to write";
    // Without its rights back, the folder could not be emptied for the next test.
    fs::permissions(folder, fs::perms::owner_all);

    EXPECT_EQ(readFile(file), "the old company");
    EXPECT_FALSE(fs::exists(beside));
}

TEST_F(StoreTest, AProgramKilledWhileItSavesLosesNothing) {
    // Each content is one letter, repeated: any mixture of two saves shows.
    ASSERT_TRUE(replaceFile(file, std::string(300'000, 'a')));
    for (int round = 0; round < 20; ++round) {
        // The child saves in an endless loop, so only the kill ends it.
        pid_t child = ::fork();
        if (child == 0)
            for (char letter = 'b';; letter = letter == 'z' ? 'b' : char(letter + 1))
                replaceFile(file, std::string(300'000, letter));
        // The wait grows from 1000 to 15763 microseconds over the rounds, so that the kill hits
        // different moments of a save.
        std::this_thread::sleep_for(std::chrono::microseconds(1000 + 777 * round));
        ::kill(child, SIGKILL);
        ::waitpid(child, nullptr, 0);
        std::string content = readFile(file).value_or("");
        // An unreadable file gives an empty text and stops here, before content[0] is used.
        ASSERT_EQ(content.size(), 300'000u);
        ASSERT_EQ(content.find_first_not_of(content[0]), std::string::npos);
    }
}

TEST_F(StoreTest, OfTwoGamesThatMakeTheSameFileOneMayDie) {
    // Plays the first game. While its own content lies ready, a second process starts on the same
    // file, writes half of it and dies. The two must be given different paths, or "ha" would
    // replace "whole".
    const auto makeWhole = [this](const fs::path& beside) {
        write(beside, "whole");
        inChild([this] {
            return makeFile(file, [this](const fs::path& theirs) -> bool {
                write(theirs, "ha");
                ::_exit(1);
            });
        });
        return !fs::exists(file);
    };
    EXPECT_TRUE(makeFile(file, makeWhole));
    EXPECT_EQ(readFile(file), "whole");
    // The maker fails, but the file is already there, and that is what counts. For the path below
    // there is none, so the same failure is passed on.
    EXPECT_TRUE(makeFile(file, [](const fs::path&) { return false; })) << "the other game has made it";
    EXPECT_FALSE(makeFile(folder / "none", [](const fs::path&) { return false; }));
}

const std::string oddText("a \"b\" \\n = # \n\r\t\0 \xC3\xA4 \xE6\xBC\xA2 \xFF", 24);

TEST_F(StoreTest, PreferencesComeBackAsTheyWere) {
    {
        // Nothing calls save() here: the end of the block writes the entries and creates both
        // folders.
        Preferences old(folder / "new" / "folder" / "preferences");
        old.set("volume", 0.1f);
        old.set("LoadGame", -99);
        old.set(oddText, oddText);
        old.set("", "");
    }
    Preferences now(folder / "new" / "folder" / "preferences");
    EXPECT_EQ(now.real("volume"), 0.1f);
    EXPECT_EQ(now.whole("LoadGame"), -99);
    EXPECT_EQ(now.text(oddText), oddText);
    EXPECT_TRUE(now.has(""));
    // The volume is stored as a real number, so asking for a whole one gives the default and no
    // conversion.
    EXPECT_EQ(now.whole("volume", 7), 7) << "another kind";
    EXPECT_TRUE(problems.empty());
}

TEST_F(StoreTest, PreferencesAreWrittenOnlyOnChangeAndAgainAfterAFailure) {
    Preferences ours(file);
    ours.set("year", 3);
    fs::create_symlink("/dev/full", file.string() + ".new");
    EXPECT_FALSE(ours.save());
    // Succeeds without a new change: after the failure the entry still counts as unsaved, and the
    // failed attempt has removed the link.
    EXPECT_TRUE(ours.save());
    fs::remove(file);
    // Setting the same value again is no change, so save() answers true without writing.
    ours.set("year", 3);
    EXPECT_TRUE(ours.save());
    EXPECT_FALSE(fs::exists(file)) << "nothing had changed";
}

TEST_F(StoreTest, DamagedPreferencesKeepWhatCanBeRead) {
    // The last line has no line break, so its 1 might be the beginning of a longer number. It is
    // dropped like the 5x and the open quote.
    const std::string damaged =
        "whole \"good\" 5\nwhole \"bad\" 5x\nnonsense\n\ntext \"open\" \"end\nreal \"r\" 2\nwhole \"cut\" 1";
    write(file, damaged);
    {
        Preferences ours(file);
        EXPECT_EQ(ours.whole("good"), 5);
        EXPECT_EQ(ours.real("r"), 2);
        for (const char* key : {"bad", "open", "cut"})
            EXPECT_FALSE(ours.has(key)) << key;
    }
    // One complaint covers the whole file, however many lines are damaged.
    EXPECT_EQ(problems.size(), 1u);
    EXPECT_EQ(readFile(file.string() + ".damaged"), damaged);
    EXPECT_EQ(Preferences(file).whole("good"), 5);
    EXPECT_EQ(problems.size(), 1u) << "the new file is sound";
}

std::string company() {
    SaveWriter writer;
    writer.put("year", 3);
    writer.put("money", -5'000'000'000L);
    writer.put("pace", std::bit_cast<float>(0x7FC01234)); // no number, and not the usual one
    writer.put("new", true);
    writer.put("name", oddText);
    writer.put("Name", std::string(20'000, 'n'));
    writer.put("none", std::vector<int>());
    writer.put("flags", std::vector<bool>{true, false, true});
    // The brace and the tilde also occur in the frame of an entry, as the test of its form shows.
    // Inside a text they must not be taken for it.
    writer.put("lines", std::vector<std::string>{"", "{~\x7B", oddText});
    writer.put("places", std::vector<glm::vec3>{{1, 2, 3}, {-1, 0, 0.5f}});
    return writer.finish();
}

TEST_F(StoreTest, ASaveComesBackBitForBit) {
    SaveReader reader(company());
    ASSERT_EQ(reader.damage(), "");
    EXPECT_EQ(reader.get<int>("year"), 3);
    EXPECT_EQ(reader.get<long>("money"), -5'000'000'000L);
    // Compared as bits, because a float that is no number doesn't even equal itself.
    EXPECT_EQ(std::bit_cast<int>(reader.get<float>("pace")), 0x7FC01234);
    EXPECT_TRUE(reader.get<bool>("new"));
    EXPECT_EQ(reader.get<std::string>("name"), oddText);
    EXPECT_EQ(reader.get<std::string>("Name"), std::string(20'000, 'n'));
    EXPECT_TRUE(reader.get<std::vector<int>>("none").empty());
    EXPECT_EQ(reader.get<std::vector<bool>>("flags"), (std::vector<bool>{true, false, true}));
    EXPECT_EQ(reader.get<std::vector<std::string>>("lines"),
              (std::vector<std::string>{"", "{~\x7B", oddText}));
    EXPECT_EQ(reader.get<std::vector<glm::vec3>>("places")[1], glm::vec3(-1, 0, 0.5f));
    EXPECT_EQ(reader.count("flags"), 3);

    EXPECT_THROW(reader.get<int>("missing"), NotInSave);
    EXPECT_THROW(reader.get<int>("money"), NotInSave) << "another kind";
    EXPECT_THROW(reader.get<std::vector<int>>("year"), NotInSave) << "not a list";
}

// Players' files have this form: a change here would lose their companies.
TEST_F(StoreTest, TheFormOfAnEntryStays) {
    SaveWriter writer;
    writer.put("jahr", 3);
    // The length is given because the text contains zero bytes. What follows the first 20 bytes is
    // not fixed here.
    EXPECT_EQ(writer.finish().substr(0, 20),
              std::string("\x7E\x04jahr\x0A\0\0\0\xFF\x01\0\0\0\x03\0\0\0\x7B", 20));
}

TEST_F(StoreTest, DamagedSavesAreRefusedAndNeverCrash) {
    const std::string sound = company();
    for (size_t cut = 0; cut < 10; ++cut) {
        SaveReader reader(sound.substr(0, sound.size() * cut / 10));
        EXPECT_NE(reader.damage(), "") << "cut at tenth " << cut;
    }
    EXPECT_NE(SaveReader(sound + "x").damage(), "");
    EXPECT_NE(SaveReader(sound + sound).damage(), "");

    // Most flips hit the long text, so half of them go to the frame at both ends. Whatever is still served
    // must be safe to read.
    Random random(5);
    for (int round = 0; round < 20'000; ++round) {
        std::string flipped = sound;
        for (int flips = random.whole(1, 4); flips > 0; --flips) {
            // Odd rounds choose from the whole save, even ones from 300 bytes at its start. The
            // next line may mirror the place, so that 0 becomes the last byte.
            int at = random.whole(0, round % 2 ? int(sound.size()) : 300);
            if (random.whole(0, 2)) at = int(sound.size()) - 1 - at;
            flipped[size_t(at)] = char(flipped[size_t(at)] ^ random.whole(1, 256));
        }
        // Two flips of one byte can cancel each other, as x ^ 5 ^ 5 is x again. Such a save is
        // whole and has no damage to report.
        if (flipped == sound) continue;
        SaveReader reader(std::move(flipped));
        ASSERT_NE(reader.damage(), "") << "round " << round;
        // Asks first, because get throws for an entry that is absent or of another kind.
        if (reader.holds<std::vector<std::string>>("lines")) reader.get<std::vector<std::string>>("lines");
        if (reader.holds<std::string>("Name")) reader.get<std::string>("Name");
        if (reader.holds<std::vector<glm::vec3>>("places")) reader.get<std::vector<glm::vec3>>("places");
    }
}

} // namespace
