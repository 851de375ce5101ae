#pragma once
#include "company/kinds.hpp"
#include <array>

// What was chosen for the game before its development. -1 is nothing chosen.
struct GameConcept {
    int typ = GameType::retail;
    int gameSize = SizeClass::B;
    int thema = -1, subthema = -1;
    int maingenre = Genre::none, subgenre = Genre::none;
    int zielgruppe = TargetGroup::none;
    int engine = -1;
    int lizenz = -1;
    int kopierschutz = -1;
    std::array<int, 4> platform{-1, -1, -1, -1};

    // ConceptSlider, 0 to 10.
    float gameplay_grafik = 5, story_spiellaenge = 5, atmosphaere_funktionen = 5,
          spieltiefe_einsteigerfreundlichkeit = 5, coregamer_casual = 5;
    // What the staff care for, 0 to 20 each and 20 together.
    int gewichtung_gameplay = 0, gewichtung_grafik = 0, gewichtung_sound = 0, gewichtung_technik = 0;

    std::array<bool, Feature::count> features{};
    std::array<bool, 10> sprache{};
    std::array<bool, 6> f2pFeatures{}; // what players can buy in the game
};

// The sliders by ConceptSlider.
inline constexpr std::array conceptSliders = {
    &GameConcept::gameplay_grafik, &GameConcept::story_spiellaenge, &GameConcept::atmosphaere_funktionen,
    &GameConcept::spieltiefe_einsteigerfreundlichkeit, &GameConcept::coregamer_casual};
