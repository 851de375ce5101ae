#pragma once
#include "engine/scene/world.hpp"

class gameScript;

// The dialogs about a game that is finished, released or taken off the market.
class gameMenuScripts : public Component {
public:
    Ref<gameScript> selGameS_; // the game that the open dialog shows; whoever opens it says which
    int reviewMenuState = 0;   // where the review goes on to

    // Prepares the dialog about a subsidiary's finished game.
    void GUI_GameVonTochterfirmerFertig_Init();
    // Whether the studio has already made games with this engine, for this console.
    bool HasPublisherMyEngine(int engine, int npc) const;
    bool HasEntwicklerMyKonsole(int konsole, int npc) const;
};
