/*
 * Ties the menu states of the title, the set-up of a company and the options to their handlers,
 * and handles the title and the first set-up pages. A page handler compares the button's name and
 * opens the next state; a list's init fills its rows and says what a click does. Choices go
 * straight into the company in mS_, except the two names, which stay in their input fields until
 * OK.
 */
#include "frontend/startmenuScript.hpp"
#include "company/states/options.hpp"
#include "company/states/title.hpp"
#include "dialogs/thingRows.hpp"
#include "engine/input/screen.hpp"
#include "engine/store/preferences.hpp"
#include "frontend/gameName.hpp"
#include "staff/characterScript.hpp"
#include "text/loadTextFiles.hpp"

using namespace MenuState;
using S = startmenuScript;
// One handler can serve several states, as GUI_Options_Page does for three. The logo list has
// comesFrom as its second state instead of a fixed page, because it is opened from more than one
// place.
static const auto known =
    family<S>()
        .dialog<&S::GUI_Startscreen, &S::GUI_Startscreen_Init>({{title}})
        .menu({{loading}})
        .dialog<&S::GUI_Spielstart>({{newCompany}})
        .list<&S::GUI_Logo_Init>({{logos, MenuState::comesFrom}})
        .list<&S::GUI_Spielstart_Firmenstandort_Init>({{countries, newCompany}})
        .dialog<&S::GUI_Spielstart_Bedingungen, &S::GUI_Spielstart_Bedingungen_Init>(
            {{startConditions, newCompany}})
        .dialog<&S::GUI_Characterwerte>({{bossSkills}})
        .list<&S::GUI_Spezialfeature_Init>({{specialFeature, bossSkills}})
        .list<&S::GUI_Spezialgenre_Init>({{specialGenre, bossSkills}})
        .dialog<&S::GUI_Speed>({{pace}})
        .dialog<&S::GUI_Startjahr>({{startYear}})
        .dialog<&S::GUI_Schwierigkeit>({{difficulty}})
        .dialog<&S::GUI_Options_Main>({{options}})
        .dialog<&S::GUI_Options_Page>(
            {{gameplayOptions, options}, {soundOptions, options}, {languageOptions, options}})
        .dialog<&S::GUI_Options_Grafik>({{graphicsOptions, options}})
        .list<&S::GUI_Options_Resolution_Init>({{resolutions, graphicsOptions}})
        .dialog<&S::GUI_Options_Quality>({{qualities, graphicsOptions}})
        .list<&S::GUI_Options_Credits_Init>({{credits, options}});

void startmenuScript::GUI_Startscreen_Init() {
    GUI_Startscreen_Objects["Game Name"].text(gameName);
    GUI_Startscreen_Objects["NEW_GAME"].play("breathe");
}

void startmenuScript::GUI_Startscreen(Word button) {
    if (button == "NEW_GAME") Open(newCompany);
    if (button == "LOAD_GAME") Open(loadList);
    if (button == "OPTIONS") Open(options);
    // Only raises a flag; the handler itself still returns normally.
    if (button == "QUIT") screen().quit = true;
}

// ---- The company

void startmenuScript::GUI_Spielstart(Word button) {
    // A negative number means that no country is chosen yet. It becomes the first one, since the
    // lines below use it as an index.
    mS_->firmenStandort = std::max(mS_->firmenStandort, 0);
    const Page& page = GUI_Spielstart_Objects;
    page["Logo"].picture(mS_->spriteFirmenLogo[mS_->firmenLogo]);
    ShowField(page["COUNTRY"], mS_->spriteFlaggen[mS_->firmenStandort], tS_->land[mS_->firmenStandort]);
    ShowField(page["GENDER"], BossPicture(), Caption(mS_->playerCharacter ? "Female" : "Male"));

    if (button == "LOGO") Open(logos);
    if (button == "RANDOM") RandomCompanyName();
    if (button == "COUNTRY") Open(countries);
    // Switches between 0, male, and 1, female. The fields were filled above, so they show the
    // change with the next call.
    if (button == "GENDER") mS_->playerCharacter = 1 - mS_->playerCharacter;
    if (button == "BEDINGUNGEN") Open(startConditions);
    if (button == "OK") {
        // The names must be taken before the page is left, as nothing else copies them from the
        // fields to the company.
        TakeNames();
        preferences().set("tutorialDeaktivieren", int(mS_->tutorialDeaktivieren));
        Open(bossSkills);
    }
}

// The gender is also the index into prefabsPlayer, so the man has to stand at 0 and the woman at 1
// there.
Picture startmenuScript::BossPicture() const {
    return mS_->prefabsPlayer.at(size_t(mS_->playerCharacter)).peek<characterScript>()->fotoSprite;
}

void startmenuScript::TakeNames() const {
    // An empty field gives the caption of the default name; a single space already counts as
    // typed.
    auto take = [this](const char* input, const char* otherwise) {
        const std::string& typed = GUI_Spielstart_Objects[input].text();
        return typed.empty() ? Caption(otherwise) : typed;
    };
    mS_->companyName = take("Company Name", "My Studio");
    mS_->playerName = take("Boss Name", "The Boss");
}

void startmenuScript::RandomCompanyName() const {
    // Fills only the field, so the player can still edit the suggestion before TakeNames() reads
    // it.
    GUI_Spielstart_Objects["Company Name"].text(ltS_->GetRandomCompanyName());
}

// The same list changes the logo of a running company.
void startmenuScript::GUI_Logo_Init() {
    // The rows carry logo numbers, not positions in the visible list: if picture 3 does not exist,
    // the row after 2 still stands for 4.
    Ranked(Page()["List"], Numbers(mS_->spriteFirmenLogo.size()))
        .where([this](int logo) { return mS_->spriteFirmenLogo[logo].exists(); })
        .click([this](int logo) {
            // Stored first, because SetLogoOutside() is not told the number.
            mS_->firmenLogo = logo;
            mS_->SetLogoOutside();
            Back();
        })
        .show([this](Row row, int logo) { row["Picture"].picture(mS_->spriteFirmenLogo[logo]); });
}

void startmenuScript::GUI_Spielstart_Firmenstandort_Init() {
    Ranked(Page()["List"], Numbers(mS_->anzLaender))
        .click([this](int country) {
            mS_->firmenStandort = country;
            Back();
        })
        .show([this](Row row, int country) {
            // The bonus is the number of a genre and picks both its name and its picture. In
            // WeeklyDemand() it gives the studio's own games a factor of 1.05 if it is their main
            // genre, or 1.01 if it is their subgenre.
            const int bonus = mS_->verkaufsbonus[size_t(country)];
            ShowOption(row, mS_->spriteFlaggen[country], tS_->land[country]);
            row["Genre"].text(tS_->genres[bonus]);
            row["Bonus"].picture(mS_->spriteGenres[bonus]);
        });
}
