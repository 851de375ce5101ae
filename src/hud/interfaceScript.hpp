#pragma once
#include "company/places.hpp"
#include "engine/ui/widget.hpp"
#include "hud/hud.hpp"
#include <SDL_keycode.h>
#include <limits>

class logicScript;
class mainScript;
class monatsScript;
class newsScript;
class textScript;
struct OfferButton;

// The bars, buttons, badges and messages over a building, and the keys of the game.
class interfaceScript : public Component {
public:
    static constexpr int place = Place::interface;

    NamedWidgets<Hud::Position> interface_Objects; // the HUD
    WidgetList personal_Objects;                   // the panel of an employee who is carried
    WidgetList RenderNachricht_Objects;            // 0 title, 1 text, 2 picture, 3 panel
    WidgetList RenderGameHinweis_Objects;          // 0 text, 1 panel

    // Went down in this frame. Whoever closes something with it clears it.
    bool key_esc = false;  // opens the options
    bool key_back = false; // presses the cancel button of the open panel
    void ReadBackKey();

    // ---- Called every frame with an empty word, and by the buttons with theirs
    void GUI_RenderBars(std::string_view button);
    void GUI_MainButtons(std::string_view button);
    void RenderMyGames(); // the strip of running games slides out of the way of dialogs

    void ButtonUnlocks();
    void RemoveAllWorkIcons();
    // Opens a dialog for the first room of a type that has nothing to do. False if there is none.
    bool SearchFreeRoomForAuftrag(int state, int roomType);

    void step(float seconds) override;

private:
    bool Pressed(SDL_Keycode key) const; // by somebody who isn't writing a text
    void UseKeys();
    void PressBar(std::string_view button);
    void SetSpeed(int speed);
    void OpenOffers(const OfferButton& offer);

    void RenderCompany();
    void RenderTrends();
    void NoticeNewTrend();
    void RenderTips();
    void RenderOffers();
    void RenderMoney();
    void RenderClock();
    void RenderSwitches();
    void RenderBadges();

    void ShowMessages(float seconds);

    float sinceRender_ = 10; // seconds since the slow figures were written; far above their time at the start
    int spacePause_ = 1;     // the speed that Space goes back to
    int framesOfDialog_ = 0; // how long one has been open
    float slidOut_ = 0;      // how far the strip of games has left the screen
    float seconds_ = 0;      // of this frame
    int weeksTrend_ = std::numeric_limits<int>::max(); // that the trend lasted a frame ago

    Main<mainScript> mS_;
    Main<newsScript> newsS_;
    Main<textScript> tS_;
    Main<logicScript> lS_;
    Main<monatsScript> monatS_;
};
