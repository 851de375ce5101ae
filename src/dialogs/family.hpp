#pragma once
#include "company/dialogTable.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "dialogs/ranked.hpp"
#include "interface/page.hpp"
#include "text/figures.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

// Dialogs that belong together, such as a shop and its question: one component of "Main", in one file that
// includes this one. dialogs/business/devKits.cpp is a good one to copy.
class Family : public Component {
public:
    static constexpr int place = Place::controller;

protected:
    bool In(int state) const { return mS_->menuState == state; }
    void Open(int state) const { OpenDialog(state); }
    void Back() const { mS_->menuState = WayBack(mS_->menuState); }
    void Close() const { mS_->menuState = MenuState::none; }
    // For fills: whether the player comes back from a dialog that this one opened, and expects it as it was.
    bool Returned() const { return mS_->returned; }

    // Runs the fill once more, as if the player had just come back.
    void Redraw() const {
        mS_->returned = true;
        RefillDialog();
    }

    // The button "All or none": `tick(true)` fills up, and if nothing was left to tick, `tick(false)` clears.
    void AllOrNone(const auto& ticks, const auto& tick) const {
        const auto before = ticks;
        tick(true);
        if (ticks == before) tick(false);
        Redraw();
    }
    void AllOrNone(auto& ticks) const {
        AllOrNone(ticks, [&](bool on) { ticks.fill(on); });
    }

    // Whether the company has this much. If not, the player is told.
    bool CanPay(int64_t price) const {
        if (mS_->money < price) mS_->Show_NGG();
        return mS_->money >= price;
    }

    // For a dialog that has nothing to do but be left.
    void Leave(Word word) const {
        if (word == "CANCEL") Back();
    }

    Main<mainScript> mS_;
    Main<textScript> tS_;
    Main<logicScript> lS_;
};
