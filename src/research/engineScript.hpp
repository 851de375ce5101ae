#pragma once
#include "company/kinds.hpp"
#include "rooms/job.hpp"
#include "rooms/roomJobs.hpp"
#include <array>
#include <string>

class logicScript;
class mainScript;
class textScript;

// A game engine: it decides which features a game can have. ID 0 is the basic engine that everybody starts
// with, 1 to 99 are engines of other studios, and from 100 on the player's own, which are developed in a room
// and can be updated later.
class engineScript : public Job {
public:
    static constexpr std::string_view tag = KindOf(&RoomJobs::engineID).tag,
                                      prefix = KindOf(&RoomJobs::engineID).prefix;
    static constexpr size_t prefab = 1;
    static constexpr int ownFrom = 100;

    engineScript();

    std::string engineName;
    int genre = Genre::none; // the genre that it suits

    using Features = std::array<bool, Feature::count>;
    static constexpr Features basicFeatures = [] {
        Features some{};
        some[Feature::basicGrafik] = some[Feature::basicSound] = true;
        return some;
    }();
    Features features = basicFeatures; // what games made with it can have
    int AmountFeatures() const;
    int LackedFeatures() const; // that the studio has researched

    bool imBesitz = false;        // the player may use it
    bool eigenproduktion = false; // the player made it
    bool engineVerkaufen = false; // an own engine that other studios may license

    int preis = 0;           // paid once
    float lizenzabgaben = 0; // percent of a game's income, paid to the maker
    int64_t einnahmen = 0;   // earned with licences
    int anzahlLizenz = 0;    // licences sold

    // ---- Engines of other studios
    int jahr = 0, monat = 0; // when it came onto the market
    // Gives it the features that the world knew on its date.
    void SetzeFeaturesFuerFremdEngine();

    // ---- Development of an own engine
    bool fertig = false;
    bool showGUI = false; // its completion has been announced
    int devKosten = 0;    // an updated engine holds the sum of its versions
    int arbeitspunkteMax = 0, arbeitspunkte = 0;
    int alteVersionID = -1;      // an update: the engine that it updates
    bool engineErsetzen = false; // an update: takes the old version's place when finished

    // A new own engine for this room to develop: from scratch, or as an update of an old one.
    static engineScript& Create(int roomID, const engineScript* old);
    bool MustHave(int feature) const; // the basics, and all that its old version has
    void Delete();                    // its games fall back on the basic engine

    void InitNewEngine(int roomID); // turns a fresh copy into an own engine of this room
    void NameByNumber();
    void CalculateDevCosts();
    void StartDevelopment();
    void Entwicklung(float speed);
    float GetFortschritt() const; // percent
    void ReplaceOldEngine();

    int64_t Refund() const override;
    bool NeedsWork() const override { return !fertig; }
    void Work(int, float amount) override { Entwicklung(amount); }
    void Describe(JobStatus& status) const override;

    void start() override;
    void step(float seconds) override;

private:
    Ref<engineScript> OldVersion() const;
    void Finish();

    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<logicScript> lS_;
};
