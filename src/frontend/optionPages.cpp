// The options of startmenuScript. What the switches and sliders mean stands in the data: see optionScript.
#include "building/objectScript.hpp"
#include "company/states/options.hpp"
#include "company/states/title.hpp"
#include "dialogs/ranked.hpp"
#include "engine/input/screen.hpp"
#include "engine/sound/sounds.hpp"
#include "engine/store/preferences.hpp"
#include "frontend/optionScript.hpp"
#include "frontend/startmenuScript.hpp"

namespace {

// The pages that the buttons of the hub open.
constexpr std::pair<std::string_view, int> pages[] = {{"GAMEPLAY", MenuState::gameplayOptions},
                                                      {"GRAFIK", MenuState::graphicsOptions},
                                                      {"SOUND", MenuState::soundOptions},
                                                      {"LANGUAGE", MenuState::languageOptions},
                                                      {"CREDITS", MenuState::credits},
                                                      {"LOAD", MenuState::loadList},
                                                      {"SAVE", MenuState::saveList},
                                                      {"LEAVEGAME", MenuState::leaveGame},
                                                      {"WINDOWS", MenuState::quitGame}};

// The number is what gets stored, and also the place in qualityNames, so "VERY_LOW" stores 3 and
// shows the fourth name. The numbers don't rise with the quality.
constexpr std::pair<std::string_view, int> qualities[] = {
    {"VERY_LOW", 3}, {"LOW", 0}, {"MID", 1}, {"HIGH", 2}};
constexpr const char* qualityNames[] = {"Low", "Medium", "High", "Very low"}; // by the value of `quality`

// In lines of height: a mode of 800 x 600 is still offered, one of 1024 x 576 is not.
constexpr int lowestScreen = 600;

std::string sizeText(int width, int height) {
    return std::to_string(width) + " x " + std::to_string(height);
}

// Now and at the next start.
void ChooseScreen(int width, int height, bool fullscreen) {
    // The screen takes the new values at once, while the preferences get only the size here.
    // Fullscreen is passed on to the screen but not stored by this function.
    screen().width = width;
    screen().height = height;
    screen().fullscreen = fullscreen;
    preferences().set("screenX", width);
    preferences().set("screenY", height);
    preferences().save();
}

// Widgets of closed pages are left out, because they may still show old values that would
// overwrite the settings.
void TakeOpenPage(const mainScript& main) {
    main.CanvasUI->object().each<optionScript>([](optionScript& option) {
        if (option.object().active()) option.Take();
    });
}

} // namespace

void startmenuScript::GUI_Options_Main(Word button) {
    for (const auto& [word, page] : pages)
        if (button == word) Open(page);
    if (button == "EXIT") Open(InTitle() ? MenuState::title : MenuState::none);
    GUI_Options_Main_Objects["In Title"].show(InTitle());
    GUI_Options_Main_Objects["In Building"].show(!InTitle());
}

// For pages with nothing but switches and sliders: they need no code of their own, since
// SaveOptions collects whatever the open page shows.
void startmenuScript::GUI_Options_Page(Word button) {
    if (button == "OK") SaveOptions();
}

void startmenuScript::GUI_Options_Grafik(Word button) {
    // Both labels are written anew on each call, so they follow a choice made in one of the two
    // lists. The quality has to be a valid place in qualityNames, 0 to 3.
    GUI_Options_Grafik_Objects["Resolution"].text(sizeText(screen().width, screen().height));
    GUI_Options_Grafik_Objects["Quality"].text(Caption(qualityNames[mS_->quality]));
    if (button == "RESOLUTION") Open(MenuState::resolutions);
    if (button == "QUALITY") Open(MenuState::qualities);
    if (button == "OK") SaveOptions();
}

void startmenuScript::GUI_Options_Resolution_Init() {
    const auto size = [](const Screen::Mode& mode) { return std::pair(mode.width, mode.height); };
    // A copy, so that dropping modes leaves the screen's own list whole.
    std::vector<Screen::Mode> modes = screen().modes;
    // The same comes back at another refresh rate.
    const auto same = [size](const auto& one, const auto& other) { return size(one) == size(other); };
    // std::unique compares neighbours only, so equal sizes have to stand next to each other in the
    // list: 1920 x 1080 at 60 and at 144 Hz then becomes one row.
    modes.erase(std::unique(modes.begin(), modes.end(), same), modes.end());
    Ranked(Page()["List"], modes)
        .where([](const Screen::Mode& mode) { return mode.height >= lowestScreen; })
        .click([this](const Screen::Mode& mode) {
            // The size counts from the click on, without waiting for "OK". The fullscreen setting
            // of the game goes along unchanged.
            ChooseScreen(mode.width, mode.height, mS_->fullscreen);
            Back();
        })
        .show([size](Row row, const Screen::Mode& mode) {
            row["Name"].text(sizeText(mode.width, mode.height));
            row["Mark"].show(size(mode) == std::pair(screen().width, screen().height));
        });
}

void startmenuScript::GUI_Options_Quality(Word button) {
    for (const auto& [word, quality] : qualities) {
        if (button != word) continue;
        // Set and saved at once. The page stays open, and the mark moves because each row compares
        // itself with this value.
        mS_->quality = quality;
        preferences().set("quality", quality);
        preferences().save();
    }
}

void startmenuScript::GUI_Options_Credits_Init() {
    std::string all;
    for (int line = 0; line < tS_->credits.size(); ++line)
        all += Caption(tS_->credits[line]) + " \n";
    Page()["Text"].text(all);
}

void startmenuScript::SaveOptions() {
    // This has to come first: it reads only active widgets, so the page must still be open, and
    // everything below works with the values it fetches.
    TakeOpenPage(*mS_);
    StoreOptions(*mS_);
    preferences().save();
    Back();

    sounds().volume(mS_->volume);
    // The screen is set anew only if the switch was really changed; its size stays as it is.
    if (screen().fullscreen != mS_->fullscreen)
        ChooseScreen(screen().width, screen().height, mS_->fullscreen);
    screen().sync = mS_->vsync ? 0 : 1;
    mS_->SetBackground();
    mS_->SetPostProcess();
    SetAnimationsForObjects();
}
