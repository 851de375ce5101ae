#pragma once
#include <glm/glm.hpp>
#include <vector>

// The conditions under which the company was founded.
struct NewGameSetup {
    bool newGame = true; // handed over from the title: the building scene still has to set the company up
    int moneyFactor = 1; // multiplies the start money of the difficulty: later years cost more
    bool beschleunigterStart = false; // begins in the bigger building
    bool allesFreischalten = false;
    bool platformZufall = false; // platforms get a random installed base
    bool keinZufall = false;     // no random events
    // Which genres go together, and where the sliders of a concept should stand, is drawn anew for a company
    // that wants it; the lists are always there.
    bool randomGenreKombi = false, randomKonzeptSettings = false;
    std::vector<glm::ivec3> randomGenreKombiList; // three good sub-genres for each genre, -1 is none
    std::vector<int> randomKonzeptSettings_Gameplay, randomKonzeptSettings_Story, randomKonzeptSettings_Athmo,
        randomKonzeptSettings_Spieltiefe, randomKonzeptSettings_Core;

    int charSkills = 5; // points still to give to the boss
    int charSkill_gamedesign = 0, charSkill_programmierung = 0, charSkill_grafik = 0, charSkill_sound = 0,
        charSkill_office = 0, charSkill_speed = 0, charSkill_ausdauer = 0;
    int charSkill_spezialgenre = 0, charSkill_spezialfeature = 0;
};
