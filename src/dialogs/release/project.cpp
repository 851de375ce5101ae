#include "company/numbers.hpp"
#include "dialogs/release/aboutGame.hpp"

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
        page["Feature"].text(game.fertig ? "---" : tS_->features[game.aktFeature]);
    }

    void GUI_Entwicklungsbericht(Word word) {
        Game().gameName = Page()["Typed"].text();
        if (word == "JA") Close();
    }

    void GUI_Event_Init() {
        static constexpr struct {
            int icon;
            bool up, good;
        } events[DevelopmentEvent::count] = {{48, true, false},  {44, false, false}, {45, false, false},
                                             {54, false, false}, {43, false, false}, {48, false, true},
                                             {44, true, true},   {45, true, true},   {54, true, true},
                                             {43, true, true},   {16, true, true},   {16, false, false}};
        const gameScript& game = Game();
        const auto [icon, up, good] = events[game.randomTyp];
        const bool hype = game.randomTyp >= DevelopmentEvent::hypeUp;
        const int amount =
            hype ? int(RoundEven(gameMenuScripts::GetHype(float(game.randomAmount)))) : game.randomAmount;
        const Page page;
        page["Name"].text(game.gameName);
        page["Text"].text(tS_->gameEvents[game.randomTyp]);
        page["Picture"].picture(mS_->bmpSprites[icon]);
        page["Amount"].text((up ? "+" : "-") + Amount(amount));
        ShowMood(page["Amount"], good);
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
