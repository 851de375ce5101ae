/*
 * Starts a sequel or a remaster from a game the studio has already made. Both lists come from
 * Offer(), which is given the test a game must pass and the method of newGameScript that begins
 * the project. They differ further in the hype they promise, and remasters also show how long they
 * have to wait.
 */
#include "games/series.hpp"
#include "company/states/concept.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/newGameScript.hpp"
#include "rooms/roomScript.hpp"

// Which of the studio's games lives on, in a sequel or as a remaster.
class seriesScript : public Family {
public:
    void GUI_NewGame_SelectVorgaenger_Init() {
        Offer(MayHaveSequel, &newGameScript::NewSequel).show([](Row row, const gameScript& game) {
            Show(row, game, SequelHype(game));
        });
    }

    void GUI_NewGame_SelectRemaster_Init() {
        Offer(MayBeRemastered, &newGameScript::NewRemaster).show([](Row row, const gameScript& game) {
            Show(row, game, RemasterHype(game));
            ShowWait(row, WeeksUntilRemaster(game));
        });
    }

private:
    Ranked<gameScript> Offer(bool (*qualifies)(const gameScript&),
                             void (newGameScript::*begin)(roomScript&, const gameScript&)) {
        return MyGames(Page()["List"]).where(qualifies).click([this, begin](const gameScript& game) {
            // The room may be gone by the time of the click. Then there is nowhere to develop the
            // game, and the dialog just closes.
            const Ref<roomScript> room = SelectedRoom();
            // The star is applied before `.*`, so `begin` is called on the newGameScript itself.
            room ? (*Main<newGameScript>().*begin)(*room, game) : Close();
        });
    }

    static void Show(Row row, const gameScript& game, float hype) {
        ShowGame(row, game);
        // The meter takes the hype as gameMenuScripts::GetHype() turns it out, not the raw number.
        ShowMeter(row, "Start", gameMenuScripts::GetHype(hype));
    }
};

using S = seriesScript;
using namespace MenuState;
static const auto known = family<S>()
                              .menu({{sequelMenu}})
                              .list<&S::GUI_NewGame_SelectVorgaenger_Init>({{pickPredecessor, sequelMenu}})
                              .list<&S::GUI_NewGame_SelectRemaster_Init>({{pickRemaster, sequelMenu}});
