#pragma once
#include "controller/chance.hpp"
#include "controller/monatsScript.hpp"
#include "interface/interfaceScript.hpp"
#include "market/eventScript.hpp"
#include "market/publisherScript.hpp"
#include "studio.hpp"
#include <gtest/gtest.h>
#include <memory>

// The real market, with its rivals and publishers, in January 1989. Time passes only when a test says so.
struct MarketStage : testing::Test {
    MarketStage() { open(); }

    // Another company, as after loading.
    void open() {
        studio.reset();
        studio = std::make_unique<Studio>();
        studio->SetDate(1989, 1);
        lS->CreateNPCs();
        world().startWaiting();
        lS->CreateArrays();
        mS->menuState = MenuState::none;
        Main<interfaceScript>()->enable(false); // nobody sees or presses anything
    }

    // A week of the calendar, without a picture. Whatever opens in it is closed.
    void PassWeek() {
        mS->menuState = MenuState::none;
        lS->CreateArrays();
        Main<eventScript>()->Events();
        ++mS->woche;
        lS->WochenUpdate(false);
        if (mS->woche == 5) {
            mS->woche = 1;
            ++mS->monat;
            monS->MonatsUpdate();
        }
        if (mS->monat == 13) {
            lS->NeuesJahr();
            mS->monat = 1;
            ++mS->jahr;
        }
        mS->menuState = MenuState::none;
        world().frame(0.02f);
    }

    std::unique_ptr<Studio> studio;
    Main<mainScript> mS;
    Main<logicScript> lS;
    Main<monatsScript> monS;
    Main<textScript> tS;
};

// How many objects bear a tag.
inline int Count(const Name& tag) {
    return int(world().tagged(tag).size());
}
