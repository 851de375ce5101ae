/*
 * Fills two pages about a game in development: a progress report, and a notice that one of its
 * figures has just gone up or down. Both read what the game already holds, and the typed name is
 * the one thing written back. The notice uses randomTyp to find the figure and its direction in
 * developmentEvents, and derives picture, sign and mood from them.
 */
#include "company/numbers.hpp"
#include "company/states/release.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "games/developmentEvents.hpp"

// How a game in development stands, and what has just happened to it.
class projectScript : public AboutGame {
public:
    void GUI_Entwicklungsbericht_Init() {
        const gameScript& game = Game();
        const Page page;
        ShowCard();
        ShowWork(game);
        ShowMeter(page, "Progress", game.GetFortschritt());
        page["Typed"].text(game.gameName);
        page["Typed"].interactable(!game.remaster);
        page["Costs"].text(Dollars(game.devKosten));
        // A finished game shows dashes, and aktFeature isn't used as an index then.
        page["Feature"].text(game.fertig ? "---" : tS_->features[game.aktFeature]);
    }

    void GUI_Entwicklungsbericht(Word word) {
        Game().gameName = Page()["Typed"].text();
        if (word == "JA") Close();
    }

    void GUI_Event_Init() {
        using G = gameScript;
        // Each figure that developmentEvents can name needs an entry here, because the search
        // below counts on finding one.
        static constexpr std::pair<float G::*, const char*> icons[] = {
            {&G::pointsGameplay, "Icons/gameplay"}, {&G::pointsGrafik, "Icons/graphics"},
            {&G::pointsSound, "Icons/sound"},       {&G::pointsTechnik, "Icons/technique"},
            {&G::pointsBugs, "Icons/bug"},          {&G::marketing, "Icons/hype"}};
        const G& game = Game();
        const auto [figure, rose] = developmentEvents[game.randomTyp];
        const char* icon =
            std::ranges::find(icons, figure, &std::pair<float G::*, const char*>::first)->second;
        const float percent = gameMenuScripts::GetHype(float(game.randomAmount));
        // Marketing shows the rounded result of GetHype, while the other figures show randomAmount
        // as it is.
        const int amount = figure == &G::marketing ? int(RoundEven(percent)) : game.randomAmount;
        const Page page;
        page["Name"].text(game.gameName);
        page["Text"].text(tS_->gameEvents[game.randomTyp]);
        page["Picture"].picture(Picture(icon));
        page["Amount"].text((rose ? "+" : "-") + Amount(amount));
        // Bugs turn the meaning round: more gameplay points give true, more bugs give false, and
        // fewer bugs give true.
        ShowMood(page["Amount"], rose != (figure == &G::pointsBugs));
    }

    void GUI_Event(Word word) {
        if (word == "JA") Close();
    }
};

using S = projectScript;
static const auto known = family<S>()
                              .dialog<&S::GUI_Entwicklungsbericht, &S::GUI_Entwicklungsbericht_Init>(
                                  {{MenuState::developmentReport}})
                              .dialog<&S::GUI_Event, &S::GUI_Event_Init>({{MenuState::developmentEvent}});
