/*
 * Offers the platforms whose kit the studio lacks and that haven't been removed, and sells the
 * chosen kit after a question. A click keeps the platform in selectedDevKitScript, which the
 * question reads for its picture, figures and price. "JA" books the price and sets imBesitz, the
 * same flag that keeps a platform out of the list.
 */
#include "company/states/concept.hpp"
#include "company/states/office.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "market/platformScript.hpp"

// The shop for dev kits: whoever owns that of a platform may make games for it.
class devKitScript : public Family {
public:
    void GUI_DevKit_erwerben_Init() {
        using P = platformScript;
        Ranked(GUI_DevKit_erwerben_Objects["List"], world().all<P>())
            .where([](const P& platform) { return !platform.imBesitz && !platform.removed; })
            .by(filterPlatform, PlatformHeadings())
            .click([this](P& platform) {
                selectedDevKitScript = platform;
                Open(MenuState::buyDevKit);
            })
            .show([this](Row row, const P& platform) {
                ShowPlatform(row, platform);
                row["Cost"].text(Dollars(platform.devKosten));
                // A price above the studio's money is just marked; the row still opens the
                // question. With 50,000 in hand, a kit at 50,000 isn't marked, one at 50,001 is.
                Warn(row["Price"], platform.devKitPreis > mS_->money);
            });
    }

    // Nobody asks whether the money is there: a dev kit can be bought into debt.
    void GUI_Wirklich_DevKit_erwerben(Word word) {
        // The reference is empty until a row has been clicked, and the lines below dereference it,
        // so the question steps back without one.
        if (!selectedDevKitScript) return Back();
        platformScript& platform = *selectedDevKitScript;
        GUI_Wirklich_DevKit_erwerben_Objects["Picture"].picture(platform.pic_sprite);
        GUI_Wirklich_DevKit_erwerben_Objects["Name"].text(platform.platformName);
        GUI_Wirklich_DevKit_erwerben_Objects["Share"].text(Percent(platform.marketshare, 1));
        GUI_Wirklich_DevKit_erwerben_Objects["Price"].text(Dollars(platform.devKitPreis));
        Warn(GUI_Wirklich_DevKit_erwerben_Objects["Price"], platform.devKitPreis > mS_->money);
        GUI_Wirklich_DevKit_erwerben_Objects["Cost"].text(Dollars(platform.devKosten));
        // The fields above are filled whatever the word is, so the question shows its figures
        // before an answer comes.
        if (word != "JA") return;
        mS_->AddMoney(AusgabenSonstiges, platform.devKitPreis);
        platform.imBesitz = true;
    }

private:
    Page GUI_DevKit_erwerben_Objects{MenuState::devKits},
        GUI_Wirklich_DevKit_erwerben_Objects{MenuState::buyDevKit};
    int filterPlatform = 0;
    Ref<platformScript> selectedDevKitScript;
};

using namespace MenuState;
static const auto known =
    family<devKitScript>()
        .list<&devKitScript::GUI_DevKit_erwerben_Init>(
            {{devKits}, {devKitsFromWizard, wizardPlatforms}, {devKitsFromChange, changePlatforms}})
        .question<&devKitScript::GUI_Wirklich_DevKit_erwerben>({{buyDevKit, devKits},
                                                                {buyDevKitFromWizard, devKitsFromWizard},
                                                                {buyDevKitFromChange, devKitsFromChange}});
