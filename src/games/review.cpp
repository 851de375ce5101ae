/*
 * Turns a game's points into five scores from 1 to 100. `CalcReview` lets `Review` work through
 * its steps, which write straight into the game's score fields, so the order in `Write` matters:
 * points become scores, then bonuses and deductions follow, and random swings, the penalty for
 * weak parts and the final limits come last. `ConceptGap` feeds one of these steps, and the tables
 * of expected years are shared with `LacksPolish`.
 */
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/gameScript.hpp"
#include "text/loadTextFiles.hpp"
#include <algorithm>
#include <cmath>

// How the press comes to its scores.

namespace {

const Main<mainScript> mS_;
const Main<loadTextFiles> ltS_;

// The year from which on critics expect each improvement that the studios can make; 1 is 1980.
using ExpectedFrom = std::array<int, 6>;
// The slots match those of the `imp` arrays: 14 is 1993, 22 is 2001. The gameplay years are read
// by `LacksPolish`; the critics ask for those improvements from year 2 on without the table.
constexpr ExpectedFrom expectedGameplay{2, 2, 2, 2, 2, 2}, expectedSound{2, 2, 2, 2, 3, 14},
    expectedGrafik{2, 2, 3, 22, 5, 5}, expectedMotion{13, 13, 14, 14, 15, 15};

class Review {
public:
    explicit Review(gameScript& game) : game(game) {}

    // `SumUp` has to follow `RememberPredecessor`, whose points it adds to and caps;
    // `DemandStrongParts` looks at the parts after the other steps have moved them.
    void Write() {
        MeasurePoints();
        RememberPredecessor();
        SumUp();
        FindBugs();
        ForgiveEarlyYears();
        MissImprovements();
        JudgeConcept();
        JudgeTopics();
        VaryHighScores();
        DemandStrongParts();
        Finish();
    }

private:
    // What is playable about it counts for the game as a whole, too.
    void Add(float points) {
        gesamt += points;
        gameplay += points;
    }

    // The same points are worth less every year, and in harder companies.
    void MeasurePoints() {
        constexpr float demand[] = {0.35f, 0.55f, 0.65f, 0.7f};
        const float year = std::min(float(mS_->jahr) + float(mS_->monat) / 12, 80.0f);
        // Year 10.5 at difficulty 2 asks about 6.8 points for one of score, so 400 points give
        // about 59.
        const float perScore = year * demand[difficulty];
        gesamt = 0;
        gameplay = played = game.pointsGameplay / perScore;
        grafik = game.pointsGrafik / perScore;
        sound = game.pointsSound / perScore;
        steuerung = game.pointsTechnik / perScore;
    }

    // `nachfolgerID` holds the predecessor's ID here. The steps add up: a predecessor with 85
    // brings 2 points, while one with 25 costs 2 overall and 4 in gameplay.
    void RememberPredecessor() {
        Ref<gameScript> before = world().find<gameScript>(game.nachfolgerID);
        if (!before) return;
        before->hasNachfolger = true;
        for (float good : {70, 80})
            if (before->wertungGesamt > good) Add(1);
        for (float poor : {40, 30, 20})
            if (before->wertungGesamt < poor) {
                gesamt -= 1;
                gameplay -= 2;
            }
    }

    void SumUp() {
        const Qualities weight = game.GetPrioritaet(game.maingenre);
        // Weighs `played` rather than `gameplay`, or the predecessor's points, already in
        // `gesamt`, would count twice.
        gesamt += played * weight.gameplay + grafik * weight.grafik + sound * weight.sound +
                  steuerung * weight.technik;
        gameplay = std::min(gameplay, 80.0f);
        gesamt = std::min(gesamt, 88.0f);
        for (float* part : {&grafik, &sound, &steuerung})
            *part = std::min(*part, 100.0f);
    }

    void FindBugs() {
        // 120 bugs at difficulty 2 cost 120 / 30 = 4 points, and twice that in gameplay.
        const float bugs = std::min(game.pointsBugs / float(50 - 10 * difficulty), 90.0f);
        game.bugReview = game.pointsBugs > 50;
        gesamt -= bugs;
        gameplay -= 2 * bugs;
        for (float* score : {&gesamt, &grafik, &sound, &steuerung, &gameplay})
            if (*score < 1) *score = float(Rnd(0, 6) + 1);
    }

    // Nobody expects much of the first games.
    void ForgiveEarlyYears() {
        constexpr struct { float factor, bonus; } years[] = {{2, 10}, {1.5f, 7}, {1.3f, 4}, {1.1f, 2}};
        // In year 2, 40 becomes 40 * 1.5 + 7 = 67. Parts may pass 100 here; `VaryHighScores` pulls
        // such values back to around 90.
        if (mS_->jahr >= 1 && mS_->jahr <= 4)
            for (float* score : {&gameplay, &gesamt, &grafik, &sound, &steuerung})
                *score = *score * years[mS_->jahr - 1].factor + years[mS_->jahr - 1].bonus;
        gesamt = std::min(gesamt, 88.0f);
    }

    // From a year on, players expect what the studios can add to a game.
    void MissImprovements() {
        if (mS_->jahr < 2) return;
        // At difficulty 2 this is 0.9.
        const float cost = 0.3f * float(difficulty) + 0.3f;
        for (size_t slot = 0; slot < 6; ++slot) {
            if (game.impGameplay[slot]) continue;
            Add(-cost);
            if (slot == 2 || slot == 3) steuerung -= cost;
        }
        // Here the part loses the full cost, but the game as a whole just 0.3.
        auto miss = [&](const std::array<bool, 6>& made, const ExpectedFrom& expectedFrom, float& part) {
            for (size_t slot = 0; slot < 6; ++slot) {
                if (made[slot] || mS_->jahr < expectedFrom[slot]) continue;
                part -= cost;
                Add(-0.3f);
            }
        };
        miss(game.impSound, expectedSound, sound);
        miss(game.impGrafik, expectedGrafik, grafik);
        miss(game.impMotionCapture, expectedMotion, grafik);

        for (size_t part = 0; game.mmoAddon && part < 6; ++part) {
            if (game.impMMOAddon[part]) continue;
            // Later parts weigh more: at difficulty 2 the first costs 0.9 and the sixth 3.15.
            gesamt -= cost * (1 + 0.5f * float(part));
            gameplay -= 0.5f;
        }
    }

    void JudgeConcept() {
        if (game.guteGenreKombie >= 1) Add(5);
        Add(float(EntryOf(mS_->stars_Genre, game.maingenre) + EntryOf(mS_->stars_Themen, game.thema)));
        Add(-game.ConceptGap());
        // A game in 5 of 11 languages loses 1.2 in gameplay.
        gameplay -= 0.2f * float(mS_->anzSprachen - game.GetSprachen());
    }

    void JudgeTopics() {
        // Rivals' games skip the topic checks and draw two separate bonuses instead.
        if (!game.playerGame) {
            gesamt += float(Rnd(0, 20));
            gameplay += float(Rnd(0, 20));
            return;
        }
        if (!ltS_->IsThemaPassend(game.thema, game.maingenre)) Add(-float(difficulty + 2));
        // Having no second topic costs less than having one that doesn't fit.
        if (game.subthema == -1) {
            gesamt -= 1;
            gameplay -= 2;
        } else if (!ltS_->IsThemaPassend(game.subthema, game.maingenre)) {
            gesamt -= 2;
            gameplay -= 3;
        }
    }

    // Critics never quite agree on what is excellent.
    void VaryHighScores() {
        // Values are replaced, not shifted, so a part of 97 can come out below 90 and then miss
        // the later draws. `gesamt` isn't touched.
        auto vary = [&](float from, int low, int high) {
            for (float* part : {&grafik, &sound, &steuerung, &gameplay})
                if (*part >= from) *part = float(90 + Rnd(low, high));
        };
        vary(90, -4, 4);
        if (Rnd(0, 10) >= 5) vary(90, 0, 5);
        if (Rnd(0, 10) >= 5) vary(93, 0, 10);
    }

    // No game is outstanding with a weak part. The gaps between the rows cost nothing.
    void DemandStrongParts() {
        constexpr struct {
            float above, upTo, gesamt, gameplay;
        } costs[] = {{10, 20, 28, 0}, {20, 30, 25, 0}, {30, 40, 20, 0}, {50, 60, 10, 0},
                     {60, 70, 5, 3},  {70, 80, 2, 2},  {80, 89, 1, 2}};
        constexpr float much = 5;
        const float before = gesamt;
        for (float part : {sound, grafik, steuerung}) {
            // Stops once the game is at 80 or lower. From 92, a sound score of 65 leads to 87, and
            // graphics of 75 then to 85.
            if (gesamt <= 80) break;
            if (part < 10) gesamt -= 30;
            for (const auto& cost : costs) {
                // The lower bound is exclusive: 20 falls into the first row, 20.5 into the second.
                if (part <= cost.above || part > cost.upTo) continue;
                gesamt -= cost.gesamt;
                gameplay -= cost.gameplay;
            }
        }
        game.weakSpot = before - gesamt >= much;
    }

    void Finish() {
        // A total of 96 or more is drawn anew, and from 98 on it has a small chance of becoming
        // 100.
        if (gesamt >= 96) gesamt = float(96 + Rnd(0, 4));
        if (gesamt >= 98 && Rnd(0, 10) == 1) gesamt = 100;
        for (float* score : {&gesamt, &grafik, &sound, &steuerung, &gameplay})
            *score = std::clamp(*score, 1.0f, 100.0f);

        // Set in about one case of five, unless the genre is in or out of fashion already or the
        // topic is out.
        if (game.playerGame && gesamt > 90 && Rnd(0, 100) > 80 && game.maingenre != mS_->trendGenre &&
            game.maingenre != mS_->trendGenreAnti && game.thema != mS_->trendThemaAnti)
            game.setNewTrend = true;
    }

    // Has to stand before the score references, which are bound through it in the order of
    // declaration.
    gameScript& game;
    const int difficulty = mS_->schwierigkeit;
    float played = 0; // gameplay from the points alone
    float &gesamt = game.wertungGesamt, &gameplay = game.wertungGameplay, &grafik = game.wertungGrafik,
          &sound = game.wertungSound, &steuerung = game.wertungSteuerung;
};

} // namespace

// A score above zero stays, so a budget edition keeps the one it was copied with. The achievements
// are checked on each call.
void gameScript::CalcReview() {
    if (wertungGesamt <= 0) Review(*this).Write();
    if (Whose() == Owner::player && review) AchieveWithReview();
}

// Too high and too low count alike: three sliders that are off by 2 give 6.
float gameScript::ConceptGap() const {
    float gap = 0;
    for (int slider = 0; slider < ConceptSlider::count; ++slider)
        gap += std::abs(this->*conceptSliders[size_t(slider)] - float(GetEinstellung(slider, maingenre)));
    return gap;
}

// Unlike with the critics, a missing second topic (-1) is no flaw here.
bool gameScript::HasOddTopic() const {
    return !ltS_->IsThemaPassend(thema, maingenre) ||
           (subthema != -1 && !ltS_->IsThemaPassend(subthema, maingenre));
}

bool gameScript::LacksPolish() const {
    // Measured by the game's own `jahr`, not by the company's current year.
    int expected = 0, made = 0;
    for (const auto& [improved, from] :
         {std::pair(&impGameplay, &expectedGameplay), std::pair(&impSound, &expectedSound),
          std::pair(&impGrafik, &expectedGrafik), std::pair(&impMotionCapture, &expectedMotion)})
        for (size_t slot = 0; slot < from->size(); ++slot)
            if (jahr >= (*from)[slot]) {
                ++expected;
                made += (*improved)[slot];
            }
    // Half is enough: of 7 expected, 3 made are too few and 4 suffice. With nothing expected the
    // answer is no.
    return 2 * made < expected;
}

void gameScript::AchieveWithReview() const {
    const bool hard = mS_->schwierigkeit >= Difficulty::SCHWER;
    const std::pair<const char*, bool> achievements[] = {
        {"ACH_100", wertungGesamt >= 100},
        {"ACH_95", wertungGesamt >= 95},
        {"ACH_GRAFIK", wertungGrafik >= 90},
        {"ACH_SOUND", wertungSound >= 90},
        {"ACH_CONTROLS", wertungSteuerung >= 90},
        {"ACH_GENRE", guteGenreKombie >= 1},
        {"ACH_EGO", maingenre == Genre::ego},
        {"ACH_MOVIE", maingenre == Genre::movie},
        {"ACH_SPORT", maingenre == Genre::sport},
        {"ACH_ARCADE", maingenre == Genre::arcade},
        {"ACH_RPG", maingenre == Genre::rpg},
        {"ACH_STRATEGY", maingenre == Genre::strategie},
        {"ACH_PUZZLE", maingenre == Genre::denkspiel && hard},
        {"ACH_MMO", typ == GameType::abo},
        {"ACH_PLATFORM", std::ranges::all_of(platform, [](int id) { return id > 0; })},
        {"ACH_FOLLOWTREND", maingenre == mS_->trendGenre && hard},
    };
    for (auto [key, achieved] : achievements)
        if (achieved) mS_->Achieve(key);
}
