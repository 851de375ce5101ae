/*
 * Keeps one row in the strip of games on sale in step with its game. ListOnSale makes the row from
 * a template and hands it the game, which start needs to reword two hints for a free game. Each
 * step then renews the name and the sales, and, while the row is unfolded, the figures, the sales
 * lines and the bars. A row whose game is gone or no longer sold destroys itself.
 */
#include "hud/gameItem.hpp"
#include "business/servers.hpp"
#include "company/hue.hpp"
#include "company/kinds.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/templates.hpp"
#include "games/gameMenuScripts.hpp"
#include "games/gameScript.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/page.hpp"
#include "interface/tooltipScript.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"
#include <algorithm>

static const auto known =
    component<gameItem>().data<&gameItem::gui_objects, &gameItem::balken>().calls<&gameItem::Action>();

// Null without a HUD or without the strip in it. Otherwise the new row is returned, even if its
// template holds no gameItem.
Ref<Object> logicScript::ListOnSale(gameScript& game) {
    const Main<interfaceScript> hud;
    if (!hud || !hud->interface_Objects.has(Hud::gamesOnSale)) return nullptr;
    const Template& row = mS_->prefabsGUI.at(PrefabGUI::gameOnSale);
    Object& made = row.make(&hud->interface_Objects[Hud::gamesOnSale].object());
    // Must be set before start() runs, which leaves the hints alone when it finds no game.
    if (Ref<gameItem> item = made.get<gameItem>()) item->gS_ = game;
    return made;
}

// A game that is free counts players and purchases in place of subscribers and a waiting list.
void gameItem::start() {
    if (!gS_ || gS_->typ != GameType::f2p) return;
    gui_objects[waitingCaption].part("Sign").picture(Picture("Icons/money"));
    for (const auto& [place, line] : {std::pair(playersCaption, 672), {waitingCaption, 671}}) {
        // A hint that is already there is reworded, so the caption doesn't get a second one.
        const Ref<tooltipScript> usual = gui_objects[place].object().get<tooltipScript>();
        tooltipScript& hint = usual ? *usual : gui_objects[place].object().add<tooltipScript>();
        hint.english.clear();
        hint.textArray = "text";
        hint.textID = line;
        hint.Fill();
    }
}

void gameItem::step(float) {
    // Leaves at once, because everything below reads the game.
    if (!gS_ || gS_->verkaufEnde) return object().destroy();
    const gameScript& game = *gS_;
    // The -1 at the beginning makes the first step write the hint. After that only a change of
    // language does.
    if (std::exchange(hintLanguage_, mS_->sprache) != mS_->sprache) WriteHint();
    // Only a game without a publisher that isn't free can run out of copies. Any other keeps the
    // usual ink, even with a stock of 0.
    const bool soldOut = game.publisherID == -1 && game.typ != GameType::f2p && game.lagerbestand < 1;
    gui_objects[name].text(game.gameName);
    gui_objects[name].textColor(soldOut ? mS_->colors.at(Hue::bad) : theme().ink);

    // Beyond two thousand million the running figure is too coarse.
    constexpr int64_t exactFrom = 2'000'000'000;
    // At 1,999,999,999 sold the running figure still shows, at 2,000,000,000 the exact one.
    const int64_t shown = game.verkauftInsgesamt < exactFrom
                              ? int64_t(mS_->Round(game.verkauftInsgesamt_Show, 0))
                              : game.verkauftInsgesamt;
    gui_objects[soldCaption].text(Caption(game.typ == GameType::f2p ? "Downloads" : "Copies sold"));
    gui_objects[sold].text(mS_->GetMoney(shown));
    // A folded row skips the rest. Its figures are renewed in the first step after it is opened.
    if (!aufgeklappt) return;
    RenderFigures();
    RenderSales();
    CalcBalken();
}

// A bundle is named as such, without genre or topic. A subgenre below 0 means none, which gives
// "genre [topic]" in place of "genre / subgenre [topic]".
void gameItem::WriteHint() {
    const gameScript& game = *gS_;
    if (game.bundle) return object().get<Widget>()->tooltip(Caption("Game bundle"));
    const std::string sub = game.subgenre >= 0 ? " / " + tS_->genres[game.subgenre] : "";
    object().get<Widget>()->tooltip(tS_->genres[game.maingenre] + sub + " [" + tS_->themen[game.thema] + "]");
}

void gameItem::RenderFigures() {
    const gameScript& game = *gS_;
    auto count = [this](float running) { return mS_->GetMoney(int64_t(mS_->Round(running, 0))); };
    gui_objects[soldWeek].text(count(game.verkauftDieseWoche_Show));
    gui_objects[weeksOnSale].text(std::to_string(game.wochenImVerkauf));
    const int64_t gain = game.GetGewinn();
    gui_objects[profit].text(Dollars(gain));
    // A profit of exactly 0 still counts as good.
    gui_objects[profit].textColor(mS_->colors.at(gain < 0 ? Hue::bad : Hue::good));
    gui_objects[hype].text(count(gameMenuScripts::GetHype(game.marketing)));

    const std::pair<size_t, bool> marks[] = {
        {budget, game.budgetGame},    {bundle, game.bundle},     {rival, game.Whose() != Owner::player},
        {onlineAddon, game.mmoAddon}, {remaster, game.remaster}, {sequel, game.nachfolgerID != -1}};
    for (auto [mark, applies] : marks)
        gui_objects[mark].show(applies);

    const int weeks = game.wochen_bis_veroeffentlicht;
    gui_objects[untilRelease].show(weeks > 0);
    gui_objects[untilReleaseText].text(Weeks(weeks));
}

// What the player must keep an eye on differs: copies in stock, subscribers, or people who play for nothing.
void gameItem::RenderSales() {
    const gameScript& game = *gS_;
    const bool f2p = game.typ == GameType::f2p, online = f2p || game.typ == GameType::abo;
    // A subscription game without a publisher is both online and sold in copies, so it shows all
    // three lines. With a publisher it shows only its subscribers, and a free game shows players
    // and purchases but no stock.
    const bool copies = game.publisherID == -1 && !f2p;
    auto line = [this](size_t value, size_t caption, bool shown, int64_t figure) {
        gui_objects[caption].show(shown);
        gui_objects[value].text(mS_->GetMoney(figure));
    };
    line(players, playersCaption, online,
         int64_t(mS_->Round(f2p ? game.aktivePlayer_Show : game.abos_Show, 0)));
    Warn(gui_objects[players], !HasFreeServers());
    line(waiting, waitingCaption, copies || f2p,
         f2p ? int64_t(mS_->Round(game.inappkaeufe_Show, 0)) : int64_t(game.warteliste));
    line(stock, stockCaption, copies, game.lagerbestand);
}

void gameItem::CalcBalken() {
    std::vector<float> weeks = gS_->verkauftArray;
    weeks.push_back(gS_->verkauftDieseWoche_Show);
    // Sixteen stored weeks and the running one make 17 for 16 bars, so the oldest goes. Only one
    // is dropped: the stored weeks may not outnumber the bars.
    if (weeks.size() > balken.size()) weeks.erase(weeks.begin());
    // The scale starts from the week's true sales, not from the figure that still runs up to them.
    // In a best week of 1000 with 500 counted so far, the bar stands at 15 of 30 and grows from
    // there.
    float most = float(gS_->verkauftDieseWoche);
    for (float week : weeks)
        most = std::max(most, week);
    constexpr float width = 10, highest = 30;
    for (size_t i = 0; i < balken.size(); ++i) {
        // Bars without a week, and all of them when nothing was sold, get a share of 0 and stay as
        // stubs 2 high. The test of most also prevents a division by zero.
        const float share = i < weeks.size() && most > 0 ? weeks[i] / most : 0;
        balken[i].size({width, std::max(2.f, highest * share)});
    }
}

void gameItem::Action() {
    aufgeklappt = !aufgeklappt;
    object().get<Widget>()->part("Unfolded").show(aufgeklappt);
}
