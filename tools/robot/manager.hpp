#pragma once
#include "robot/designer.hpp"

// Runs a company for years, by buttons and by what the screens tell. The ordinary one builds, hires what the
// company can carry, researches, follows the reports and moves when it is cramped. The careless one hires too
// many, never moves a slider and ignores bugs.
class Manager {
public:
    enum Style { ordinary, careless };
    Manager(RobotPlayer& player, Style style)
        : player_(player), careless_(style == careless), designer_(player, style == ordinary) {}

    void Settle();   // builds the first room, and takes the boss there
    bool PlayWeek(); // false once the company is bankrupt

private:
    void Answer();
    void Calm();

    // ---- The studio
    void Bank();
    void Build();
    bool BuildOne(int typ, int desks);
    void Move();
    void Staff();

    // ---- The work
    void Develop();
    bool TakeOrder(const roomScript& room);
    void Advertise(const gameScript& game);
    void Shop();
    void Improve(const gameScript& game);
    void Test(const gameScript* game);
    void Research();
    void MakeConsole();

    int64_t Spare() const; // what it is ready to spend: the ordinary one keeps the next months' wages

    RobotPlayer& player_;
    bool careless_;
    Designer designer_;
    int seedCredit_ = 0;   // whoever starts late needs a whole team at once, and borrows for it
    bool cramped_ = false; // a room that it wanted found no place
    int polishing_ = 0;    // weeks that the finished game has waited
    Main<mainScript> mS_;
};
