#pragma once

// The weeks of all years, one after the other.
constexpr int WeekOf(int jahr, int monat, int woche) {
    return (jahr * 12 + monat - 1) * 4 + woche;
}

// The calendar and the speed at which it runs.
struct Clock {
    int jahr = 1;                      // 1 is 1980
    int monat = 1;                     // 1 to 12; 13 only while a year closes
    int woche = 1;                     // 1 to 4; 5 only while a month closes
    float dateTimer = 0;               // game time of the running week; above 2 the week is over
    float spielgeschwindigkeit = 0.1f; // the pace chosen for the company: 0.05, 0.1, 0.15 or 0.2
    int gameSpeedOrg = 1;              // the speed the player chose: 0 paused, 1, 2 or 4
    int gameSpeed = 1;                 // the speed of this frame: 0 while a room shows its options
    bool showRoomOptions = false;      // some room does
    float timerSec = 0;                // since the last step that runs once a second

    float SecondsAWeek() const { return 2 / spielgeschwindigkeit; } // at normal speed
};
