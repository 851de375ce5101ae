#pragma once

// The values of `menuState` that the pages of saved companies use or return to.
namespace SaveState {
enum {
    saveList = 78,
    loadList = 79,
    overwrite = 100,
    bankrupt = 134,
    leaveBankrupt = 135, // leave the game, asked from there; else from the options
    deleteFromLoadList = 151,
    deleteFromSaveList = 152,
    options = 209,
    outdated = 256, // refusals
    corrupted = 341,
    notSaved = 342,
    notFounded = 343, // the same on the way from the title into a new company
    deleteAll = 260,
};
}
