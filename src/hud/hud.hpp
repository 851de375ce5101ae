#pragma once
#include <cstddef>

// The HUD's widgets by their position in `interfaceScript::interface_Objects`. Where each stands on the
// screen, data/hud says, by the same names.
namespace Hud {
enum Position : size_t {
    playerName = 0,
    companyName = 1,
    companyLogo = 2,
    flag = 3,
    money = 4,
    fans = 5,
    roomQuality = 6,
    date = 7,
    fansMood = 8,

    // The view switches
    mitarbeiterKI = 9,
    grabEmployees = 10,
    grabObjects = 11,
    invisWalls = 12,
    invisInfos = 13,
    invisConnections = 14,
    lockGames = 51,

    unlockCount = 15,
    unlockSwitch = 16,
    unlockPanel = 17,
    unlockAnimation = 71,

    // Badges
    complaint = 18,
    noStorage = 19,
    gameSaved = 48,
    moneyShort = 49,

    // Offers from outside: how many there are, and the buttons that open them
    productionCount = 20,
    contractWorkCount = 21,
    publishingCount = 22,
    contractGameCount = 66,
    productionButton = 23,
    contractWorkButton = 24,
    publishingButton = 25,
    contractGameButton = 65,
    reputation = 70,

    trends = 84, // the panel of these
    trendGenre = 26,
    trendTopic = 27,
    trendWeeks = 28,
    trendBar = 29,
    antiTrendGenre = 68,
    antiTrendTopic = 69,

    pause = 30,
    speed1 = 31,
    speed2 = 32,
    speed3 = 33,
    weekDot1 = 34,
    weekDot2 = 35,
    weekDot3 = 36,
    weekDot4 = 37,

    gamesOnSale = 38,
    // The large dialogs. All buttons but the last rest while one is open.
    mainBar = 39,
    roomsButton = 40,
    furnitureButton = 41,
    staffButton = 42,
    statisticsButton = 43,
    propertyButton = 44,
    bankButton = 45,
    optionsButton = 83,

    carriedList = 46,
    groupKeys = 74,

    workIcons = 47,
    removeWorkIcons = 52,
    finishedWork = 85, // the row of both

    // Say more while the pointer rests on them
    moneyTip = 50,
    dateTip = 80,

    // The player's own console on the market
    console = 54,
    consolePicture = 55,
    consoleSold = 56,
    consoleSoldWeek = 57,
    consoleShare = 58,
    consoleQuality = 59,
    consoleName = 60,
    consoleMarketing = 61,
    consoleMarketingPercent = 62,
    consoleSize = 79,
    consoleSwitch = 82,

    // World events
    gameCrash = 63,
    gameBoom = 64,
    powerCosts = 72,
    contractLull = 73,
    consoleCosts = 76,
    staffShortage = 77,
    legends = 78,
    bankCrisis = 81,

    rubberBand = 75, // over the staff that the player picks up together
};
}
