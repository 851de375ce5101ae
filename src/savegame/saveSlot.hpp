#pragma once
#include <cstdint>
#include <filesystem>
#include <string>

// What the file of a slot says about itself, without loading it.
struct SaveSlot {
    bool exists = false;
    int version = -1;    // -1: the file doesn't say
    bool damaged = true; // or it lacks one of the fields below
    std::string scene, saveDate;
    std::string playerName, companyName;
    int jahr = 0, monat = 0, woche = 0, schwierigkeit = 0;
    int64_t firstFate = 0; // companies of earlier games don't say

    static std::filesystem::path File(int slot);
    // Dialogs ask in every frame: the file is read again only when it has changed.
    static const SaveSlot& Look(int slot);
};
