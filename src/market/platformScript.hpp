#pragma once
#include "engine/draw/picture.hpp"
#include "market/ownConsole.hpp"
#include "rooms/job.hpp"
#include "rooms/roomJobs.hpp"
#include <string>

class logicScript;
class mainScript;
struct ModPlatform;

// A platform that games are made for: a console, handheld or computer of the world market, or one of the
// player's own. Platforms that left the market stay, because old games still name them.
class platformScript : public Job, public OwnConsole {
public:
    static constexpr std::string_view prefix = KindOf(&RoomJobs::consoleID).prefix, tag = "Platform",
                                      tagInWork = KindOf(&RoomJobs::consoleID).tag; // until it is developed
    static constexpr int PC = 17;           // always there and open to everybody
    static constexpr int scarceParts = 100; // dollars more for each own console, as long as parts are scarce

    platformScript();
    // Makes a platform that is found by this ID at once. Own consoles have 501 and more.
    static platformScript& Create(int id);

    std::string platformName;
    Picture pic_sprite;
    Picture picNeu_sprite; // replaces it from the year `jahrNeu` on
    int jahrNeu = 21;

    int jahr = 0, monat = 0, woche = 0; // release
    bool complete = false;              // developed; market platforms always are
    bool removed = false;               // no longer on the market
    bool unendlich = false;             // never grows old

    int maxSize = 4;          // the largest SizeClass of its games
    int devKosten = 10000;    // what a game for it costs more
    int devKitPreis = 250000; // of an own console: what a rival studio pays the player
    bool imBesitz = false;    // the player owns the dev kit
    int stars = 0;            // the studio's experience with it, 0 to 3
    int games = 0;            // released for it by all studios

    int verkauftInsgesamt = 0;               // installed base
    int verkaufteEinheitenOriginal = 100000; // where the installed base is heading
    float marketshare = 50;                  // percent of all installed platforms

    // ---- Every week
    // Sells; `spielstart` makes up for the weeks before the company was founded.
    void UpdateVerkauf(bool spielstart);
    void SetNewPic();
    void GetMarketshare(); // works it out anew, from what all have sold

    // Pictures and age as the history of the world has them. They aren't stored with a company.
    void SetHistory(const ModPlatform& record);
    void Restore(); // after loading

    // ---- Own consoles
    float GetQuality() const; // what its parts are still worth this year
    int GetProduktionskosten() const;
    int AutomaticPrice() const;
    void AddZufallProduktionskosten(int amount);
    int GetMaxSize() const; // by its chip
    void SetSprite();       // by case design and colour
    void Entwicklung(float speed);
    float GetFortschritt() const; // percent

    int64_t Refund() const override;
    void Discard() override;
    bool NeedsWork() const override { return punkte < punkteMax; }
    void Work(int kind, float amount) override;
    void Describe(JobStatus& status) const override;

    void step(float seconds) override;

private:
    void Finish();
    void SellMarketPlatform(bool spielstart);
    void SellOwnConsole();
    float UnitsWanted(); // this week; uses up hype and bonus

    Main<mainScript> mS_;
    Main<logicScript> lS_;
};

// The studio's own, on the market or in development.
std::vector<Ref<platformScript>> OwnConsoles();
