#pragma once
#include "dialogs/family.hpp"
#include "staff/person.hpp"

// A list of applicants or employees, the best first in the trade that the player has chosen.
template <class People> Ranked<People> ByTrade(Widget& list, const char* tag, int& trade) {
    Ranked<People> people(list, world().tagged<People>(tag));
    people.by(trade, {{"DESIGN", &Skills::gamedesign},
                      {"PROGRAMM", &Skills::programmierung},
                      {"GRAFIK", &Skills::grafik},
                      {"SOUND", &Skills::sound},
                      {"BUERO", &Skills::office}});
    return people;
}

// A list begins with nobody ticked.
template <class People> void ClearTicks(const char* tag) {
    for (Person& person : world().tagged<People>(tag))
        person.toggle = false;
}

template <class People> bool AnyTicked(const char* tag) {
    for (const Person& person : world().tagged<People>(tag))
        if (person.toggle) return true;
    return false;
}
