/*
 * Lists the applicants and signs them, either all ticked ones at once from the list or a single
 * one from their own page. A click on a row stores the applicant in selectedCharEinstellen and
 * opens that page, which works on the stored reference. Both ways end in npS_->Einstellen, but
 * only the single page compares the office with the applicant's demands.
 */
#include "company/states/staff.hpp"
#include "dialogs/staff/personRows.hpp"
#include "staff/freePersonalScript.hpp"
#include "staff/neuesPersonalScript.hpp"

// The staff's menu, and those who would like to join the studio.
class hiringScript : public Family {
public:
    void GUI_NeuesPersonal_Init() {
        // Who has looked at somebody, or put down a newcomer, goes on choosing.
        if (!Returned() && mS_->menuStateOld != MenuState::carrying) ClearTicks<Applicant>();
        Page()["Quality"].text(Amount(mS_->roomQualitaet));
        // ByTrade takes sortierung by reference, so the trade to rank by lives in npS_ and not on
        // the page.
        ByTrade<Applicant>(Page()["List"], npS_->sortierung)
            .click("Tick", [](Applicant& applicant) { applicant.toggle = !applicant.toggle; })
            .click([this](Applicant& applicant) {
                // Has to be set before the page opens, since GUI_Personal_Information_Einstellen
                // dereferences it at once.
                selectedCharEinstellen = applicant;
                Open(MenuState::applicant);
            })
            .show([](Row row, const Applicant& applicant) {
                ShowPerson(*row, applicant);
                row["Name"].text(applicant.characterName);
                row["Tick"].check(applicant.toggle);
            });
    }

    // Whoever is ticked signs even for an office below their demands, and is unhappy there.
    void GUI_NeuesPersonal(Word word) {
        Page()["EINSTELLEN"].interactable(AnyTicked<Applicant>());
        Leave(word);
        if (word != "EINSTELLEN") return;
        for (Applicant& applicant : world().all<Applicant>())
            if (applicant.toggle) npS_->Einstellen(applicant);
    }

    void GUI_Personal_Information_Einstellen(Word word) {
        Applicant& applicant = *selectedCharEinstellen;
        ShowPerson(Page()["Person"], applicant);
        Page()["Name"].text(applicant.characterName);
        // Meeting the demand exactly is enough: with verlangt at 60, a roomQualitaet of 60 enables
        // the button, while 59 disables it and shows the remark.
        const bool willing = mS_->roomQualitaet >= applicant.verlangt;
        Page()["EINSTELLEN"].interactable(willing);
        Page()["Remark"].show(!willing);
        Leave(word);
        if (word == "EINSTELLEN") npS_->Einstellen(applicant);
    }

private:
    using Applicant = freePersonalScript;
    Ref<Applicant> selectedCharEinstellen;
    Main<neuesPersonalScript> npS_;
};

using namespace MenuState;
using H = hiringScript;
static const auto known =
    family<H>()
        .menu({{staffMenu}})
        .dialog<&H::GUI_NeuesPersonal, &H::GUI_NeuesPersonal_Init>({{applicants, staffMenu}})
        .dialog<&H::GUI_Personal_Information_Einstellen>({{applicant, applicants}});
