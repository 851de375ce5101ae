/*
 * Fills the shop's list with the systems that pass OnOffer(), and turns a click into a purchase in
 * two steps. The click stores the system in selectedKopierschutz and opens the question; the
 * answer "JA" books the price and marks the system as owned. The question relies on that stored
 * number, so it has to be reached through the list.
 */
#include "company/states/concept.hpp"
#include "company/states/office.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"

// The shop for systems against copying. Each is bought once, and works a little less with every month.
class copyProtectionScript : public Family {
public:
    void GUI_Kopierschutz_erwerben_Init() {
        Ranked(GUI_Kopierschutz_erwerben_Objects["List"], Numbers(Licences::systems))
            .where([this](int system) { return OnOffer(system); })
            .by([](int system) { return system; }) // the newest first
            .click([this](int system) {
                // The money is checked here, ahead of the question, which books the price without
                // asking again.
                if (!CanPay(mS_->kopierschutz_preis[system])) return;
                selectedKopierschutz = system;
                Open(MenuState::buyCopyProtection);
            })
            .show(ShowProtection);
    }
    void GUI_Kopierschutz_erwerben(Word word) {
        if (word == "TOGGLE") {
            // The flag has to change before the redraw, since OnOffer() reads it to choose the
            // rows.
            hideVeraltetenKopierschutz = GUI_Kopierschutz_erwerben_Objects["TOGGLE"].checked();
            Redraw();
        }
        Leave(word);
    }

    void GUI_Wirklich_Kopierschutz_erwerben(Word word) {
        ShowProtection(GUI_Wirklich_Kopierschutz_erwerben_Objects["System"], selectedKopierschutz);
        if (word != "JA") return;
        mS_->AddMoney(AusgabenSonstiges, mS_->kopierschutz_preis[selectedKopierschutz]);
        mS_->kopierschutz[selectedKopierschutz] = 1;
    }

private:
    bool OnOffer(int system) const {
        // A system at 1 or below counts as outdated, one at 2 doesn't. Outdated systems stay on
        // sale until the toggle hides them.
        const bool outdated = mS_->kopierschutz_leistung[system] <= 1;
        return mS_->kopierschutz_exist[system] > 0 && mS_->kopierschutz[system] < 1 &&
               !tS_->kopierschutz[system].empty() && !(outdated && hideVeraltetenKopierschutz);
    }

    Page GUI_Kopierschutz_erwerben_Objects{MenuState::copyProtections};
    Page GUI_Wirklich_Kopierschutz_erwerben_Objects{MenuState::buyCopyProtection};
    bool hideVeraltetenKopierschutz = false;
    // -1 stands for no choice yet and is no valid index into the tables.
    int selectedKopierschutz = -1;
};

using S = copyProtectionScript;
using namespace MenuState;
static const auto known =
    family<S>()
        .dialog<&S::GUI_Kopierschutz_erwerben, &S::GUI_Kopierschutz_erwerben_Init>(
            {{copyProtections}, {copyProtectionsFromWizard, pickCopyProtection}})
        .question<&S::GUI_Wirklich_Kopierschutz_erwerben>(
            {{buyCopyProtection, copyProtections}, {buyCopyProtectionFromWizard, copyProtectionsFromWizard}});
