#pragma once
#include "engine/current.hpp"
#include <SDL_keycode.h>
#include <functional>
#include <glm/glm.hpp>
#include <string>
#include <vector>

// A finger on the screen, or the mouse while its left button is down, which is touch 0.
struct Touch {
    long id = 0;
    glm::vec2 position{0}; // pixels, origin at the lower left
};

// What the first finger or the left mouse button is doing. Only a press that has ended was a click. A second
// finger calls it off until all have left the screen, for two are a gesture of the camera's. So does a window
// that loses the focus.
enum class Press { None, Began, Held, Ended, CalledOff };

// What the player's hands did until this frame. The window feeds it from the device, tests feed it
// themselves; components only read it. A press that ended, a key that went down and the like show for exactly
// one frame.
class Input : public Current<Input> {
public:
    Press press() const { return press_; }
    const std::vector<Touch>& touches() const { return touches_; }
    glm::vec2 pointer() const { return pointer_; } // pixels, origin at the lower left
    bool byFinger() const { return byFinger_; }    // the last pointer was a finger, not a mouse
    bool points() const { return !byFinger_ || press_ != Press::None; } // no finger, no pointer
    bool mouseHeld(int button) const;                                   // 0 left, 1 right, 2 middle
    bool mousePressed(int button) const;
    bool mouseReleased(int button) const;
    float wheel() const { return wheel_; } // notches, forward is positive

    bool held(SDL_Keycode key) const;
    bool ctrlHeld() const { return held(SDLK_LCTRL) || held(SDLK_RCTRL); }
    bool shiftHeld() const { return held(SDLK_LSHIFT) || held(SDLK_RSHIFT); }
    bool pressed(SDL_Keycode key) const;
    bool released(SDL_Keycode key) const;
    bool anyKey() const { return !pressed_.empty(); }
    const std::string& typed() const { return typed_; }         // finished text of this frame
    const std::string& composing() const { return composing_; } // not finished yet, shown underlined

    // ---- Fed by the window or a test, between frames
    void touch(long id, glm::vec2 position, bool down);
    void moveTouch(long id, glm::vec2 position);
    void mouseMove(glm::vec2 position);
    void mouseButton(int button, bool down);
    void turnWheel(float notches);
    void key(SDL_Keycode key, bool down);
    void type(std::string_view text);
    void compose(std::string_view text);
    // Everything is let go: the window lost its focus.
    void release();
    // What lasted one frame is over.
    void endFrame();

private:
    void inTurn(std::function<void()> event);
    void put(long id, bool down);
    void putKey(SDL_Keycode key, bool down);

    Press press_ = Press::None;
    std::vector<Touch> touches_;
    glm::vec2 pointer_{0};
    bool byFinger_ = false;
    unsigned buttons_ = 0, buttonsPressed_ = 0, buttonsReleased_ = 0;
    // A slow frame may hold several clicks. Each counts where it was made, so what the hand does after a
    // finger or button went down or up waits for the next frame.
    std::vector<std::function<void()>> later_;
    bool waits_ = false;
    float wheel_ = 0;
    std::vector<SDL_Keycode> held_, pressed_, released_;
    std::string typed_, composing_;
};

Input& input();
