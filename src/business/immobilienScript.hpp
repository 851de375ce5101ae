#pragma once
#include "company/places.hpp"
#include <optional>
#include <string>

class mainScript;

// The building that the studio is in, and those that it could move to.
class immobilienScript : public Component {
public:
    static constexpr int place = Place::controller;
    static constexpr int count = 12;
    static constexpr int garage = 0, shop = 1; // where companies begin

    std::vector<int> preisImmobilie, monatskostenImmobilie; // on the easiest difficulty

    static std::string SceneOf(int property);
    static std::optional<int> PropertyOf(std::string_view scene); // none if it is no building
    int GetImmoNum() const;                                       // where the studio is
    int GetImmobilienpreis(int property) const;
    int GetImmobilienMonatskosten(int property) const;
    void BerechneMonatskosten(); // the rent

    int64_t GetRefund() const; // for this building and its furniture
    // Buys the property and takes the company there. If the disk refuses, all stays as it is.
    void LoadScene(int property);

private:
    bool HandOver();

    Main<mainScript> mS_;
};
