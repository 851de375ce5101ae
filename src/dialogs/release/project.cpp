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
        enum Icon { hype = 16, gameplay = 43, graphics, sound, bugs = 48, technology = 54 };
        constexpr bool up = true, down = false;
        static constexpr std::pair<Icon, bool> events[DevelopmentEvent::count] = {
            {bugs, up},       {graphics, down}, {sound, down},  {technology, down},
            {gameplay, down}, {bugs, down},     {graphics, up}, {sound, up},
            {technology, up}, {gameplay, up},   {hype, up},     {hype, down}};
        const gameScript& game = Game();
        const auto [icon, rose] = events[game.randomTyp];
        const float percent = gameMenuScripts::GetHype(float(game.randomAmount));
        const int amount = icon == hype ? int(RoundEven(percent)) : game.randomAmount;
        const Page page;
        page["Name"].text(game.gameName);
        page["Text"].text(tS_->gameEvents[game.randomTyp]);
        page["Picture"].picture(mS_->bmpSprites[icon]);
        page["Amount"].text((rose ? "+" : "-") + Amount(amount));
        ShowMood(page["Amount"], icon == bugs ? !rose : rose);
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
