/*
 * Buys and sells licences with two lists and a question for each. Listed() builds both lists from
 * a table of numbers, lizenz_angebot for the shop and lizenz for the studio's own, and keeps
 * licences with a value above 0 and a name. A click goes through Ask(), which stores the licence
 * that the question then shows and hands to BuyLicence() or SellLicence().
 */
#include "business/licences.hpp"
#include "company/states/concept.hpp"
#include "company/states/office.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"

using namespace MenuState;

// The shop for licences, and the studio's own.
class licenceScript : public Family {
public:
    void GUI_Lizenz_erwerben_Init() {
        Listed(mS_->lizenz_angebot)
            .click([this](int licence) {
                // The price is checked before the question opens; the handler of the question has
                // no check of its own.
                if (CanPay(mS_->lizenz_preis[licence])) Ask(licence, buyLicence);
            })
            .show([this](Row row, int licence) {
                ShowOffered(row, licence);
                // With lizenz_spielanzahl at 3, a licence still at 3 can't be bought again; once
                // it is down to 2, the row can be clicked.
                const bool unused = mS_->lizenz[licence] >= mS_->lizenz_spielanzahl[licence];
                row->interactable(!unused); // it would bring nothing
                row->tooltip(unused ? Caption("You haven't used this licence yet.") : "");
            });
    }

    void GUI_Wirklich_Lizenz_erwerben(Word word) {
        ShowOffered(Page()["Licence"], selectedLizenz);
        if (word == "JA") BuyLicence(selectedLizenz);
    }

    void GUI_Lizenz_verkaufen_Init() {
        Listed(mS_->lizenz).click([this](int licence) { Ask(licence, sellLicence); }).show(ShowLicence);
    }

    void GUI_Wirklich_Lizenz_verkaufen(Word word) {
        ShowLicence(Page()["Licence"], selectedLizenz);
        Page()["Refund"].text(Dollars(LicenceRefund(selectedLizenz)));
        if (word == "JA") SellLicence(selectedLizenz);
    }

private:
    // The licences that have an entry in this table.
    Ranked<int> Listed(std::span<const int> table) const {
        return Ranked(Page()["List"], Numbers(Licences::count)).where([&](int licence) {
            return table[licence] > 0 && !tS_->lizenz[licence].empty();
        });
    }

    void ShowOffered(Row row, int licence) const {
        ShowLicence(row, licence);
        row["Games"].text(Amount(mS_->lizenz_spielanzahl[licence]));
    }

    void Ask(int licence, int question) {
        // The number has to be stored before Open(), as the question reads it to fill its page.
        selectedLizenz = licence;
        Open(question);
    }

    int selectedLizenz = 0;
};

using S = licenceScript;
static const auto known =
    family<S>()
        .menu({{licenceMenu}})
        .list<&S::GUI_Lizenz_erwerben_Init>(
            {{licenceOffers, licenceMenu}, {licenceOffersFromWizard, pickLicence}})
        .question<&S::GUI_Wirklich_Lizenz_erwerben>(
            {{buyLicence, licenceOffers}, {buyLicenceFromWizard, licenceOffersFromWizard}})
        .list<&S::GUI_Lizenz_verkaufen_Init>({{ownLicences, licenceMenu}})
        .question<&S::GUI_Wirklich_Lizenz_verkaufen>({{sellLicence, ownLicences}});
