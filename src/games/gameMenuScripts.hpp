#pragma once
#include "engine/scene/world.hpp"

class gameScript;
class logicScript;
class mainScript;
class textScript;

// What the dialogs about a finished, released or withdrawn game share, and the steps of a release.
class gameMenuScripts : public Component {
public:
    Ref<gameScript> selGameS_; // the game that the open dialog shows; whoever opens it says which
    int reviewMenuState = 0;   // where the review goes on to
    int anzStornierungen = 0;  // orders that a higher price has scared off
    float fansAbzug = 0;       // fans who leave because the studio repeats itself

    // Opens a dialog about this game. A review will lead back to what is open now.
    void OpenFor(gameScript& game, int state);

    // ---- The steps of a release, for `selGameS_`
    void Release();               // it leaves its room, and the hub asks how it is to be sold
    void CompleteAuftragsspiel(); // it goes to the client who ordered it
    void BringOut();              // it is out, however it is sold: the studio learns, and its fans take note

    // Hype points in percent.
    static float GetHype(float points);
    // What it costs to publish this game of another studio.
    static int GetAngebotsPreis(const gameScript& offer);

    // Whether the studio has already made games with this engine, for this console.
    bool HasPublisherMyEngine(int engine, int npc) const;
    bool HasEntwicklerMyKonsole(int konsole, int npc) const;

private:
    void SetGenreList();

    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<logicScript> lS_;
};
