#pragma once
#include "company/places.hpp"
#include "company/properties.hpp"

class mainScript;

// The building that the studio is in, and those that it could move to.
class immobilienScript : public Component {
public:
    static constexpr int place = Place::controller;
    static constexpr int count = propertyCount;
    static constexpr int garage = 0, shop = 1; // where companies begin

    std::vector<int> preisImmobilie, monatskostenImmobilie; // on the easiest difficulty

    int GetImmoNum() const; // where the studio is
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
