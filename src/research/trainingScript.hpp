#pragma once
#include "company/places.hpp"
#include "engine/draw/picture.hpp"
#include <vector>

// Courses for the staff: three for each of the five trades, one after the other.
class trainingScript : public Component {
public:
    static constexpr int place = Place::controller;
    static constexpr int courses = 15, levels = 3, usesPerYear = 3;

    // By course.
    std::vector<int> training_preis, training_needpoints;
    std::vector<int> training_freischaltung_jahr; // from when on it is offered
    // How often it can still be taken this year.
    std::vector<int> training_projahr = std::vector<int>(courses, usesPerYear);

    static Picture Icon(int course);
    bool IsOffered(int course) const;
    bool IsOpen(int course) const { return IsOffered(course) && training_projahr[course] > 0; }

    // Pays, and fills a room with it. If `automatic`, the next of its trade follows by itself.
    void SetTraining(int roomID, int course, bool automatic);
};
