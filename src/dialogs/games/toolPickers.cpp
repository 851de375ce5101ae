/*
 * Lets the player choose among what the studio owns: an engine, dev kits, a licence or a copy
 * protection for the game being designed. The Init methods list what is owned and fit to use, a
 * click writes the choice into the project, and the methods that take a Word handle the buttons,
 * among them the way to the shop. The platform picker also serves games already in development,
 * whose slots are changed in GUI_Change_Platform and paid for there on "JA".
 */
#include "company/hue.hpp"
#include "company/states/concept.hpp"
#include "company/states/office.hpp"
#include "company/states/refusals.hpp"
#include "company/states/research.hpp"
#include "dialogs/games/designing.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"

using namespace MenuState;

// The choices of the wizard among what the studio owns: engines, licences, dev kits and copy protection.
class toolPickerScript : public Designing {
public:
    void GUI_NewGame_Engine_Init() {
        // An engine of the studio's own that is still being built is left out until it is
        // finished.
        Ranked(Page()["List"], world().all<engineScript>())
            .where([](const engineScript& engine) { return engine.imBesitz && engine.fertig; })
            .by(filterEngine, EngineHeadings())
            .click([this](const engineScript& engine) {
                Project().engine = engine.ID;
                // The features on offer depend on the engine, so they are switched on anew after
                // each choice. The engine has to be set first.
                Project().ActivateAllFeatures();
                Back();
            })
            .show([this, chosen = Project().engine](Row row, const engineScript& engine) {
                ShowEngine(row, engine);
                row->chosen(engine.ID == chosen);
                if (engine.eigenproduktion) row["Name"].textColor(mS_->colors.at(Hue::own));
            });
    }

    void GUI_NewGame_Engine(Word word) {
        ShowCosts();
        if (word == "BUY") GoShopping(engineMarket, noOfficeForEngine);
        Leave(word);
    }

    void GUI_NewGame_Platform_Init() {
        std::vector<Ref<platformScript>> platforms;
        // Platforms are found under two tags, so they are gathered in one vector before they are
        // ranked.
        for (const std::string_view tag : {platformScript::tag, platformScript::tagInWork})
            for (platformScript& platform : world().tagged<platformScript>(tag))
                if (platform.imBesitz && !platform.removed &&
                    !std::ranges::count(Project().platform, platform.ID))
                    platforms.push_back(platform);
        Ranked(Page()["List"], platforms)
            .by(filterPlatform, PlatformHeadings(&platformScript::devKosten))
            .click([this](const platformScript& platform) { TakePlatform(platform.ID); })
            .show([this, size = Project().gameSize](Row row, const platformScript& platform) {
                ShowPlatform(row, platform);
                row["Price"].text(Dollars(platform.devKosten));
                if (platform.player) row["Name"].textColor(mS_->colors.at(Hue::bad)); // it stands out
                // Platforms that are big enough are done here. The lines below are for the others:
                // with a game of size 3, a platform with a maxSize of 2 stays in the list, but
                // can't be clicked and says why.
                if (platform.maxSize >= size) return;
                row->interactable(false);
                row->tooltip(Caption("Your game is too big for this platform."));
                row["Size"].tint({1, 0.4f, 0.4f, 1});
            });
        Page()["Cost Line"].show(In(pickPlatform)); // a change has its own price
    }

    void GUI_NewGame_Platform(Word word) {
        ShowCosts();
        if (word == "REMOVE") TakePlatform(-1);
        Leave(word);
    }

    void GUI_NewGame_Lizenz_Init() {
        Ranked(Page()["List"], Numbers(Licences::count))
            .where([this](int licence) { return mS_->lizenz[licence] >= 1 && !tS_->lizenz[licence].empty(); })
            .click([this](int licence) {
                Project().lizenz = licence;
                // Doesn't go back to the wizard yet: first comes the question whether the game
                // should take the licence's name.
                Open(takeLicenceName);
            })
            .show([chosen = Project().lizenz](Row row, int licence) {
                ShowLicence(row, licence);
                row->chosen(licence == chosen);
            });
    }

    void GUI_NewGame_Lizenz(Word word) {
        ShowCosts();
        if (word == "BUY") GoShopping(licenceOffers, noOfficeForLicence);
        if (word == "REMOVE") Project().lizenz = -1;
        if (word == "REMOVE" || word == "CANCEL") Back();
    }

    void GUI_Lizenzname_Uebernehmen(Word word) {
        // Needs a licence in the project, as its number is used as an index. The click that opens
        // this question has just set it.
        const std::string& name = tS_->lizenz[Project().lizenz];
        Page()["Name"].text(name);
        Page()["Picture"].picture(LicencePicture(Project().lizenz));
        // Any other answer leaves the name as it was. The first page of the wizard fills its text
        // box from gameName when it is set up, so the new name shows there.
        if (word == "JA") Project().gameName = name;
    }

    void GUI_NewGame_Kopierschutz_Init() {
        Ranked(Page()["List"], Numbers(Licences::systems))
            .where([this](int system) {
                // While the box is ticked, systems with a strength of 1 or less are hidden. One
                // with a strength of 2 stays.
                const bool hidden = hideVeraltetenKopierschutz && mS_->kopierschutz_leistung[system] <= 1;
                return mS_->kopierschutz[system] >= 1 && !tS_->kopierschutz[system].empty() && !hidden;
            })
            .by([](int system) { return system; }) // the newest first
            .click([this](int system) { TakeProtection(system); })
            .show([chosen = Project().kopierschutz](Row row, int system) {
                ShowProtection(row, system);
                row->chosen(system == chosen);
            });
    }

    void GUI_NewGame_Kopierschutz(Word word) {
        ShowCosts();
        if (word == "TOGGLE") {
            // The list is filtered when it is filled, so the flag has to change before the refill.
            hideVeraltetenKopierschutz = Page()["TOGGLE"].checked();
            RefillDialog();
        }
        if (word == "BUY") GoShopping(copyProtections, noOfficeForCopyProtection);
        // TakeProtection() goes back by itself, so REMOVE needs no more than this.
        if (word == "REMOVE") TakeProtection(-1);
        Leave(word);
    }

    // ---- Other platforms for a game that is in development. Nothing is paid before "JA".
    void GUI_Change_Platform_Init() {
        Page()["Costs"].text(Dollars(ngS_->PlatformChangeCosts()));
        PlatformSlots_Init();
    }

    void GUI_Change_Platform(Word word) {
        PlatformSlots(word, pickChangedPlatform, noOfficeForChange);
        if (word == "CANCEL") { // the first slot may be empty, with no dev kit left to fill it
            ngS_->DropProject();
            Close();
        }
        if (word != "JA") return;
        // The other slots may stay empty, but not the first. The check stands before the payment,
        // so a refused change costs nothing.
        if (Project().platform[0] < 1) return Open(noChangedPlatform);
        ngS_->PayPlatformChange();
        Close();
    }

private:
    void TakePlatform(int id) const {
        // The slot must be in newGamePlatformBuffer before the picker opens. An id of -1 empties
        // it.
        Project().platform[ngS_->newGamePlatformBuffer] = id;
        // Costs of development are worked out anew in the wizard only. A change during development
        // is priced by PlatformChangeCosts().
        if (In(pickPlatform)) Project().CalculateDevCosts();
        Back();
    }

    void TakeProtection(int system) const {
        // The number of a system, or -1 for none; the concept page takes 0 and above as protected.
        Project().kopierschutz = system;
        Project().CalculateDevCosts();
        Back();
    }

    // Members rather than locals, so that the order of the lists and the filter outlast a single
    // opening of the dialog.
    int filterEngine = 1, filterPlatform = 0;
    bool hideVeraltetenKopierschutz = false;
};

using S = toolPickerScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_NewGame_Engine, &S::GUI_NewGame_Engine_Init>({{pickEngine, wizardIdea}})
        .dialog<&S::GUI_NewGame_Platform, &S::GUI_NewGame_Platform_Init>(
            {{pickPlatform, wizardPlatforms}, {pickChangedPlatform, changePlatforms}})
        .dialog<&S::GUI_NewGame_Lizenz, &S::GUI_NewGame_Lizenz_Init>({{pickLicence, wizardIdea}})
        .question<&S::GUI_Lizenzname_Uebernehmen>({{takeLicenceName, wizardIdea}})
        .dialog<&S::GUI_NewGame_Kopierschutz, &S::GUI_NewGame_Kopierschutz_Init>(
            {{pickCopyProtection, wizardConcept}})
        .dialog<&S::GUI_Change_Platform, &S::GUI_Change_Platform_Init>({{changePlatforms}});
