/*
 * Checks for each achievement in a table that a deed just short of the mark, or done at a
 * difficulty one lower than required, leaves its key in the preferences at 0, and that the full
 * deed sets it to 1. The fixture turns a deed into a change of the company's state followed by the
 * game's own update, so that the game does the awarding. One savegame, written before the loop, is
 * the start of every case.
 */
#include "engine/store/preferences.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "robot/jobMoves.hpp"
#include "savegame/saveScript.hpp"
#include "staff/staffed.hpp"

// Those of the awards, the fair, trends, contracts, shares, copies and moving are tested with their stories.

namespace {

struct Achieving : Staffed {
    Achieving() : Staffed(Growth::years) {}

    // The press reviews a released game once more.
    template <class Field> auto Reviewed(Field field) {
        return [this, field](int value) {
            gameScript& game = GameNamed("Star Plumber");
            // The type of `game.*field` is a reference, and a cast to that would read the int's
            // bytes as the field's type. Without the reference it converts the value, so one int
            // column can feed fields of different types.
            game.*field = std::remove_reference_t<decltype(game.*field)>(value);
            game.review = false;
            SitThrough(*this);
        };
    }
    void SellCopies(int copies) {
        gameScript& game = GameNamed("Star Plumber");
        game.verkaufEnde = false;
        game.verkauftInsgesamt = copies;
        game.UpdateVerkauf();
    }
    void SellConsoles(int units) {
        platformScript& console = *OwnConsoles().at(0);
        console.verkauftInsgesamt = units;
        console.UpdateVerkauf(false);
    }
    void GrowTo(int staff) {
        // It only adds people: after 49 a call with 50 employs one more, and another call with 50
        // just has them counted again.
        while (std::ssize(world.tagged(characterScript::tag)) < staff)
            Employ(RoomOf(RoomType::development));
        LetThemCount();
    }
    void LetThemCount() {
        // Set ahead, so that the periodic check falls into the one short Pass after it.
        mS->achievementsTimer = 5;
        Pass(0.02f, 0);
    }
    roomScript& Busy(const char* job) {
        roomScript& room = JobNamed(job).Room();
        // Work under way is kept, so a case's later attempts go on with the same job.
        if (!room.IsOnWork()) JobNamed(job).Start(*this);
        room.LinkJobs();
        return room;
    }
    void FinishEngine(int features) {
        engineScript& engine = *Busy("Engine").JobAs<engineScript>();
        // Cleared first, as features set beyond the first few would count as well: 52 has to mean
        // exactly 52.
        engine.features = {};
        std::fill_n(engine.features.begin(), features, true);
        engine.Entwicklung(float(engine.arbeitspunkteMax));
        SitThrough(*this);
    }
};

TEST_F(Achieving, EachTakesItsDeedAndNoLess) {
    using G = gameScript;
    const auto genre = Reviewed(&G::maingenre);
    const auto platforms = [&](int count) {
        // Fills only the first slots, so 3 leaves the fourth as the savegame has it. Setting the
        // genre then brings the review.
        std::fill_n(GameNamed("Star Plumber").platform.begin(), count, platformScript::PC);
        genre(Genre::geschick);
    };
    const auto trend = [&](int made) { mS->trendGenre = Genre::sim, genre(made); };
    const auto copies = std::bind_front(&Achieving::SellCopies, this);
    const auto staff = std::bind_front(&Achieving::GrowTo, this);
    const auto fans = [&](int count) { mS->fans = count, LetThemCount(); };
    const auto money = [&](int dollars) { mS->money = dollars, LetThemCount(); };
    const auto engine = [&](int points) { Busy("Engine").JobAs<engineScript>()->Entwicklung(float(points)); };
    const auto console = [&](int points) {
        Busy("Console").JobAs<platformScript>()->Entwicklung(float(points));
    };
    const struct {
        const char* key;
        std::function<void(int)> deed;
        int tooLittle, enough;
        int difficulty = Difficulty::LEICHT; // the least
    } cases[] = {
        {"ACH_100", Reviewed(&G::wertungGesamt), 99, 100},
        {"ACH_95", Reviewed(&G::wertungGesamt), 94, 95},
        {"ACH_GRAFIK", Reviewed(&G::wertungGrafik), 89, 90},
        {"ACH_SOUND", Reviewed(&G::wertungSound), 89, 90},
        {"ACH_CONTROLS", Reviewed(&G::wertungSteuerung), 89, 90},
        {"ACH_GENRE", Reviewed(&G::guteGenreKombie), 0, 1},
        {"ACH_MMO", Reviewed(&G::typ), GameType::retail, GameType::abo},
        {"ACH_EGO", genre, 0, 13},
        {"ACH_MOVIE", genre, 0, 15},
        {"ACH_SPORT", genre, 0, 7},
        {"ACH_ARCADE", genre, 0, 1},
        {"ACH_RPG", genre, 0, 4},
        {"ACH_STRATEGY", genre, 0, 6},
        {"ACH_PUZZLE", genre, 0, 2, Difficulty::SCHWER},
        {"ACH_FOLLOWTREND", trend, Genre::rpg, Genre::sim, Difficulty::SCHWER},
        {"ACH_PLATFORM", platforms, 3, 4},
        {"ACH_1MIL", copies, 900'000, 1'000'000},
        {"ACH_10MIL", copies, 9'900'000, 10'000'000},
        {"ACH_30MIL", copies, 29'900'000, 30'000'000},
        {"ACH_FANS", fans, 999'999, 1'000'000},
        {"ACH_LEGEND", money, 999'999'999, 1'000'000'000, Difficulty::LEGEND},
        {"ACH_MITARBEITER50", staff, 49, 50, Difficulty::SCHWER},
        {"ACH_MITARBEITER", staff, 99, 100},
        {"ACH_ENGINE", engine, 1, 1'000'000},
        {"ACH_FULLENGINE", std::bind_front(&Achieving::FinishEngine, this), 52, 53, Difficulty::SCHWER},
        {"ACH_KONSOLE", console, 1, 1'000'000},
        {"ACH_KONSOLE_50", std::bind_front(&Achieving::SellConsoles, this), 45'000'000, 50'000'000},
    };
    constexpr int slot = 3;
    MakeRoomForJobs(*this);
    ASSERT_TRUE(Main<saveScript>()->SaveBuffer(slot));

    for (const auto& c : cases) {
        // Once for each case, not for each attempt, so the attempts build on each other.
        restore(slot);
        const auto won = [&](int difficulty, int value) {
            // Forgets what an earlier attempt may have won.
            preferences().set(c.key, 0);
            mS->schwierigkeit = difficulty;
            c.deed(value);
            return preferences().whole(c.key) == 1;
        };
        // The attempts that must fail come first, since staff and work points can't be taken back.
        // At the least difficulty there is no lower one to try, and `&&` skips that deed.
        EXPECT_FALSE(won(c.difficulty, c.tooLittle)) << c.key;
        EXPECT_FALSE(c.difficulty > Difficulty::LEICHT && won(c.difficulty - 1, c.enough)) << c.key;
        EXPECT_TRUE(won(c.difficulty, c.enough)) << c.key;
    }
}

} // namespace
