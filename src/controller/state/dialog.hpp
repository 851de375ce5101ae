#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/ref.hpp"
#include <string>
#include <vector>

class menuScript;

// Values of `menuState` that are no dialog of their own.
namespace MenuState {
constexpr int none = 0;      // the calendar runs and the world acts
constexpr int carrying = 23; // employees or furniture hang on the pointer
constexpr int event = 14;    // shows `eventString` and `eventPic`
constexpr int title = 37;
constexpr int loading = 57;
constexpr int placingObject = 226; // bought furniture hangs on the pointer
constexpr int starting = 9999;     // a building scene is being filled
} // namespace MenuState

// The open dialog, and what several dialogs share.
struct Dialog {
    int menuState = MenuState::none;
    std::vector<Ref<menuScript>> panels; // of all dialogs that this scene can show
    int selectedRoomID = -1;             // the room for which the dialog was opened
    std::string eventString;
    Picture eventPic;
    std::string freischaltungString; // the text of an unlock notice
};
