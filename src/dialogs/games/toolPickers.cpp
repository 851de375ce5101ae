#include "dialogs/games/designing.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"

using enum MenuState::Named;

// The choices of the wizard among what the studio owns: engines, licences, dev kits and copy protection.
class toolPickerScript : public Designing {
public:
    void GUI_NewGame_Engine_Init() {
        Ranked(Page()["List"], world().tagged<engineScript>("Engine"))
            .where([](const engineScript& engine) { return engine.imBesitz && engine.fertig; })
            .by(filterEngine, EngineHeadings())
            .click([this](const engineScript& engine) {
                Project().engine = engine.ID;
                Project().ActivateAllFeatures();
                Back();
            })
            .show(ShowEngine);
    }

    void GUI_NewGame_Engine(Word word) {
        ShowCosts();
        if (word == "BUY") GoShopping(engineMarket, noOfficeForEngine);
        Leave(word);
    }

    void GUI_NewGame_Platform_Init() {
        lS_->UpdateGamesForPlatforms();
        std::vector<Ref<platformScript>> platforms;
        for (const char* tag : {"Platform", "Platform_InWork"})
            for (platformScript& platform : world().tagged<platformScript>(tag))
                if (platform.imBesitz && !platform.removed &&
                    !std::ranges::count(Project().platform, platform.ID))
                    platforms.push_back(platform);
        Ranked(Page()["List"], platforms)
            .by(filterPlatform, PlatformHeadings())
            .click([this](const platformScript& platform) { TakePlatform(platform.ID); })
            .show([this](Row row, const platformScript& platform) {
                ShowPlatform(row, platform);
                row["Price"].text(Dollars(platform.devKosten));
                if (platform.maxSize >= Project().gameSize) return;
                row->interactable(false);
                row["Size"].tint({1, 0.4f, 0.4f, 1});
            });
    }

    void GUI_NewGame_Platform(Word word) {
        Page()["Costs"].text(Dollars(In(pickPlatform) ? Project().devKosten : ngS_->PlatformChangeCosts()));
        if (word == "REMOVE") TakePlatform(-1);
        Leave(word);
    }

    void GUI_NewGame_Lizenz_Init() {
        Ranked(Page()["List"], Numbers(Licences::count))
            .where([this](int licence) { return mS_->lizenz[licence] >= 1 && !tS_->lizenz[licence].empty(); })
            .click([this](int licence) {
                Project().lizenz = licence;
                Open(takeLicenceName);
            })
            .show(ShowLicence);
    }

    void GUI_NewGame_Lizenz(Word word) {
        ShowCosts();
        if (word == "BUY") GoShopping(licenceOffers, noOfficeForLicence);
        if (word == "REMOVE") Project().lizenz = -1;
        if (word == "REMOVE" || word == "CANCEL") Back();
    }

    void GUI_Lizenzname_Uebernehmen(Word word) {
        const std::string& name = tS_->lizenz[Project().lizenz];
        Page()["Name"].text(name);
        Page()["Picture"].picture(LicencePicture(Project().lizenz));
        if (word == "JA") Project().gameName = name;
        if (word == "JA" || word == "NEIN") Back();
    }

    void GUI_NewGame_Kopierschutz_Init() {
        Ranked(Page()["List"], Numbers(Licences::systems))
            .where([this](int system) {
                const bool hidden = hideVeraltetenKopierschutz && mS_->kopierschutz_leistung[system] <= 1;
                return mS_->kopierschutz[system] >= 1 && !tS_->kopierschutz[system].empty() && !hidden;
            })
            .by([](int system) { return system; }) // the newest first
            .click([this](int system) { TakeProtection(system); })
            .show(ShowProtection);
    }

    void GUI_NewGame_Kopierschutz(Word word) {
        ShowCosts();
        if (word == "TOGGLE") {
            hideVeraltetenKopierschutz = Page()["TOGGLE"].checked();
            RefillDialog();
        }
        if (word == "BUY") GoShopping(copyProtections, noOfficeForCopyProtection);
        if (word == "REMOVE") TakeProtection(-1);
        Leave(word);
    }

    // ---- Other platforms for a game that is in development. Nothing is paid before "JA".
    void GUI_Change_Platform(Word word) {
        Page()["Costs"].text(Dollars(ngS_->PlatformChangeCosts()));
        PlatformSlots(word, pickChangedPlatform, noOfficeForChange);
        if (word != "JA") return;
        if (Project().platform[0] < 1) return Open(noChangedPlatform);
        ngS_->PayPlatformChange();
        Close();
    }

private:
    void TakePlatform(int id) const {
        Project().platform[ngS_->newGamePlatformBuffer] = id;
        if (In(pickPlatform)) Project().CalculateDevCosts();
        Back();
    }

    void TakeProtection(int system) const {
        Project().kopierschutz = system;
        Project().CalculateDevCosts();
        Back();
    }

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
        .dialog<&S::GUI_Lizenzname_Uebernehmen>({{takeLicenceName, wizardIdea}})
        .dialog<&S::GUI_NewGame_Kopierschutz, &S::GUI_NewGame_Kopierschutz_Init>(
            {{pickCopyProtection, wizardConcept}})
        .dialog<&S::GUI_Change_Platform>({{changePlatforms}});
