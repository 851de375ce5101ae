/*
 * Lists the properties and moves the studio to the one chosen. A click keeps its number in
 * selectedImmobilie; the dialog shows it with the refund for the old building and the sum of
 * online players, and "JA" loads the new scene if the price can be paid. Both pages draw a
 * property with Show(), so they give the same name, price and rent.
 */
#include "business/immobilienScript.hpp"
#include "company/states/office.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "rooms/roomScript.hpp"

// The buildings that the studio can move to.
class propertyScript : public Family {
public:
    void GUI_SelectImmobilie_Init() {
        Ranked(Page()["List"], Numbers(immobilienScript::count))
            .click([this](int property) {
                // The building that the studio is in stays in the list, marked as chosen, but a
                // click on it does nothing.
                if (property == imS_->GetImmoNum()) return;
                selectedImmobilie = property;
                Open(MenuState::buyProperty);
            })
            .show([this](Row row, int property) {
                Show(row, property);
                row["Rent Title"].text(Caption("Monthly rent"));
                row->chosen(property == imS_->GetImmoNum());
            });
    }

    // The price has to be there before anything comes back for the old building.
    void GUI_Wirklich_Immobilie_erwerben(Word word) {
        Show(Page()["Property"], selectedImmobilie);
        Page()["Refund"].text(Dollars(imS_->GetRefund()));
        int64_t players = 0;
        for (const roomScript& room : Rooms())
            players += room.serverVerbraucht;
        ShowOnlinePlayers(Page(), players);
        Page()["Paused"].show(mS_->gameSpeedOrg == 0);
        if (word == "NEIN") Back();
        // The refund doesn't count towards the price: with 400,000 in hand, a building at 500,000
        // is refused even if 200,000 would come back.
        if (word == "JA" && CanPay(imS_->GetImmobilienpreis(selectedImmobilie)))
            imS_->LoadScene(selectedImmobilie);
    }

private:
    void Show(Row row, int property) const {
        row["Picture"].picture(Picture("Properties/" + std::to_string(property)));
        row["Name"].text(tS_->immobilie[property]);
        row["Price"].text(Dollars(imS_->GetImmobilienpreis(property)));
        row["Rent"].text(Dollars(imS_->GetImmobilienMonatskosten(property)));
    }

    int selectedImmobilie = 0;
    Main<immobilienScript> imS_;
};

using namespace MenuState;
using P = propertyScript;
static const auto known = family<P>()
                              .list<&P::GUI_SelectImmobilie_Init>({{properties}})
                              .dialog<&P::GUI_Wirklich_Immobilie_erwerben>({{buyProperty, properties}});
