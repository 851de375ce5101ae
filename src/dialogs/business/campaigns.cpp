/*
 * Lets the player choose a game or a console to advertise and a campaign to run for it, or a
 * campaign among the fans, which needs no target. What is advertised is kept in `target`:
 * `AutoSelect` fills it on a fresh opening, `Take` replaces it from one of the two lists, and the
 * campaign rows read it when they are shown or clicked. A click checks the target and the money,
 * then hands both switches to `marketingScript` along with the room, the target and the kind.
 */
#include "business/campaigns.hpp"
#include "company/states/contracts.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "games/gameMenuScripts.hpp"

using namespace MenuState;

// Which campaign a marketing room or a support room runs.
class campaignScript : public Family {
public:
    void GUI_SelectMarketing_Init() {
        // Coming back from the list of games or consoles, the player's own choice must stay; only
        // a fresh opening picks the first candidate.
        if (!Returned()) AutoSelect();
        ResetRepeats();
        ShowTarget();
        Ranked(Page()["List"], Numbers(campaignKinds))
            .click([this](int kind) { ButtonMarketing(kind); })
            .show([this](Row row, int kind) { ShowCampaign(row, kind); });
    }

    void GUI_SelectMarketing(Word word) {
        // Going on until the hype is full is a form of repeating, so this switch is open only
        // while the other is set.
        Page()["Full"].interactable(Repeats());
        // The target is tested first, so `IsNeedless` is asked only about a real one. Without a
        // target the whole list is closed.
        Page()["List"].interactable(target && !marketingScript::IsNeedless(target, Repeats(), UntilFull()));
        if (word == "TARGET") Open(In(gameCampaigns) ? campaignGames : campaignConsoles);
        Leave(word);
    }

    void GUI_Marketing_SelectGame_Init() {
        MyGames(Page()["List"])
            .where(MayBeAdvertised)
            .by(&gameScript::jahr)
            .click([this](gameScript& game) {
                // One half of the target is set and the other is empty. `Take` replaces both, so a
                // console chosen earlier can't remain beside the game.
                Take({game, {}});
            })
            .show([](Row row, const gameScript& game) {
                ShowGame(row, game);
                if (!game.veroeffentlicht) row["Date"].text(Caption("In development"));
            });
    }

    void GUI_Marketing_SelectKonsole_Init() {
        Ranked(Page()["List"], OwnConsoles())
            .by(&platformScript::jahr)
            .click([this](platformScript& console) {
                Take({{}, console});
            })
            .show(ShowConsole);
    }

    void GUI_SelectFanAktion_Init() {
        ResetRepeats();
        Ranked(Page()["List"], Numbers(campaignKinds))
            .click([this](int kind) {
                // Leaves before the room is given anything to do, and without closing the dialog.
                if (!CanPay(supS_->fanaktion_preis[kind])) return;
                supS_->SetFanAktion(mS_->selectedRoomID, kind, Page()["Automatic"].checked());
                Close();
            })
            .show([this](Row row, int kind) {
                ShowOffer(row, "FanCampaigns", kind, tS_->fanAktion[kind],
                          Dollars(supS_->fanaktion_preis[kind]), false);
                row["Effect"].text(Fans("+" + Amount(supS_->Fans(kind))));
            });
    }

private:
    static bool MayBeAdvertised(const gameScript& game) {
        // Release isn't asked for: a game in development may be advertised too, until its sales
        // have ended.
        return !game.verkaufEnde && game.Whose() != Owner::rival && game.Whose() != Owner::client;
    }

    void AutoSelect() {
        // Emptied first, so that without any candidate nothing is left over from an earlier visit.
        target = {};
        if (In(gameCampaigns))
            target.game = FirstGame(MayBeAdvertised);
        else if (const auto consoles = OwnConsoles(); !consoles.empty())
            target.console = consoles.front();
    }

    void ShowTarget() const {
        const Page page;
        if (In(gameCampaigns))
            ShowChosenGame(page["TARGET"], target.game);
        else
            ShowField(page["TARGET"], target ? target.console->pic_sprite : Picture(),
                      target ? target.Name() : Caption("Choose a console"), !target);
        // Without a target there is no hype to read, so the meter stands at 0.
        ShowMeter(page, "Hype", target ? gameMenuScripts::GetHype(target.Hype()) : 0);
    }

    // One that can't raise the hype any further is marked, though nothing keeps the player from paying for
    // it.
    void ShowCampaign(Row row, int kind) const {
        // Effect and cap go through the same `GetHype` as the meter, so that the player can
        // compare them. The test for the mark below uses the plain values instead.
        const auto percent = [](float hype) { return Percent(gameMenuScripts::GetHype(hype), 1); };
        const float cap = marketingScript::HypeCap(kind);
        ShowOffer(row, "Campaigns", kind, tS_->marketing[kind], Dollars(markS_->marketing_preis[kind]),
                  false);
        row["Effect"].text("+" + percent(markS_->Hype(kind)) + " · " + Caption("up to") + " " + percent(cap));
        // Reaching the cap is enough: with a cap of 40, a hype of 40 is marked and one of 39 is
        // not.
        if (target && target.Hype() >= cap) Warn(row["Effect"], true);
    }

    void ButtonMarketing(int kind) const {
        // The target comes first, so `CanPay` isn't asked while there is nothing to advertise.
        if (!target || !CanPay(markS_->marketing_preis[kind])) return;
        markS_->SetMarketing(mS_->selectedRoomID, target, kind, Repeats(), UntilFull());
        Close();
    }

    static bool Repeats() { return Page()["Automatic"].checked(); }
    static bool UntilFull() { return Page()["Full"].checked(); }

    void Take(Advertised chosen) {
        target = chosen;
        Back();
    }

    Advertised target;
    Main<marketingScript> markS_;
    Main<supportScript> supS_;
};

using S = campaignScript;
// One dialog serves games and consoles alike; `In(gameCampaigns)` tells its methods which of them
// is meant.
static const auto known =
    family<S>()
        .menu({{marketingMenu}})
        .dialog<&S::GUI_SelectMarketing, &S::GUI_SelectMarketing_Init>(
            {{gameCampaigns, marketingMenu}, {consoleCampaigns, marketingMenu}})
        .list<&S::GUI_Marketing_SelectGame_Init>({{campaignGames, gameCampaigns}})
        .list<&S::GUI_Marketing_SelectKonsole_Init>({{campaignConsoles, consoleCampaigns}})
        .list<&S::GUI_SelectFanAktion_Init>({{fanCampaigns}});
