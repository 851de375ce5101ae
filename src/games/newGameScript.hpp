#pragma once
#include "engine/scene/world.hpp"
#include "games/gameRules.hpp"
#include "games/state/concept.hpp"
#include <string>
#include <vector>

class auftragsspielScript;
class gameScript;
class mainScript;
class roomScript;
class textScript;

// The game that the player is designing, and what the wizard's pages and pickers share about it.
class newGameScript : public Component {
public:
    // ---- Ways in. Each gives the room a new project and opens the wizard's first page.
    void NewGame(roomScript& room);
    void NewSequel(roomScript& room, const gameScript& predecessor);
    void NewRemaster(roomScript& room, const gameScript& original);
    void NewContractGame(roomScript& room, auftragsspielScript& offer);
    void SetMMOAddon(roomScript& room, const gameScript& game); // has two pages of its own
    // Opens the dialog in which a game in development gets other platforms.
    void ChangePlatforms(gameScript& game);

    // Makes a project for this room, which becomes `gS_`, and gives its ID. It is dropped again if the
    // dialogs close before its development has started.
    int CreateGame(int roomID);

    // ---- Ways out
    void StartProject(); // pays for it, and the room's staff set to work
    void DropProject();  // gives up what isn't paid for: a whole concept, or a change of platforms

    // ---- Designing
    // Move the wizard's sliders: to where they stood for that game, or with a report's advice for the focus.
    void CopyKonzept(const gameScript& gameKonzept);
    void CopySpielbericht(const gameScript& oldGS_, const Qualities& advice);
    static constexpr int remasterSuffixes = 4;
    std::string RemasterSuffix(int suffix) const;
    void SetRemasterName(int suffix);
    void RemovePlattformCheckSize(); // takes out the platforms that the game has become too big for
    bool IsEngineReadyForMMO(int engineID) const;
    bool IsGameReadyForMMO(const gameScript& game) const;

    // ---- Changing platforms
    bool IsPlatformNew(size_t slot) const;
    bool MayChangePlatform(size_t slot) const; // it was empty, or its platform has left the market
    int PlatformChangeCosts() const;
    void PayPlatformChange();

    void step(float seconds) override;

    Ref<gameScript> gS_;                            // the project
    Ref<auftragsspielScript> selectedAuftragsspiel; // stays on offer until the development starts

    // Where the wizard's sliders stand. The next project finds them as the last one left them.
    std::array<float, ConceptSlider::count> sliders{5, 5, 5, 5, 5};
    std::array<int, 4> weights{5, 5, 5, 5}; // in the order of `focusWeights`

    int newGamePlatformBuffer = 0;     // the slot that the platform picker fills
    std::array<int, 4> platform_buf{}; // the project's platforms before the change

    std::string remasterGameName; // the name and the size of the game that is remastered
    int remasterGameSize = 0;
    int remasterGameNameID = 0; // the suffix that the remaster's name has

    std::vector<int> mmoAddonDevCosts; // of each part of an add-on for a subscription game

private:
    gameScript& OpenWizard(roomScript& room);
    void TakeOver(const gameScript& old);

    bool changingPlatforms_ = false;
    Main<mainScript> mS_;
    Main<textScript> tS_;
};

// What the staff can care for, and how many points there are to give out among them, of 5 % each.
inline constexpr std::array focusWeights = {&GameConcept::gewichtung_grafik, &GameConcept::gewichtung_sound,
                                            &GameConcept::gewichtung_technik,
                                            &GameConcept::gewichtung_gameplay};
inline constexpr int focusPoints = 20;
int FocusUsed(const std::array<int, 4>& weights);
// Takes away what is too much, from the first weight first.
void CapFocus(std::array<int, 4>& weights);
