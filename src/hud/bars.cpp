/*
 * Carries the state of company, market and calendar over to the widgets of the HUD, with
 * GUI_RenderBars as the way in. Given a button's name it passes the press on and draws nothing;
 * given an empty one it handles the keys, locks or frees the main buttons and redraws.
 * sinceRender_ paces the slower half, and NoticeNewTrend can push it over the limit, so that call
 * has to come before the check. Longer tooltips are put together by Joined in one shared buffer.
 */
#include "company/hue.hpp"
#include "company/mainScript.hpp"
#include "company/monatsScript.hpp"
#include "events/awardsScript.hpp"
#include "events/freischaltungScript.hpp"
#include "events/messeScript.hpp"
#include "hud/hud.hpp"
#include "hud/hudButtons.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/tutorialGuide.hpp"
#include "text/figures.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

// What the HUD shows. Money, date and badges follow every frame, everything else twice a second.

namespace {
constexpr Color clear{1, 1, 1, 1}, dimmed{1, 1, 1, 0.3f};

// Shows or hides a widget; it comes into view with a small motion.
void Appear(Widget& widget, bool shown) {
    // Callers repeat this with an unchanged state; without the early return the opening motion
    // would be asked for each time.
    if (widget.shown() == shown) return;
    widget.show(shown);
    if (shown) widget.play("open");
}

// Texts in a row, good until the next call. Most are written anew without having changed, and that shouldn't
// ask for memory.
std::string_view Joined(std::initializer_list<std::string_view> parts) {
    // One buffer serves all callers. A part must not be a view from an earlier call, because
    // clear() empties that text before the loop reads it.
    static std::string joined;
    joined.clear();
    for (std::string_view part : parts)
        joined += part;
    return joined;
}

// Ties a countdown in months to the icon that shows while it is above 0. The pointer is to a
// member of Market and gets applied to mainScript, so a further event needs just a row in the
// table.
struct WorldEvent {
    int Market::*monthsLeft;
    size_t icon;
};
constexpr WorldEvent worldEvents[] = {
    {&Market::gameCrash, Hud::gameCrash},
    {&Market::gameBoom, Hud::gameBoom},
    {&Market::strom, Hud::powerCosts},
    {&Market::auftragsflaute, Hud::contractLull},
    {&Market::konsoleProdCosts, Hud::consoleCosts},
    {&Market::mitarbeitermangel, Hud::staffShortage},
    {&Market::legenden, Hud::legends},
    {&Market::bankenkrise, Hud::bankCrisis},
};
} // namespace

void interfaceScript::GUI_RenderBars(std::string_view button) {
    // With the interface hidden, presses and keys are dropped as well, not just the drawing.
    if (!mS_->InBuilding() || mS_->invisInterface) return;
    if (!button.empty()) return PressBar(button);
    UseKeys();

    const bool dialog = mS_->menuState != MenuState::none;
    const Main<tutorialGuide> guide;
    // Inside the loop `button` is the widget and hides the parameter of that name. A dialog locks
    // the main buttons; otherwise a tutorial guide, if there is one, decides on each.
    for (const MainButton& main : mainButtons) {
        Widget& button = interface_Objects[main.button];
        button.interactable(!dialog && (!guide || guide->Allows(button)));
    }
    NoticeNewTrend();
    sinceRender_ += seconds_;
    if (sinceRender_ > 0.5f) {
        sinceRender_ = 0;
        RenderCompany();
        RenderTrends();
        RenderTips();
        RenderOffers();
    }
    RenderMoney();
    RenderClock();
    RenderSwitches();
    RenderBadges();
}

void interfaceScript::RenderCompany() {
    const WidgetList& hud = interface_Objects;
    hud[Hud::playerName].text(mS_->playerName);
    hud[Hud::companyName].text(mS_->companyName);
    // An empty picture leaves the logo as it is.
    if (const Picture& logo = mS_->spriteFirmenLogo[mS_->firmenLogo]) hud[Hud::companyLogo].picture(logo);
    hud[Hud::flag].picture(mS_->spriteFlaggen[mS_->firmenStandort]);
    hud[Hud::flag].show(mS_->firmenStandort >= 0);
    hud[Hud::roomQuality].text(std::to_string(mS_->roomQualitaet));
    hud[Hud::reputation].text(Percent(mS_->auftragsFame, 1));
    hud[Hud::unlockCount].text(std::to_string(Main<freischaltungScript>()->GetFreischaltungen()) + " / " +
                               std::to_string(unlockFlags.size()));

    // Fans who leave shake their heart until they are happy again.
    hud[Hud::fans].text(Fans(Amount(mS_->fans)));
    Widget& mood = hud[Hud::fansMood];
    mood.picture(Picture(mS_->fansHappy ? "Icons/fans" : "Icons/fans_unhappy"));
    // Built in steps: the unhappy case reads this text back and adds its advice, and the finished
    // tooltip is then copied to the number of fans. The copy has to stay behind both.
    mood.tooltip(Joined({"[", Caption("Fans"), Colon(), std::to_string(mS_->fans), "]"}));
    if (!mS_->fansHappy)
        mood.tooltip(
            Joined({mood.tooltip(), SentenceGap(),
                    Caption("Unhappy fans are leaving. People in a support room can calm them down.")}));
    hud[Hud::fans].tooltip(mood.tooltip());
    if (mS_->fansHappy)
        mood.stop();
    else
        mood.play("attention");
}

void interfaceScript::RenderTrends() {
    const WidgetList& hud = interface_Objects;
    // A view into the buffer of Joined. It lasts until the tooltip below because nothing in
    // between calls Joined again.
    const std::string_view both =
        Joined({Caption("In fashion"), Colon(), tS_->genres[mS_->trendGenre], " / ",
                tS_->themen[mS_->trendThema], "\n", //
                Caption("Out of fashion"), Colon(), tS_->genres[mS_->trendGenreAnti], " / ",
                tS_->themen[mS_->trendThemaAnti]});
    hud[Hud::trendGenre].picture(mS_->spriteGenres[mS_->trendGenre]);
    hud[Hud::trendTopic].text(tS_->themen[mS_->trendThema]);
    hud[Hud::antiTrendGenre].picture(mS_->spriteGenres[mS_->trendGenreAnti]);
    hud[Hud::antiTrendTopic].text(tS_->themen[mS_->trendThemaAnti]);
    hud[Hud::trends].tooltip(both);
    hud[Hud::trendWeeks].text(std::to_string(mS_->weeksTrend));
    // The bar is full at 100 weeks; 25 weeks left fill a quarter.
    hud[Hud::trendBar].fill(float(mS_->weeksTrend) * 0.01f);
}

// A trend only ever gets shorter, so a longer one is new.
void interfaceScript::NoticeNewTrend() {
    // The exchange remembers the present count whatever the outcome. From 60 to 59 nothing
    // happens; from 3 to 60 the trend is taken as new.
    if (std::exchange(weeksTrend_, mS_->weeksTrend) >= mS_->weeksTrend) return;
    // Anything above the half second will do: the slower half then runs in this same call, so the
    // new pictures are in place when they open.
    sinceRender_ = 10;
    interface_Objects[Hud::trendGenre].play("open");
    interface_Objects[Hud::antiTrendGenre].play("open");
}

void interfaceScript::RenderOffers() {
    for (const OfferButton& offer : offerButtons) {
        const int count = (*monatS_).*offer.count;
        Appear(interface_Objects[offer.button], count > 0);
        interface_Objects[offer.label].text(std::to_string(count));
    }
}

void interfaceScript::RenderMoney() {
    Widget& money = interface_Objects[Hud::money];
    money.text(Dollars(std::llround(mS_->moneyShow)));
    // The colour goes by the real balance and the figure by moneyShow, so the two can change at
    // different moments.
    money.textColor(mS_->money < 0 ? mS_->colors.at(Hue::debt) : theme().ink);
    std::string exactly = std::to_string(mS_->money);
    // Puts the sign before the currency: -250 becomes -$250, and 250 becomes $250.
    exactly.insert(mS_->money < 0 ? 1 : 0, "$");
    interface_Objects[Hud::moneyTip].tooltip(Joined({Caption("Money"), Colon(), exactly}));
}

// What the player reads while the pointer rests on something.
void interfaceScript::RenderTips() {
    const WidgetList& hud = interface_Objects;
    hud[Hud::complaint].tooltip(
        Joined({tS_->mitarbeiterHinweis[mS_->mitarbeiterBeschwerdeID], SentenceGap(),
                Caption("While they are grumbling, everybody works at half speed.")}));
    Widget& date = hud[Hud::dateTip];
    // Starts the text afresh. The loop below appends to what the tooltip holds, so without this
    // line it would grow with each call.
    date.tooltip(Joined({Caption("Date"), Colon(), Date(mS_->jahr, mS_->monat, mS_->woche)}));
    for (const auto& [what, weeks] : {std::pair("Trade fair in", Main<messeScript>()->WochenBisMesse()),
                                      {"Awards night in", Main<awardsScript>()->WochenBisAward()}})
        date.tooltip(Joined({date.tooltip(), "\n", Caption(what), Colon(), Weeks(weeks)}));
}

void interfaceScript::RenderClock() {
    const WidgetList& hud = interface_Objects;
    hud[Hud::date].text(Date(mS_->jahr, mS_->monat, mS_->woche));
    // A dot lights up once dateTimer * 2.5 has passed its number: at 1.0 that is 2.5, so two dots
    // are lit, and the fourth follows above 1.6.
    for (int dot = 1; dot <= 4; ++dot)
        hud[Hud::weekDot1 + size_t(dot) - 1].tint(float(dot) < mS_->dateTimer * 2.5f ? theme().accent
                                                                                     : theme().track);

    // The pause button glows while something else than the player holds the time.
    const bool held =
        mS_->gameSpeed != mS_->gameSpeedOrg || mS_->menuState != MenuState::none || mS_->showRoomOptions;
    static const Look resting("quiet"), running("button"), holding("danger");
    for (const SpeedButton& speed : speedButtons)
        hud[speed.button].look = mS_->gameSpeed == speed.speed ? running : resting;
    // Has to follow the loop, or a look that the loop gives the same button would win.
    if (held) hud[Hud::pause].look = holding;
}

void interfaceScript::RenderSwitches() {
    // Bright means that the thing can be seen. Where the flag hides something, `hides` turns the
    // test round, and the button is bright while the flag is off.
    for (const ViewSwitch& view : viewSwitches)
        interface_Objects[view.button].tint((*mS_).*view.on != view.hides ? clear : dimmed);

    Widget& list = interface_Objects[Hud::unlockPanel];
    // The result is written back to the switch, so a dialog doesn't just cover the list but
    // unticks it; it stays closed afterwards until the player opens it again.
    const bool open = interface_Objects[Hud::unlockSwitch].checked() && mS_->menuState == MenuState::none;
    interface_Objects[Hud::unlockSwitch].check(open);
    Appear(list, open);
    Widget& opener = interface_Objects[Hud::unlockAnimation];
    if (open)
        opener.play("breathe");
    else
        opener.stop();
}

void interfaceScript::RenderBadges() {
    const WidgetList& hud = interface_Objects;
    Appear(hud[Hud::complaint], mS_->mitarbeiterBeschwerde > 0);

    // Stays only while the machines go on complaining.
    Appear(hud[Hud::noStorage], mS_->keinLagerplatz);
    // Taken back after the drawing, so a warning is seen at least once. Whoever still lacks room
    // has to set the flag again.
    if (mS_->timerSec > 0.5f) mS_->keinLagerplatz = false;

    for (const WorldEvent& event : worldEvents)
        Appear(hud[event.icon], (*mS_).*event.monthsLeft > 0);
    Appear(hud[Hud::removeWorkIcons], !hud[Hud::workIcons].object().children().empty());
    // With a dialog they lead nowhere, and the player may have to click the room behind them.
    hud[Hud::finishedWork].alpha(mS_->menuState == MenuState::none);
}
