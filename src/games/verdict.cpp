/*
 * Answers what suits a genre, picks the sentence for a press score and hands out stars of
 * experience. Ideal sliders and genre pairs come from the fixed rules or, with the matching random
 * option, from lists in mainScript. CheckXP is the one that changes state: it raises stars of the
 * company and of platforms, and marks in the game which ones it raised.
 */
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/gameScript.hpp"
#include "market/platformScript.hpp"
#include "text/textScript.hpp"
#include <algorithm>

// What suits a genre, what the press writes, and what the studio learns.

Qualities gameScript::GetPrioritaet(int genre) const {
    return rules_->of(genre).weights;
}

int gameScript::GetEinstellung(int slider, int genre) const {
    if (!mS_->randomKonzeptSettings) return EntryOf(rules_->of(genre).ideal, slider);
    // One list for each slider, indexed by genre, while the rules are asked by genre first. The
    // lists must stand in the order of ConceptSlider.
    const std::vector<int>* const drawn[] = {
        &mS_->randomKonzeptSettings_Gameplay, &mS_->randomKonzeptSettings_Story,
        &mS_->randomKonzeptSettings_Athmo, &mS_->randomKonzeptSettings_Spieltiefe,
        &mS_->randomKonzeptSettings_Core};
    return slider >= 0 && slider < ConceptSlider::count ? EntryOf(*drawn[slider], genre) : 0;
}

bool gameScript::GetGenreKombination(int main, int sub) const {
    // Looks at the partners of `main` alone, so swapping the two genres can change the answer.
    if (!mS_->randomGenreKombi) return std::ranges::count(rules_->of(main).goodWith, sub);
    if (main < 0 || size_t(main) >= mS_->randomGenreKombiList.size()) return false;
    const glm::ivec3 good = mS_->randomGenreKombiList[size_t(main)];
    return sub == good.x || sub == good.y || sub == good.z;
}

bool gameScript::GetZielgruppe(int genre, int group) const {
    return group != TargetGroup::all && !std::ranges::count(rules_->of(genre).reported, group);
}

std::string gameScript::GetBewertungstext(Aspect aspect) const {
    if (aspect == Aspect::bugs)
        return bugReview ? Caption("Sadly, the bugs get more screen time than the hero.") : "";
    const TextTable& overall = mmoAddon               ? tS_->bewertung_GesamtMMOAddon
                               : typ == GameType::f2p ? tS_->bewertung_GesamtF2P
                                                      : tS_->bewertung_Gesamt;
    // In the order of Aspect, whose value is the index. `bugs` comes last there and has returned
    // above, or it would read past the end.
    const std::pair<const TextTable&, float> verdicts[] = {{tS_->bewertung_Grafik, wertungGrafik},
                                                           {tS_->bewertung_Sound, wertungSound},
                                                           {tS_->bewertung_Steuerung, wertungSteuerung},
                                                           {tS_->bewertung_Gameplay, wertungGameplay},
                                                           {overall, wertungGesamt}};
    const auto& [table, score] = verdicts[size_t(aspect)];
    // A score of 75 gives entry 6. Anything below 20 gives entry 0, and 90 to 100 share entry 8,
    // since 100 alone would come to 9.
    return table[std::clamp(int((score - 10) / 10), 0, 8)];
}

// Doesn't ask whether it ran before: another call for the same game would add stars again, up to
// three each.
void gameScript::CheckXP() {
    if (!IsMadeHere()) return;
    constexpr int most = 3;
    for (size_t slot = 0; slot < platform.size(); ++slot) {
        Ref<platformScript> known = world().find<platformScript>(platform[slot]);
        if (!known || known->object().tag() != Name(platformScript::tag) || known->stars >= most) continue;
        ++known->stars;
        xp_platform[slot] = 1;
    }
    // The flag turns 1 only if a star was added; with nothing chosen, or three stars already, it
    // stays as it was.
    auto learn = [](std::vector<int>& stars, int what, int& flag) {
        if (what < 0 || size_t(what) >= stars.size() || stars[size_t(what)] >= most) return;
        ++stars[size_t(what)];
        flag = 1;
    };
    learn(mS_->stars_Genre, maingenre, xp_maingenre);
    learn(mS_->stars_Genre, subgenre, xp_subgenre);
    learn(mS_->stars_Themen, thema, xp_thema);
    learn(mS_->stars_Themen, subthema, xp_subthema);
}
