#pragma once
#include <string>
#include <vector>

// Who the player is and how the company stands.
struct Company {
    std::string playerName, companyName;
    int fans = 0;
    bool fansHappy = true; // false after a week that cost fans
    int schwierigkeit = 0; // Difficulty
    int firmenLogo = 0;
    int firmenStandort = -1;              // country
    int playerCharacter = 0;              // which of `prefabsPlayer` is the boss
    int roomQualitaet = 0;                // of all furniture together; applicants look at it
    float auftragsFame = 0;               // reputation with those who give contract work
    int gameNummer = 0, engineNummer = 0; // for default names
    int minStarsTochterfirma = 0; // a subsidiary's game below this isn't worth a question to the player
    int amountArztSchrank = 0;    // first-aid cabinets
    int rekord_pointsGameplay = 0, rekord_pointsGrafik = 0, rekord_pointsTechnik = 0, rekord_pointsSound = 0;

    // For so many seconds of game time the staff still grumble, and work at half speed.
    float mitarbeiterBeschwerde = 0;
    int mitarbeiterBeschwerdeID = 0; // what about
    float mitarbeiterBeschwerdeTimer = 0, gameHinweisTimer = 0;

    std::vector<std::string> historyArray; // the company's history, oldest first
    std::vector<int> fanEntwicklung;       // fans at each month's end, the last 100

    std::vector<int> lastGenres, lastThema; // of the last five releases, newest first; -1 is empty
    std::vector<int> stars_Genre = std::vector<int>(16), stars_Themen; // experience with each

    // Own consoles by ID; -1 is none.
    int myPlatform = -1, myHandheld = -1, myPlatformInWork = -1, myHandheldInWork = -1;
    int forschungsRoomID = -1; // the room whose research list is open
};

// Values of `schwierigkeit`.
namespace Difficulty {
enum { LEICHT, NORMAL, SCHWER, LEGEND };
}
