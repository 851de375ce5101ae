#pragma once
#include "engine/data/template.hpp"
#include "engine/ui/widget.hpp"
#include <vector>

// What the game makes at run time, by number. Code knows the numbers of `prefabs` and `prefabsGUI`, the
// history of the world those of engines, and saves that of the boss: append only.
struct Prefabs {
    std::vector<Template> prefabs;          // world objects and the jobs of rooms
    std::vector<Template> prefabsPlatforms; // [0] makes every platform
    std::vector<Template> prefabsEngines;   // engines of other studios
    std::vector<Template> prefabNPCs;       // rival studios; may have gaps
    std::vector<Template> prefabsPlayer;    // looks of the boss
    std::vector<Template> prefabsGUI;       // rows and markers of the interface

    Ref<Widget> myCanvas_, CanvasRoomButtons_, CanvasUI, CanvasTooltip;
    Ref<Widget> CanvasOverlays;        // behind all others: signs that follow people and things
    Ref<Widget> myPanel_RenderMyGames; // the strip of the player's games
    Ref<Widget> tooltipMain, tooltipText;
};
