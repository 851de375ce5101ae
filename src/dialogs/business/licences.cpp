#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"

using enum MenuState::Named;

// The right to make so many games of a film, a book or a sport.
class licenceScript : public Family {
public:
    void GUI_Lizenz_Init() {
        const bool selling = In(ownLicences);
        Page()["Title"].text(tS_->text[selling ? 663 : 350]);
        Ranked(Page()["List"], Numbers(Licences::count))
            .where([&](int licence) {
                return (selling ? mS_->lizenz : mS_->lizenz_angebot)[licence] > 0 &&
                       !tS_->lizenz[licence].empty();
            })
            .click([this, selling](int licence) {
                selectedLizenz = licence;
                if (selling || CanPay(mS_->lizenz_preis[licence])) Open(selling ? sellLicence : buyLicence);
            })
            .show([this, selling](Row row, int licence) {
                ShowLicence(row, licence);
                if (!selling) row["Games"].text(Amount(mS_->lizenz_spielanzahl[licence]));
            });
    }

    void GUI_Wirklich_Lizenz(Word word) {
        const bool selling = In(sellLicence);
        const int price = mS_->lizenz_preis[selectedLizenz], sum = selling ? int(float(price) * 0.2f) : price;
        const Page page;
        page["Title"].text(tS_->text[selling ? 667 : 555]);
        page["Picture"].picture(LicencePicture(selectedLizenz));
        page["Name"].text(tS_->lizenz[selectedLizenz]);
        page["Sum Caption"].text(tS_->text[selling ? 507 : 164]);
        page["Sum"].text(Dollars(sum));
        if (word == "JA") {
            mS_->AddMoney(selling ? UmsatzSonstiges : AusgabenSonstiges, sum);
            mS_->lizenz[selectedLizenz] = selling ? 0 : mS_->lizenz_spielanzahl[selectedLizenz];
            if (!selling) mS_->lizenz_angebot[selectedLizenz] = 0;
        }
        if (word == "JA" || word == "NEIN") Back();
    }

private:
    int selectedLizenz = 0;
};

using S = licenceScript;
static const auto known =
    family<S>()
        .menu({{licenceMenu}})
        .list<&S::GUI_Lizenz_Init>({{licenceOffers, licenceMenu},
                                    {licenceOffersFromWizard, pickLicence},
                                    {ownLicences, licenceMenu}})
        .dialog<&S::GUI_Wirklich_Lizenz>({{buyLicence, licenceOffers},
                                          {buyLicenceFromWizard, licenceOffersFromWizard},
                                          {sellLicence, ownLicences}});
