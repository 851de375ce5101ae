#include "company/numbers.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "market/npcScript.hpp"
#include "market/platformScript.hpp"
#include "market/publisherScript.hpp"
#include "release/box.hpp"

using enum MenuState::Named;

// What the studio, the press and the market make of a release.
class reactionScript : public AboutGame {
public:
    void GUI_XP_Init() {
        const gameScript& game = Game();
        if (game.npcID != -1 || game.bundle || game.budgetGame) return Close();
        const size_t lessons = Ranked(Page()["List"], Lessons(game)).show([](Row row, const Lesson& lesson) {
            ShowOption(row, lesson.picture, lesson.name);
            row["Stars"].picture(Stars(lesson.stars));
        });
        if (lessons == 0 || mS_->xpVerbergen) GUI_XP("JA");
    }

    void GUI_XP(Word word) {
        if (word != "JA") return;
        if (Game().auftrag) {
            gmS_->reviewMenuState = contractGameFinished;
            return Open(review);
        }
        tutS_->Done(24);
        Open(competition);
    }

    void GUI_GameKonkurrenz_Init() {
        const gameScript& game = Game();
        lS_->CalcKonkurrenz();
        Page()["Picture"].picture(mS_->spriteGenres[game.maingenre]);
        Page()["Name"].text(tS_->genres[game.maingenre] + " / " + tS_->themen[game.thema]);
        Page()["Genre"].text(Amount(lS_->konkurrenz_Genres[game.maingenre] - 1));
        Page()["Topic"].text(Amount(lS_->konkurrenz_Themen[game.thema] - 1));
    }

    void GUI_GameKonkurrenz(Word word) {
        if (word != "JA") return;
        tutS_->Done(25);
        Close();
    }

    // ---- The page of the magazine
    void GUI_Review_Init() {
        const gameScript& game = Game();
        ShowCard();
        Page()["Released"].text(tS_->text[169] + " " + Date(game.jahr, game.monat, game.woche));
        Page()["Makers"].text(Makers(game));
        std::string text;
        for (int aspect : {0, 1, 2, 4, 5, 3})
            if (const std::string verdict = game.GetBewertungstext(aspect); !verdict.empty())
                text += verdict + " ";
        Page()["Verdict"].text(text);
        missing = 1;
    }

    void GUI_Review(Word word) {
        const gameScript& game = Game();
        const Page page;
        const bool done = RoundEven(game.wertungGesamt * (1 - missing)) == RoundEven(game.wertungGesamt);
        const float shown = done ? 1 : 1 - missing;
        const float scores[] = {game.wertungGameplay, game.wertungGrafik, game.wertungSound,
                                game.wertungSteuerung};
        for (size_t i = 0; i < std::size(scores); ++i)
            ShowMeter(page, Numbered("Rating", i), scores[i] * shown);
        page["Overall"].text(Percent(game.wertungGesamt * shown));

        const auto extras =
            std::ranges::count_if(boxExtras, [&](const BoxExtra& extra) { return game.*extra.chosen; });
        const bool marks[] = {game.wertungGesamt >= 80,
                              game.wertungGesamt >= 90,
                              game.guteGenreKombie >= 1,
                              game.wertungGrafik > 80,
                              game.wertungSound > 80,
                              game.thema == mS_->trendThema,
                              game.maingenre == mS_->trendGenre,
                              extras >= 5,
                              game.bugReview};
        for (size_t i = 0; i < std::size(marks); ++i)
            page[Numbered("Mark", i)].show(done && marks[i]);

        if (word != "CANCEL") return;
        missing = 0;
        if (!done) return;
        tutS_->Done(26);
        mS_->menuState = gmS_->reviewMenuState;
    }

    // The scores close in by a hundredth, sixty times a second.
    void step(float seconds) override { missing *= std::pow(0.99f, 60 * seconds); }

    // ---- Later news
    void GUI_NeuerTrend(Word word) {
        if (word != "JA") return;
        mS_->trendGenre = Game().maingenre;
        mS_->trendThema = Game().thema;
        Close();
    }

    void GUI_Fans_Sauer(Word word) {
        Page()["Lost"].text("-" + Amount(int64_t(gmS_->fansAbzug)) + " " + tS_->text[37]);
        if (word != "JA") return;
        mS_->fans = std::max(int(float(mS_->fans) - gmS_->fansAbzug), 0);
        Close();
    }

private:
    struct Lesson {
        Picture picture;
        std::string name;
        int stars;
    };

    std::vector<Lesson> Lessons(const gameScript& game) const {
        std::vector<Lesson> lessons;
        for (auto [gained, topic] : {std::pair(game.xp_thema, game.thema), {game.xp_subthema, game.subthema}})
            if (gained > 0)
                lessons.push_back({mS_->bmpSprites[18], tS_->themen[topic], mS_->stars_Themen[topic]});
        for (auto [gained, genre] :
             {std::pair(game.xp_maingenre, game.maingenre), {game.xp_subgenre, game.subgenre}})
            if (gained > 0)
                lessons.push_back({mS_->spriteGenres[genre], tS_->genres[genre], mS_->stars_Genre[genre]});
        for (size_t slot = 0; slot < game.platform.size(); ++slot)
            if (const auto platform = lS_->FindPlatform(game.platform[slot]);
                platform && game.xp_platform[slot] > 0)
                lessons.push_back({platform->pic_sprite, platform->platformName, platform->stars});
        return lessons;
    }

    std::string Makers(const gameScript& game) const {
        const Ref<npcScript> studio = world().find<npcScript>("NPC_", game.npcID);
        const Ref<publisherScript> publisher = world().find<publisherScript>("PUBLISHER_", game.publisherID);
        return (studio && !game.playerGame ? studio->npcName : mS_->companyName) +
               (publisher ? " [" + publisher->publisherName + "]" : "");
    }

    float missing = 0; // the share of the scores that isn't shown yet
};

using S = reactionScript;
static const auto known = family<S>()
                              .dialog<&S::GUI_XP, &S::GUI_XP_Init>({{experience}})
                              .dialog<&S::GUI_GameKonkurrenz, &S::GUI_GameKonkurrenz_Init>({{competition}})
                              .dialog<&S::GUI_Review, &S::GUI_Review_Init>({{review, MenuState::comesFrom}})
                              .dialog<&S::GUI_NeuerTrend, &S::ShowCard>({{newTrend}})
                              .dialog<&S::GUI_Fans_Sauer>({{angryFans}});
