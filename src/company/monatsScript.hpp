#pragma once
#include "company/places.hpp"

class logicScript;
class mainScript;

// What happens when a month closes: salaries, upkeep and interest, and what the market does.
// What belongs here and what in a header of its own folder is told at logicScript.
class monatsScript : public Component {
public:
    static constexpr int place = Place::controller;

    void MonatsUpdate();

    // ---- The books
    void ResetMonatsBilanz();
    void ResetJahresBilanz();
    int64_t GetJahresbilanzResult(int which) const; // 0 the year's income, 1 its expenses
    void Kreditlimit();

    // ---- Offers, counted for the HUD
    void CalcAmountAuftraege();
    int amountAuftraegeProduktion = 0, amountAuftraegeProgrammierung = 0,
        amountAuftraegePublishingAngebote = 0, amountAuftragsSpiele = 0;

private:
    void Gehalt();
    void Instandhaltung();
    void TochterfirmenMonatskosten();
    void KreditZinsen();
    void FanVerlauf();

    Main<mainScript> mS_;
    Main<logicScript> lS_;
};
