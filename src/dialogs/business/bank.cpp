/*
 * Fills the bank's page with limit, debt and interest, closes the buttons that make no sense at
 * the moment, and offers a bankrupt company a loan, the sale of its shares or the end. Borrowing
 * and repaying are passed straight to `mS_`; the page only reads the result. `GUI_Bank` first
 * opens or closes repaying as a whole, and only if it is open are its single steps tested against
 * the money.
 */
#include "company/states/concept.hpp"
#include "company/states/office.hpp"
#include "company/states/options.hpp"
#include "company/states/research.hpp"
#include "company/states/rivals.hpp"
#include "dialogs/family.hpp"
#include "hud/tutorialScript.hpp"
#include "market/npcScript.hpp"

// The bank, and what is left to a company that owes too much.
class bankScript : public Family {
public:
    void GUI_Bank(Word word) {
        GUI_Bank_Objects["Limit"].text(Dollars(mS_->kreditLimit));
        GUI_Bank_Objects["Credit"].text(Dollars(mS_->kredit));
        GUI_Bank_Objects["Interest"].text(Dollars(lS_->GetZinsen()));
        // The `max` keeps a limit of 0 from dividing by zero. A debt of 25,000 with a limit of
        // 100,000 fills a quarter.
        GUI_Bank_Objects["Used"].fill(float(mS_->kredit) / float(std::max(mS_->kreditLimit, 1)));
        Hold("Borrow", mS_->kredit >= mS_->kreditLimit, "You have reached your credit limit.");
        // The tutorial takes out again whatever is paid back.
        const bool learning = Main<tutorialScript>()->Runs();
        Hold("Repay", learning || mS_->kredit == 0,
             learning ? "You can repay once the tutorial is over." : "You have no debt.");
        if (!learning && mS_->kredit > 0) HoldDearSteps();
        Leave(word);
    }
    void BankAufnehmen(int amount) { mS_->BankAufnehmen(amount); }
    void BankAbzahlen(int amount) { mS_->BankAbzahlen(amount); }

    void GUI_Bankkrott(Word word) {
        const auto studios = world().all<npcScript>();
        GUI_Bankkrott_Objects["AKTIEN"].interactable(std::any_of(
            studios.begin(), studios.end(), [](const npcScript& studio) { return studio.aktien > 0; }));
        if (word == "KREDIT") Open(MenuState::bank);
        if (word == "AKTIEN") AktienAbstossen();
        if (word == "BEENDEN") Open(MenuState::leaveBankrupt);
    }

private:
    // The bank takes a whole step or nothing.
    void HoldDearSteps() const {
        // -1 stands for the whole debt. The other steps are cut down to what is owed: with a debt
        // of 4,000, the step of 10,000 needs only 4,000.
        for (const int amount : {10'000, 100'000, 1'000'000, -1}) {
            const int due = amount == -1 ? mS_->kredit : std::min(amount, mS_->kredit);
            // The number is part of the widget's name, as in "Repay 10000" or "Repay -1", so the
            // list above must match the page.
            Widget& step = GUI_Bank_Objects["Repay " + std::to_string(amount)];
            step.interactable(mS_->money >= due);
            step.tooltip(mS_->money < due ? Caption("Not enough money!") : "");
        }
    }

    void Hold(const char* counter, bool held, const char* why) const {
        GUI_Bank_Objects[counter].interactable(!held);
        GUI_Bank_Objects[counter].tooltip(held ? Caption(why) : "");
    }

    // Sells block after block, until the company can go on.
    void AktienAbstossen() {
        // The money is tested before each block, so no more is sold than needed, and the remaining
        // studios are then passed over. If all the shares don't suffice, the dialog stays open.
        for (npcScript& studio : world().all<npcScript>())
            while (studio.aktien > 0 && mS_->money <= Ledger::bankruptcy) {
                studio.SellBlock();
                if (mS_->money > Ledger::bankruptcy) Close();
            }
    }

    Page GUI_Bank_Objects{MenuState::bank}, GUI_Bankkrott_Objects{MenuState::bankrupt};
};

using namespace MenuState;
static const auto known =
    family<bankScript>()
        .dialog<&bankScript::GUI_Bank>(
            {{bank}, {bankFromWizard, wizardFeatures}, {bankFromFair, fair}, {bankFromEngine, engineWizard}})
        .dialog<&bankScript::GUI_Bankkrott>({{bankrupt}})
        .calls<&bankScript::BankAufnehmen, &bankScript::BankAbzahlen>();
