#pragma once
#include <vector>

// How many there are of everything that can be chosen, and what it costs.
struct Catalogue {
    static constexpr int anzSonstiges = 29, anzKonsolenforschung = 59, anzLaender = 14, anzSprachen = 10;
    int anzThemen = 0, anzAuftragsarbeiten = 0; // as many as their text tables have

    std::vector<int> featuresCosts;               // development cost of each feature
    std::vector<int> devKostenTyp, devKostenSize; // by GameType and SizeClass
    int languageCosts = 0;            // of each language that a game speaks beside the company's own
    std::vector<int> maxFeaturesSize; // features that a SizeClass can hold
    std::vector<float> addonCosts;    // price factor of each part of an add-on
    std::vector<int> verkaufsbonus;   // the genre that sells better in each country
};
