/*
 * Takes an engine from its start in a room to its release. Create copies the prefab, InitNewEngine
 * gives it ID, name and room, and StartDevelopment sets the points it needs. Entwicklung adds
 * points until it is `fertig`; the next step with no menu open then calls Finish, which announces
 * it. An update is a separate engine until ReplaceOldEngine moves its values into the old object
 * and destroys the new one.
 */
#include "research/engineScript.hpp"
#include "company/chance.hpp"
#include "company/fromPrefab.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "record/record.hpp"
#include "rooms/jobStatus.hpp"
#include "rooms/roomJobs.hpp"
#include "rooms/roomType.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"
#include <algorithm>

static const auto known =
    component<engineScript>()
        .data<&engineScript::ID, &engineScript::genre, &engineScript::preis, &engineScript::lizenzabgaben,
              &engineScript::fertig, &engineScript::imBesitz>();

engineScript::engineScript() : Job(&RoomJobs::engineID) {}

void engineScript::start() {
    if (ID < ownFrom && !eigenproduktion) engineName = tS_->engines[ID];
}

int engineScript::AmountFeatures() const {
    return int(std::ranges::count(features, true));
}

int engineScript::LackedFeatures() const {
    int lacked = 0;
    for (size_t i = 0; i < features.size(); ++i)
        lacked += !features[i] && mS_->forschung_Features[i] >= 1;
    return lacked;
}

Ref<engineScript> engineScript::OldVersion() const {
    return alteVersionID == -1 ? nullptr : world().find<engineScript>(alteVersionID);
}

// ---- Engines of other studios

void engineScript::SetzeFeaturesFuerFremdEngine() {
    // Starting from the basics makes a repeated call harmless. The engine's own month still
    // counts: one of June 1985 gets a feature of June 1985, but not one of July.
    features = basicFeatures;
    for (const HistoryEvent& event : mS_->history)
        if (event.kind == HistoryEvent::Feature && event.date <= Month{jahr, monat})
            features[size_t(event.index)] = true;
}

// ---- Development

engineScript& engineScript::Create(int roomID, const engineScript* old) {
    constexpr int usualPrice = 10000;
    Main<mainScript> mS_;
    ++mS_->engineNummer;
    engineScript& engine = FromPrefab<engineScript>();
    engine.eigenproduktion = engine.imBesitz = true;
    engine.InitNewEngine(roomID);
    engine.preis = usualPrice;
    if (!old) return engine;
    engine.engineName = old->engineName + "+";
    engine.features = old->features;
    engine.genre = old->genre;
    engine.preis = old->preis;
    engine.lizenzabgaben = old->lizenzabgaben;
    engine.alteVersionID = old->ID;
    engine.engineErsetzen = true;
    // InitNewEngine has priced the basics alone. With features and alteVersionID now set, this
    // second pass charges only for what the old version lacks.
    engine.CalculateDevCosts();
    return engine;
}

bool engineScript::MustHave(int feature) const {
    return basicFeatures[feature] || (OldVersion() && OldVersion()->features[feature]);
}

void engineScript::Delete() {
    lS_->LeaveEngine(ID);
    object().destroy();
}

void engineScript::NameByNumber() {
    engineName = Caption("Engine ") + std::to_string(mS_->engineNummer);
}

void engineScript::InitNewEngine(int room) {
    // The ID comes first: the object's name, by which Job::Find looks it up, is made from it, and
    // EnterRoom writes it into the room's slot.
    ID = FreeID(prefix, 99'999'999, ownFrom);
    object().rename(prefix, ID);
    NameByNumber();
    EnterRoom(room);
    CalculateDevCosts();
}

void engineScript::CalculateDevCosts() {
    devKosten = 0;
    Ref<engineScript> old = OldVersion();
    for (size_t i = 0; i < features.size(); ++i)
        if (features[i] && !(old && old->features[i])) devKosten += mS_->featuresCosts[i];
}

void engineScript::StartDevelopment() {
    constexpr int perFeature = 30, savedIfKept = 20;
    Ref<engineScript> old = OldVersion();
    // A new feature takes 30 points and a kept one 10. With 12 features, 10 of them from the old
    // version, that is 360 - 200 = 160.
    arbeitspunkteMax = perFeature * AmountFeatures() - (old ? savedIfKept * old->AmountFeatures() : 0);
}

void engineScript::Entwicklung(float speed) {
    if (fertig) return; // work that was still on its way: the room may have begun another engine
    // The sum is cut to a whole number: 10 points and a speed of 2.7 make 12.
    arbeitspunkte = int(float(arbeitspunkte) + speed);
    if (arbeitspunkte < arbeitspunkteMax) return;
    fertig = true;
    mS_->Achieve("ACH_ENGINE");
    LeaveRoom();
}

float engineScript::GetFortschritt() const {
    // Until StartDevelopment has set a maximum this is 0, which also avoids a division by zero.
    // The last portion of work can carry it past 100.
    return arbeitspunkteMax < 1 ? 0 : 100.0f * float(arbeitspunkte) / float(arbeitspunkteMax);
}

int64_t engineScript::Refund() const {
    // The division by 100 is in whole numbers: for costs of 2550 at 40 percent, 2550 - 25 * 40 =
    // 1550 comes back. The lower bound keeps progress beyond 100 percent from giving a negative
    // sum.
    return std::max<int64_t>(int64_t(float(devKosten) - float(devKosten / 100) * GetFortschritt()), 0);
}

void engineScript::Describe(JobStatus& status) const {
    status.Show(Picture("Icons/engine"), engineName, GetFortschritt());
}

void engineScript::step(float) {
    if (!eigenproduktion || mS_->menuState != MenuState::none) return;
    if (engineName.empty()) NameByNumber(); // the player has erased it
    if (!fertig && roomID == -1) FindRoom(RoomType::development);
    // Finish sets showGUI, which is also saved, so a finished engine is announced once and not
    // again after loading.
    if (fertig && !showGUI) Finish();
}

void engineScript::Finish() {
    // LeaveRoom has cleared only the room's slot, so roomID still leads to the room that did the
    // work.
    if (!Room()) return object().destroy();
    if (AmountFeatures() == Feature::count && mS_->schwierigkeit >= Difficulty::SCHWER)
        mS_->Achieve("ACH_FULLENGINE");
    showGUI = true;
    mS_->PlaySound("SoundFanfare");
    mS_->AddWorkDoneIcon(roomID, Labelled(Caption("Engine finished"), engineName), Picture("Icons/engine"));
    if (engineErsetzen && alteVersionID != -1) ReplaceOldEngine();
}

void engineScript::ReplaceOldEngine() {
    Ref<engineScript> old = OldVersion();
    if (!old) return;
    lS_->UpdateEngine(old->ID, ID);
    // The old object survives with its ID, so whatever refers to that ID now finds the new values.
    // The update is destroyed last, because everything here is read from it.
    old->engineName = engineName;
    old->devKosten += devKosten;
    old->preis = preis;
    old->lizenzabgaben = lizenzabgaben;
    old->engineVerkaufen = engineVerkaufen;
    old->features = features;
    object().destroy();
}

// ---- In the save file

static const auto saved =
    records<engineScript>()
        .packed("engine_anzahl", "engine_")
        .longs<&engineScript::einnahmen>(1)
        .ints<&engineScript::ID, &engineScript::roomID, Within{&engineScript::genre, -1, Genre::count - 1},
              &engineScript::devKosten, &engineScript::arbeitspunkteMax, &engineScript::arbeitspunkte,
              &engineScript::preis, &engineScript::anzahlLizenz, &engineScript::alteVersionID>(9)
        .bools<&engineScript::imBesitz, &engineScript::eigenproduktion, &engineScript::fertig,
               &engineScript::showGUI, &engineScript::engineVerkaufen, &engineScript::engineErsetzen>(6)
        .floats<&engineScript::lizenzabgaben>(1)
        .texts<&engineScript::engineName>(1)
        .fields<&engineScript::features>()
        .make([](const engineScript& stored) {
            engineScript& engine = FromPrefab<engineScript>();
            engine.object().rename(engineScript::prefix, stored.ID);
            return &engine;
        });
