#include "building/construction.hpp"
#include "building/objectScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/options.hpp"
#include "company/states/title.hpp"
#include "company/templates.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/input/screen.hpp"
#include "engine/sound/sounds.hpp"
#include "engine/store/preferences.hpp"
#include "interface/cameraScript.hpp"
#include "market/npcScript.hpp"
#include "rooms/roomScript.hpp"
#include "savegame/saveScript.hpp"
#include "text/loadTextFiles.hpp"
#include "text/textScript.hpp"

// Before anything else of the scene runs: texts and history, from which all others take names and numbers.
void mainScript::made() {
    lastGenres.resize(5, -1);
    lastThema.resize(5, -1);
    const int stored = preferences().whole("sprache", -1);
    sprache = stored >= 0 && stored < int(languages.size()) ? stored : DeviceLanguage(screen().language);
    Main<textScript>()->LoadText(sprache);
    Main<loadTextFiles>()->LoadMOD_Platforms();
}

void mainScript::start() {
    anzGrounds = int(world().tagged("Ground").size());
    fonts().language(languages[size_t(sprache)].locale);
    ReadOptions(*this);
    SetPostProcess();
    sounds().volume(volume);
    screen().sync = !vsync;
    playerName = Caption("The Boss");
    companyName = Caption("My Studio");
    gameSpeed = gameSpeedOrg = 1;

    if (InBuilding())
        OpenBuilding();
    else
        menuState = MenuState::title;

    StartWeather();
    SetAnimationsForObjects();
    SetLogoOutside();
    run(StartAfterOneFrame());
}

// The first view of a large building shows its entrance; a company may have settled elsewhere.
static void LookAtRooms() {
    const auto rooms = Rooms();
    glm::vec3 middle{0};
    for (const roomScript& room : rooms)
        middle += room.Centre() / float(rooms.size());
    const bool settled = rooms.size() > 1; // the boss's office is always there
    if (settled && !cameraScript::ShowsWell(middle)) cameraScript::JumpTo(middle);
}

// The company comes back from the slot that the last scene named.
void mainScript::OpenBuilding() {
    CreateNPCs();
    CreateDevPointPool();
    menuState = MenuState::starting;
    SetMapWallsInArray();
    // Reading their files takes a moment, which is better spent now than when a list of games opens.
    for (const PictureSet& genre : screenshots)
        genre[0].size();
    run(Main<saveScript>()->LoadBuffer(preferences().whole("LoadGame")));
    if (world().loading()) return; // nothing could be restored: back to the title
    menuState = MenuState::none;
    moneyShow = double(money);
    if (newGame) InitNewGame();
    LookAtRooms();
}

Routine mainScript::StartAfterOneFrame() {
    co_await NextFrame{};
    SetBackground();
    Main<logicScript>()->SetWallTransparent(invisWalls);
    if (menuState == MenuState::starting) menuState = MenuState::none;
}

void mainScript::SetMapWallsInArray() {
    mapArray.clear();
    // The boss's office can't be rebuilt: its floor counts as wall.
    for (const char* tag : {"Wall", "Office", "Pillar"})
        for (Object& piece : world().tagged(tag)) {
            const glm::vec3 place = piece.worldPosition();
            if (MapGrid::inside(int(place.x), int(place.z)))
                mapArray.at(int(place.x), int(place.z)) = MapGrid::wall;
        }
    SetAllDoors();
    if (Main<floorPlan> plan; plan) plan->Survey();
}

// Employees take a marker from here for every point that they make.
void mainScript::CreateDevPointPool() {
    for (int i = 0; i < 200; ++i)
        prefabs[Prefab::workPoint].make(&CanvasOverlays->object());
}
