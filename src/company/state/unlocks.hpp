/*
 * Holds one switch for each right, all off at first, and a table of member pointers that gives
 * every switch a number. That number ties a switch to its text, so the order of the table counts
 * and not the order of the fields. Code with a number reaches the switch through
 * `unlocks.*unlockFlags[i]`, and UnlockIndex goes the other way, from switch to number.
 */
#pragma once
#include <algorithm>
#include <array>

// What the studio has earned the right to use.
struct Unlocks {
    // A new flag needs its own entry in unlockFlags, at the place of its text, and the array size
    // has to grow with it. If only the size grows, the last entry is a null member pointer, which
    // must not be followed.
    bool freischaltungRoomForschung = false, freischaltungEngine = false, freischaltungNachfolger = false,
         freischaltungDevKits = false, freischaltungKopierschutz = false, freischaltungUntergenre = false,
         freischaltungLizenz = false, freischaltungPlatform2 = false, freischaltungPlatform3 = false,
         freischaltungPlatform4 = false, freischaltungRoomProduktion = false,
         freischaltungRoomMarketing = false, freischaltungRoomSupport = false,
         freischaltungRoomAufenthaltsraum = false, freischaltungRoomMotionCapturing = false,
         freischaltungRoomServerRaum = false, freischaltungRoomAlphaTesting = false,
         freischaltungRoomSound = false, freischaltungRoomGrafik = false, freischaltungRoomTraining = false,
         freischaltungRoomConsole = false;
};

// In the order of the unlock texts.
inline constexpr std::array<bool Unlocks::*, 21> unlockFlags = {&Unlocks::freischaltungRoomForschung,
                                                                &Unlocks::freischaltungEngine,
                                                                &Unlocks::freischaltungNachfolger,
                                                                &Unlocks::freischaltungDevKits,
                                                                &Unlocks::freischaltungKopierschutz,
                                                                &Unlocks::freischaltungUntergenre,
                                                                &Unlocks::freischaltungLizenz,
                                                                &Unlocks::freischaltungPlatform2,
                                                                &Unlocks::freischaltungPlatform3,
                                                                &Unlocks::freischaltungPlatform4,
                                                                &Unlocks::freischaltungRoomProduktion,
                                                                &Unlocks::freischaltungRoomMarketing,
                                                                &Unlocks::freischaltungRoomSupport,
                                                                &Unlocks::freischaltungRoomAufenthaltsraum,
                                                                &Unlocks::freischaltungRoomMotionCapturing,
                                                                &Unlocks::freischaltungRoomServerRaum,
                                                                &Unlocks::freischaltungRoomAlphaTesting,
                                                                &Unlocks::freischaltungRoomSound,
                                                                &Unlocks::freischaltungRoomGrafik,
                                                                &Unlocks::freischaltungRoomTraining,
                                                                &Unlocks::freischaltungRoomConsole};

// Callers name the field and not a bare number, so they stay right when the table is reordered:
// UnlockIndex(&Unlocks::freischaltungDevKits) is 3 now.
inline int UnlockIndex(bool Unlocks::*flag) {
    // For a flag that isn't in the table, find returns the end and the result is 21, which is no
    // valid index.
    return int(std::ranges::find(unlockFlags, flag) - unlockFlags.begin());
}
