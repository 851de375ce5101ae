#include "frontend/startmenuScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/screen.hpp"
#include "engine/store/preferences.hpp"
#include "frontend/gameName.hpp"
#include "interface/listScript.hpp"
#include "staff/characterScript.hpp"
#include "text/loadTextFiles.hpp"
#include "text/textScript.hpp"

using S = startmenuScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_Startscreen>({{MenuState::title}})
        .dialog<&S::GUI_LoadingScreen>({{MenuState::loading}})
        .dialog<&S::GUI_Spielstart>({{MenuState::newCompany}})
        .dialog<&S::GUI_Logo, &S::GUI_Logo_Init>({{MenuState::logos}})
        .dialog<&S::GUI_Spielstart_Firmenstandort, &S::FillCountries>({{MenuState::countries}})
        .dialog<&S::GUI_Spielstart_Bedingungen>({{MenuState::startConditions}})
        .dialog<&S::GUI_Characterwerte>({{MenuState::bossSkills}})
        .dialog<&S::GUI_Spezialfeature, &S::FillSpezialfeatures>({{MenuState::specialFeature}})
        .dialog<&S::GUI_Spezialgenre, &S::FillSpezialgenres>({{MenuState::specialGenre}})
        .dialog<&S::GUI_Speed>({{MenuState::pace}})
        .dialog<&S::GUI_Startjahr>({{MenuState::startYear}})
        .dialog<&S::GUI_Schwierigkeit>({{MenuState::difficulty}})
        .dialog<&S::GUI_Options_Main>({{MenuState::options}})
        .dialog<&S::GUI_Options_Gameplay>({{MenuState::gameplayOptions}})
        .dialog<&S::GUI_Options_Grafik>({{MenuState::graphicsOptions}})
        .dialog<&S::GUI_Options_Resolution, &S::FillResolutions>({{MenuState::resolutions}})
        .dialog<&S::GUI_Options_Quality>({{MenuState::qualities}})
        .dialog<&S::GUI_Options_Sound>({{MenuState::soundOptions}})
        .dialog<&S::GUI_Options_Language>({{MenuState::languageOptions}})
        .dialog<&S::GUI_Options_Credits>({{MenuState::credits}})
        .data<&S::GUI_Startscreen_Objects, &S::GUI_Spielstart_Objects, &S::GUI_Spielstart_Bedingungen_Objects,
              &S::GUI_Characterwerte_Objects, &S::GUI_Options_Main_Objects, &S::GUI_Options_Grafik_Objects,
              &S::logoContenPanel, &S::countryContentPanel, &S::spezialfeatureContentPanel,
              &S::spezialgenreContentPanel, &S::resolutionContentPanel, &S::creditsText, &S::rowLogo,
              &S::rowCountry, &S::rowSpezialfeature, &S::rowSpezialgenre, &S::rowResolution>()
        .calls<&S::RandomCompanyName>();

namespace {
// Positions in the lists of widgets.
enum { GameName, NewGameButton };
enum {
    CompanyGenderName,
    CompanyLogo,
    CompanyFlag,
    CompanyGender,
    CompanyInput,
    BossInput,
    CompanyCountryName
};

// Entries of the texts.
constexpr int theBoss = 41, myStudio = 42, male = 334;
} // namespace

void startmenuScript::start() {
    if (GUI_Startscreen_Objects.empty()) return; // in a building
    GUI_Startscreen_Objects[GameName].text(gameName);
    GUI_Startscreen_Objects[NewGameButton].play("breathe");
}

void startmenuScript::SetMenuState(int state) {
    mS_->menuState = state;
}

bool startmenuScript::InTitle() const {
    return !mS_->InBuilding();
}

void startmenuScript::GUI_Startscreen(Word button) {
    if (button == "NEW_GAME") SetMenuState(MenuState::newCompany);
    if (button == "LOAD_GAME") SetMenuState(MenuState::loadList);
    if (button == "OPTIONS") SetMenuState(MenuState::options);
    if (button == "QUIT") screen().quit = true;
}

// ---- The company

void startmenuScript::GUI_Spielstart(Word button) {
    mS_->firmenStandort = std::max(mS_->firmenStandort, 0);
    const WidgetList& page = GUI_Spielstart_Objects;
    page[CompanyLogo].picture(mS_->spriteFirmenLogo[mS_->firmenLogo]);
    page[CompanyFlag].picture(mS_->spriteFlaggen[mS_->firmenStandort]);
    page[CompanyCountryName].text(tS_->land[mS_->firmenStandort]);
    page[CompanyGender].picture(BossPicture());
    page[CompanyGenderName].text(tS_->text[male + mS_->playerCharacter]);

    if (button == "LOGO") SetMenuState(MenuState::logos);
    if (button == "COUNTRY") SetMenuState(MenuState::countries);
    if (button == "GENDER") mS_->playerCharacter = 1 - mS_->playerCharacter;
    if (button == "BEDINGUNGEN") {
        GUI_Spielstart_Bedingungen("SHOW");
        SetMenuState(MenuState::startConditions);
    }
    if (button == "OK") {
        TakeNames();
        preferences().set("tutorialDeaktivieren", int(mS_->tutorialDeaktivieren));
        SetMenuState(MenuState::bossSkills);
    }
}

Picture startmenuScript::BossPicture() const {
    return mS_->prefabsPlayer.at(size_t(mS_->playerCharacter)).peek<characterScript>()->fotoSprite;
}

void startmenuScript::TakeNames() {
    auto take = [this](int input, int otherwise) {
        const std::string& typed = GUI_Spielstart_Objects[size_t(input)].text();
        return typed.empty() ? tS_->text[otherwise] : typed;
    };
    mS_->companyName = take(CompanyInput, myStudio);
    mS_->playerName = take(BossInput, theBoss);
}

void startmenuScript::RandomCompanyName() {
    mS_->companyName = ltS_->GetRandomCompanyName();
    GUI_Spielstart_Objects[CompanyInput].text(mS_->companyName);
}

// The same list changes the logo of a running company.
void startmenuScript::GUI_Logo_Init() {
    RemoveAllChilds(*logoContenPanel);
    for (int logo = 0; logo < mS_->spriteFirmenLogo.size(); ++logo) {
        if (!mS_->spriteFirmenLogo[logo].exists()) continue;
        Widget& row = *rowLogo.make(&logoContenPanel->object()).get<Widget>();
        row.part("Image").picture(mS_->spriteFirmenLogo[logo]);
        row.onClick([this, logo] {
            mS_->firmenLogo = logo;
            if (!InTitle()) mS_->SetLogoOutside();
            GUI_Logo("CANCEL");
        });
    }
}

void startmenuScript::GUI_Logo(Word button) {
    if (button != "CANCEL") return;
    RemoveAllChilds(*logoContenPanel);
    SetMenuState(InTitle() ? MenuState::newCompany : MenuState::companyInfo);
}

void startmenuScript::FillCountries() {
    RemoveAllChilds(*countryContentPanel);
    for (int country = 0; country < mS_->anzLaender; ++country) {
        Widget& row = *rowCountry.make(&countryContentPanel->object()).get<Widget>();
        const int bonus = mS_->verkaufsbonus[size_t(country)];
        row.part("Image").picture(mS_->spriteFlaggen[country]);
        row.part("Text_Country").text(tS_->land[country]);
        row.part("Image_Genre").picture(mS_->spriteGenres[bonus]);
        row.part("Text_Genre").text(tS_->genres[bonus]);
        row.onClick([this, country] {
            mS_->firmenStandort = country;
            SetMenuState(MenuState::newCompany);
        });
    }
}
