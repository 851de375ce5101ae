#pragma once
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include <gtest/gtest.h>

// Watches the books frame by frame: what the company books for its games must also stand in their own
// breakdowns, and no dollar may come or go without being booked.
class Audit {
public:
    Audit() : unbooked_(Unbooked()) { Resume(); }
    ~Audit() {
        if (watcher_) watcher_->audit = nullptr;
    }

    // Before weeks that will be taken back by loading.
    void Pause() {
        Compare();
        watcher_->audit = nullptr;
    }

    // After the company has been loaded.
    void Resume() {
        watcher_ = world().make("Audit").add<Watcher>();
        watcher_->audit = this;
        last_ = Take();
    }

    // Patches are the one thing that is paid for a game and not held against it.
    void ExpectAgreement(int64_t patches = 0) {
        Compare();
        Ledger::Balance expected{};
        expected[AusgabenEntwicklung] = patches;
        EXPECT_EQ(unexplained_, expected) << "booked, but in no game's breakdown; by category";
        EXPECT_EQ(Unbooked(), unbooked_) << "money that is in no balance";
    }

    // What was seen to be booked, so that a test can tell that there was something to agree on.
    Ledger::Balance seen{};

private:
    struct Watcher : Component {
        Audit* audit = nullptr;
        void step(float) override {
            if (audit) audit->Compare();
        }
    };
    struct State {
        Ledger::Balance booked, games;
        int jahr, monat;
    };

    static State Take() {
        const Main<mainScript> mS_;
        State now{mS_->jb, {}, mS_->jahr, mS_->monat};
        for (const gameScript& game : world().all<gameScript>()) {
            if (!game.playerGame) continue;
            now.games[UmsatzVerkauf] +=
                game.income + game.income_inApp - game.engineabgabe - game.publishingAbgaben;
            now.games[UmsatzAbos] += game.income_abos;
            now.games[AusgabenEntwicklung] += game.startDevelopment ? game.DevelopmentPaid() : 0;
            now.games[AusgabenProduktion] += game.ausgaben_produktion;
            now.games[AusgabenMarketing] += game.ausgaben_marketing;
        }
        return now;
    }

    void Compare() {
        const State now = Take(), before = std::exchange(last_, now);
        if (now.jahr != before.jahr) return; // the old year's sums by category are gone
        const auto booked = [&](int category) { return now.booked[category] - before.booked[category]; };
        for (int category :
             {UmsatzVerkauf, UmsatzAbos, AusgabenEntwicklung, AusgabenProduktion, AusgabenMarketing}) {
            if (category == AusgabenProduktion && now.monat != before.monat) continue; // upkeep of machines
            const int64_t counted = now.games[category] - before.games[category];
            // On payday a game also counts the wages of those who work on it.
            const int64_t wages = category == AusgabenEntwicklung ? booked(AusgabenPersonal) : 0;
            seen[category] += booked(category);
            unexplained_[category] +=
                std::clamp(counted, booked(category), booked(category) + wages) - counted;
        }
    }

    // The money less the credit and the results of all years: what the company began with.
    static int64_t Unbooked() {
        const Main<mainScript> mS_;
        int64_t rest = mS_->money - mS_->kredit;
        for (int category = 0; category < MoneyCategories; ++category)
            rest -= isIncome(category) ? mS_->jb[category] : -mS_->jb[category];
        for (const std::string& year : mS_->bilanzArray)
            rest -= std::stoll(year.substr(year.rfind(' ') + 1));
        return rest;
    }

    int64_t unbooked_;
    State last_{};
    Ledger::Balance unexplained_{};
    Ref<Watcher> watcher_;
};
