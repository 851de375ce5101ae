#pragma once
#include "controller/places.hpp"
#include "engine/ui/widget.hpp"
#include <string>
#include <vector>

class gameScript;
class logicScript;
class mainScript;
class platformScript;
class textScript;

// The bars, buttons and badges over a building, the keys of the game, and the queues of news and advice.
class interfaceScript : public Component {
public:
    static constexpr int place = Place::interface;

    // The HUD by position; the positions are a contract with all who show something there.
    WidgetList interface_Objects;
    WidgetList personal_Objects; // the panel of employees that are carried
    bool invisInterface = false; // the player has hidden the HUD
    bool keinLagerplatz = false; // a machine found no room for its copies

    // Went down in this frame. Whoever closes something with it clears it.
    bool key_esc = false;  // opens the options
    bool key_back = false; // presses the cancel button of the open panel

    // ---- Called every frame with an empty word, and by the buttons with theirs
    void GUI_RenderBars(std::string_view button);
    void GUI_MainButtons(std::string_view button);
    void RenderMyGames(); // the strip of running games slides out of the way of dialogs

    // ---- News and advice
    void AddNachricht(std::string_view title, std::string_view text, const Picture& picture);
    void SetGameHinweis(int hint, std::string_view name, gameScript* game); // also leaves a note on the game
    void SetHinweisMarketing(int hint, std::string_view name);
    void SetHinweisNewNpcGame(int hint, std::string_view name, std::string_view studio);
    void SetMitarbeiterHinweis(int complaint);

    void AnimateTrendIcons();
    void RemoveAllWorkIcons();

    void step(float seconds) override;

private:
    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<logicScript> lS_;
};
