#pragma once
#include "building/objectScript.hpp"
#include "player.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "staff/looks.hpp"
#include "staff/pathfindScript.hpp"

// A company with a furnished room of each kind, three for development, and nobody but the boss. Its calendar
// stands still, and nobody looks for work unasked.
struct Staffed : testing::Test, Player {
    explicit Staffed(Growth::Order grown = Growth::rooms) {
        Grow(*this, grown);
        mS->spielgeschwindigkeit = 0;
        mS->mitarbeiterKI = false;
    }

    static characterScript& Boss() { return *::world().find<characterScript>(characterScript::player); }

    // Somebody whom the player has just put into a room, and who will need no break for long.
    characterScript& Employ(const roomScript& room) {
        characterScript& one = MakeEmployee(0, room.Centre());
        one.ID = NewPersonID();
        one.characterName = "Number " + std::to_string(world.all<characterScript>().size());
        one.ChangeRoom(one.roomIDmanuell = room.ID);
        frame(0);
        return one;
    }
    // The same, at the desk already.
    characterScript& Seat(const roomScript& room) {
        characterScript& one = Employ(room);
        EXPECT_TRUE(Until([&] { return one.isOnWork; }));
        return one;
    }

    // One frame in which nobody complains about the office.
    void Pass(float seconds, int speed = 1) {
        closeDialog();
        mS->mitarbeiterBeschwerdeTimer = mS->mitarbeiterBeschwerde = 0;
        mS->gameSpeedOrg = speed;
        frame(seconds);
    }
    // Whether it comes about within so many seconds of the game.
    bool Until(const std::function<bool()>& done, int seconds = 90) {
        for (int frames = 0; !done(); ++frames) {
            if (frames > seconds * 5) return false;
            Pass(0.1f, 2);
        }
        return true;
    }
};
