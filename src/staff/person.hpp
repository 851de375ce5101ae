#pragma once
#include "engine/draw/picture.hpp"
#include <string>

// What somebody can do, each from 10 to 100.
struct Skills {
    float gamedesign = 10, programmierung = 10, grafik = 10, sound = 10, office = 10, speed = 10,
          ausdauer = 10;
};
using Skill = float Skills::*;

// The skills in the order in which the screens show them. The first five are trades.
inline constexpr Skill skillFields[] = {&Skills::gamedesign, &Skills::programmierung, &Skills::grafik,
                                        &Skills::sound,      &Skills::office,         &Skills::speed,
                                        &Skills::ausdauer};
inline constexpr int trades = 5;

// What an applicant brings along, and keeps as an employee.
struct Person : Skills {
    int ID = 0;
    std::string characterName;
    int slot = 0; // look and photo
    Picture fotoSprite;
    int spezialgenre = 0, spezialfeature = 0;
    int quality = 0;     // stored, but decides nothing
    int gehalt = 1000;   // a month
    int verlangt = 0;    // the office quality that it wants
    bool toggle = false; // ticked in a list

    int GetLevel() const;  // 1 to 10
    int GetSalary() const; // what that level is paid in this company
};

// Applicants and employees share their IDs, since the one becomes the other.
bool IsPersonID(int id); // somebody bears it
int NewPersonID();

class Widget;
// Fills those parts of data/words/people.lua that a row or card has.
void ShowPerson(Widget& card, const Person& person);
