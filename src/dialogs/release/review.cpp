/*
 * Shows what comes of a game: lessons learned, competition, the magazine's review, a new trend and
 * angry fans. The lessons page is skipped when it has nothing to show, and GUI_XP then sends
 * contract games to the review and others to the competition. The review counts its scores up over
 * time: its Init method sets missing to 1, step shrinks it, and GUI_Review draws the scores from
 * it until CountedUp is satisfied. Where the review leads afterwards is stored beforehand in
 * reviewMenuState.
 */
#include "company/numbers.hpp"
#include "company/states/release.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "dialogs/thingRows.hpp"
#include "events/trends.hpp"
#include "games/box.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "market/publisherScript.hpp"

using namespace MenuState;

// What the studio, the press and the market make of a release.
class reactionScript : public AboutGame {
public:
    void GUI_XP_Init() {
        const gameScript& game = Game();
        if (!game.IsMadeHere() || game.bundle || game.budgetGame) return Close();
        const std::vector<Lesson> lessons = Lessons(game);
        // Acts as if the player had pressed JA, so that the skipped page still leads to the same
        // next one.
        if (lessons.empty() || mS_->xpVerbergen) return GUI_XP("JA");
        // Runs over all the tiles and not just the lessons, so that none keeps showing an earlier
        // game. With three lessons, tiles 0 to 2 are filled and 3 to 7 are hidden.
        for (size_t i = 0; i < mostLessons; ++i) {
            const Row tile = Page()[Numbered("Lesson", i)];
            tile->show(i < lessons.size());
            if (i >= lessons.size()) continue;
            ShowOption(tile, lessons[i].picture, lessons[i].name);
            tile["Stars"].picture(Stars(lessons[i].stars));
        }
    }

    void GUI_XP(Word word) {
        if (word != "JA") return;
        if (Game().auftrag) {
            // Has to be set before the review opens, because GUI_Review goes to this state when it
            // is closed.
            gmS_->reviewMenuState = contractGameFinished;
            return Open(review);
        }
        Open(competition);
    }

    void GUI_GameKonkurrenz_Init() {
        const gameScript& game = Game();
        // The counts read below are brought up to date first.
        lS_->CalcKonkurrenz();
        Page()["Picture"].picture(mS_->spriteGenres[game.maingenre]);
        Page()["Name"].text(tS_->genres[game.maingenre] + " / " + tS_->themen[game.thema]);
        // One is taken off for the game itself, so a count of 4 shows as 3.
        Page()["Genre"].text(Amount(lS_->konkurrenz_Genres[game.maingenre] - 1));
        Page()["Topic"].text(Amount(lS_->konkurrenz_Themen[game.thema] - 1));
    }

    void GUI_GameKonkurrenz(Word word) {
        if (word == "JA") Close();
    }

    // ---- The page of the magazine
    void GUI_Review_Init() {
        using enum Aspect;
        const gameScript& game = Game();
        const Page page;
        ShowCard();
        // The press has it before the shops.
        const bool waits = game.wochen_bis_veroeffentlicht > 0;
        page["Released"].text(
            Labelled(Caption(waits ? "Finished" : "Released"), Date(game.jahr, game.monat, game.woche)));
        page["Makers"].text(Makers(game));
        page["Lead"].text(game.GetBewertungstext(graphics));
        std::string article;
        // Aspects without a verdict are left out, and the gap goes only between two verdicts, so
        // the article never starts with one.
        for (Aspect aspect : {sound, controls, bugs, gameplay})
            if (const std::string verdict = game.GetBewertungstext(aspect); !verdict.empty())
                article.append(article.empty() ? "" : SentenceGap()).append(verdict);
        page["Article"].text(article);
        page["Verdict"].text(game.GetBewertungstext(overall));
        ShowMarks(game);
        // Starts the count from zero each time the page is filled.
        missing = 1;
    }

    void GUI_Review(Word word) {
        const gameScript& game = Game();
        const Page page;
        const bool done = CountedUp(game.wertungGesamt);
        // Once done, the scores are shown in full and not a trace below. Before that, a score of
        // 80 with missing at 0.25 stands at 60.
        const float shown = done ? 1 : 1 - missing;
        const float scores[] = {game.wertungGameplay, game.wertungGrafik, game.wertungSound,
                                game.wertungSteuerung};
        for (size_t i = 0; i < std::size(scores); ++i)
            ShowMeter(page, Numbered("Rating", i), scores[i] * shown);
        page["Overall"].text(Percent(game.wertungGesamt * shown));
        // They keep their room while they wait, so that the page doesn't jump.
        for (const char* surprise : {"Seals", "Reasons"})
            page[surprise].alpha(done ? 1 : 0);

        if (word != "CANCEL") return;
        missing = 0;
        // This was worked out before missing became 0, so CANCEL during the count only ends the
        // count, and it takes another one to leave the page.
        if (!done) return;
        mS_->menuState = gmS_->reviewMenuState;
    }

    // The scores close in by a hundredth, sixty times a second.
    void step(float seconds) override { missing *= std::pow(0.99f, 60 * seconds); }

    // ---- Later news
    void GUI_NeuerTrend(Word word) {
        if (word != "JA") return;
        SetTrend(Game().maingenre, Game().thema);
        Close();
    }

    void GUI_Fans_Sauer(Word word) {
        Page()["Lost"].text(Fans("-" + Amount(int64_t(gmS_->fansAbzug))));
        if (word != "JA") return;
        // Fans can't fall below zero: losing 800 out of 500 leaves 0.
        mS_->fans = std::max(int(float(mS_->fans) - gmS_->fansAbzug), 0);
        Close();
    }

private:
    static constexpr size_t mostLessons = 8; // two topics, two genres and four platforms
    struct Lesson {
        Picture picture;
        std::string name;
        int stars;
    };

    std::vector<Lesson> Lessons(const gameScript& game) const {
        std::vector<Lesson> lessons;
        // Main and secondary topic go through the same test, and one that gained nothing is not
        // looked up.
        for (auto [gained, topic] : {std::pair(game.xp_thema, game.thema), {game.xp_subthema, game.subthema}})
            if (gained > 0)
                lessons.push_back({TopicPicture(topic), tS_->themen[topic], mS_->stars_Themen[topic]});
        for (auto [gained, genre] :
             {std::pair(game.xp_maingenre, game.maingenre), {game.xp_subgenre, game.subgenre}})
            if (gained > 0)
                lessons.push_back({mS_->spriteGenres[genre], tS_->genres[genre], mS_->stars_Genre[genre]});
        // The same slot number leads to the platform and to its experience, so the two arrays must
        // stay in step. A slot whose platform isn't found is passed over.
        for (size_t slot = 0; slot < game.platform.size(); ++slot)
            if (const auto platform = world().find<platformScript>(game.platform[slot]);
                platform && game.xp_platform[slot] > 0)
                lessons.push_back({platform->pic_sprite, platform->platformName, platform->stars});
        return lessons;
    }

    // A score that lies right between two figures would never quite be reached.
    bool CountedUp(float score) const {
        constexpr float nearEnough = 0.05f;
        // The first test ends the count as soon as the rounded figure is right: 80 with missing at
        // 0.006 stands at 79.52 and already reads 80. A score of 73.5 rounds up, but anything just
        // below it rounds down, so there the second test ends the count when less than 0.05 is
        // left.
        return RoundEven(score * (1 - missing)) == RoundEven(score) || score * missing < nearEnough;
    }

    void ShowMarks(const gameScript& game) const {
        const auto inBox = [&](const BoxExtra& extra) { return game.*extra.chosen; };
        const bool made = game.IsOwn() || game.Whose() == Owner::client; // by the player's studios
        // A gap of 10 or more earns "Weak concept" and a smaller one above zero "Concept not
        // ideal", so the two never appear together, and a gap of zero earns neither.
        const float gap = game.ConceptGap();
        constexpr float much = 10;
        // Marks are judged one by one and several can appear together: a score of 90 earns both
        // "Recommended" and "Masterpiece". For languages, doubling avoids halving an odd number:
        // of 9 languages, 4 are too few (8 < 9) and 5 are enough.
        const std::pair<const char*, bool> marks[] = {
            {"Recommended", game.wertungGesamt >= 80},
            {"Masterpiece", game.wertungGesamt >= 90},
            {"Good genre pair", game.guteGenreKombie >= 1},
            {"Great graphics", game.wertungGrafik > 80},
            {"Great sound", game.wertungSound > 80},
            {"Topic in fashion", game.thema == mS_->trendThema},
            {"Genre in fashion", game.maingenre == mS_->trendGenre},
            {"Extras in the box", std::ranges::count_if(boxExtras, inBox) >= 5},
            {"Weak concept", made && gap >= much},
            {"Concept not ideal", made && gap > 0 && gap < much},
            {"Odd topic", made && game.HasOddTopic()},
            {"Weak spot", game.weakSpot},
            {"Too many bugs", game.bugReview},
            {"Little polish", made && game.LacksPolish()},
            {"Little new content", game.mmoAddon && std::ranges::count(game.impMMOAddon, true) < 3},
            {"Few languages", made && 2 * game.GetSprachen() < mS_->anzSprachen}};
        // Marks that weren't earned are hidden explicitly, so none is left from an earlier review.
        for (const auto& [name, earned] : marks)
            Page()[name].show(earned);
    }

    std::string Makers(const gameScript& game) const {
        const Ref<npcScript> studio = world().find<npcScript>(game.npcID);
        const Ref<publisherScript> publisher = world().find<publisherScript>(game.publisherID);
        // Only a rival's game carries the studio's own name. The others appear under the player's
        // company, even if a studio was found.
        return (studio && game.Whose() == Owner::rival ? studio->npcName : mS_->companyName) +
               (publisher ? " [" + publisher->publisherName + "]" : "");
    }

    // After one second about 55 percent of it is left (0.99 to the power of 60), however many
    // steps that second was split into.
    float missing = 0; // the share of the scores that isn't shown yet
};

using S = reactionScript;
static const auto known = family<S>()
                              .dialog<&S::GUI_XP, &S::GUI_XP_Init>({{experience}})
                              .dialog<&S::GUI_GameKonkurrenz, &S::GUI_GameKonkurrenz_Init>({{competition}})
                              .dialog<&S::GUI_Review, &S::GUI_Review_Init>({{review, MenuState::comesFrom}})
                              .dialog<&S::GUI_NeuerTrend, &S::ShowCard>({{newTrend}})
                              .dialog<&S::GUI_Fans_Sauer>({{angryFans}});
