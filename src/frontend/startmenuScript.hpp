#pragma once
#include "company/states/options.hpp"
#include "company/states/title.hpp"
#include "dialogs/family.hpp"

class loadTextFiles;

// What leads to a running company: the title, the pages that set a company up, and the options.
class startmenuScript : public Family {
public:
    void GUI_Startscreen_Init();
    void GUI_Startscreen(Word button);

    // ---- A new company, in the order in which the player sees the pages
    void GUI_Spielstart(Word button);
    void GUI_Logo_Init();
    void GUI_Spielstart_Firmenstandort_Init();
    void GUI_Spielstart_Bedingungen_Init();
    void GUI_Spielstart_Bedingungen(Word button);
    void GUI_Characterwerte(Word button);
    void GUI_Spezialfeature_Init();
    void GUI_Spezialgenre_Init();
    void GUI_Speed(Word button);
    void GUI_Startjahr(Word button);
    void GUI_Schwierigkeit(Word button);

    // ---- Options
    void GUI_Options_Main(Word button);
    void GUI_Options_Page(Word button); // any that has only switches, sliders and the like
    void GUI_Options_Grafik(Word button);
    void GUI_Options_Resolution_Init();
    void GUI_Options_Quality(Word button);
    void GUI_Options_Credits_Init();

private:
    bool InTitle() const { return !mS_->InBuilding(); }
    void RandomCompanyName() const;
    void TakeNames() const;
    Picture BossPicture() const;
    // Takes over what the open page shows, stores all settings and lets them act.
    void SaveOptions();

    Page GUI_Startscreen_Objects{MenuState::title}, GUI_Spielstart_Objects{MenuState::newCompany},
        GUI_Spielstart_Bedingungen_Objects{MenuState::startConditions},
        GUI_Characterwerte_Objects{MenuState::bossSkills}, GUI_Options_Main_Objects{MenuState::options},
        GUI_Options_Grafik_Objects{MenuState::graphicsOptions};
    Main<loadTextFiles> ltS_;
};
