#pragma once
#include "controller/places.hpp"
#include "engine/data/template.hpp"
#include "engine/ui/widget.hpp"
#include <functional>
#include <string_view>

class loadTextFiles;
class logicScript;
class mainScript;
class statistikScript;
class textScript;

// The dialog states of the front end.
namespace Page {
constexpr int title = 37, loadGame = 79, loading = 57;
constexpr int company = 15, logo = 16, country = 35, conditions = 217, skills = 61, specialGenre = 71,
              specialFeature = 72, pace = 292, startYear = 317, difficulty = 49;
constexpr int options = 209, gameplay = 210, graphics = 211, resolution = 212, quality = 213, sound = 214,
              language = 215, credits = 216;
constexpr int saveGame = 78, leaveGame = 80, quitGame = 259;
constexpr int companyInfo = 117; // in a building, where the logo can be changed too
} // namespace Page

// What leads to a running company: the title, the pages that set a company up, the options, and the panel
// that says why something won't work. Each page has a method that its buttons call with their word; while the
// page is open it is also called in every frame, with an empty one.
class startmenuScript : public Component {
public:
    static constexpr int place = Place::controller;

    // For buttons that only lead to another page.
    void SetMenuState(int state);

    void GUI_Startscreen(std::string_view button);
    void GUI_LoadingScreen(std::string_view) {}
    void GUI_Error(std::string_view button);
    int menuStateOld = 0; // where "OK" leads after a save slot could not be loaded

    // ---- A new company, in the order in which the player sees the pages
    void GUI_Spielstart(std::string_view button);
    void RandomCompanyName();
    void GUI_Logo_Init();
    void GUI_Logo(std::string_view button);
    void GUI_Spielstart_Firmenstandort(std::string_view) {}
    void GUI_Spielstart_Bedingungen(std::string_view button);
    void GUI_Characterwerte(std::string_view button);
    void GUI_Spezialfeature(std::string_view) {}
    void GUI_Spezialgenre(std::string_view) {}
    void GUI_Speed(std::string_view button);
    void GUI_Startjahr(std::string_view button);
    void GUI_Schwierigkeit(std::string_view button);

    // ---- Options
    void GUI_Options_Main(std::string_view button);
    void GUI_Options_Gameplay(std::string_view button);
    void GUI_Options_Grafik(std::string_view button);
    void GUI_Options_Resolution(std::string_view) {}
    void GUI_Options_Quality(std::string_view button);
    void GUI_Options_Sound(std::string_view button);
    void GUI_Options_Language(std::string_view button);
    void GUI_Options_Credits(std::string_view button);
    // Takes over what the open page shows, stores all settings and lets them act.
    void SaveOptions();
    // Stills the furniture, or lets it move again: all of it, or one piece that was just placed.
    void SetAnimationsForObjects(bool disable);
    void SetAnimationsForObject(bool disable, Object& piece);

    // ---- Set by data: the widgets of each page, and the rows of its lists
    WidgetList GUI_Startscreen_Objects, GUI_Spielstart_Objects, GUI_Spielstart_Bedingungen_Objects,
        GUI_Characterwerte_Objects, GUI_Options_Main_Objects, GUI_Options_Grafik_Objects, GUI_Error_Objects;
    Ref<Widget> logoContenPanel, countryContentPanel, spezialfeatureContentPanel, spezialgenreContentPanel,
        resolutionContentPanel, creditsText;
    Template rowLogo, rowCountry, rowSpezialfeature, rowSpezialgenre, rowResolution;

    void start() override;

private:
    void TakeNames();
    Picture BossPicture() const;
    void FillCountries();
    void FillSpezialfeatures();
    void FillSpezialgenres();
    void FillResolutions();
    bool InTitle() const;

    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<loadTextFiles> ltS_;
    Main<logicScript> lS_;
    Main<statistikScript> sS_;
};
