#pragma once
#include "robot/designer.hpp"

// Runs a company for years, by buttons and by what the screens tell. The ordinary one builds, hires what the
// company can carry, researches, follows the reports and moves when it is cramped. The careless one fills
// three times as many desks, never moves a slider and ignores bugs. The gifted one borrows for a whole team
// on the first day, and guesses what fits together.
class Manager {
public:
    enum Style { ordinary, careless, gifted };
    Manager(RobotPlayer& player, Style style)
        : player_(player), careless_(style == careless), gifted_(style == gifted),
          designer_(player, !careless_, gifted_) {}

    void Settle();   // builds the first room, and takes the boss there
    bool PlayWeek(); // false once the company is bankrupt

private:
    void Answer();
    void Calm();

    // ---- The studio
    void Bank();
    void Raise(int64_t cash); // borrows until the account holds this much, if the bank lets it
    void Transfer(const std::string& counter, int64_t amount);
    void Build();
    bool BuildOne(int typ, int desks);
    void Move();
    void Staff();

    // ---- The work
    bool Practising() const;
    int64_t Budget() const; // of the next game
    void Develop();
    bool TakeWork(const roomScript& room);
    bool TakeOrder(const roomScript& room);
    bool ContinueSeries(const roomScript& room);
    void Advertise(const gameScript& game);
    void Shop();
    void Improve(const gameScript& game);
    void Test(const gameScript* game);
    void Research();
    void MakeConsole();

    int64_t Savings() const; // its own money; the ordinary one keeps the next months' wages back
    int64_t Spare() const;   // with the credit that it is ready to use for better games

    RobotPlayer& player_;
    bool careless_, gifted_;
    Designer designer_;
    int seedCredit_ = 0;   // who starts late or is gifted will owe up to this for a whole team at once
    bool cramped_ = false; // a room that it wanted found no place
    int polishing_ = 0;    // weeks that the finished game has waited
    Main<mainScript> mS_;
};
