/*
 * Handles three kinds of further work on a game: add-ons, patches and new languages. Each has a
 * plain choice (Addon, Patch, Localisation) that computes effects, and a task class that inherits
 * from it. Start books the price, creates the task and copies the choice into it; Complete applies
 * the result to the game. Add-ons and patches compute their effects only then, from the points and
 * bugs that the game has at that time, which may differ from those at the start.
 */
#include "development/updates.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/gameTask.hpp"
#include "games/homeLanguage.hpp"
#include "rooms/savedTask.hpp"
#include "text/textScript.hpp"

bool MayBeUpdated(const gameScript& game) {
    return game.playerGame && game.veroeffentlicht && !game.verkaufEnde && !game.budgetGame && !game.bundle;
}

// ---- Add-ons

class addonScript : public GameTask, public Addon {
public:
    addonScript() : GameTask(&RoomJobs::addonID) {}

    int umfang = 0;
    std::string gameName;

    std::string Title() const override { return gameName; }
    Picture Icon() const override { return Picture("Icons/addon"); }

private:
    // Each add-on does less for the sales than the one before.
    void Complete() override {
        gameScript& game = *Game();
        // Worked out before the points change, since each gain is a share of them.
        const Qualities gains = Gains(game);
        game.pointsBugs = std::max(game.pointsBugs - BugsFixed(game), 0.f);
        game.pointsGameplay += gains.gameplay;
        game.pointsGrafik += gains.grafik;
        game.pointsSound += gains.sound;
        game.pointsTechnik += gains.technik;
        // A negative count is taken as none, so the result is at least 1 and the division below
        // never meets zero.
        game.addons = std::max(game.addons, 0) + 1;
        // In whole numbers: with umfang 52 the first add-on brings 10 - 1 = 9, the second 8, and
        // no add-on less than 1.
        game.addonValue += std::max(umfang / 5 - game.addons, 1);
        // Grows by 0.2 for the first add-on, 0.1 for the second and 0.05 for the fourth, and stops
        // at 1.
        game.wochenImGewinnProzentAbzug =
            std::min(game.wochenImGewinnProzentAbzug + 0.2f / float(game.addons), 1.f);
        Announce(Caption("Add-on"), "", game.gameName);
    }
};

static const auto knownAddon = component<addonScript>();
static const auto savedAddons = taskRecords<addonScript>("addon_", "addonpunkte")
                                    .fields<&addonScript::gameID, Clamped{&addonScript::umfang, 0, 52},
                                            &addonScript::inhalt, &addonScript::gameName>();

int64_t Addon::Price(const gameScript& game, int part) {
    return int64_t(RoundEven(Main<mainScript>()->addonCosts[part] * float(game.devKosten)));
}

int64_t Addon::Price(const gameScript& game) const {
    // Adds prices that are already rounded, so the total matches the sum of the single parts.
    int64_t sum = 0;
    for (int part = 0; part < parts; ++part)
        if (inhalt[part]) sum += Price(game, part);
    return sum;
}

int Addon::Umfang() const {
    int size = 0;
    for (int part = 0; part < parts; ++part)
        if (inhalt[part]) size += 3 + part;
    return size;
}

bool Addon::HasContent() const {
    // Bug fixes alone are no content: the flag counts as 1, and 1 > 1 fails. One more part gives 2
    // > 1.
    return std::ranges::count(inhalt, true) > int(inhalt[bugFixes]);
}

// Each kind of points has a small part and a large one, except for sound.
Qualities Addon::Gains(const gameScript& game) const {
    const auto gain = [](float points, bool small, bool large) {
        // The flags count as 0 or 1. For 200 points, the small part gives 1 + 4 = 5 and both give
        // 1 + 4 + 6 = 11. The leading 1 lets a chosen part bring something even to a game with
        // hardly any points.
        return float((small || large) + small * RoundEven(points * 0.02f) +
                     large * RoundEven(points * 0.03f));
    };
    return {.gameplay = gain(game.pointsGameplay, inhalt[2], inhalt[4]),
            .grafik = gain(game.pointsGrafik, inhalt[3], inhalt[7]),
            .sound = gain(game.pointsSound, false, inhalt[6]),
            .technik = gain(game.pointsTechnik, inhalt[1], inhalt[5])};
}

float Addon::BugsFixed(const gameScript& game) const {
    // 50 bugs give 5 + 10 = 15. The result can exceed what is there, as 3 bugs give 5 + 1 = 6, so
    // Complete stops at zero.
    return inhalt[bugFixes] && game.pointsBugs > 0 ? float(5 + RoundEven(game.pointsBugs * 0.2f)) : 0;
}

void Addon::Start(int roomID, gameScript& game) const {
    game.PayWork(Price(game));
    addonScript& task = GameTask::Start<addonScript>(roomID, game.ID);
    task.inhalt = inhalt;
    task.umfang = Umfang();
    task.gameName = game.gameName;
    // An umfang of 10 on a game with 12 features takes 120 points.
    task.punkteMax = task.umfang * game.AmountFeatures();
}

// ---- Patches

class aktivePatchScript : public GameTask, public Patch {
public:
    aktivePatchScript() : GameTask(&RoomJobs::patchID) {}

    Picture Icon() const override { return Picture("Icons/patch"); }
    // The amount plays no part: each call passes 1 to Entwicklung.
    void Work(int, float) override { Entwicklung(1); }

private:
    void Complete() override {
        Game()->pointsBugs = std::max(Game()->pointsBugs - float(BugsFixed(*Game())), 0.f);
        Announce(Caption("Patch"), Caption("Bugs"), Title());
    }
};

static const auto knownPatch = component<aktivePatchScript>();
static const auto savedPatches =
    taskRecords<aktivePatchScript>("patch_", "punkte")
        .fields<&aktivePatchScript::gameID, Clamped{&aktivePatchScript::patchProzente, 0, 100}>();

// Divided last, or all of 53 bugs would be a hair less than 53.
static float ShareOfBugs(const gameScript& game, int percent) {
    return game.pointsBugs * float(percent) / 100;
}

int Patch::BugsFixed(const gameScript& game) const {
    // A tiny share still fixes one bug: 10 percent of 4 is only 0.4.
    return std::max(Whole(ShareOfBugs(game, patchProzente)), 1);
}

// A patch is the studio's own fault, and doesn't count among the game's costs.
void Patch::Start(int roomID, const gameScript& game) const {
    Main<mainScript>()->AddMoney(AusgabenEntwicklung, Price(game));
    aktivePatchScript& task = GameTask::Start<aktivePatchScript>(roomID, game.ID);
    task.patchProzente = patchProzente;
    // Half a point for each bug: 40 percent of 50 bugs are 20, which take 10 points.
    task.punkteMax = std::max(Whole(ShareOfBugs(game, patchProzente) / 2), 0);
}

// ---- Languages

class aktiveLokalisierungScript : public GameTask, public Localisation {
public:
    aktiveLokalisierungScript() : GameTask(&RoomJobs::lokalisierungID) {}

    Picture Icon() const override { return Picture("Icons/localisation"); }
    void Work(int, float) override { Entwicklung(1); }

private:
    void Complete() override {
        // Merged instead of assigned, which would take away languages that the game already has.
        for (size_t language = 0; language < sprache.size(); ++language)
            Game()->sprache[language] |= sprache[language];
        Announce(Caption("Localisation"), Caption("new languages"), Title());
    }
};

static const auto knownLocalisation = component<aktiveLokalisierungScript>();
static const auto savedLocalisations =
    taskRecords<aktiveLokalisierungScript>("lokalisierung_", "punkte")
        .fields<&aktiveLokalisierungScript::gameID, &aktiveLokalisierungScript::sprache>();

int Localisation::Count() const {
    return int(std::ranges::count(sprache, true));
}

int Localisation::CalcLokalisierungCosts() const {
    const Main<mainScript> mS_;
    // The price goes by ForeignLanguages, which is given firmenStandort, whereas the work in Start
    // goes by Count, which takes in every chosen language.
    return mS_->languageCosts * ForeignLanguages(sprache, mS_->firmenStandort);
}

void Localisation::Start(int roomID, gameScript& game) const {
    game.PayWork(CalcLokalisierungCosts());
    auto& task = GameTask::Start<aktiveLokalisierungScript>(roomID, game.ID);
    task.sprache = sprache;
    // 12 features and 3 languages take 36 + 20 = 56 points.
    task.punkteMax = game.AmountFeatures() * Count() + 20;
}
