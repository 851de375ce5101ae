#pragma once
#include "games/gameScript.hpp"
#include "robot/moves.hpp"
#include <map>

// The own engine with the most features.
const engineScript& RichestEngine();

// Fills in the wizard like somebody who knows no more than the studio has found out: the trends, the hints
// that come with experience, and the reports on earlier games. Whoever is gifted guesses what these would
// say.
class Designer {
public:
    Designer(RobotPlayer& player, bool movesSliders, bool gifted)
        : player_(player), movesSliders_(movesSliders), gifted_(gifted) {}

    // From the wizard's open first page. It keeps to the budget if it can, and gives up if the money isn't
    // there.
    void Start(int64_t budget);

private:
    void ReadReports();
    void Guess(const gameScript& game);
    void ChooseIdea(const gameScript& game, int64_t budget);
    void ChoosePlatforms(const gameScript& game, int64_t budget);
    void SetConcept(int genre);
    void SetFocus(const gameScript& game);
    void TrimFeatures(const gameScript& game, int64_t budget);
    int BestGenre() const;
    int BestTopic(int genre, int beside) const;

    struct Lessons {
        bool reported = false;
        std::map<int, bool> topics, groups; // whether each that was tried fits
        std::array<std::map<int, bool>, ConceptSlider::count> sliders;
    };

    RobotPlayer& player_;
    bool movesSliders_, gifted_;
    std::array<Lessons, Genre::count> lessons_;
    Main<mainScript> mS_;
};
