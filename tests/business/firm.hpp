#pragma once
#include "company/fromPrefab.hpp"
#include "market/platformScript.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "saved.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"

// A company of January 1990 with money, an empty building and nothing locked. Each story builds the rooms
// that it needs, and the boss does the work.
struct Firm : testing::Test {
    Firm() {
        mS->allesFreischalten = mS->keinZufall = true;
        player.found("Moonbase", "Normal", "1990");
        player.weeks(1);
        SitThrough(player);
        mS->AddMoney(UmsatzSonstiges, 20'000'000);
        constexpr int tramDepot = 7;
        MoveTo(player, tramDepot);
        SitThrough(player);
        mS->autoRemove = true; // games stay on sale, however badly they sell
    }

    roomScript& Build(int typ) {
        const glm::ivec2 corner(5 + built++ * 10, 5);
        return BuildRoom(player, typ, {corner, corner + glm::ivec2(6, 5)});
    }
    void Staff(const roomScript& room) {
        Carry(player, *world().find<characterScript>(characterScript::player), room);
    }
    // A decent game, released today and sold by the studio itself.
    gameScript& OwnGame(const std::string& name) {
        gameScript& game = FromPrefab<gameScript>();
        game.InitNewGame();
        game.gameName = name;
        game.playerGame = game.fertig = game.warteAufAbschluss = game.veroeffentlicht = game.review = true;
        game.maingenre = game.thema = 0;
        game.platform[0] = platformScript::PC;
        game.wertungGesamt = 75;
        game.produktionskosten = 2;
        game.GameFertigStellen();
        SitThrough(player);
        return game;
    }

    // Everybody works, but the calendar stands: nothing is sold, no month is booked and no deadline passes.
    void WorkUntil(const std::function<bool()>& done) {
        const float pace = std::exchange(mS->spielgeschwindigkeit, 0.f);
        player.playUntil(done, 30);
        mS->spielgeschwindigkeit = pace;
        SitThrough(player);
    }
    void Choose(int typ, const std::string& option, const std::vector<std::string>& presses = {}) {
        ChooseOption(player, RoomOf(typ), option);
        player.pressAll(presses);
    }
    // What has been booked under a category since this was last asked.
    int64_t Booked(int category) {
        return mS->jb[category] - std::exchange(seen[category], mS->jb[category]);
    }
    void ForgetBookings() { seen = mS->jb; }

    Player player;
    Main<mainScript> mS;
    Main<textScript> tS;

private:
    int built = 0;
    Ledger::Balance seen{};
};
