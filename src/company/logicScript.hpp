#pragma once
#include "company/kinds.hpp"
#include "company/places.hpp"
#include "engine/sound/sounds.hpp"
#include <optional>
#include <string>
#include <tuple>
#include <vector>

class characterScript;
class gameScript;
class mainScript;
class objectScript;
class roomScript;
class textScript;
class Widget;

// The controller's helping hand: counts what there is, runs the week and the year, and shares out the
// servers.
//
// Its own work is written in controller/. Another folder writes a method of it only if floors below that
// folder call it, or if it needs a field of this class. All else is a function in a header of its own folder.
class logicScript : public Component {
public:
    static constexpr int place = Place::controller;

    // ---- What there is
    void CountAnew(); // what no save holds, after loading
    // Whether a course could still teach those something who are in this room or would come by themselves. An
    // empty one waits for anybody. One that has `begun` gives a lesson even to those who then leave.
    bool CanLearnIn(const roomScript& room, int trade, bool begun = false) const;
    int64_t HowManyConsoles(const gameScript& game) const; // sold units of its platforms
    void UpdateGamesForPlatforms(); // once a game has come out, or a console that has some already
    void UpdateMarketshares();      // once a platform has come onto the market or left it

    // ---- What happens to games when something is gone that they were made with or for
    void LeaveEngine(int id);
    void UpdateEngine(int id, int update); // whose ID ends
    void LeavePlatform(int id);

    // ---- Texts and history
    std::string GetMoney(int64_t amount) const;
    void AddHistory(std::string_view text);
    void AddJahresbilanz(std::string_view line);

    // ---- Time
    void WochenUpdate(bool spielstart); // true: the first week of a new company, without a rival's release
    void NeuesJahr();
    void CheckBankrott();
    int GetZinsen() const;
    void CalcKonkurrenz();
    // Games on sale by genre and by topic.
    std::vector<int> konkurrenz_Genres = std::vector<int>(Genre::count), konkurrenz_Themen;

    // ---- Advice and complaints
    void GameHinweis();
    void MitarbeiterBeschwerde(); // the staff may name something that the studio lacks
    void FurnitureBought();       // it may be what they were missing

    // ---- Servers
    void RemoveAllAbos();
    float VerteileAbos(int abos); // returns how many found no server

    // ---- New and old companies
    Routine LoadNewGame(int difficulty);
    void LoadOldGame(int slot);

    // ---- Every frame, from the dispatch of dialogs
    void RenderObjectGUI();
    void RenderCharacterStatsGUI();
    void Tooltip(std::string_view text); // no function, for the hint of a widget has this name

    void PutSign(roomScript& room); // over a new room
    Ref<Object>
    ListOnSale(gameScript& game); // in the strip of the studio's games; none where there is no HUD

    void SetWallTransparent(bool show);
    void CharacterEntlassen(); // fires the employee below
    Ref<characterScript> cS_Entlassen_;

private:
    void CountFurniture();
    void PublisherMarketing(gameScript& game);
    void UpdateFans();
    void UpdateLaufendeAuftraege();
    void UpdateLaufendeProduktionsAuftraege();
    void AddGameToPlatform(int id);
    void ListCarried(int carried);

    std::optional<Walk<objectScript>> counted_; // the furniture as CountFurniture() found it
    std::vector<Ref<objectScript>> machines_;   // arcades and presses
    LoopingSound arcades_, presses_;
    uint64_t listed_ = 0; // whom the list of carried employees shows
    // What the tooltip last found its place for: whom it explains, where the pointer was, its own size, and
    // the third of a second.
    std::tuple<Ref<Widget>, glm::vec2, glm::vec2, int> tooltipFor_;

    Main<mainScript> mS_;
    Main<textScript> tS_;
};
