/*
 * Leads the player through the trade fair and the awards night. The fair goes from the choice of a
 * stand to the games and console shown on it and then to the result; messe_ carries these choices
 * from page to page. Both shows run on seconds_, which step() advances and each opening sets back
 * to 0. In both, JA first skips to the end of the show, and only a JA after that books the outcome
 * and closes.
 */
#include "company/states/office.hpp"
#include "company/states/refusals.hpp"
#include "company/states/rivals.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "events/awardsScript.hpp"
#include "events/messeScript.hpp"
#include "games/gameMenuScripts.hpp"
#include "text/placeholders.hpp"

using namespace MenuState;

// The two great days of the year: the trade fair and the awards night.
class occasionScript : public Family {
public:
    // Nothing is paid before the doors open.
    void GUI_Messe(Word word) {
        // Stands count from 1, their prices from 0: stand 3 costs preisMesse[2] and has room for
        // three games.
        for (int stand = 1; stand <= messeScript::stands; ++stand) {
            const Row button = Page()["A" + std::to_string(stand)];
            button["Price"].text(Dollars(messe_->preisMesse[stand - 1]));
            button["Games"].text(Labelled(Caption("Games"), Amount(stand)));
            button["Fans"].text("≈ " + FansText(messe_->ExpectedFans(stand)));
            button["Hype"].text(Labelled(
                Caption("Hype"), "+" + Percent(gameMenuScripts::GetHype(messeScript::Hype(stand)), 1)));
        }
        // CanPay comes last, so it is asked only when a stand was clicked.
        if (const int stand = word.numberAfter("A"); stand > 0 && CanPay(messe_->preisMesse[stand - 1])) {
            messe_->selectedMesseStand = stand;
            // A newly picked stand starts empty. Otherwise a game chosen for a larger stand could
            // remain in a place that is now locked, and still count as shown.
            messe_->selectedGames = {};
            messe_->selectedKonsole = nullptr;
            Open(fairStand);
        }
        if (word == "BANK") Open(bank);
        if (word == "NEIN") Close();
    }

    void GUI_Messe_Games_Init() {
        const Page page;
        const Ref<platformScript> console = messe_->selectedKonsole;
        page["Stand"].picture(StandPicture());
        page["Price"].text(Dollars(messe_->preisMesse[messe_->selectedMesseStand - 1]));
        for (int slot = 0; slot < messeScript::stands; ++slot) {
            Widget& field = page["G" + std::to_string(slot + 1)];
            ShowChosenGame(field, messe_->selectedGames[slot], false);
            // Places count from 0, so stand 2 leaves places 0 and 1 open and locks the rest.
            Lock(field, slot >= messe_->selectedMesseStand);
        }
        ShowField(page["K1"], console ? console->pic_sprite : Picture(),
                  console ? console->platformName : Caption("Choose a console"));
        Lock(page["K1"], OwnConsoles().empty());
    }

    void GUI_Messe_Games(Word word) {
        auto& games = messe_->selectedGames;
        if (const int slot = word.numberAfter("G"); slot > 0) {
            // The place is emptied before the list opens, because the list leaves out games that
            // are already on the stand. So its former game can be picked again, and leaving
            // without a choice leaves the place empty.
            games[selectGameNr = slot - 1] = nullptr;
            Open(fairGames);
        }
        if (word == "K1") {
            messe_->selectedKonsole = nullptr;
            Open(fairConsoles);
        }
        Leave(word);
        if (word != "JA") return;
        // One game or a console is enough; only a stand with neither is turned away.
        if (!messe_->selectedKonsole &&
            std::ranges::none_of(games, [](const auto& game) { return bool(game); }))
            return Open(emptyStand);
        messe_->BerechneMesseErgebnis();
        Open(fairResult);
    }

    void GUI_Messe_SelectGame_Init() {
        MyGames(Page()["List"])
            .where([this](gameScript& game) {
                // Games that are no longer sold are left out, and so is a game that already has a
                // place, so none is shown twice.
                return !game.verkaufEnde && !std::ranges::count(messe_->selectedGames, Ref<gameScript>(game));
            })
            .click([this](gameScript& game) {
                messe_->selectedGames[selectGameNr] = game;
                Back();
            })
            .show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                // Comes after ShowGame, so that this text is the one that stays for a game without
                // a release.
                if (!game.veroeffentlicht) row["Date"].text(Caption("In development"));
            });
    }

    void GUI_Messe_SelectKonsole_Init() {
        Ranked(Page()["List"], OwnConsoles())
            .click([this](platformScript& console) {
                messe_->selectedKonsole = console;
                Back();
            })
            .show(ShowConsole);
    }

    void GUI_Messe_Ergebnis_Init() {
        seconds_ = 0;
        Page()["Stand"].picture(StandPicture());
    }

    // The count closes in by a twentieth, sixty times a second.
    void GUI_Messe_Ergebnis(Word word) {
        // Of 10000 visitors, about 9539 are shown after one second. Rounding lets the count
        // arrive: once less than half a visitor is missing, after some 3.2 seconds, the full
        // number appears.
        const int shown = int(std::round(messe_->anzahlBesucher * (1 - std::pow(0.95, 60 * seconds_))));
        const bool counted = shown >= messe_->anzahlBesucher;
        Page()["Visitors"].text(Amount(shown));
        Page()["Fans"].text(counted ? FansText(messe_->neueFans) : "");
        if (word != "JA") return;
        // A JA during the count moves the clock to its end, and the next call shows the full
        // number. The result is booked only by a JA that finds the count complete.
        seconds_ = over;
        if (!counted) return;
        messe_->SetMesseErgebnis();
        Close();
    }

    // ---- An envelope is opened every two seconds.
    void GUI_GameAwards_Init() {
        seconds_ = 0;
        nr = 0;
    }

    void GUI_GameAwards(Word word) {
        const int due = std::min(int(seconds_ / 2), int(awardsScript::count));
        // After five seconds two envelopes are due, awards 0 and 1. exchange stores the new number
        // and returns the old one, so the sound plays only in the call in which the number
        // changes.
        if (std::exchange(nr, due) != due) mS_->PlaySound("SoundXP");
        for (int award = 0; award < awardsScript::count; ++award) {
            const auto& [name, fans] = awS_->winners[award];
            const Row row = Page()[Numbered("Award", award)];
            // An award without a winner shows dashes, but only once its envelope is open.
            row["Winner"].text(award >= nr ? "???" : name.empty() ? "---" : name);
            row["Fans"].text(award < nr && fans != 0 ? FansText(fans) : "");
            row["Cup"].alpha(award < nr ? 1 : 0.25f);
        }
        if (word != "JA") return;
        seconds_ = over;
        if (nr < awardsScript::count) return;
        awS_->Reward();
        Close();
    }

    // The cap keeps the clock from running past the end, where a skip also puts it.
    void step(float seconds) override { seconds_ = std::min(seconds_ + seconds, over); }

private:
    static constexpr float over = 60; // seconds after which there is no more to see

    Picture StandPicture() const {
        // The pictures are numbered from 0, the stands from 1.
        return Picture("Stands/" + std::to_string(messe_->selectedMesseStand - 1));
    }
    std::string FansText(int fans) const { return Fans((fans > 0 ? "+" : "") + Amount(fans)); }

    Main<messeScript> messe_;
    Main<awardsScript> awS_;
    int selectGameNr = 0; // the place on the stand that is being filled
    int nr = 0;           // awards that are known
    float seconds_ = 0;   // since the show began
};

using S = occasionScript;
static const auto known = family<S>()
                              .dialog<&S::GUI_Messe>({{fair}})
                              .dialog<&S::GUI_Messe_Games, &S::GUI_Messe_Games_Init>({{fairStand, fair}})
                              .list<&S::GUI_Messe_SelectGame_Init>({{fairGames, fairStand}})
                              .list<&S::GUI_Messe_SelectKonsole_Init>({{fairConsoles, fairStand}})
                              .dialog<&S::GUI_Messe_Ergebnis, &S::GUI_Messe_Ergebnis_Init>({{fairResult}})
                              .dialog<&S::GUI_GameAwards, &S::GUI_GameAwards_Init>({{awards}});
