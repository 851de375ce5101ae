/*
 * Defines two kinds of work on a game, removing its bugs and writing a report on it, as tasks that
 * override the hooks of GameTask. SetAlphaTest and SetSpielbericht start them in a room. A report
 * marked automatic starts the next one in its room when it completes, through the same LacksReport
 * and SetSpielbericht that other callers use.
 */
#include "development/quality.hpp"
#include "company/numbers.hpp"
#include "games/gameScript.hpp"
#include "games/gameTask.hpp"
#include "rooms/savedTask.hpp"
#include "text/figures.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

// Bug fixing has no goal: while a game is in development, new bugs keep coming.
class aktiveAlphaTestScript : public GameTask {
public:
    aktiveAlphaTestScript() : GameTask(&RoomJobs::alphaID) {}

    Picture Icon() const override { return Picture("Icons/bug"); }
    std::string Remark() const override {
        return Game() ? Labelled(Caption("Bugs"), Amount(int64_t(RoundEven(Game()->pointsBugs)))) : "";
    }
    bool NeedsWork() const override { return Game() && Game()->pointsBugs > 0; }
    void Work(int, float amount) override {
        // The amount is rounded before it counts: 0.6 removes a whole bug, 0.4 and 0.5 remove
        // none.
        Game()->pointsBugs = std::max(Game()->pointsBugs - float(RoundEven(amount)), 0.f);
    }

private:
    bool Done() const override {
        // Having no bugs left isn't enough, as more may come: the game must also be waiting for
        // its completion. A release ends the task whatever is left.
        return Game()->veroeffentlicht || (Game()->warteAufAbschluss && Game()->pointsBugs <= 0);
    }
    Picture DoneIcon() const override { return Picture("Icons/patch"); }
    void Complete() override { Announce(Caption("Bug fixing"), Caption("Bugs"), Title()); }
};

class aktiveSpielberichtScript : public GameTask {
public:
    aktiveSpielberichtScript() : GameTask(&RoomJobs::spielberichtID) {}

    Picture Icon() const override { return Picture("Icons/game_report"); }
    void Work(int, float) override { Entwicklung(1); }

private:
    void Complete() override {
        // Set before the search for the next game, because LacksReport goes by it.
        Game()->hasSpielbericht = true;
        Announce(Caption("Game report"), "", Title());
        if (automatic) AutoSpielbericht();
    }

    void AutoSpielbericht() const {
        // Takes the first game found and passes the automatic mark on, so the chain lasts until no
        // game lacks a report.
        for (const gameScript& game : world().all<gameScript>())
            if (LacksReport(game)) return SetSpielbericht(roomID, game, true);
    }
};

using Test = aktiveAlphaTestScript;
using Report = aktiveSpielberichtScript;
static const auto knownTest = component<Test>();
static const auto knownReport = component<Report>();
static const auto savedTests = taskRecords<Test>("alpha_").fields<&Test::gameID>();
static const auto savedReports = taskRecords<Report>("spielbericht_", "punkte")
                                     .fields<&Report::gameID>()
                                     .fields<&Report::automatic>()
                                     .later();

void SetAlphaTest(int roomID, const gameScript& game) {
    GameTask::Start<Test>(roomID, game.ID);
}

bool MayHaveReport(const gameScript& game) {
    return game.IsMadeHere() && game.veroeffentlicht && !game.bundle && !game.budgetGame;
}

bool LacksReport(const gameScript& game) {
    // Asking for running tasks keeps two rooms from reporting on the same game.
    return MayHaveReport(game) && !game.hasSpielbericht &&
           !GameTask::AnyFor(&RoomJobs::spielberichtID, game.ID);
}

void SetSpielbericht(int roomID, const gameScript& game, bool automatic) {
    Report& task = GameTask::Start<Report>(roomID, game.ID);
    // A game with 12 features takes 60 points.
    task.punkteMax = game.AmountFeatures() * 5;
    task.automatic = automatic;
}
