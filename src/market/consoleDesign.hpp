#pragma once
#include "market/consoleParts.hpp"
#include "market/platformScript.hpp"
#include <array>

// One of the five things that a machine of the studio's own is made of.
struct ConsoleSlot {
    int OwnConsole::*part;
    ConsolePartKind inConsole, inHandheld;

    std::vector<int> Choices(bool handheld) const; // what is researched for it, oldest first
};

inline constexpr std::array<ConsoleSlot, 5> consoleSlots = {{
    {&OwnConsole::chip, ConsolePartKind::Chip, ConsolePartKind::Chip},
    {&OwnConsole::controller, ConsolePartKind::Controller, ConsolePartKind::Screen},
    {&OwnConsole::medium, ConsolePartKind::Medium, ConsolePartKind::HandheldMedium},
    {&OwnConsole::design, ConsolePartKind::Design, ConsolePartKind::HandheldDesign},
    {&OwnConsole::speicher, ConsolePartKind::Memory, ConsolePartKind::Memory},
}};

// The IDs of the one on the market and the one in development, of each kind; -1 is none.
int& OnMarket(bool handheld);
int& InDevelopment(bool handheld);

// A design with the newest parts. It costs nothing until its development starts.
platformScript& CreateNewKonsole(bool handheld);
int PartPrice(int part);
int64_t GetDevCosts(const platformScript& console);
void StartDevelopment(platformScript& console, int roomID);
// Before it is finished. Games that were being made for it do without.
void RemoveConsoleInWork(platformScript& console);

int QualityStars(float quality); // of five
