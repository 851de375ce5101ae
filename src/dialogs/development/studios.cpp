/*
 * Lets the player choose an unreleased game and pay for improvements to it, with the same two
 * dialogs for each of four studios. Which studio is meant follows from the open dialog alone. The
 * fill picks a default game unless the player comes back from the list, then trims the ticks to
 * what the game can take; the handler prices the ticks, takes the payment and starts the work.
 * Both dialogs share the chosen game, so a new choice in the list is followed by another trimming.
 */
#include "development/studios.hpp"
#include "company/states/development.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"

using namespace MenuState;

// The two dialogs of each Studio.
static constexpr struct {
    // The order has to be that of `studios`: studio() uses a position here as an index there, and
    // the handler goes the other way with Number().
    int choice, games;
} states[] = {{gameplayStudio, gameplayStudioGames},
              {soundStudio, soundStudioGames},
              {graphicsStudio, graphicsStudioGames},
              {motionStudio, motionStudioGames}};

// Which improvements a game gets. They are paid at once, and done one after the other.
class improvementScript : public Family {
public:
    void GUI_Verbessern_Init() {
        // Redraw() sets the returned flag before it fills again. Without this test, each click on
        // a tick would reset the game and the ticks.
        if (!Returned()) AutoSelect();
        KeepPossibleTicks();
        const Page page;
        page["Title"].text(Caption(studio().name));
        page["ALLES"].show(!studio().ladders);
        for (int ladder = 0; ladder < ladders; ++ladder) {
            Widget& clear = page["NOTHING" + std::to_string(ladder)];
            clear.show(studio().ladders);
            clear.interactable(check[ladder] || check[ladder + ladders] || check[ladder + 2 * ladders]);
        }
        ShowChosenGame(page["GAME"], selectedGame);
        // Each ladder has a row of its own.
        Ranked(page["List"], studio().ladders ? std::vector{0, 2, 4, 1, 3, 5} : Numbers(Studio::slots))
            .click([this](int slot) { Tick(slot); })
            .show([this](Row row, int slot) { ShowImprovement(row, slot); });
    }

    void GUI_Verbessern(Word word) {
        Page()["Costs"].text(Dollars(CheckKosten()));
        Page()["JA"].interactable(CheckKosten() > 0);
        if (word == "GAME") Open(states[studio().Number()].games);
        if (word == "ALLES")
            AllOrNone(check, [this](bool on) {
                check.fill(on);
                // AllOrNone compares the ticks before and after. Were impossible ones left in, the
                // two would differ at each press and the button could never clear.
                KeepPossibleTicks();
            });
        if (const int ladder = word.numberAfter("NOTHING"); ladder >= 0) {
            ClearLadder(ladder);
            Redraw();
        }
        // Ticks survive the trimming only with a chosen game, and the button needs a cost above
        // zero, so selectedGame is set here.
        if (word == "JA" && CanPay(CheckKosten())) {
            selectedGame->PayWork(CheckKosten());
            studio().Start(mS_->selectedRoomID, *selectedGame, check);
            Close();
        }
        Leave(word);
    }

    void GUI_Verbessern_SelectGame_Init() {
        MyGames(Page()["List"])
            .where(Unreleased)
            .by(ByName)
            .click([this](gameScript& game) {
                selectedGame = game;
                Back();
            })
            .show([&studio = studio()](Row row, const gameScript& game) {
                ShowGame(row, game);
                ShowImprovements(row["Improvements"], studio, game);
            });
    }

private:
    static constexpr int ladders = 2; // and so the distance from a step to the next one of its ladder

    static bool Unreleased(const gameScript& game) { return game.playerGame && !game.veroeffentlicht; }

    const Studio& studio() const {
        // One of the eight dialogs has to be open, or the search ends at index 4, past the last
        // entry.
        const auto isOpen = [this](auto one) { return In(one.choice) || In(one.games); };
        return studios[std::ranges::find_if(states, isOpen) - states];
    }

    void AutoSelect() {
        check = {};
        selectedGame = FirstGame(Unreleased);
    }

    bool Done(int slot) const { return selectedGame && (*selectedGame.*studio().done)[slot]; }

    // What stands in its way, for the player to read.
    std::string Obstacle(int slot) const {
        if (Done(slot)) return Caption("Finished");
        if (!studio().Researched(slot)) return Caption("Not researched");
        if (!selectedGame) return "";
        if (studio().InWork(*selectedGame, slot)) return Caption("In progress");
        return studio().Suits(*selectedGame, slot) ? "" : Caption("The game lacks the feature");
    }

    // Tests the game itself, because Obstacle() also returns an empty text when none is chosen.
    bool Possible(int slot) const { return selectedGame && Obstacle(slot).empty(); }

    // A step of a ladder takes those below along. Nobody pays for a tick that was meant for another game.
    void KeepPossibleTicks() {
        // Goes from the top down and hands a tick on before testing it. On a ladder with slot 0
        // finished, a tick at 4 spreads to 2 and then to 0, where it is dropped, so 2 and 4 are
        // paid.
        for (int slot = Studio::slots - 1; slot >= 0; --slot) {
            if (studio().ladders && slot >= ladders) check[slot - ladders] |= check[slot];
            check[slot] &= Possible(slot);
        }
    }

    void ShowImprovement(Row row, int slot) const {
        // Finished improvements look ticked but have no tick in `check`, so they add nothing to
        // the cost.
        ShowOption(row, studio().Icon(slot), studio().Name(slot), check[slot] || Done(slot));
        row["Price"].text(Dollars(studio().Price(slot)));
        row["Obstacle"].text(Obstacle(slot));
        Lock(*row, !studio().Researched(slot));
        row->interactable(Possible(slot));

        std::string needs;
        for (int feature : studio().Needs(slot))
            needs += "\n• " + tS_->features[feature];
        row->tooltip(needs.empty() ? "" : Caption("The game needs one of these features:") + needs);
    }

    void ClearLadder(int ladder) {
        for (int slot = ladder; slot < Studio::slots; slot += ladders)
            check[slot] = false;
    }

    // On a ladder the clicked step becomes the new top: with 0, 2 and 4 ticked, a click on 2
    // clears all three and ticks 2, and the refill adds 0 again. Without ladders the tick is
    // simply toggled.
    void Tick(int slot) {
        if (studio().ladders) ClearLadder(slot % ladders);
        check[slot] = !check[slot];
        Redraw();
    }

    int CheckKosten() const {
        int sum = 0;
        for (int slot = 0; slot < Studio::slots; ++slot)
            if (check[slot]) sum += studio().Price(slot);
        return sum;
    }

    Ref<gameScript> selectedGame;
    Studio::Slots check{}; // the ticks
};

using S = improvementScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_Verbessern, &S::GUI_Verbessern_Init>(
            {{gameplayStudio}, {soundStudio}, {graphicsStudio}, {motionStudio}})
        .list<&S::GUI_Verbessern_SelectGame_Init>({{gameplayStudioGames, gameplayStudio},
                                                   {soundStudioGames, soundStudio},
                                                   {graphicsStudioGames, graphicsStudio},
                                                   {motionStudioGames, motionStudio}});
