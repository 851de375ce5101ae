/*
 * Takes a console from its design to the market. CreateNewKonsole() makes it with parts already
 * chosen, StartDevelopment() books the cost and sets the points to reach, Work() gathers them, and
 * step() finishes the machine or removes it. mainScript holds one ID on the market and one in
 * development for consoles, and another pair for handhelds; these must change together with the
 * machine's own state.
 */
#include "market/consoleDesign.hpp"
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "company/states/consoles.hpp"
#include "rooms/jobStatus.hpp"
#include "rooms/roomType.hpp"
#include "text/textScript.hpp"

static const Main<mainScript> mS_;

// Lists the researched parts that fit the kind of machine, by rising index; it is empty if there
// are none.
std::vector<int> ConsoleSlot::Choices(bool handheld) const {
    std::vector<int> parts;
    for (int one = 0; one < mS_->anzKonsolenforschung; ++one)
        if (mS_->forschung_Konsolen[one] > 0 && kindOfPart(one) == (handheld ? inHandheld : inConsole))
            parts.push_back(one);
    return parts;
}

// A reference, so that callers can also assign the ID through it.
int& OnMarket(bool handheld) {
    return handheld ? mS_->myHandheld : mS_->myPlatform;
}

int& InDevelopment(bool handheld) {
    return handheld ? mS_->myHandheldInWork : mS_->myPlatformInWork;
}

platformScript& CreateNewKonsole(bool handheld) {
    constexpr int firstID = 501;
    platformScript& console = platformScript::Create(FreeID(platformScript::prefix, 99'999'999, firstID));
    console.object().retag(platformScript::tagInWork);
    console.player = console.imBesitz = true;
    console.isHandheld = handheld;
    console.platformName = Caption("My Console");
    console.devKosten = console.devKitPreis = console.verkaufteEinheitenOriginal = 0;
    console.marketshare = 0;
    console.stars = 3;
    // Each choice overwrites the one before, so a slot ends with its highest researched index. A
    // slot without choices keeps what the new machine had.
    for (const ConsoleSlot& slot : consoleSlots)
        for (int part : slot.Choices(handheld))
            console.*slot.part = part;
    console.SetSprite();
    InDevelopment(handheld) = console.ID;
    return console;
}

// A part with research costs of 1000 at schwierigkeit 2 costs 4 * 1000 * 3 = 12000.
int PartPrice(int part) {
    constexpr int preisMulti = 4;
    return preisMulti * EntryOf(mS_->forschungsKosten_Konsolen, part) * (mS_->schwierigkeit + 1);
}

int64_t GetDevCosts(const platformScript& console) {
    int64_t sum = 0;
    for (const ConsoleSlot& slot : consoleSlots)
        sum += PartPrice(console.*slot.part);
    return sum;
}

void StartDevelopment(platformScript& console, int roomID) {
    console.devCosts = Whole(double(GetDevCosts(console)));
    mS_->AddMoney(AusgabenEntwicklung, console.devCosts);
    // While punkteMax is below 1, step() takes the machine for an abandoned design and removes it.
    for (const ConsoleSlot& slot : consoleSlots)
        console.punkteMax += EntryOf(mS_->forschungsPoints_Konsolen, console.*slot.part) / 4;
    console.maxSize = console.GetMaxSize();
    console.EnterRoom(roomID);
}

// Destroys the console's object, so callers must not use the reference afterwards. The ID in
// development is cleared only if it is this one's, which spares another machine's entry.
void RemoveConsoleInWork(platformScript& console) {
    Main<logicScript>()->LeavePlatform(console.ID);
    if (InDevelopment(console.isHandheld) == console.ID) InDevelopment(console.isHandheld) = -1;
    console.object().destroy();
}

// A limit itself does not count as passed: 20 gives 0 stars, 21 gives 1, 90 gives 4 and 91 gives
// 5.
int QualityStars(float quality) {
    constexpr float above[] = {20, 40, 60, 75, 90};
    return int(std::ranges::lower_bound(above, quality) - above);
}

// ---- A machine in development

void platformScript::Entwicklung(float speed) {
    punkte = int(float(punkte) + speed);
    if (punkte < punkteMax) return;
    LeaveRoom();
    mS_->Achieve("ACH_KONSOLE");
}

// Before development starts punkteMax may be 0, which must not be divided by.
float platformScript::GetFortschritt() const {
    return punkteMax < 1 ? 0 : 100.0f * float(punkte) / float(punkteMax);
}

// Pays back the share not yet worked off: of 1000 at 25 percent, 750.
int64_t platformScript::Refund() const {
    return int64_t(float(devCosts) * (100 - GetFortschritt()) * 0.01f);
}

void platformScript::Discard() {
    LeaveRoom();
    RemoveConsoleInWork(*this);
}

// Each call brings one point of progress; the amount raises the hardware points, not the pace.
void platformScript::Work(int, float amount) {
    pointsHardware += amount;
    Entwicklung(1);
}

// Its five parts are developed one after the other.
void platformScript::Describe(JobStatus& status) const {
    const char* parts[] = {"Chip", "Memory", "Game medium", isHandheld ? "Screen" : "Controller", "Case"};
    const float percent = std::clamp(GetFortschritt(), 0.f, 100.f), fifths = percent / 20;
    status.Show(pic_sprite, platformName, percent);
    status.stage = Caption(parts[std::min(int(fifths), 4)]);
    // At 50 percent fifths is 2.5: the third part, half done. Rounding up and taking 1 off makes
    // 100 percent show the last part as full, not empty.
    status.stageShare = fifths - std::max(std::ceil(fifths) - 1, 0.f);
    status.marketing = marketing;
    status.counts[JobStatus::hardware] = pointsHardware;
}

void platformScript::step(float) {
    if (!player || mS_->menuState != MenuState::none) return;
    if (platformName.empty()) platformName = Caption("My Console"); // the player has erased it
    if (complete) return;
    if (punkteMax < 1) return RemoveConsoleInWork(*this); // its design was left without a word
    // Without a room the machine waits and looks again at the next step.
    if (roomID == -1) FindRoom(RoomType::console);
    if (roomID == -1 || punkte < punkteMax) return;
    // All points are there, but if its room is gone the machine is lost.
    Room() ? Finish() : RemoveConsoleInWork(*this);
}

// It takes the place of the model before it.
void platformScript::Finish() {
    LeaveRoom();
    // The old model must be looked up before the next line overwrites its ID.
    if (Ref<platformScript> old = world().find<platformScript>(OnMarket(isHandheld))) old->removed = true;
    OnMarket(isHandheld) = mS_->fertigeKonsole = ID;
    if (InDevelopment(isHandheld) == ID) InDevelopment(isHandheld) = -1;
    object().retag(tag);
    complete = true;
    jahr = mS_->jahr;
    monat = mS_->monat;
    woche = mS_->woche;
    qualitaet = GetQuality();
    start_qualitaet = int(qualitaet);
    produktionsKosten = GetProduktionskosten();
    preis = produktionsKosten + 50;
    maxSize = GetMaxSize();
    // These run after the new machine has its tag, market ID and price, and the old one is marked
    // as removed.
    Main<logicScript>()->UpdateMarketshares();
    Main<logicScript>()->UpdateGamesForPlatforms();

    mS_->PlaySound("SoundFanfare");
    mS_->AddWorkDoneIcon(roomID, Caption("Your console is finished!"), pic_sprite);
    // While this state lasts, step() returns early for every machine.
    mS_->menuState = MenuState::consoleFinished;
}
