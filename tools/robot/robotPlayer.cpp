/*
 * Runs the whole game without a window and feeds it the input of a player. Moves put mouse, keys
 * or presses into the input and the widgets, then let frames pass so that the game takes them in;
 * most end with settle(). Widgets are found by word and places by projecting them through the
 * camera. Companies are founded, saved and brought back on top of that, and the calendar is run
 * frame by frame. What can't be done is logged through complain(), and the robot carries on.
 */
#include "robot/robotPlayer.hpp"
#include "company/dialogTable.hpp"
#include "company/logicScript.hpp"
#include "company/states/messages.hpp"
#include "company/states/options.hpp"
#include "display.hpp"
#include "engine/data/scenes.hpp"
#include "engine/log.hpp"
#include "engine/store/files.hpp"
#include "engine/store/preferences.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/ui/label.hpp"
#include "engine/view/camera.hpp"
#include "interface/listScript.hpp"
#include "interface/menuScript.hpp"
#include "interface/page.hpp"
#include "robot/press.hpp"
#include "savegame/saveScript.hpp"
#include "savegame/saveSlot.hpp"
#include "text/textScript.hpp"
#include <utility>
#include <zlib.h>

// The screen size, the preferences and the seed are set before the scene opens, so that it starts
// out from them.
RobotPlayer::RobotPlayer(uint64_t seed, glm::ivec2 pixels) {
    screen.width = pixels.x;
    screen.height = pixels.y;
    preferences().set("sprache", 0);
    preferences().set("tutorialDeaktivieren", 0);
    world.fate.state = seed;
    openScenes(world);
    world.openScene("sceneMain");
    settle();
}

// Defined here because the header only declares Display, and unique_ptr needs the whole type to
// delete it.
RobotPlayer::~RobotPlayer() = default;

void RobotPlayer::complain(const std::string& what) {
    logProblem("the robot can't " + what + " in the state " + std::string(MenuState::NameOf(mS->menuState)));
}

// ---- Widgets

namespace {

bool PressInLists(const Object& root, std::string_view word) {
    // The lists are gathered first and pressed later, because scrolling and pressing may change
    // the tree that each() walks through.
    std::vector<Ref<listScript>> lists;
    root.each<listScript>([&](listScript& list) { lists.emplace_back(list); });
    for (const Ref<listScript>& list : lists)
        for (size_t at = 0; list->acts() && at < list->size(); ++at)
            if (Widget& row = list->Reveal(at); world().startWaiting(), press(row.object(), word))
                return true;
    return false;
}

// The word as given goes first, then its caption, and last the rows of lists, which need
// scrolling.
bool PressBelow(const Object& root, std::string_view word) {
    return press(root, word) || press(root, Caption(word)) || PressInLists(root, word);
}

} // namespace

void RobotPlayer::press(const std::string& word) {
    // "#2" becomes row 2 of "List". What follows the # must be a number, or stoul throws.
    if (word.starts_with('#')) return pressRow(std::stoul(word.substr(1)));
    const menuScript* panel = PanelOf(mS->menuState);
    bool pressed = panel && PressBelow(panel->object(), word);
    // Canvases are searched from the last to the first, until one has taken the press.
    for (size_t i = ui.canvases().size(); !pressed && i > 0; --i)
        pressed = ui.canvases()[i - 1] && PressBelow(ui.canvases()[i - 1]->object(), word);
    if (!pressed) complain("press " + word);
    settle();
}

void RobotPlayer::pressIn(const std::string& around, const std::string& word) {
    if (!PressBelow(widget(around).object(), word)) complain("press " + word + " in " + around);
    settle();
}

void RobotPlayer::pressRow(size_t row, const std::string& part, const std::string& list) {
    // The row is checked against the size before it is revealed; a missing one is logged and
    // nothing is pressed.
    if (row >= rows(list)) return complain("find row " + std::to_string(row));
    Widget& found = widget(list).object().get<listScript>()->Reveal(row);
    if (!(part.empty() ? found : found.part(part)).press()) complain("press row " + std::to_string(row));
    settle();
}

void RobotPlayer::slide(const std::string& name, float value) {
    Widget& slider = widget(name);
    if (!ui.takesClick(slider)) return complain("move " + name);
    slider.value(value);
    slider.act();
    settle();
}

void RobotPlayer::type(const std::string& name, const std::string& text) {
    Widget& field = widget(name);
    // Emptied first, so that the typed text replaces the old one instead of joining it.
    field.text("");
    if (!field.press()) return complain("type into " + name);
    input.type(text);
    // The frame hands the typed text to the field while it still has the focus; dropping the focus
    // then ends the entry.
    frame();
    ui.focus(nullptr);
    settle();
}

Widget& RobotPlayer::widget(const std::string& name) {
    return Page()[name];
}

size_t RobotPlayer::rows(const std::string& list) {
    return widget(list).object().get<listScript>()->size();
}

std::vector<std::string> RobotPlayer::column(const std::string& part, const std::string& list) {
    std::vector<std::string> texts;
    // The list is looked up anew for each row rather than kept across Reveal.
    for (size_t at = 0; at < rows(list); ++at)
        texts.push_back(widget(list).object().get<listScript>()->Reveal(at).part(part).text());
    return texts;
}

bool RobotPlayer::sees(std::string_view text) {
    bool seen = false;
    for (const Ref<Canvas>& canvas : ui.canvases())
        if (canvas)
            canvas->object().each<Label>([&](const Label& label) {
                seen |= label.object().active() && label.text.find(text) != std::string::npos;
            });
    return seen;
}

// ---- The building

// Whatever lies near the edge of the screen or behind a widget is brought into the middle.
glm::vec2 RobotPlayer::pixelOf(const glm::vec3& place) {
    const Camera& camera = *Camera::current();
    const glm::vec2 size(screen.width, screen.height), pixel = camera.project(place);
    // The pointer is moved and a frame without time passes, so that the Ui can tell whether a
    // widget lies under it.
    input.mouseMove(pixel);
    frame(0);
    // The distance from the middle as a share of the screen. At a width of 1280, x = 1100 gives
    // 0.36 and stays, while x = 1200 gives 0.44 and moves the camera.
    const glm::vec2 off = glm::abs(pixel / size - 0.5f);
    if (std::max(off.x, off.y) < 0.4f && !ui.pointerOver()) return pixel;
    lookAt(place);
    return camera.project(place);
}

void RobotPlayer::lookAt(const glm::vec3& place) {
    const Camera& camera = *Camera::current();
    const glm::vec2 size(screen.width, screen.height);
    const Ray middle = camera.ray(size / 2.f);
    // Where the middle of the view meets the height of the place. From a height of 10 with along.y
    // = -0.5, a place at height 0 is met 20 lengths along. The camera then shifts by the
    // difference and keeps its height, as both points are equally high. It must not look level, or
    // the division fails.
    const glm::vec3 seen = middle.from + middle.along * ((place.y - middle.from.y) / middle.along.y);
    camera.object().place(camera.object().position() + place - seen);
    frame(0);
}

void RobotPlayer::clickOn(Widget& widget) {
    const Rect area = widget.area();
    // From canvas units to pixels: 600 units at 1.5 units per pixel are pixel 400.
    input.mouseMove((area.at + area.size / 2.f) / widget.canvas()->unitsPerPixel());
    for (const bool down : {true, false}) {
        wait(0.04f);
        input.mouseButton(0, down);
    }
    settle();
}

void RobotPlayer::point(const glm::vec3& place) {
    input.mouseMove(pixelOf(place));
    wait(0.06f);
}

void RobotPlayer::click(const glm::vec3& place, int button) {
    point(place);
    input.mouseButton(button, true);
    wait(0.04f);
    input.mouseButton(button, false);
    settle();
}

void RobotPlayer::drag(const glm::vec3& from, const glm::vec3& to) {
    constexpr int steps = 4;
    // Looks at the middle of the way, which gives both ends the best chance to be on the screen.
    lookAt((from + to) / 2.f);
    point(from);
    input.mouseButton(0, true);
    wait(0.04f);
    for (int step = 1; step <= steps; ++step) {
        // Projected anew at each step, in case the camera has moved. The pointer goes in quarters,
        // so from x = 0 to 8 it passes 2, 4, 6 and 8.
        input.mouseMove(Camera::current()->project(glm::mix(from, to, float(step) / steps)));
        wait(0.04f);
    }
    input.mouseButton(0, false);
    settle();
}

void RobotPlayer::key(SDL_Keycode code) {
    // A frame lies between down and up, so that the game sees the key held.
    input.key(code, true);
    frame();
    input.key(code, false);
    settle();
}

void RobotPlayer::open(int state) {
    mS->menuState = state;
    settle();
}

// ---- Companies

void RobotPlayer::found(const std::string& company, const std::string& difficulty, const std::string& year) {
    // The setting switches the tutorial off, hence the reversed flag. It has to stand before the
    // new game starts.
    mS->tutorialDeaktivieren = !tutored;
    press("New game");
    type("Company Name", company);
    press("Next");
    slide("Game design", 6); // all points
    press("Next");
    press("Normal");
    press(year);
    press(difficulty);
    untilLoaded();
    if (mS->menuState != MenuState::event) logProblem("nobody welcomes the new company");
    press("OK");
}

void RobotPlayer::save(const std::string& slot) {
    escape();
    press("Save game");
    press(slot);
}

void RobotPlayer::load(const std::string& slot) {
    // Inside a building the button is reached by way of the back key; otherwise it is pressed
    // where the game stands.
    if (mS->InBuilding()) escape();
    press("Load game");
    press(slot);
    if (mS->menuState == MenuState::leaveForSave) press("JA");
    untilLoaded();
}

void RobotPlayer::restore(int slot) {
    const int speed = mS->gameSpeed;
    Main<logicScript>()->LoadOldGame(slot);
    // Frames of zero seconds let the loading go on without the calendar moving. Afterwards both
    // speeds are set to the one from before.
    while (world.loading())
        frame(0);
    mS->gameSpeed = mS->gameSpeedOrg = speed;
}

bool RobotPlayer::store(const std::filesystem::path& file) {
    constexpr auto replace = std::filesystem::copy_options::overwrite_existing;
    // Goes by way of slot 0, whose former content is lost. The copy is made only if the saving
    // worked, and copy_file throws if it fails.
    return Main<saveScript>()->SaveBuffer(0) && std::filesystem::copy_file(SaveSlot::File(0), file, replace);
}

void RobotPlayer::restore(const std::filesystem::path& file) {
    // gzopen also reads files that aren't packed, so both kinds come in here. The pointer closes
    // the file, and leaves a null one alone.
    const std::unique_ptr<gzFile_s, decltype(&gzclose)> packed(gzopen(file.c_str(), "r"), gzclose);
    std::string company(50'000'000, '\0');
    const int size = packed ? gzread(packed.get(), company.data(), unsigned(company.size())) : -1;
    // An error gives -1, which must not become a huge size_t; max makes it 0.
    company.resize(size_t(std::max(size, 0)));
    if (!replaceFile(SaveSlot::File(0), company)) complain("restore " + file.string());
    restore(0);
}

void RobotPlayer::speak(std::string_view languageCode) {
    const auto found = std::ranges::find(languages, languageCode, &Language::code);
    if (found == languages.end()) return complain("speak " + std::string(languageCode));
    // The setting is the position in the table of languages, so their order matters to stored
    // preferences.
    mS->sprache = int(found - languages.begin());
    preferences().set("sprache", mS->sprache);
    Main<textScript>()->LoadText(mS->sprache);
    mS->SetFontLanguage();
}

// ---- Time

void RobotPlayer::frame(float seconds) {
    // The order counts: input reaches the widgets first, then the world moves, then the layout
    // follows what has changed. endFrame() closes the frame's input last, when all have seen it.
    ui.events(seconds);
    world.frame(seconds);
    ui.layout();
    input.endFrame();
}

void RobotPlayer::wait(float seconds) {
    // Goes in steps of 0.02 seconds, so 0.04 makes two frames. Zero makes none.
    for (float passed = 0; passed < seconds; passed += 0.02f)
        frame();
}

void RobotPlayer::settle() {
    // Five frames of 0.06 seconds, 0.3 in all.
    for (int i = 0; i < 5; ++i)
        frame(0.06f);
}

void RobotPlayer::untilLoaded() {
    // Waits for at most 100 frames, then goes on without a complaint.
    for (int i = 0; i < 100 && world.loading(); ++i)
        frame();
    settle();
}

void RobotPlayer::weeks(int count) {
    const float pace = std::exchange(mS->spielgeschwindigkeit, 1.5f); // four frames a week
    mS->gameSpeedOrg = 4;
    int passed = 0;
    // Gives up after 100 frames for each week asked for, so a calendar that is held can't keep it
    // here forever.
    for (int frames = 0; passed < count && frames < count * 100; ++frames) {
        closeDialog();
        const int before = mS->woche;
        frame(World::longestFrame);
        // Any difference counts as one week, so a counter that starts over counts too.
        passed += mS->woche != before;
    }
    mS->spielgeschwindigkeit = pace;
    if (passed < count) complain("let more than " + std::to_string(passed) + " weeks pass");
}

bool RobotPlayer::playUntil(const std::function<bool()>& done, int mostWeeks) {
    constexpr int mostFrames = 200; // of a week; more means that something holds the calendar
    mS->gameSpeedOrg = 4;
    for (int passed = 0, frames = 0; passed < mostWeeks && frames < mostWeeks * mostFrames; ++frames) {
        // Asked before closeDialog(), so that a dialog that is waited for stays open for the
        // caller.
        if (done()) return settle(), true;
        closeDialog();
        const int before = mS->woche;
        frame(World::longestFrame);
        passed += mS->woche != before;
    }
    complain("wait any longer than " + std::to_string(mostWeeks) + " weeks");
    return false;
}

bool RobotPlayer::playUntil(int state, int mostWeeks) {
    return playUntil([&] { return mS->menuState == state; }, mostWeeks);
}

void RobotPlayer::closeDialog() {
    const int state = mS->menuState;
    if (state == MenuState::none) return;
    frame(); // its panel shows
    // The frame may have closed the dialog or brought another; that one is left to the next call.
    if (mS->menuState != state) return;
    input.key(SDLK_ESCAPE, true);
    frame(0);
    input.key(SDLK_ESCAPE, false);
    // Some panels don't yield to the back key; if the state is still the same, they are answered
    // with "JA" or else "OK".
    if (const menuScript* panel = PanelOf(state); panel && mS->menuState == state)
        ::press(panel->object(), "JA") || ::press(panel->object(), "OK");
}

bool RobotPlayer::picture(const std::filesystem::path& file) {
    ::setenv("SDL_VIDEODRIVER", "offscreen", 0);
    // Made for the first picture and kept for later ones. The driver is set before that, and a
    // value from outside stays in force.
    if (!display_) display_ = std::make_unique<Display>();
    world.startWaiting();
    ui.layout();
    return display_->savePicture(file);
}
