#pragma once
#include "building/floorPlan.hpp"
#include "robot/robotPlayer.hpp"

class characterScript;
class objectScript;
class roomScript;

// What a player does again and again, by the same buttons and clicks. Each begins and ends without a dialog.

// Draws a room and sets its door into its front wall, on the left. A quality of 0 to 2 has it furnished, -1
// not.
roomScript& BuildRoom(RobotPlayer& player, int typ, const Cells& cells, int quality = 0);
// None if it can't stand there.
Ref<objectScript> Buy(RobotPlayer& player, int kind, glm::ivec2 cell);
// The best applicant in a trade, put down in a room.
characterScript& Hire(RobotPlayer& player, const roomScript& room, const std::string& trade = "DESIGN");
void Carry(RobotPlayer& player, characterScript& employee, const roomScript& room);
void MoveTo(RobotPlayer& player, int property);

// The first room of a RoomType, or a later one; the boss's office doesn't count.
roomScript& RoomOf(int typ, int number = 0);
void OpenOptions(RobotPlayer& player, const roomScript& room);
// Leaves open whatever dialog the option opens.
void ChooseOption(RobotPlayer& player, const roomScript& room, const std::string& word);
// Presses a button over a room: "Open", "Release".
void PressOver(RobotPlayer& player, const roomScript& room, const std::string& button);
