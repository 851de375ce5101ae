/*
 * Lets the player set the monthly price of subscription games, choose what free-to-play games
 * sell, and turn a subscription game into a free-to-play one. The pages pass their choice on
 * through stored games: the single price page reads selectedMMOGame, and the offers page reads
 * selectedF2PGame, which the list of free-to-play games writes before it opens that page. The list
 * of games to convert keeps its pick in this class, where the question after it finds it.
 */
#include "company/states/online.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "games/f2pScript.hpp"
#include "games/mmoScript.hpp"
#include <cmath>

using namespace MenuState;

// How online games earn their money: by the month, or by what players buy in them.
class onlineScript : public Family {
public:
    void GUI_AboPreis_Single(Word word) {
        gameScript& game = *world().find<gameScript>(Main<mmoScript>()->selectedMMOGame);
        ShowGame(Page()["Game"], game);
        // The price is stored whatever the word is, so JA only has to close the page.
        ReadPrice(Page(), game);
        if (word == "JA") Close();
    }

    void GUI_AboPreis_Init() {
        Released(GameType::abo).where(OnSale).live().show([](Row row, gameScript& game) {
            // ReadPrice fills this caption, so only a row without one takes its slider from the
            // game. Afterwards the slider leads and the price follows it.
            if (row["Monthly"].text().empty())
                row["Monthly Slider"].value(float(game.abopreis)); // the row is new
            ShowGame(row, game);
            ReadPrice(row, game);
        });
    }

    void GUI_F2P_Init() {
        gameScript& game = Selected();
        ShowGame(Page()["Game"], game);
        Page()["Takings"].text(Cents(f2pS_->GetUmsatz(game)));
        constexpr int faces = 6;
        const float angry = float(f2pS_->GetUnbeliebt(game)) / 2; // half a face for each point
        // With GetUnbeliebt at 5, angry is 2.5: faces 0 and 1 are full, face 2 is half full and
        // the rest are empty.
        for (int face = 0; face < faces; ++face)
            Page()[Numbered("Face", face)].fill(std::clamp(angry - float(face), 0.f, 1.f));
        Ranked(Page()["List"], Numbers(int(game.f2pFeatures.size())))
            .click([this](int offer) {
                Selected().f2pFeatures[offer] ^= true;
                Redraw();
            })
            .show([this](Row row, int offer) {
                ShowOffer(row, "Purchases", offer, tS_->f2p[offer], "+" + Cents(f2pS_->f2p_umsatz[offer]),
                          Selected().f2pFeatures[offer]);
            });
    }

    void GUI_F2P(Word word) {
        if (word == "ALLES") AllOrNone(Selected().f2pFeatures);
        if (word == "JA") Back();
    }

    void GUI_F2P_Select_Init() {
        Released(GameType::f2p)
            .where(OnSale)
            .click([this](const gameScript& game) {
                // Must be set before the page opens, because GUI_F2P_Init finds its game through
                // this ID.
                f2pS_->selectedF2PGame = game.ID;
                Open(f2pFeaturesOnSale);
            })
            .show([this](Row row, const gameScript& game) {
                ShowGame(row, game);
                for (size_t offer = 0; offer < game.f2pFeatures.size(); ++offer) {
                    Widget& sign = row[Numbered("Offer", offer)];
                    sign.tooltip(tS_->f2p[int(offer)]);
                    Fade(sign, !game.f2pFeatures[offer]);
                }
            });
    }

    void GUI_MMO_TO_F2P_Init() {
        // OnSale is not asked for here, so games off the market can be listed too and get a
        // caption that says so.
        Released(GameType::abo)
            .click([this](gameScript& game) {
                selectedGameMMOtoF2P_ = game;
                Open(confirmMmoToF2p);
            })
            .show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                if (game.verkaufEnde) row["Subscribers"].text(Caption("Off the market"));
            });
    }

    void GUI_Really_MMO_TO_F2P(Word word) {
        // This question has no separate method to fill its page, so that happens here before the
        // word is looked at.
        ShowGame(Page()["Game"], *selectedGameMMOtoF2P_);
        Page()["Boxes"].show(selectedGameMMOtoF2P_->lagerbestand > 0);
        if (word == "JA") f2pS_->WandleMMOzuF2P(*selectedGameMMOtoF2P_);
    }

private:
    static Ranked<gameScript> Released(int typ) {
        return MyGames(Page()["List"])
            .where([typ](const gameScript& game) { return game.veroeffentlicht && game.typ == typ; })
            .by(&gameScript::jahr);
    }

    // What players pay for small things: "$2.50".
    static std::string Cents(float dollars) {
        // Rounding to whole cents comes before the split, so 2.999 becomes 300 cents and "$3.00",
        // and 0.05 becomes "$0.05" thanks to the added zero.
        const int cents = int(std::lround(dollars * 100)), rest = cents % 100;
        return "$" + std::to_string(cents / 100) + (rest < 10 ? ".0" : ".") + std::to_string(rest);
    }

    static void ReadPrice(const auto& parts, gameScript& game) {
        // The cast drops any fraction, and the caption then shows the stored whole price.
        game.abopreis = int(parts["Monthly Slider"].value());
        parts["Monthly"].text(Dollars(game.abopreis));
    }

    gameScript& Selected() const { return *world().find<gameScript>(f2pS_->selectedF2PGame); }

    Main<f2pScript> f2pS_;
    Ref<gameScript> selectedGameMMOtoF2P_;
};

using S = onlineScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_AboPreis_Single>({{subscriptionPrice}})
        .list<&S::GUI_AboPreis_Init>({{subscriptionPrices}})
        .dialog<&S::GUI_F2P, &S::GUI_F2P_Init>({{f2pFeatures}, {f2pFeaturesOnSale, f2pGames}})
        .list<&S::GUI_F2P_Select_Init>({{f2pGames}})
        .list<&S::GUI_MMO_TO_F2P_Init>({{mmoToF2pGames}})
        .question<&S::GUI_Really_MMO_TO_F2P>({{confirmMmoToF2p, mmoToF2pGames}});
