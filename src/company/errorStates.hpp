#pragma once
#include "company/states.hpp"

// A dialog that refuses something sets one of these states; the one error panel then says why.
struct ErrorState {
    MenuState::Named state;
    const char* text; // why not
    int back;         // the state that "OK" leads to
};
extern const std::span<const ErrorState> errorStates;

// None if the state is no refusal.
const ErrorState* FindErrorState(int menuState);
