#pragma once
#include "engine/input/screen.hpp"
#include <filesystem>
#include <functional>
#include <memory>
#include <string>

// The window, and the device behind it. It feeds input() and screen(), and carries out what the game wrote
// into screen(): size, full screen, sync, frame rate.
//
//     Window window("Title");
//     while (!screen().quit) {
//         window.readEvents();
//         ... step, draw ...
//         window.show();
//     }
class Window {
public:
    // Opens at the size that screen() holds. Without a display the game still runs, and draws() is false.
    explicit Window(const std::string& title);
    ~Window();

    bool draws() const;           // whether there is an OpenGL context; it is current from now on
    bool drawsBySoftware() const; // there is no graphics card

    // Everything that happened since the last call goes to input() and screen().
    void readEvents();
    // Whether the player has pressed its cross since the last call. The game may ask before it quits.
    bool closeWanted();
    bool hidden() const; // minimised, for example: nobody would see what is drawn
    // Whether a part of it came out from under something since the last call, and must be shown again.
    bool uncovered();
    // Shows the drawn frame and waits, so that there are no more than screen().frameRate of them in a second.
    void show();
    // The same for a frame that would look like the last one.
    void rest();

    // While a text input has the keyboard, the device shows its own means of writing near it (pixels, lower
    // left).
    void startTyping(int x, int y, int width, int height);
    void stopTyping();

    // Writes what was drawn in this frame, before show(), as PNG.
    bool saveImage(const std::filesystem::path& file);

    std::function<void(bool focused)> focusChanged;

private:
    struct Device;
    std::unique_ptr<Device> device_;
};
