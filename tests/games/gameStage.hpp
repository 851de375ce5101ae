#pragma once
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/screen.hpp"
#include "games/f2pScript.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameScript.hpp"
#include "games/newGameScript.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "market/publisherScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/loadTextFiles.hpp"
#include "text/textScript.hpp"
#include <gtest/gtest.h>

// A company in October 1989 on a market that takes a game as it is: everybody has the one platform, every
// slider belongs in the middle, nothing is in fashion, and no other game is on sale.
struct GameStage : testing::Test {
    GameStage() {
        company.jahr = 10;
        company.monat = 10;
        company.money = 0;
        company.stars_Themen.resize(100);
        company.devKostenTyp = {1000, 0, 0};
        company.languageCosts = 5000;
        company.devKostenSize = {2000, 4000};
        company.featuresCosts.assign(Feature::count, 100);
        company.forschungsPoints_Features.assign(Feature::count, 20);
        rules.genres.assign(Genre::count, {{0.25f, 0.25f, 0.25f, 0.25f}, {5, 5, 5, 5, 5}, {1}, {1, 3}, {2}});
        rules.featurePoints.assign(Feature::count, {1, 2, 3, 4});
        logic.konkurrenz_Genres[0] = 1;
        logic.konkurrenz_Themen = {1};
        main.add<gameMenuScripts>();
        main.add<newGameScript>().mmoAddonDevCosts = {1, 2, 3, 4, 5, 6};
        platform.marketshare = 95;
        platform.verkauftInsgesamt = platform.verkaufteEinheitenOriginal = 400000000;
    }

    // An object of the world with its name and tag.
    template <class T> T& add(int id) {
        Object& object = world.make(std::string(T::prefix) + std::to_string(id));
        object.retag(T::tag);
        T& made = object.add<T>();
        made.ID = id;
        return made;
    }
    // A decent game that lacks nothing, about an airport and alchemy.
    gameScript& game(int id = 1) {
        gameScript& made = add<gameScript>(id);
        made.playerGame = true;
        made.platform[0] = platform.ID;
        made.maingenre = Genre::geschick;
        made.thema = 0;
        made.subthema = 1;
        made.zielgruppe = TargetGroup::child;
        made.sprache.fill(true);
        for (auto* done : {&made.impGameplay, &made.impSound, &made.impGrafik, &made.impMotionCapture})
            done->fill(true);
        return made;
    }

    Screen screen;
    World world;
    Object& main = world.make("Main");
    textScript& texts = main.add<textScript>();
    loadTextFiles& names = main.add<loadTextFiles>();
    mainScript& company = main.add<mainScript>();
    logicScript& logic = main.add<logicScript>();
    gameRules& rules = main.add<gameRules>();
    f2pScript& f2p = main.add<f2pScript>();
    platformScript& platform = add<platformScript>(platformScript::PC);
};
