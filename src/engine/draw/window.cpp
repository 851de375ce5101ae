/*
 * Runs the SDL window and its OpenGL context. Events go through Device::handle() to input() and
 * screen(), with points turned into pixels from the lower left. In the other direction, show() and
 * rest() compare screen() with what was granted last, change the window where the two differ, and
 * then wait for the next frame. Sizes in screen() are pixels while SDL places windows in desktop
 * units, so density() stands between them. Without a context the drawing parts are skipped, but
 * the pace is still kept.
 */
#include "engine/draw/window.hpp"
#include "engine/draw/image.hpp"
#include "engine/input/input.hpp"
#include "engine/log.hpp"
#include <SDL.h>
#include <algorithm>
#include <chrono>
#include <epoxy/gl.h>
#include <optional>
#include <thread>
#include <utility>

using Clock = std::chrono::steady_clock;

// What the player can switch while the game runs.
struct ScreenWish {
    int width = 0, height = 0;
    bool fullscreen = false;
    int sync = -1;
    bool operator==(const ScreenWish&) const = default;
};

struct Window::Device {
    SDL_Window* window = nullptr;
    SDL_GLContext context = nullptr;
    // What the window has already. grantWishes() acts on the difference between this and screen().
    ScreenWish granted;
    bool closeWanted = false;
    // Starts at the clock's zero, so the first frame doesn't wait.
    Clock::time_point nextFrame{};
    bool uncovered = false;

    ~Device();
    bool open(const std::string& title);
    void grantWishes();
    void noteSize();
    void noteDisplay();
    void handle(const SDL_Event& event, const std::function<void(bool)>& focusChanged);
    void handleWindow(const SDL_WindowEvent& event, const std::function<void(bool)>& focusChanged);
    float density() const;
    glm::vec2 position(int x, int y) const;
    void pace(bool synced);
};

namespace {

// The buttons of a gamepad stand for keys.
constexpr std::pair<SDL_GameControllerButton, SDL_Keycode> gamepadKeys[] = {
    {SDL_CONTROLLER_BUTTON_A, SDLK_RETURN},       {SDL_CONTROLLER_BUTTON_B, SDLK_ESCAPE},
    {SDL_CONTROLLER_BUTTON_DPAD_UP, SDLK_UP},     {SDL_CONTROLLER_BUTTON_DPAD_DOWN, SDLK_DOWN},
    {SDL_CONTROLLER_BUTTON_DPAD_LEFT, SDLK_LEFT}, {SDL_CONTROLLER_BUTTON_DPAD_RIGHT, SDLK_RIGHT}};

// SDL keeps just its latest error, so this has to come right after the call that failed.
void logTrouble(const std::string& what) {
    logProblem(what + ": " + SDL_GetError());
}

// SDL counts left, middle, right as 1, 2, 3; here they are 0, 2, 1.
int buttonNumber(int sdlButton) {
    return sdlButton == SDL_BUTTON_LEFT ? 0 : sdlButton == SDL_BUTTON_RIGHT ? 1 : 2;
}

// The part of the screen that a window may fill, without the frame around it. Pictures that are taken without
// a screen have any size, unless bounds are given for them.
std::optional<SDL_Rect> roomFor(SDL_Window* window) {
    SDL_Rect usable;
    const bool real = std::string_view(SDL_GetCurrentVideoDriver()) != "offscreen";
    const bool bounded = real || SDL_GetHint(SDL_HINT_DISPLAY_USABLE_BOUNDS);
    // Before there is a window its display index is negative, and the first display is taken.
    if (!bounded || SDL_GetDisplayUsableBounds(std::max(SDL_GetWindowDisplayIndex(window), 0), &usable) != 0)
        return std::nullopt;
    // These stay 0 while the frame is unknown. With a frame of 30 above and 1 on the other sides,
    // a usable 1920 x 1040 leaves 1918 x 1009.
    int top = 0, left = 0, bottom = 0, right = 0;
    SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
    return SDL_Rect{usable.x + left, usable.y + top, usable.w - left - right, usable.h - top - bottom};
}

// As large as wished and as there is room.
glm::ivec2 fitting(glm::ivec2 size, const std::optional<SDL_Rect>& room) {
    constexpr int largest = 16384; // no window can be larger
    const glm::ivec2 most = room ? glm::ivec2(room->w, room->h) : glm::ivec2(largest);
    // The lower limit comes last and wins, even over a smaller room. A size of 0 becomes 320 x
    // 200.
    return glm::max(glm::min(size, most), {320, 200});
}

// Leaves no part of it beyond the screen.
void resize(SDL_Window* window, glm::ivec2 size) {
    const std::optional<SDL_Rect> room = roomFor(window);
    size = fitting(size, room);
    SDL_SetWindowSize(window, size.x, size.y);
    if (!room) return;

    glm::ivec2 at, corner(room->x, room->y);
    SDL_GetWindowPosition(window, &at.x, &at.y);
    // In a room from 0 to 1920, a window 1280 wide at 900 moves to 640. The corner is applied
    // last, so that a window larger than the room sticks out to the right and below, and its upper
    // left stays in reach.
    const glm::ivec2 inside = glm::max(glm::min(at, corner + glm::ivec2(room->w, room->h) - size), corner);
    if (inside != at) SDL_SetWindowPosition(window, inside.x, inside.y);
}

ScreenWish wish() {
    return {screen().width, screen().height, screen().fullscreen, screen().sync};
}

} // namespace

// Also runs after an open() that gave up halfway, hence the checks. The context goes before the
// window it belongs to.
Window::Device::~Device() {
    if (context) SDL_GL_DeleteContext(context);
    if (window) SDL_DestroyWindow(window);
    SDL_QuitSubSystem(SDL_INIT_VIDEO | SDL_INIT_GAMECONTROLLER);
}

bool Window::Device::open(const std::string& title) {
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");        // a finger is not a mouse as well
    SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"); // the game may ask first
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return false;
    SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER); // the game does without, if that fails
    // SDL may begin with text input switched on; here it waits for startTyping().
    SDL_StopTextInput();

    // These have to be set before the window is created, because it is made to suit them.
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 24);
    const Uint32 flags = SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI;
    // The size may come from another screen, or from a damaged file.
    const glm::ivec2 size = fitting({screen().width, screen().height}, roomFor(nullptr));
    window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, size.x, size.y,
                              flags);
    if (!window) return false;
    // Only now can the room be measured on the window's own display; before, it was that of the
    // first one.
    resize(window, size);
    context = SDL_GL_CreateContext(window);
    // A window without a context counts as a failure too, but it stays open until the destructor.
    return context;
}

// Pixels for each unit in which the desktop counts; above 1 on high-density displays.
float Window::Device::density() const {
    int pixels = 0, units = 0;
    SDL_GL_GetDrawableSize(window, &pixels, nullptr);
    SDL_GetWindowSize(window, &units, nullptr);
    // 2880 pixels on 1440 units give 2. A size of 0 gives 1, so that callers can divide by the
    // result.
    return units > 0 && pixels > 0 ? float(pixels) / float(units) : 1;
}

// The middle of a point of the desktop's, in pixels from the lower left.
glm::vec2 Window::Device::position(int x, int y) const {
    const float factor = density();
    // At density 2 and a height of 1600, the point (10, 20) becomes (21, 1559).
    return {(float(x) + 0.5f) * factor, float(screen().height) - (float(y) + 0.5f) * factor};
}

void Window::Device::noteSize() {
    int width = 0, height = 0;
    SDL_GL_GetDrawableSize(window, &width, &height);
    if (width < 1 || height < 1) return; // minimised: the game keeps its layout
    // Written to both sides, so that grantWishes() doesn't take a window dragged by the player for
    // a wish of the game.
    screen().width = granted.width = width;
    screen().height = granted.height = height;
}

void Window::Device::noteDisplay() {
    const int display = std::max(SDL_GetWindowDisplayIndex(window), 0);
    float dots = 0;
    // Some displays report no density or an absurd one. Then 96 for each unit is assumed, which
    // makes 192 at density 2.
    const bool believable =
        SDL_GetDisplayDPI(display, &dots, nullptr, nullptr) == 0 && dots > 40 && dots < 900;
    screen().dotsPerInch = believable ? dots : 96 * density();

    screen().modes.clear();
    for (int i = 0; i < SDL_GetNumDisplayModes(display); ++i) {
        SDL_DisplayMode mode;
        if (SDL_GetDisplayMode(display, i, &mode) == 0)
            screen().modes.push_back({mode.w, mode.h, mode.refresh_rate});
    }
}

// Called once a frame, so nothing may happen here unless a wish has changed.
void Window::Device::grantWishes() {
    const ScreenWish wanted = wish();
    if (wanted == granted) return;
    if (wanted.sync != granted.sync) SDL_GL_SetSwapInterval(wanted.sync);

    if (wanted.fullscreen) {
        SDL_DisplayMode asked{}, closest{};
        asked.w = wanted.width;
        asked.h = wanted.height;
        const int display = std::max(SDL_GetWindowDisplayIndex(window), 0);
        // Each step needs the one before. If one fails, the window fills the desktop in the mode
        // that this has already.
        const bool offered = SDL_GetClosestDisplayMode(display, &asked, &closest) != nullptr &&
                             SDL_SetWindowDisplayMode(window, &closest) == 0 &&
                             SDL_SetWindowFullscreen(window, SDL_WINDOW_FULLSCREEN) == 0;
        if (!offered && SDL_SetWindowFullscreen(window, SDL_WINDOW_FULLSCREEN_DESKTOP) != 0)
            logTrouble("no full screen");
    } else {
        SDL_SetWindowFullscreen(window, 0);
        // The wish is in pixels: 2560 at density 2 asks for 1280 units.
        resize(window, glm::vec2(wanted.width, wanted.height) / density());
    }
    // Taken as granted even if something was refused, or the same attempt would be repeated in
    // each frame.
    granted = wanted;
    // Read back from the window, so that a refused full screen also vanishes from screen(). The
    // flag for the full desktop contains this bit, and counts as well.
    granted.fullscreen = screen().fullscreen = SDL_GetWindowFlags(window) & SDL_WINDOW_FULLSCREEN;
    noteSize();
}

void Window::Device::handleWindow(const SDL_WindowEvent& event,
                                  const std::function<void(bool)>& focusChanged) {
    switch (event.event) {
    case SDL_WINDOWEVENT_SHOWN: // only now it is known how thick its frame is
        if (!screen().fullscreen) resize(window, glm::vec2(screen().width, screen().height) / density());
        break;
    case SDL_WINDOWEVENT_CLOSE:
        // Just noted here; the game fetches it with closeWanted() and decides.
        closeWanted = true;
        break;
    case SDL_WINDOWEVENT_SIZE_CHANGED:
        noteSize();
        break;
    case SDL_WINDOWEVENT_EXPOSED:
        uncovered = true;
        break;
    case SDL_WINDOWEVENT_DISPLAY_CHANGED:
        noteDisplay();
        break;
    case SDL_WINDOWEVENT_FOCUS_LOST:
        // Keys that go up from now on are reported to another window, and would otherwise seem
        // held until the player comes back.
        input().release();
        if (focusChanged) focusChanged(false);
        break;
    case SDL_WINDOWEVENT_FOCUS_GAINED:
        if (focusChanged) focusChanged(true);
        break;
    default:
        break;
    }
}

void Window::Device::handle(const SDL_Event& event, const std::function<void(bool)>& focusChanged) {
    switch (event.type) {
    case SDL_QUIT: // a signal of the system
        screen().quit = true;
        break;
    case SDL_WINDOWEVENT:
        handleWindow(event.window, focusChanged);
        break;
    case SDL_KEYDOWN:
    case SDL_KEYUP:
        // Repetitions of a held key are passed on too; Input drops them.
        input().key(event.key.keysym.sym, event.type == SDL_KEYDOWN);
        break;
    case SDL_CONTROLLERDEVICEADDED:
        // A gamepad sends its buttons only once it is opened. SDL also reports those that were
        // plugged in before the start.
        SDL_GameControllerOpen(event.cdevice.which);
        break;
    case SDL_CONTROLLERBUTTONDOWN:
    case SDL_CONTROLLERBUTTONUP:
        for (const auto& [button, key] : gamepadKeys)
            if (button == event.cbutton.button) input().key(key, event.type == SDL_CONTROLLERBUTTONDOWN);
        break;
    case SDL_CONTROLLERDEVICEREMOVED:
        // Here `which` is the number of the opened gamepad, while on adding it is an index into
        // the list of devices.
        SDL_GameControllerClose(SDL_GameControllerFromInstanceID(event.cdevice.which));
        break;
    case SDL_TEXTINPUT:
        input().type(event.text.text);
        break;
    case SDL_TEXTEDITING:
        input().compose(event.edit.text);
        break;
    case SDL_MOUSEMOTION:
        input().mouseMove(position(event.motion.x, event.motion.y));
        break;
    case SDL_MOUSEWHEEL:
        input().turnWheel(event.wheel.preciseY *
                          (event.wheel.direction == SDL_MOUSEWHEEL_FLIPPED ? -1.f : 1.f));
        break;
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP:
        // Further buttons would otherwise pass for the middle one in buttonNumber().
        if (event.button.button > SDL_BUTTON_RIGHT) break;
        // The pointer moves first, so that the press counts at the place of the click.
        input().mouseMove(position(event.button.x, event.button.y));
        input().mouseButton(buttonNumber(event.button.button), event.type == SDL_MOUSEBUTTONDOWN);
        break;
    case SDL_FINGERDOWN:
    case SDL_FINGERMOTION:
    case SDL_FINGERUP: {
        // SDL gives fingers from 0 to 1, from the upper left: (0.25, 0.25) on 1920 x 1080 is (480,
        // 810).
        const glm::vec2 place{event.tfinger.x * float(screen().width),
                              (1 - event.tfinger.y) * float(screen().height)};
        const long id = long(event.tfinger.fingerId) + 1; // 0 is the mouse
        if (event.type == SDL_FINGERMOTION)
            input().moveTouch(id, place);
        else
            input().touch(id, place, event.type == SDL_FINGERDOWN);
        break;
    }
    default:
        break;
    }
}

// Without sync each frame begins one period after the last one, or sooner if that one took too long: a
// processor that draws every second frame needs the time of both. With it the display sets the pace, and this
// only holds back displays that are faster than the game wants to be.
void Window::Device::pace(bool synced) {
    using namespace std::chrono_literals;
    // 60 frames give 16,666,666 ns. The lower limit keeps a frame rate of 0 from dividing by zero.
    const auto period = std::chrono::nanoseconds(1'000'000'000 / std::clamp(screen().frameRate, 1, 1000));
    std::this_thread::sleep_until(synced ? nextFrame - 2ms : nextFrame);
    // Counted from the planned time, so that small delays don't add up. Without sync and with a
    // period of 10 ms, waking 3 ms late leaves 7 ms to the next frame; 40 ms late leaves none, and
    // the rest of the delay is forgotten instead of being caught up in a rush.
    nextFrame = std::max(nextFrame, Clock::now() - (synced ? 0ns : period)) + period;
}

Window::Window(const std::string& title) : device_(std::make_unique<Device>()) {
    if (!device_->open(title)) {
        logTrouble("no window");
        return;
    }
    // A new window isn't full screen, and a sync of -1 makes a wish for 0 or 1 count as a change
    // that grantWishes() carries out.
    device_->granted = {screen().width, screen().height, false, -1};
    device_->noteDisplay();
    device_->grantWishes();
    // grantWishes() returns early if nothing differs, and the window may be smaller than was asked
    // for.
    device_->noteSize();
    if (SDL_Locale* locales = SDL_GetPreferredLocales()) {
        if (locales->language) screen().language = std::string(locales->language).substr(0, 2);
        // The list belongs to the caller; of its entries the first is used, the most preferred
        // one.
        SDL_free(locales);
    }
}

// Stands here because unique_ptr can delete a Device only where the struct is complete.
Window::~Window() = default;

bool Window::draws() const {
    return device_->context;
}

bool Window::drawsBySoftware() const {
    // Without a context there is no renderer to ask for its name.
    if (!draws()) return false;
    const std::string_view renderer = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
    // The names under which Mesa draws on the processor.
    return renderer.starts_with("llvmpipe") || renderer.starts_with("softpipe");
}

void Window::readEvents() {
    // Asks for the window, not for draws(): one without a context still takes events.
    if (!device_->window) return;
    SDL_Event event;
    while (SDL_PollEvent(&event))
        device_->handle(event, focusChanged);
}

bool Window::closeWanted() {
    return std::exchange(device_->closeWanted, false);
}

bool Window::hidden() const {
    return draws() && SDL_GetWindowFlags(device_->window) & (SDL_WINDOW_MINIMIZED | SDL_WINDOW_HIDDEN);
}

bool Window::uncovered() {
    return std::exchange(device_->uncovered, false);
}

void Window::show() {
    if (draws()) {
        SDL_GL_SwapWindow(device_->window);
        // After the swap, so that the finished frame is shown before the window changes its size
        // or mode.
        device_->grantWishes();
    }
    // With any sync other than 1 the clock sets the pace.
    device_->pace(draws() && device_->granted.sync == 1);
}

void Window::rest() {
    if (draws()) device_->grantWishes();
    // Nothing is swapped, so the display can't hold this frame back, whatever the sync.
    device_->pace(false);
}

void Window::startTyping(int x, int y, int width, int height) {
    const float factor = draws() ? device_->density() : 1;
    const auto units = [factor](int pixels) { return int(float(pixels) / factor); };
    // SDL wants the upper edge: at a height of 1080, y 100 and height 30 give 950, or 475 units at
    // density 2.
    const SDL_Rect area{units(x), units(screen().height - y - height), units(width), units(height)};
    SDL_SetTextInputRect(&area);
    if (!SDL_IsTextInputActive()) SDL_StartTextInput();
}

void Window::stopTyping() {
    if (SDL_IsTextInputActive()) SDL_StopTextInput();
}

bool Window::saveImage(const std::filesystem::path& file) {
    if (!draws()) return false;
    Image image(screen().width, screen().height);
    // Another frame buffer may still be bound for reading.
    glBindFramebuffer(GL_READ_FRAMEBUFFER, 0);
    glPixelStorei(GL_PACK_ALIGNMENT, 4);
    glReadPixels(0, 0, image.width(), image.height(), GL_RGBA, GL_UNSIGNED_BYTE, image.data());
    // OpenGL delivers the lowest row first.
    image.flip();
    image.makeOpaque();
    return image.save(file);
}
