#pragma once
#include "company/places.hpp"

class logicScript;
class mainScript;
class textScript;

// What happens when a month closes: salaries, upkeep and interest, new offers, and the events of the world.
// What belongs here and what in a header of its own folder is told at logicScript; some methods are still to
// move.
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
    // One offer of contract work or of a contract game; forced, or by chance.
    void Auftrag(bool force);
    void Auftragsspiele(bool force);
    void Produktionsauftrag();
    void RemovePublishingAngebote();
    void Lizenzen();

    void NeuesPersonal(bool spielstart); // the job market; true: the first applicants of a new company

    // ---- The market
    void Trends();                       // what is in fashion; every week
    void SetTrend(int genre, int topic); // if one was out of fashion, another is now
    void Kopierschutz();
    void UpdatePublisher();

    // ---- World events: a bank crisis, a boom and the like
    void UpdateZufall();

private:
    void Gehalt();
    void Instandhaltung();
    void TochterfirmenMonatskosten();
    void KreditZinsen();
    void FanVerlauf();

    Main<mainScript> mS_;
    Main<logicScript> lS_;
    Main<textScript> tS_;
};
