#pragma once
#include "engine/scene/world.hpp"
#include <string>
#include <vector>

class textScript;

// A platform as the history of the world knows it. Years go by Clock::jahr: 1 is 1980.
struct ModPlatform {
    int ID = 0;
    std::string Name, Manufacturer;
    int Year = 0, Month = 0;
    int EndYear = 0, EndMonth = 0; // below 1: it never leaves the market
    int Size = 0;                  // the largest SizeClass of its games
    int Costs = 0;                 // what a game for it costs more
    int Devkit = 0;                // price
    int Units = 0;                 // how many are sold in the end
    std::string Pic1, Pic2;
    int Pic2Year = 0; // from when on the second picture shows
};

// Names out of the hat, which topics suit which genre, and the platforms of history.
class loadTextFiles : public Component {
public:
    std::string GetRandomNameMale() const;
    std::string GetRandomNameFemale() const;
    std::string GetRandomSurname() const;
    std::string GetRandomDevLegend() const;
    std::string GetRandomEngineName() const;
    std::string GetRandomConsoleName() const;
    std::string GetRandomGameName() const;
    std::string GetRandomCompanyName() const;

    // A line of the rival games' names that suits the genre; -1 for no genre.
    int GetRandomNpcGameName(int genre) const;
    std::string GetNpcGameName(int line) const;
    // The same with the number that it gets when the name is taken again: "Moon Farmer 3".
    std::string TakeNpcGameName(int genre);

    bool IsThemaPassend(int thema, int genre) const;

    std::vector<ModPlatform> modPlatform;
    void LoadMOD_Platforms();
    // For whoever wants to make platforms: a file of that form in the player's own folder, to be filled in.
    bool WritePlatform() const;

private:
    Main<textScript> tS_;
};

// Reads records of platforms. What isn't a number where one belongs drops that record, with a log line.
std::vector<ModPlatform> ReadPlatforms(const std::vector<std::string>& lines);
