#pragma once
#include "company/places.hpp"
#include "company/state/catalogue.hpp"
#include "company/state/clock.hpp"
#include "company/state/company.hpp"
#include "company/state/dialog.hpp"
#include "company/state/frame.hpp"
#include "company/state/ledger.hpp"
#include "company/state/licences.hpp"
#include "company/state/map.hpp"
#include "company/state/market.hpp"
#include "company/state/options.hpp"
#include "company/state/pictures.hpp"
#include "company/state/prefabs.hpp"
#include "company/state/research.hpp"
#include "company/state/setup.hpp"
#include "company/state/unlocks.hpp"
#include "engine/sound/sounds.hpp"
#include <set>

// The running company and the heart of the game: every other component reads and writes its fields. They are
// grouped by theme in the structs that it is made of. The scene's object "Main" carries exactly one.
class mainScript : public Component,
                   public Clock,
                   public Dialog,
                   public Company,
                   public Ledger,
                   public NewGameSetup,
                   public GameOptions,
                   public Unlocks,
                   public Market,
                   public Research,
                   public Catalogue,
                   public Licences,
                   public Map,
                   public Pictures,
                   public Prefabs,
                   public FrameState {
public:
    static constexpr int place = Place::main;
    static constexpr int startPlace = 1; // it restores the company, so everything else must have started

    // ---- Money
    // Books an amount, always positive, under its category: into the money and into both balances.
    void AddMoney(int category, int64_t amount);
    std::string GetMoney(int64_t amount) const;
    // Says for two seconds that the money is short.
    void Show_NGG();
    void Show_SpielGespeichert();

    // ---- Texts
    std::string GetDatum(int year, int month, int week) const; // "Y1980 M3 W2"
    float Round(float value, int digits) const;
    void SetFontLanguage(); // labels take their texts anew

    // ---- Sounds
    void PlaySound(std::string_view name);
    void PlaySoundDrink();
    void PlaySoundWC();
    void PlaySoundSoundGamePoint();
    void PlaySoundSoundBug();
    void SoundKlick();

    // ---- The interface
    // A widget that wants its tooltip shown says so every frame.
    void Tooltip(std::string_view text);
    // Work that repeats takes no place but that of its room's last notice of such work.
    void AddWorkDoneIcon(int roomID, std::string_view tooltip, const Picture& picture, bool repeats = false);
    Routine CO_CreateAbreissePartikel(int sizeX, int sizeZ, int posX, int posZ);
    // Lets spent money rise from a place in the building, unless the player has switched that off.
    void CreateFlyingMoney(const glm::vec3& place, int amount) const;
    void SetLogoOutside();
    // Lets `background` and `postProcess` act on the scene.
    void SetBackground();
    void SetPostProcess();

    // ---- The weather over the building, in every dialog state
    void UpdateRain(float seconds);
    void UpdateSnow(float seconds);
    void SetConeLight(bool on); // of the lamps that burn while it rains
    void StartWeather();        // a fine day, for a while

    // ---- What was released lately
    void SetNewGenre(int genre, int thema);
    void RemoveLastGenre();
    // The factor on sales for doing the same again.
    float GetGenreAbzug(int genre, int thema) const;

    // ---- Others
    void InitNewGame();
    void Welcome(); // the message that a new company begins with
    // A picture of data/pictures by a name that may carry an ending; none if there is no such file.
    Picture LoadPNG(std::string_view name) const;
    // Remembers for the player that something was achieved; once a scene is enough.
    void Achieve(const std::string& key);
    bool InBuilding() const; // in a studio, not on the title
    // Whether what floats over the building is in view: no dialog covers it, and time runs as the player
    // wants it.
    bool ShowsOverlays() const;

    void made() override;
    void start() override;
    void step(float seconds) override;
    void focusChanged(bool focused) override;

private:
    void HideBadges(float seconds);
    void PlayOnce(std::string_view name, int& channel);
    void UpdateTimer(float seconds);
    void Calendar();
    void UpdateBlur();
    void OnGUI_Update();
    void UpdateAchievements(float seconds);
    void RenderMainInterface();

    Routine StartAfterOneFrame();
    void OpenBuilding();
    void SetMapWallsInArray();
    void CreateDevPointPool();
    void InitLizenzen();
    void RandomPublisherFanbase();
    Ref<Object> CreatePlayer();
    void DrawGenreRules();

    std::set<std::string> achieved_;
    int soundKlick = -1, soundGamePoint = -1, soundBug = -1; // the channel on which each plays
    LoopingSound soundRain;
};
