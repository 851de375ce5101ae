#pragma once
#include "company/states.hpp"
#include "engine/draw/picture.hpp"
#include "engine/scene/ref.hpp"
#include <map>
#include <string>

class menuScript;

// The open dialog, and what several dialogs share.
struct Dialog {
    int menuState = MenuState::none;    // whoever sets it opens that dialog
    int menuStateOld = MenuState::none; // the one that was open before
    int filledState = MenuState::none;  // the last one whose fill has run
    bool returned = false;              // the player came back to it from a dialog that it had opened
    std::map<int, int> openedFrom;      // by state: where it was last opened

    std::map<int, Ref<menuScript>> panels; // by state, of all dialogs that this scene can show
    int selectedRoomID = -1;               // the room for which the dialog was opened
    int fertigeKonsole = -1;               // the own console that was finished last
    std::string eventString;
    Picture eventPic;
    std::string eventTitle;          // of a world event
    int strafzahlung = 0;            // the penalty for a contract that the open notice tells of
    std::string freischaltungString; // the text of an unlock notice
};
