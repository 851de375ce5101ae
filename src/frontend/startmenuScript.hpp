#pragma once
#include "company/dialogTable.hpp"
#include "company/places.hpp"
#include "engine/data/template.hpp"
#include "engine/ui/widget.hpp"

class loadTextFiles;
class logicScript;
class mainScript;
class textScript;

// What leads to a running company: the title, the pages that set a company up, and the options.
// Each page has a method that its buttons call with their word; while the page is open it is also called in
// every frame, with an empty one.
class startmenuScript : public Component {
public:
    static constexpr int place = Place::controller;

    void GUI_Startscreen(Word button);
    void GUI_LoadingScreen(Word) {}

    // ---- A new company, in the order in which the player sees the pages
    void GUI_Spielstart(Word button);
    void RandomCompanyName();
    void GUI_Logo_Init();
    void GUI_Logo(Word button);
    void GUI_Spielstart_Firmenstandort(Word) {}
    void GUI_Spielstart_Bedingungen(Word button);
    void GUI_Characterwerte(Word button);
    void GUI_Spezialfeature(Word) {}
    void GUI_Spezialgenre(Word) {}
    void GUI_Speed(Word button);
    void GUI_Startjahr(Word button);
    void GUI_Schwierigkeit(Word button);

    // ---- Options
    void GUI_Options_Main(Word button);
    void GUI_Options_Gameplay(Word button);
    void GUI_Options_Grafik(Word button);
    void GUI_Options_Resolution(Word) {}
    void GUI_Options_Quality(Word button);
    void GUI_Options_Sound(Word button);
    void GUI_Options_Language(Word button);
    void GUI_Options_Credits(Word button);
    // Takes over what the open page shows, stores all settings and lets them act.
    void SaveOptions();
    // Stills all furniture, or lets it move again.
    void SetAnimationsForObjects(bool disable);

    // ---- The fills of the lists
    void FillCountries();
    void FillSpezialfeatures();
    void FillSpezialgenres();
    void FillResolutions();

    // ---- Set by data: the widgets of each page, and the rows of its lists
    WidgetList GUI_Startscreen_Objects, GUI_Spielstart_Objects, GUI_Spielstart_Bedingungen_Objects,
        GUI_Characterwerte_Objects, GUI_Options_Main_Objects, GUI_Options_Grafik_Objects;
    Ref<Widget> logoContenPanel, countryContentPanel, spezialfeatureContentPanel, spezialgenreContentPanel,
        resolutionContentPanel, creditsText;
    Template rowLogo, rowCountry, rowSpezialfeature, rowSpezialgenre, rowResolution;

    void start() override;

private:
    void SetMenuState(int state);
    void TakeNames();
    Picture BossPicture() const;
    bool InTitle() const;

    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<loadTextFiles> ltS_;
    Main<logicScript> lS_;
};
