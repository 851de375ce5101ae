#pragma once
#include <vector>

// A dialog that refuses something sets one of these states; the one error panel then says why.
struct ErrorState {
    static constexpr int comesFrom = -1; // back to wherever the player was

    int state;
    int text; // why not, in the table `text`
    int back; // the state that "OK" leads to
};
extern const std::vector<ErrorState> errorStates;

// None if the state is no refusal.
const ErrorState* FindErrorState(int menuState);
