#pragma once
#include "games/gameRules.hpp"
#include "games/state/books.hpp"
#include "games/state/concept.hpp"
#include "games/state/contract.hpp"
#include "games/state/development.hpp"
#include "games/state/identity.hpp"
#include "games/state/online.hpp"
#include "games/state/review.hpp"
#include "games/state/sales.hpp"
#include "rooms/job.hpp"
#include "rooms/roomJobs.hpp"
#include <string>

class Picture;
class engineScript;
class f2pScript;
class gameMenuScripts;
class loadTextFiles;
class logicScript;
class mainScript;
class newGameScript;
class textScript;

// A game, from its concept to the end of its sales and after: the player's own, a rival's, one made to order,
// an add-on, a new edition or a bundle. The fields are grouped by theme in the structs that the class is made
// of.
class gameScript : public Job,
                   public GameIdentity,
                   public GameConcept,
                   public GameDevelopment,
                   public GameReview,
                   public GameSales,
                   public GameOnline,
                   public GameBooks,
                   public GameContract {
public:
    static constexpr std::string_view tag = KindOf(&RoomJobs::workID).tag,
                                      prefix = KindOf(&RoomJobs::workID).prefix;
    static constexpr size_t prefab = 0; // its template among mainScript::prefabs

    gameScript();

    // ---- Owner
    Owner Whose() const;
    bool IsOwn() const;      // the player's, whichever of his studios has made it
    bool IsMadeHere() const; // in the player's rooms, for himself or to order
    // Another studio has finished it and looks for somebody to publish it. The player can take it until that
    // studio releases it alone.
    bool SeeksPublisher() const;

    // ---- Concept
    void InitNewGame();            // gives a new game its ID, its name and the features of its engine
    void SetFeature(int feature);  // puts out those that it can't stand beside
    void KillFeature(int feature); // unless the game can't do without
    bool MustHave(int feature) const;
    void ResetAllFeatures();
    void ActivateAllFeatures(); // all that the engine has
    int AmountFeatures() const;
    int GetSprachen() const;
    void CalculateDevCosts();

    // ---- Development
    void StartDevelopment();
    void Entwicklung(float speed); // a stretch of work by one employee
    int GetFortschritt() const;    // in percent
    int SetNextFeature();          // none left: the game is finished
    void GameFertigStellen();
    bool CheckBugfixing() const; // somebody is removing its bugs
    void PayWork(int64_t price); // more work on it, which adds to what it has cost
    void RandomEvent();

    int64_t Refund() const override;
    bool NeedsWork() const override { return !fertig; }
    void Work(int kind, float amount) override;
    Ref<gameScript> Game() const override;
    bool WaitsForRelease() const override { return fertig && !veroeffentlicht; }
    void Describe(JobStatus& status) const override;

    // ---- Review
    void CalcReview();        // once; later calls change nothing
    float ConceptGap() const; // the steps by which its sliders miss what the genre wants; each costs a point
    bool HasOddTopic() const; // one that doesn't suit its genre
    bool LacksPolish() const; // the studios have made less than half of what its critics expected
    void CheckXP();           // what the studio learns from the release
    std::string GetBewertungstext(Aspect aspect) const; // a sentence; empty if there are no bugs to mention

    // ---- Rules of genres, as the press and the reports know them
    Qualities GetPrioritaet(int genre) const;        // what the press looks at
    int GetEinstellung(int slider, int genre) const; // where a ConceptSlider should stand
    bool GetGenreKombination(int main, int sub) const;
    bool GetZielgruppe(int genre, int group) const;

    // ---- Sales
    void UpdateVerkauf(); // one week
    void UpdateAuftragsspiel();

    int PriceByAge() const;                  // the automatic price
    int GetWIV() const;                      // its age on the market in weeks, as buyers feel it
    int GetMMOAddonVerkauf(int ownID) const; // copies of that game's add-ons in the last week
    int AddonSales() const;                  // the same for this game, as far as they bring it players
    int64_t GetGewinn() const;
    int64_t DevelopmentPaid() const; // by the player
    bool EinePlatformBereitsAufMarkt() const;

    // ---- On the screen
    void CreatePanelItem(); // its row in the list of games on sale
    void DestroyMyPanelItem();
    const Picture& GetScreenshot() const;
    int AmountFanbriefe() const;

    void start() override;
    void step(float seconds) override;

    Ref<engineScript> myES_;
    Ref<gameScript> myMMO; // the game that this add-on extends
    Ref<Object> myPanel_;
    bool panelItemCreated = false;

private:
    // ---- A frame. The steps that may open a dialog say whether they did.
    bool AnnounceFinished();
    bool TellNews();
    void LeaveWithMMO();
    void EndSales();
    void TakeOffMarket();
    void ShowSales(float seconds); // lets the figures on the screen run after the real ones
    void OpenAbout(int state);

    // ---- A week on the market
    bool MonthCloses() const;
    void TireBuyers();
    int Deliver(int wanted); // as far as there are copies
    void UpdateAbos(int sold);
    int UpdateF2P(int sold);
    int64_t BuyInGame();
    void PayServers(int players);
    void PayStudio(int sold, int64_t inApp);
    void PayPlayer(int sold, int64_t inApp);
    float EngineShare() const;
    void UpdateFans(int sold);
    void LiftPlatforms(int sold);

    void AchieveWithReview() const;
    void AchieveWithSales() const;

    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<logicScript> lS_;
    Main<loadTextFiles> ltS_;
    Main<newGameScript> ngS_;
    Main<gameMenuScripts> gmS_;
    Main<f2pScript> f2pS_;
    Main<gameRules> rules_;
};
