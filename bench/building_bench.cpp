#include "allocations.hpp"
#include "building/objectScript.hpp"
#include "engine/ui/label.hpp"
#include "engine/view/modelView.hpp"
#include "engine/view/solid.hpp"
#include "games/gameScript.hpp"
#include "interface/menuScript.hpp"
#include "robot/robotPlayer.hpp"
#include "staff/characterScript.hpp"
#include <benchmark/benchmark.h>

namespace {

// A company after many years, in the largest building: 9,600 floor tiles, 2,000 pieces of furniture of three
// objects each, 200 people, 250 closed dialogs and 5,000 games, of which 200 are on sale.
struct FullBuilding : RobotPlayer {
    FullBuilding() {
        found("Bench");
        for (int i = 0; i < 9600; ++i)
            add("ground", "Floor1", i % 98 + 1, i / 98 + 1).retag("Ground");
        for (int i = 0; i < 2000; ++i)
            addFurniture(i);
        for (int i = 0; i < 200; ++i)
            addPerson(i);
        for (int i = 0; i < 250; ++i)
            addDialog();
        for (int i = 0; i < 5000; ++i)
            addGame(i % 25 == 0);
        wait(0.2f);
    }

private:
    Object& add(const std::string& name, const std::string& model, int x, int z) {
        Object& object = world.make(name);
        object.place({x, 0, z});
        object.add<Solid>();
        object.add<ModelView>().show(model);
        return object;
    }
    void addFurniture(int number) {
        const std::string model = "Object" + std::to_string(number % 121 + 1);
        Object& piece =
            add("OBJECT_" + std::to_string(number), model, number % 49 * 2 + 1, number / 49 * 2 + 1);
        piece.retag("Object");
        piece.add<objectScript>().ID = number;
        for (const char* part : {"GFX", "faceArrow"})
            world.make(part, &piece);
    }
    void addPerson(int number) {
        Object& person =
            add("person", "Man" + std::to_string(number % 4 + 1), number % 20 * 4 + 1, number / 20 * 8 + 1);
        person.retag("Character");
        person.add<characterScript>().ID = number + 2;
        person.get<ModelView>()->play(number % 2 ? "Walk" : "Sit");
    }
    void addDialog() {
        Widget& panel = world.make("dialog", world.find("CanvasUI").get()).add<Widget>();
        panel.flow = Flow::Column;
        panel.object().add<menuScript>().states = {MenuState::starting};
        for (int i = 0; i < 30; ++i)
            world.make("text", &panel.object()).add<Label>().write("text");
    }
    void addGame(bool onSale) {
        gameScript& game = *mS->prefabs[gameScript::prefab].make().get<gameScript>();
        game.InitNewGame();
        game.fertig = game.veroeffentlicht = game.review = true;
        game.verkaufEnde = !onSale;
    }
};

// All of a frame but the drawing, while the calendar stands still and while it runs.
void frameInFullBuilding(benchmark::State& state) {
    FullBuilding building;
    if (!building.mS->InBuilding()) return state.SkipWithError("no company was founded");
    building.mS->gameSpeedOrg = int(state.range(0));
    long allocating = 0; // frames: the figures on the screen are written anew now and then
    for (auto _ : state) {
        const long before = allocations();
        building.frame();
        allocating += allocations() != before;
    }
    state.counters["allocating"] = double(allocating) / double(state.iterations());
}
BENCHMARK(frameInFullBuilding)->ArgName("speed")->Arg(0)->Arg(1)->Unit(benchmark::kMicrosecond);

} // namespace
