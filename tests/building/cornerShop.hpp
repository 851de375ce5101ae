#pragma once
#include "building/buildObjectScript.hpp"
#include "building/buildRoomScript.hpp"
#include "building/furnishing.hpp"
#include "player.hpp"
#include "robot/grown.hpp"
#include "saved.hpp"

// A rich company in the corner shop, whose floor can be built on from 4, 4 to 19, 15. Its clock stands still.
struct Building : testing::Test, Player {
    Building() {
        mS->beschleunigterStart = mS->allesFreischalten = true;
        found("Moonbase", "Easy", "2010");
        weeks(1);
        mS->gameSpeedOrg = 0;
        SitThrough(*this);
        wait(0.5f);
    }
    // All that is known of each cell.
    std::vector<int> Grid() {
        std::vector<int> codes;
        Main<floorPlan>()->bounds.each([&](glm::ivec2 cell) {
            const floorPlan::Cell& there = Main<floorPlan>()->at(cell);
            codes.insert(codes.end(),
                         {mS->mapArray.at(cell.x, cell.y), there.walls, there.doors, there.roomID});
        });
        return codes;
    }
    // As far as its door.
    void Resize(const roomScript& room, const Cells& cells) {
        ChooseOption(*this, room, "Resize");
        drag(PlaceOf(cells.low), PlaceOf(cells.high));
        press("JA");
    }
};
