/*
 * Turns time at a desk into progress, progress into points for the room's job, and finished rounds
 * into experience. Work fills arbeitsfortschritt; when it is full, the kind of work decides
 * between WorkOnGame, Train and a single point through CreateDevPoint. Work uses room and desk
 * without asking, so HasWork has to be true before it is called. Skills rise through Gain, which
 * caps them at 100 and also pays out pending experience.
 */
#include "building/objectScript.hpp"
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/gameScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/overlays.hpp"
#include "staff/pathfindScript.hpp"

// How time at a desk becomes work points, and work points become experience.

namespace {

namespace Kind = WorkPointKind;
constexpr Skill design = &Skills::gamedesign, code = &Skills::programmierung, art = &Skills::grafik,
                music = &Skills::sound, paper = &Skills::office;

// The progress that a second brings: (speed / divisor + base) × rate.
struct Pace {
    float divisor, base, rate;
};
// At speed 30, careful brings (1 + 3) × 3 = 12 a second, steady (3 + 10) × 3 = 39 and brisk (6 +
// 10) × 5 = 80, towards a bar of 100.
constexpr Pace careful{30, 3, 3}, steady{10, 10, 3}, brisk{5, 10, 5};
// Dividing by infinity leaves 0, so everybody gets 3.5 × 5 = 17.5 a second.
constexpr Pace equal{std::numeric_limits<float>::infinity(), 3.5f, 5}; // however quick somebody is

struct Occupation {
    int kind;
    Pace pace;
    Skill skill;                      // that makes a point worth more
    // Places left empty are null and match no entry of skillFields in GainXpSelect.
    std::array<Skill, 4> practised{}; // beside speed and stamina
    bool specialists = false;         // do better on a game of their genre
};
constexpr Occupation occupations[] = {
    {Kind::gameplay, careful, design, {design, code, art, music}},
    {Kind::engine, steady, code, {code}},
    {Kind::contract, brisk, code, {design, code, art, music}},
    {Kind::addon, brisk, code, {design, code, art, music}},
    {Kind::research, {10, 10, 5}, design, {design, code, art, music}},
    {Kind::fanCampaign, {20, 3, 5}, paper, {paper}},
    {Kind::marketing, {10, 10, 10}, paper, {paper}},
    {Kind::bugFixing, careful, code, {design, code}},
    {Kind::gameplayPolish, careful, design, {design, code}, true},
    {Kind::soundPolish, careful, music, {music}, true},
    {Kind::grafikPolish, careful, art, {art}, true},
    {Kind::report, careful, design, {design}},
    {Kind::patch, careful, code, {design, code, art, music}},
    {Kind::localisation, careful, paper, {paper}},
    {Kind::motionCapture, careful, code, {code}, true},
    {Kind::console, steady, code, {code}},
    {Kind::training, equal, nullptr, {}},
};

constexpr const Occupation& OccupationFor(int kind) {
    // The kind must have a line in the table. Kind::none has none, so this may only be asked about
    // actual work.
    return *std::ranges::find(occupations, kind, &Occupation::kind);
}
constexpr bool HasOccupation(const JobKind& job) {
    return job.work == Kind::none || std::ranges::count(occupations, job.work, &Occupation::kind) == 1;
}
static_assert(std::ranges::all_of(jobKinds, HasOccupation), "a job's work needs its line in this table");

// What goes into a game, each as often as its concept says.
struct Craft {
    int kind;
    Skill skill;
    int GameConcept::*weight;
};
constexpr Craft crafts[] = {{Kind::gameplay, design, &GameConcept::gewichtung_gameplay},
                            {Kind::grafik, art, &GameConcept::gewichtung_grafik},
                            {Kind::sound, music, &GameConcept::gewichtung_sound},
                            {Kind::technik, code, &GameConcept::gewichtung_technik}};

} // namespace

bool characterScript::HasWork() const {
    return isOnWork && rS_ && oS_ && rS_->WorkKind() != Kind::none;
}

bool characterScript::Works() const {
    // HasWork comes first because it makes sure of rS_, which the last condition uses.
    return HasWork() && !NeedsBreak() && krank <= 0 && !rS_->pause;
}

// A good office keeps people at their desks for longer.
bool characterScript::NeedsBreak() const {
    // With a stamina of 50 and an office quality of 20, the need reaches its limit after 70
    // seconds of sitting.
    return want_beduerfniss >= ausdauer + float(mS_->roomQualitaet);
}

void characterScript::Update_Beduerfnisse(float seconds) {
    if (!pfS_->Sits()) return;
    want_beduerfniss += seconds;
    // The end of the range is exclusive, so its own desk, which follows the breaks in Errand, is
    // never drawn. The need falls to zero only after a finished break.
    if (NeedsBreak()) pfS_->GoToObject(Errand(Rnd(0, kindsOfBreak)));
}

void characterScript::Work(float seconds) {
    const Occupation& job = OccupationFor(rS_->WorkKind());
    float progress = (speed / job.pace.divisor + job.pace.base) * job.pace.rate;
    progress *= 1 + rS_->koordinierenBonus_Speed / 100;
    // Halved once, even if both reasons apply.
    if (mS_->mitarbeiterBeschwerde > 0 || unzufrieden) progress /= 2;
    arbeitsfortschritt += progress * seconds;
    // The desk shortens the bar: with a bonusSpeed of 20 it is full as soon as progress exceeds
    // 80.
    if (arbeitsfortschritt <= 100 - oS_->bonusSpeed) return;

    // Any surplus is dropped, so one call brings one round at most, however long the step.
    arbeitsfortschritt = 0;
    // The routine gives its experience itself, at its end, so nothing below may run for it.
    if (job.kind == Kind::gameplay) return run(WorkOnGame());
    if (job.kind == Kind::training) return Train();
    const Ref<gameScript> game = rS_->job->Game();
    const int bonus = rS_->job->WorkBonus() + (job.specialists && game ? SpecialtyBonus(*game) : 0);
    CreateDevPoint(job.kind, PointOf(job.skill, bonus));
    GainXpSelect(job.practised);
}

// The points follow each other with a short pause, so that the player sees each.
Routine characterScript::WorkOnGame() {
    constexpr Seconds pause{0.3f};
    const Ref<gameScript> game = rS_->job->Game();
    const int bonus = SpecialtyBonus(*game);
    // Checked again after each pause: meanwhile the game may be gone, the person without a room,
    // or the room on another job.
    const auto goesOn = [&] { return game && rS_ && rS_->job == game; };

    // The draw is from 0 to 9: at difficulty 0 only a 9 makes a bug, one chance in ten; at
    // difficulty 3 it is 6 to 9, four in ten.
    if (Rnd(0, 10) > 8 - mS_->schwierigkeit) {
        // Four skills of 10 give 1, four of 100 give 10, so the range for RndF never turns round.
        const float most = (gamedesign + programmierung + grafik + sound) / 40; // the able make bigger ones
        CreateDevPoint(Kind::bugs, float(RoundEven(RndF(1, most))));
        co_await pause;
    }
    for (const Craft& craft : crafts) {
        if (!goesOn()) co_return;
        // The draw is from 0 to 14, and a weight passes if it is no smaller: 5 passes in 6 of 15
        // cases, 0 still in one, 14 or more always.
        if (*game.*craft.weight < Rnd(0, 15)) continue;
        CreateDevPoint(craft.kind, PointOf(craft.skill, bonus));
        co_await pause;
    }
    if (!goesOn()) co_return;
    game->Entwicklung(5);
    GainXpSelect(OccupationFor(Kind::gameplay).practised);
}

float characterScript::PointOf(Skill skill, int bonus) const {
    // A skill of 50 with a bonus of 3 gives between 1 and 8.
    return RndF(1, float(bonus) + this->*skill / 10);
}

int characterScript::SpecialtyBonus(const gameScript& game) const {
    // The main genre counts 3, the subgenre 2 and the feature 1. The last 1 depends on the game's
    // engine alone, so everybody gets it.
    return 3 * (spezialgenre == game.maingenre) + 2 * (spezialgenre == game.subgenre) +
           (spezialfeature == game.aktFeature) + (game.myES_ && game.myES_->genre == game.maingenre);
}

void characterScript::CreateDevPoint(int kind, float amount) {
    const glm::vec3 overBar = OverHead() + glm::vec3(0, 0.4f, 0);
    // Decides only about marker and sound. The job gets its amount below in any case, even if
    // nobody sees it.
    const bool shown = seen && !mS_->mitarbeiterIcons && ShowWorkPoint(kind, amount, overBar);
    if (shown && kind == Kind::bugs) mS_->PlaySoundSoundBug();
    if (shown && kind != Kind::bugs) mS_->PlaySoundSoundGamePoint();
    rS_->job->Work(kind, amount);
}

// ---- Experience

constexpr Skill byTrainingKind[] = {code, design, music, art, paper};

Skill characterScript::SkillTaughtIn(const roomScript& room) {
    const int taught = room.job ? room.job->TrainedSkill() : -1;
    // Null if the room trains nothing; otherwise the kind of training is the index into
    // byTrainingKind.
    return taught < 0 ? nullptr : byTrainingKind[taught];
}

// It doesn't leave this room, whatever there is to do elsewhere.
static bool StaysIn(const characterScript& one, const roomScript* room) {
    return !Main<mainScript>()->mitarbeiterKI || one.kiDisable || (room && room->lock);
}

// Who stays in it learns speed and stamina too; others leave it as soon as they have learned the trade.
bool logicScript::CanLearnIn(const roomScript& room, int trade, bool begun) const {
    bool empty = true, anybody = false;
    for (const characterScript& one : world().all<characterScript>()) {
        const bool here = one.roomID == room.ID, comes = !here && !room.lock && !StaysIn(one, one.rS_.get());
        const float taught = one.*byTrainingKind[trade];
        const bool besides = StaysIn(one, &room) || (begun && here);
        // For those who stay, the lowest of three skills decides: with 100, 100 and 80 there is
        // still something to learn, while others would be through.
        const bool learns = (besides ? std::min({taught, one.speed, one.ausdauer}) : taught) < 100;
        if (learns && (here || comes)) return true;
        anybody |= learns;
        empty &= !here;
    }
    // A room with nobody in it still counts if anybody at all has something to learn, even someone
    // who wouldn't come by itself.
    return empty && anybody;
}

void characterScript::Train() {
    constexpr std::pair<float, float> lessons[] = {{0.6f, 0.9f}, {0.3f, 0.6f}, {0.2f, 0.5f}, {0.1f, 0.3f}};
    const auto [least, most] = lessons[mS_->schwierigkeit];
    const float amount = RndF(least, most);
    const Skill taught = SkillTaughtIn(*rS_);
    CreateDevPoint(Kind::training, amount);
    Gain(taught, amount);
    // Each is drawn for separately, but gains the same amount as the trade.
    for (Skill besides : {&Skills::speed, &Skills::ausdauer})
        if (Chance(40)) Gain(besides, amount);

    // Whoever has nothing left to learn makes room for others, unless it is to stay.
    if (StaysIn(*this, rS_.get()) || this->*taught < 100) return;
    // It returns to the room chosen by hand, unless that is gone or is itself for training; then
    // it belongs to no room, 0.
    const Ref<roomScript> own = world().find<roomScript>(roomIDmanuell);
    ChangeRoom(own && own->typ != RoomType::training ? own->ID : 0);
}

// Speed, stamina and each trade that the work calls for have one chance in sixteen.
void characterScript::GainXpSelect(std::span<const Skill> practised) {
    const size_t draw = size_t(Rnd(0, 16));
    if (draw >= std::size(skillFields)) return;
    // Draws 0 to 4 are trades and count only if practised; 5 and 6, speed and stamina, always do.
    // Bug fixing practises two trades, so 4 of 16 draws bring something.
    if (draw >= trades || std::ranges::count(practised, skillFields[draw]) > 0)
        Gain(skillFields[draw], RndF(0.01f, 0.05f));
}

void characterScript::Gain(Skill skill, float amount) {
    this->*skill = std::min(this->*skill + amount, 100.f);
    GiveAndResetXP();
}

void characterScript::GiveAndResetXP() {
    using C = characterScript;
    // Must keep the order of skillFields, as both are read with the same index.
    constexpr float C::*pending[] = {&C::xp_gamedesign, &C::xp_programmierung, &C::xp_grafik,  &C::xp_sound,
                                     &C::xp_office,     &C::xp_speed,          &C::xp_ausdauer};
    for (size_t i = 0; i < std::size(pending); ++i) {
        float& skill = this->*skillFields[i];
        // The pending amount is emptied even where the cap cuts it off, and a negative one changes
        // nothing.
        skill = std::clamp(skill + std::exchange(this->*pending[i], 0.f), skill, 100.f); // skills never fall
    }
}
