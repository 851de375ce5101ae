/*
 * Opens the game's dialogs in a grown company, inspects how they look and presses their buttons,
 * then repeats the inspection for other languages and screens. Growing a company is done once per
 * test; after that each state and each button is tried in a forked child, which reports back
 * through its exit code. Two further tests go without forks: one lets a random player act, leave
 * and save, the other compares the captions found on canvases and in the sources with the German
 * texts.
 */
#include "company/dialogTable.hpp"
#include "company/states/title.hpp"
#include "engine/data/reader.hpp"
#include "interface/menuScript.hpp"
#include "interface/tooltipScript.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "robot/inspect.hpp"
#include "robot/randomPlayer.hpp"
#include "savegame/saveScript.hpp"
#include "text/textScript.hpp"
#include <sys/wait.h>
#include <unistd.h>

namespace {

// Tries something in a copy of this process, so that the next try finds all as it was.
void Try(Player& player, const std::string& what, const std::function<void()>& moves) {
    // Whatever is still buffered would be copied by the fork and printed by both processes.
    std::fflush(nullptr);
    if (const pid_t child = fork(); child != 0) {
        int status = 0;
        waitpid(child, &status, 0);
        // The status is nonzero both for a child killed by a signal and for one that exited with
        // 1.
        if (status != 0) ADD_FAILURE() << what << (WIFSIGNALED(status) ? " crashes" : " goes wrong");
        return;
    }
    // The child inherits the parent's list and must answer only for its own problems.
    player.problems.clear();
    try {
        moves();
    } catch (const std::exception& error) {
        player.problems.emplace_back(error.what());
    }
    // The set prints a problem once, however many frames logged it.
    for (const std::string& problem : std::set(player.problems.begin(), player.problems.end()))
        std::printf("problem: %s: %s\n", what.c_str(), problem.c_str());
    std::fflush(nullptr);
    // Leaves without running the test framework's exit code in the child. As _exit does not flush
    // either, the output is flushed just before.
    _exit(!player.problems.empty());
}

// ONLY=devKits,bank picks some of the states.
bool Asked(std::string_view name) {
    const char* only = std::getenv("ONLY");
    // Commas around both sides make names match as a whole: ONLY=bank becomes ",bank,", which
    // "bankrupt" does not fit.
    return !only || ("," + std::string(only) + ",").find("," + std::string(name) + ",") != std::string::npos;
}

// The states are dealt out to several tests, which run side by side.
constexpr int hands = 6;
struct EveryDialog : testing::TestWithParam<int> {
    bool Mine(const MenuState::Entry& entry) const {
        // State 13 goes to test 1, as 13 % 6 is 1. With ONLY set, test 0 takes whatever was asked
        // for and the other five have nothing to do.
        return Asked(entry.name) && GetParam() == (std::getenv("ONLY") ? 0 : entry.state % hands);
    }
};

TEST_P(EveryDialog, ShowsWellAndSurvivesEachOfItsButtons) {
    Player player;
    Grow(player);
    for (const MenuState::Entry& entry : MenuState::All()) {
        if (!Mine(entry) || !HasPanel(entry.state) || entry.state == MenuState::loading) continue;
        const std::string name(entry.name);
        EXPECT_TRUE(DialogOf(entry.state) || entry.state == MenuState::carrying)
            << name << " has a panel but no method";
        Try(player, name, [&] {
            if (!Reach(player, entry.state)) return;
            Inspect(player);
            // A fork inherits failures of earlier states too, so a new one shows only by
            // comparison with this.
            const bool failedBefore = HasFailure();
            const auto buttons = Buttons(PanelOf(entry.state)->object(), 2);
            // Each button is pressed in a child of this child, so the dialog is untouched again
            // for the next one.
            for (size_t i = 0; i < buttons.size(); ++i)
                Try(player,
                    name + ", button " + std::to_string(i) + " \"" + buttons[i]->object().name() + "\"", [&] {
                        buttons[i]->press();
                        player.untilLoaded();
                        if (player.mS->InBuilding()) Leave(player);
                    });
            // A failed button is a test failure in this process alone, and the exit code looks
            // only at the player's problems. Logging one passes the failure on to the parent.
            if (HasFailure() && !failedBefore) logProblem("see its buttons");
        });
    }
}
INSTANTIATE_TEST_SUITE_P(Grown, EveryDialog, testing::Range(0, hands));

void InspectAll(Player& player) {
    for (const auto [state, name] : MenuState::All())
        if (Asked(name) && HasPanel(state) && state != MenuState::loading)
            Try(player, std::string(name), [&player, state = state] {
                if (Reach(player, state)) Inspect(player);
            });
    for (const auto& snapshot : Snapshot::All())
        if (Asked(snapshot.first) && snapshot.first.starts_with("options"))
            Try(player, snapshot.first, [&] {
                snapshot.second(player);
                Inspect(player);
            });
}

struct EveryLanguage : testing::TestWithParam<size_t> {};

TEST_P(EveryLanguage, FitsEveryDialog) {
    Player player;
    Grow(player);
    player.speak(languages[GetParam()].code);
    InspectAll(player);
}
// Runs the indices 1 to 17; the end of the range is not included. The language code becomes part
// of the test's name.
INSTANTIATE_TEST_SUITE_P(Grown, EveryLanguage, testing::Range<size_t>(1, 18),
                         [](const auto& info) { return std::string(languages[info.param].code); });

// Pixels across and upright, and the interface size.
struct EveryScreen : testing::TestWithParam<glm::ivec3> {};

TEST_P(EveryScreen, FitsEveryDialog) {
    Player player;
    Grow(player);
    player.screen.width = GetParam().x;
    player.screen.height = GetParam().y;
    player.mS->guiSize = GetParam().z;
    player.speak("GER");
    InspectAll(player);
}
INSTANTIATE_TEST_SUITE_P(Grown, EveryScreen,
                         testing::Values(glm::ivec3(1280, 720, 0), glm::ivec3(1600, 720, 0),
                                         glm::ivec3(1024, 768, 900)));

struct Anybody : testing::TestWithParam<int> {};

// Up to six rounds of a hundred moves, each of which must end with the dialogs closed and a save
// that passes its own check. A logged problem ends the rounds early.
TEST_P(Anybody, CanPlayAtRandomLeaveEveryDialogAndSave) {
    Player player;
    Grow(player);
    RandomPlayer anybody(player, uint64_t(GetParam()));
    for (int round = 0; round < 6 && player.problems.empty(); ++round) {
        for (int i = 0; i < 100; ++i)
            anybody.act();
        ASSERT_TRUE(Leave(player));
        if (!player.mS->InBuilding()) return; // bankrupt, and given up
        ASSERT_TRUE(Main<saveScript>()->SaveBuffer(0));
        ASSERT_TRUE(Main<saveScript>()->CheckSlot(0));
    }
}
// Four runs, which hand the numbers 1 to 4 to the random player.
INSTANTIATE_TEST_SUITE_P(Grown, Anybody, testing::Range(1, 5));

// The English words in the brackets of each call of `Caption`. Literals that follow each other are one.
std::set<std::string> CaptionsIn(std::string_view code) {
    constexpr std::string_view call = "Caption(";
    std::set<std::string> captions;
    for (size_t at = 0; (at = code.find(call, at)) != code.npos;) {
        at += call.size();
        std::string words;
        // Counts brackets, so that calls within the call do not end it early.
        for (int brackets = 1; brackets > 0 && at < code.size(); ++at) {
            if (code[at] == '"') {
                for (++at; code[at] != '"'; ++at)
                    words += code[at];
            } else if (!std::isspace(uint8_t(code[at]))) {
                // Anything but white space outside quotes ends a run of literals. In Caption(big ?
                // "Sell" : "Buy") the colon stores "Sell" and the closing bracket "Buy"; the other
                // characters store empty strings, which the test later passes over.
                captions.insert(std::exchange(words, {}));
                brackets += (code[at] == '(') - (code[at] == ')');
            }
        }
    }
    return captions;
}

TEST(Captions, AllHaveTheirGerman) {
    Player player;
    player.speak("GER");
    std::set<std::string> captions;
    auto collect = [&](const Object& root) {
        const auto add = [&](const setTextScript& caption) { captions.insert(caption.english); };
        root.each<setTextScript>(add);
        root.each<tooltipScript>(add);
    };
    // Looks at the canvases twice, before the company is grown and after, since the two show
    // different ones.
    for (const bool building : {false, true}) {
        if (building) Grow(player);
        for (const Ref<Canvas>& canvas : player.ui.canvases())
            if (canvas) collect(canvas->object());
    }
    // Captions that no canvas shows at the moment are found in the sources, in the src folder
    // beside the data folder.
    for (const auto& file : std::filesystem::recursive_directory_iterator(dataFolder().parent_path() / "src"))
        if (file.is_regular_file()) captions.merge(CaptionsIn(fileText(file.path())));
    for (const std::string& english : captions) {
        // Captions without a lower-case letter, such as "OK" or a bare number, need no
        // translation; "Borrow" does.
        const bool words = std::ranges::any_of(english, [](uint8_t letter) { return std::islower(letter); });
        EXPECT_TRUE(!words || Main<textScript>()->Translation(english)) << english;
    }
}

} // namespace
