#include "development/studios.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"

using enum MenuState::Named;

// The two dialogs of each Studio.
static constexpr struct {
    int choice, games;
} states[] = {{gameplayStudio, gameplayStudioGames},
              {soundStudio, soundStudioGames},
              {graphicsStudio, graphicsStudioGames},
              {motionStudio, motionStudioGames}};

// Which improvements a game gets. They are paid at once, and done one after the other.
class improvementScript : public Family {
public:
    void GUI_Verbessern_Init() {
        if (!Returned()) AutoSelect();
        Page()["Title"].text(tS_->text[studio().line]);
        Page()["ALLES"].show(!studio().ladders);
        ShowChosenGame(Page()["GAME"], selectedGame);
        for (int slot = 0; slot < Studio::slots; ++slot) // what was ticked for another game
            check[slot] = check[slot] && Obstacle(slot).empty() && Supported(slot);
        Ranked(Page()["List"], studio().ladders ? std::vector{0, 2, 4, 1, 3, 5} : Numbers(Studio::slots))
            .click([this](int slot) { Tick(slot); })
            .show([this](Row row, int slot) {
                const std::string obstacle = Obstacle(slot);
                ShowOption(row, studio().Icon(slot), studio().Name(slot), check[slot]);
                row["Price"].text(obstacle.empty() || !selectedGame ? Dollars(studio().Price(slot))
                                                                    : obstacle);
                Lock(*row, !studio().Researched(slot));
                row->interactable(obstacle.empty());
            });
    }

    void GUI_Verbessern(Word word) {
        Page()["Costs"].text(Dollars(CheckKosten()));
        Page()["JA"].interactable(CheckKosten() > 0);
        if (word == "GAME") Open(states[studio().Number()].games);
        if (word == "ALLES") {
            alles = !alles;
            for (int slot = 0; slot < Studio::slots; ++slot)
                check[slot] = alles;
            Redraw();
        }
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
                for (int slot = 0; slot < Studio::slots; ++slot) {
                    row[Numbered("Step", slot)].picture(studio.Icon(slot));
                    Fade(row[Numbered("Step", slot)], !(game.*studio.done)[slot]);
                }
            });
    }

private:
    static bool Unreleased(const gameScript& game) { return game.playerGame && !game.veroeffentlicht; }

    const Studio& studio() const {
        return studios[std::ranges::find_if(states,
                                            [this](auto one) { return In(one.choice) || In(one.games); }) -
                       states];
    }

    void AutoSelect() {
        check = {};
        alles = false;
        selectedGame = FirstGame(Unreleased);
    }

    // Why it can't be ticked; empty if it can.
    std::string Obstacle(int slot) const {
        if (!selectedGame) return tS_->text[203];
        if ((*selectedGame.*studio().done)[slot]) return tS_->text[84];
        if (studio().InWork(*selectedGame, slot)) return Caption("In work");
        if (!studio().Researched(slot)) return Caption("Not researched");
        if (!studio().Suits(*selectedGame, slot)) return Caption("The game lacks the feature");
        return studio().ladders && slot >= 2 && !studio().Researched(slot - 2) ? Caption("Not researched")
                                                                               : "";
    }

    // On a ladder, the step below is done or ticked.
    bool Supported(int slot) const {
        return !studio().ladders || slot < 2 || check[slot - 2] || (*selectedGame.*studio().done)[slot - 2];
    }

    // A step of a ladder takes those below along. A second click on the highest clears the ladder.
    void Tick(int slot) {
        const bool highest = check[slot] && (slot + 2 >= Studio::slots || !check[slot + 2]);
        if (!studio().ladders) check[slot] = !check[slot];
        for (int step = slot % 2; studio().ladders && step < Studio::slots; step += 2)
            check[step] = step <= slot && !highest;
        Redraw();
    }

    int CheckKosten() const {
        int sum = 0;
        for (int slot = 0; slot < Studio::slots; ++slot)
            if (check[slot]) sum += studio().Price(slot);
        return sum;
    }

    Ref<gameScript> selectedGame;
    Studio::Slots check{};
    bool alles = false;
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
