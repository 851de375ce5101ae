#pragma once
#include "bareStudio.hpp"
#include "company/chance.hpp"
#include "company/monatsScript.hpp"
#include "events/eventScript.hpp"
#include "hud/interfaceScript.hpp"
#include "market/npcScript.hpp"
#include "market/publisherScript.hpp"
#include <gtest/gtest.h>
#include <memory>

// The real market, with its rivals and publishers, in January 1989. Time passes only when a test says so.
struct MarketStage : testing::Test {
    MarketStage() { open(); }

    // Another company, as after loading.
    void open() {
        studio.reset();
        studio = std::make_unique<BareStudio>();
        studio->SetDate(1989, 1);
        CreateNPCs();
        world().startWaiting();
        mS->menuState = MenuState::none;
        Main<interfaceScript>()->enable(false); // nobody sees or presses anything
    }

    std::unique_ptr<BareStudio> studio;
    Main<mainScript> mS;
    Main<logicScript> lS;
    Main<monatsScript> monS;
    Main<textScript> tS;
};

// How many there are.
template <class T> int Count() {
    return int(world().all<T>().size());
}
