#pragma once
#include "dialogs/family.hpp"
#include "staff/person.hpp"

// A list of applicants or employees, the best first in the trade that the player has chosen.
template <class People> Ranked<People> ByTrade(Widget& list, int& trade) {
    Ranked<People> people(list, world().all<People>());
    people.by(trade, {{"DESIGN", &Skills::gamedesign},
                      {"PROGRAMM", &Skills::programmierung},
                      {"GRAFIK", &Skills::grafik},
                      {"SOUND", &Skills::sound},
                      {"BUERO", &Skills::office}});
    return people;
}

// A list begins with nobody ticked.
template <class People> void ClearTicks() {
    for (Person& person : world().all<People>())
        person.toggle = false;
}

template <class People> bool AnyTicked() {
    for (const Person& person : world().all<People>())
        if (person.toggle) return true;
    return false;
}
