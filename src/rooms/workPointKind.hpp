#pragma once

// What a point of somebody's work is good for. The first five go to a game in development.
namespace WorkPointKind {
enum {
    none = -1,
    bugs,
    gameplay,
    grafik,
    sound,
    technik,
    research,
    engine,
    contract,
    fanCampaign,
    training,
    marketing,
    addon,
    bugFixing,
    gameplayPolish,
    soundPolish,
    grafikPolish,
    report,
    patch,
    localisation,
    motionCapture,
    console,
    count
};
}
