/*
 * Plays the part of somebody filling in the new-game wizard, by pressing its buttons through the
 * RobotPlayer. Start first fills lessons_, one entry per genre, either from reports on earlier
 * games or by guessing, and then goes through the pages in order. The choices of topic, audience,
 * sliders and focus all draw on those lessons. The game it is handed is the wizard's own draft, so
 * costs and feature counts are read again after presses, and the order of the steps matters.
 */
#include "robot/designer.hpp"
#include "company/numbers.hpp"
#include "games/newGameScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "robot/gameMoves.hpp"
#include "robot/grown.hpp"
#include "staff/characterScript.hpp"
#include "text/loadTextFiles.hpp"
#include "text/textScript.hpp"

namespace {

const Main<textScript> tS_;

// The number below `count` that is worth most; -1 if none is worth anything.
int Best(int count, const std::function<std::optional<int>(int)>& worth) {
    int best = -1;
    // Only a greater worth replaces the leader, so among equals the lowest number wins: worths of
    // none, 2, 5, 5 give 2. The callback runs several times for a number, so it must give the same
    // answer each time and change nothing.
    for (int one = 0; one < count; ++one)
        if (worth(one) && (best < 0 || *worth(one) > *worth(best))) best = one;
    return best;
}

// Those that the studio has a dev kit for and that take a game of this size, the greatest first.
std::vector<const platformScript*> PlatformsFor(int size) {
    std::vector<const platformScript*> owned;
    for (const platformScript& platform : world().all<platformScript>())
        if (platform.imBesitz && !platform.removed && platform.maxSize >= size) owned.push_back(&platform);
    std::ranges::stable_sort(owned, std::greater(), &platformScript::marketshare);
    // Cuts the list to as many as a game has platform slots, and never lengthens it. Reach
    // therefore counts only platforms that could really be chosen together.
    owned.resize(std::min(owned.size(), std::tuple_size_v<decltype(gameScript::platform)>));
    return owned;
}

// The share of the market that a game of this size can reach.
float Reach(int size) {
    float share = 0;
    for (const platformScript* platform : PlatformsFor(size))
        share += platform->marketshare;
    return share;
}

// What a percent of the market has brought the last game that has been on it for a while.
float IncomePerPercent() {
    // Each game that qualifies overwrites the result, so the last in the world's order decides.
    // Without one it stays 0, and ChoosePlatforms then finds no second platform worth its cost.
    constexpr int aWhile = 8; // weeks
    float income = 0;
    for (const gameScript& game : world().all<gameScript>()) {
        if (!game.playerGame || game.wochenSeitVeroeffentlichung < aWhile) continue;
        // It also keeps the division below away from zero. An income of 600,000 on platforms with
        // shares of 20 and 5 gives 600,000 / 30 = 20,000 a percent.
        float share = 5; // so that one whose platforms are gone counts for something, too
        for (int id : game.platform)
            if (const auto platform = world().find<platformScript>(id)) share += platform->marketshare;
        income = float(game.income) / share;
    }
    return income;
}

// Names a list row by its position, counted from 0, in the form that the presses take.
std::string Row(int number) {
    return "#" + std::to_string(number);
}

} // namespace

// Among equals the first one found stays. There must be at least one engine that is both owned and
// finished, as the result is a reference.
const engineScript& RichestEngine() {
    const engineScript* richest = nullptr;
    for (const engineScript& engine : world().all<engineScript>())
        if (engine.imBesitz && engine.fertig &&
            (!richest || engine.AmountFeatures() > richest->AmountFeatures()))
            richest = &engine;
    return *richest;
}

// Each "JA" leaves a page, so every page gets its press even when nothing is chosen on it.
void Designer::Start(int64_t budget) {
    const gameScript& game = *Main<newGameScript>()->gS_;
    if (gifted_)
        Guess(game);
    else
        ReadReports();
    // A contract game may use up two thirds of its fee at most, so that something is left over:
    // with a fee of 90,000 the budget is 60,000, however much was granted.
    if (game.auftrag) budget = std::min<int64_t>(budget, game.auftrag_gehalt * 2 / 3);
    ChooseIdea(game, budget);
    player_.press("JA");
    if (!game.auftrag) ChoosePlatforms(game, budget);
    player_.press("JA");
    if (movesSliders_) SetConcept(game.maingenre);
    player_.press("JA");
    if (movesSliders_) SetFocus(game);
    if (budget > 250'000 && !game.auftrag) player_.press("SPRACHE");
    // Counted after the press above, so a draft that has no language by then still gets a press.
    if (game.GetSprachen() == 0) player_.press("SPRACHE");
    player_.press("JA");
    TrimFeatures(game, budget);

    // Compares with the money in hand and not with the budget, so a game that couldn't be trimmed
    // far enough is still made if the studio can pay for it.
    player_.press(game.devKosten <= mS_->money ? "JA" : "CANCEL");
}

void Designer::ReadReports() {
    Main<loadTextFiles> ltS_;
    for (const gameScript& game : world().all<gameScript>()) {
        if (!game.playerGame || !game.hasSpielbericht) continue;
        const int genre = game.maingenre;
        Lessons& lessons = lessons_[genre];
        lessons.reported = true;
        // A topic below zero means that the game has none in that place, and it must not become a
        // key.
        for (int topic : {game.thema, game.subthema})
            if (topic >= 0) lessons.topics[topic] = ltS_->IsThemaPassend(topic, genre);
        lessons.groups[game.zielgruppe] = game.GetZielgruppe(genre, game.zielgruppe);
        for (int i = 0; i < ConceptSlider::count; ++i) {
            const int tried = int(game.*conceptSliders[i]);
            // Keeps the tried value together with whether it was right, not the right value
            // itself. A game with 4 where 6 is wanted leaves only 4 -> false, and SetConcept then
            // avoids 4.
            lessons.sliders[i][tried] = tried == game.GetEinstellung(i, genre);
        }
    }
}

// The sliders stand close to where they should, but seldom right on it.
void Designer::Guess(const gameScript& game) {
    Main<loadTextFiles> ltS_;
    for (int genre = 0; genre < Genre::count; ++genre) {
        Lessons& lessons = lessons_[genre];
        lessons.reported = true;
        for (int topic = 0; topic < mS_->anzThemen; ++topic)
            lessons.topics[topic] = ltS_->IsThemaPassend(topic, genre);
        for (int group = 0; group < TargetGroup::all; ++group)
            lessons.groups[group] = game.GetZielgruppe(genre, group);
        // The offset i % 3 - 1 runs through -1, 0 and 1, so where 5 is wanted the first three
        // sliders get 4, 5 and 6. Clamping keeps them on the scale from 0 to 10. The value is
        // marked as right, so SetConcept takes it as it is.
        for (int i = 0; i < ConceptSlider::count; ++i)
            lessons.sliders[i] = {{std::clamp(game.GetEinstellung(i, genre) + i % 3 - 1, 0, 10), true}};
    }
}

// What the studio knows and has specialists for, unless fashion says otherwise. Fans only mind a genre that
// comes again with the same topic.
int Designer::BestGenre() const {
    return Best(Genre::count, [&](int genre) -> std::optional<int> {
        if (mS_->forschung_Genre[genre] < 1) return {};
        // Held in a variable so that begin and end below belong to the same range.
        const auto staff = world().all<characterScript>();
        const auto specialists = std::count_if(staff.begin(), staff.end(), [&](const characterScript& one) {
            return one.spezialgenre == genre;
        });
        // Stars count double and specialists up to three. A trendy genre with 3 stars, 5
        // specialists and a report comes to 6 + 2 + 3 + 2 = 13.
        return 2 * mS_->stars_Genre[genre] + 2 * (genre == mS_->trendGenre) -
               2 * (genre == mS_->trendGenreAnti) + std::min(int(specialists), 3) +
               2 * int(lessons_[genre].reported);
    });
}

// The topic in `beside` is left out, which is how a second one is found that differs from the
// first; -1 leaves out none.
int Designer::BestTopic(int genre, int beside) const {
    const std::map<int, bool>& tried = lessons_[genre].topics;
    return Best(mS_->anzThemen, [&](int topic) -> std::optional<int> {
        if (mS_->forschung_themen[topic] < 1 || topic == beside) return {};
        // An untried topic is neutral, and a bad report weighs twice as much as a good one.
        const int fit = !tried.contains(topic) ? 0 : tried.at(topic) ? 3 : -6;
        // Every recent use costs 4. A fitting topic with 2 stars that was used once gets 3 + 2 - 4
        // = 1 and loses to an untried one with 2 stars.
        return fit + mS_->stars_Themen[topic] + 2 * (topic == mS_->trendThema) -
               2 * (topic == mS_->trendThemaAnti) - 4 * int(std::ranges::count(mS_->lastThema, topic));
    });
}

void Designer::ChooseIdea(const gameScript& game, int64_t budget) {
    const bool sequel = game.nachfolgerID != -1;
    // Contracts and sequels come with their genre. A sequel keeps its topic as well, while a
    // contract still gets one below.
    const int genre = game.auftrag || sequel ? game.maingenre : BestGenre();
    const Lessons& lessons = lessons_[genre];
    if (!sequel) {
        const int topic = BestTopic(genre, -1), second = BestTopic(genre, topic);
        if (!game.auftrag) player_.pressAll({"MAINGENRE", tS_->genres[genre]});
        player_.pressAll({"THEMA", tS_->themen[topic]});
        if (second >= 0 && lessons.reported) player_.pressAll({"SUBTHEMA", tS_->themen[second]});
    }

    // The trendy genre is worth 1 and any other that combines is worth 0, so without a fitting
    // trend the lowest-numbered combination is taken.
    const int partner = Best(Genre::count, [&](int other) -> std::optional<int> {
        if (mS_->forschung_Genre[other] < 1 || !game.GetGenreKombination(genre, other)) return {};
        return other == mS_->trendGenre;
    });
    if (lessons.reported && partner >= 0 && mS_->freischaltungUntergenre)
        player_.pressAll({"SUBGENRE", tS_->genres[partner]});

    // This callback returns a plain number, so no group is ruled out: a praised one beats an
    // untried one, and that beats one that failed.
    const int group = Best(TargetGroup::all, [&](int one) {
        return !lessons.groups.contains(one) ? 0 : lessons.groups.at(one) ? 1 : -1;
    });
    player_.pressAll({"ZIELGRUPPE", Row(lessons.reported ? group : TargetGroup::all)});

    const engineScript& engine = RichestEngine();
    player_.pressAll({"ENGINE", engine.engineName});
    // A size is worth its own number, so the greatest that passes wins.
    const int size = Best(SizeClass::AAA + 1, [&](int one) -> std::optional<int> {
        // A larger size only makes sense once the features no longer fit into the one below it.
        const bool filled = one == 0 || game.AmountFeatures() > mS_->maxFeaturesSize[one - 1];
        // With a size cost of 20,000 and a difficulty of 2 the product is 60,000, for which a
        // budget of 180,000 isn't quite enough.
        const bool cheap = one == 0 || mS_->devKostenSize[one] * (mS_->schwierigkeit + 1) < budget / 3;
        // Compared only with the next smaller size: if that reaches 60 percent, this one needs 42.
        const bool sells = Reach(one) >= 0.7f * Reach(std::max(one - 1, 0));
        return mS_->forschung_Sonstiges[one] >= 1 && filled && cheap && sells ? std::optional(one)
                                                                              : std::nullopt;
    });
    if (size > 0 && !game.auftrag) player_.pressAll({"SIZE", Row(size)});
}

// The greatest one that leaves the game its features, else the cheapest, and then all that promise to earn
// what they cost.
void Designer::ChoosePlatforms(const gameScript& game, int64_t budget) {
    std::vector<const platformScript*> owned = PlatformsFor(game.gameSize);
    // Reads the draft's cost at each call, so platforms already chosen count against the budget.
    const auto affordable = [&](const platformScript* one) {
        return game.devKosten + one->devKosten <= budget;
    };
    auto first = std::ranges::find_if(owned, affordable);
    if (first == owned.end()) first = std::ranges::min_element(owned, {}, &platformScript::devKosten);
    // Brings the chosen one to the front and leaves the others in order of share: A, B, C with C
    // chosen becomes C, A, B.
    std::rotate(owned.begin(), first, first + 1);
    const float perPercent = IncomePerPercent();
    for (size_t slot = 0; slot < owned.size(); ++slot) {
        const std::string field = "P" + std::to_string(slot + 1);
        const platformScript& platform = *owned[slot];
        // At 20,000 a percent, a platform with a share of 4 has to cost less than 80,000. One that
        // fails leaves its own slot empty, and the next is tried in the slot after it.
        const bool worthIt =
            float(platform.devKosten) < perPercent * platform.marketshare && affordable(&platform);
        if (slot == 0 || (worthIt && player_.widget(field).interactable()))
            player_.pressAll({field, platform.platformName});
    }
}

// Each slider goes where a report has praised it, or else into the middle of what is still possible.
void Designer::SetConcept(int genre) {
    for (int i = 0; i < ConceptSlider::count; ++i) {
        const std::string number = " " + std::to_string(i);
        const std::map<int, bool>& tried = lessons_[genre].sliders[i];
        // The two hints split the scale into 0 to 5 and 6 to 10; without a hint all of it is open.
        const int lowest = player_.widget("High" + number).shown() ? 6 : 0;
        const int highest = player_.widget("Low" + number).shown() ? 5 : 10;
        std::vector<int> possible;
        for (int value = lowest; value <= highest; ++value)
            if (!tried.contains(value)) possible.push_back(value);
        // A praised value replaces the whole list, even if it lies outside the hinted half.
        for (const auto& [value, right] : tried)
            if (right) possible = {value};
        // With 5 tried in vain, ten values from 0 to 10 are left, and the one at index 5 is 6. If
        // none is left, the slider stays where it is.
        if (!possible.empty()) player_.slide("Slider" + number, float(possible[possible.size() / 2]));
    }
}

// As the reports advise, but no part is given up altogether.
void Designer::SetFocus(const gameScript& game) {
    const Qualities advice = lessons_[game.maingenre].reported ? game.GetPrioritaet(game.maingenre)
                                                               : Qualities{0.25f, 0.25f, 0.25f, 0.25f};
    // A quarter share gives 2 + 3 = 5 points, and a share of zero still gives 2.
    const auto points = [](float share) { return 2 + int(RoundEven(share * 12)); };
    std::array weights = {points(advice.grafik), points(advice.sound), points(advice.technik), 0};
    // The last slider takes the remainder, so the sum is focusPoints however the others were
    // rounded.
    weights[3] = focusPoints - weights[0] - weights[1] - weights[2];
    // All lowering comes before any raising, so that on the way the sum doesn't climb above both
    // its start and focusPoints.
    for (const bool lowering : {true, false})
        for (size_t i = 0; i < weights.size(); ++i) {
            const std::string slider = "Weight " + std::to_string(i);
            if ((float(weights[i]) < player_.widget(slider).value()) == lowering)
                player_.slide(slider, float(weights[i]));
        }
}

// The oldest features make room, and the dearest go if the money is short.
void Designer::TrimFeatures(const gameScript& game, int64_t budget) {
    // Gathered before any press, since the presses below change the flags that are read here.
    std::vector<int> features;
    for (int feature = 0; feature < Feature::count; ++feature)
        if (game.features[feature]) features.push_back(feature);
    // Cheapest first. The loop for money takes from the back and the loop for size from the front:
    // of costs 10, 30 and 50, the first drops 50 and the second drops 10.
    std::ranges::stable_sort(features, {}, [&](int feature) { return mS_->featuresCosts[feature]; });
    for (size_t at = features.size(); at > 0 && game.devKosten > budget; --at)
        player_.press(tS_->features[features[at - 1]]);
    // The flag is checked again because a second press on a feature dropped above would bring it
    // back.
    for (int feature : features)
        if (game.features[feature] && game.AmountFeatures() > mS_->maxFeaturesSize[game.gameSize])
            player_.press(tS_->features[feature]);
}
