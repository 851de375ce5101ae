/*
 * Improves unreleased games in four kinds of room with one shared class. Each row of studios
 * names, by pointers to members, the flags, points and texts that its kind of room works with, and
 * Improvement reads them through studio_. Studio::Start makes a task for the lowest open slot and
 * hands it the rest of the queue; Improvement::Complete marks the slot as done and calls Start
 * again, until nothing is queued.
 */
#include "development/studios.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "games/gameTask.hpp"
#include "rooms/savedTask.hpp"

static const auto known = component<studioScript>().data<&studioScript::preisImp, &studioScript::stars>();

// A row's place is its number, which indexes begins, preisImp and stars and is repeated in the
// constructors of the four task types. Moving a row means changing all of these.
constexpr std::array<Studio, 4> studios = {{
    {&RoomJobs::gameplayID, &gameScript::impGameplay, &gameScript::pointsGameplay, &textScript::impGameplay,
     "Gameplay polish", 5},
    {&RoomJobs::soundID, &gameScript::impSound, &gameScript::pointsSound, &textScript::impSound,
     "Sound polish", 17},
    {&RoomJobs::grafikID, &gameScript::impGrafik, &gameScript::pointsGrafik, &textScript::impGrafik,
     "Visual polish", 11},
    {&RoomJobs::motionID, &gameScript::impMotionCapture, &gameScript::pointsTechnik, &textScript::impMotion,
     "Motion capture", 23, true},
}};

// One improvement of a game, and those that follow it in the same room.
class Improvement : public GameTask {
public:
    int typ = 0;
    Studio::Slots check{}; // still to do after this one

    Picture Icon() const override { return studio_->Icon(typ); }
    int WorkBonus() const override { return Main<studioScript>()->stars[studio_->Number()][typ]; }
    void Work(int, float amount) override {
        // The amount goes into the game's points, while Entwicklung gets 1 however large the
        // amount is.
        if (Game()) *Game().*studio_->points += amount;
        Entwicklung(1);
    }

protected:
    explicit Improvement(const Studio& studio) : GameTask(studio.job), studio_(&studio) {}

private:
    // Besides the reasons of the base class, unfinished work loses its point once the game is
    // released or has this improvement already.
    bool Pointless() const override {
        return GameTask::Pointless() ||
               (!Done() && (Game()->veroeffentlicht || (*Game().*studio_->done)[typ]));
    }
    void Complete() override {
        (*Game().*studio_->done)[typ] = true;
        Announce(Caption(studio_->name), studio_->Name(typ), Title());
        // The queue shrinks with every step, so this chain comes to an end.
        studio_->Start(roomID, *Game(), check);
    }

    const Studio* studio_;
};

// Each row has a type of its own, so that Declare can register it and save it under its own
// prefix.
struct aktiveGameplayScript : Improvement {
    aktiveGameplayScript() : Improvement(studios[0]) {}
};
struct aktiveSoundScript : Improvement {
    aktiveSoundScript() : Improvement(studios[1]) {}
};
struct aktiveGrafikScript : Improvement {
    aktiveGrafikScript() : Improvement(studios[2]) {}
};
struct aktiveMotionCapture : Improvement {
    aktiveMotionCapture() : Improvement(studios[3]) {}
};

namespace {

using Begin = Improvement& (*)(int roomID, int gameID);

// Registers a task type with its saved fields and returns a function that starts it. The lambda
// captures nothing and so converts to a plain pointer, which lets Studio::Start choose the type by
// number.
template <class Task> Begin Declare(const std::string& prefix) {
    component<Task>();
    records<Task> saved = taskRecords<Task>(prefix, "punkte")
                              .template fields<&Task::gameID, Within{&Task::typ, 0, Studio::slots - 1}>()
                              .template fields<&Task::check>();
    if (std::is_same_v<Task, aktiveMotionCapture>) std::move(saved).later(); // it once had no queue
    return [](int roomID, int gameID) -> Improvement& { return GameTask::Start<Task>(roomID, gameID); };
}

// Filling this table is also what registers the four types.
const Begin begins[] = {Declare<aktiveGameplayScript>("gameplay_"), Declare<aktiveSoundScript>("sound_"),
                        Declare<aktiveGrafikScript>("grafik_"), Declare<aktiveMotionCapture>("motion_")};

// What can't be improved unless the game has it: music, voices, animation, colours, light and scenes.
const struct {
    JobSlot job;
    int slot;
    std::vector<int> anyOf;
} needs[] = {
    {&RoomJobs::soundID, 4, {31, 33, 35, 37, 40}},
    {&RoomJobs::soundID, 5, {36}},
    {&RoomJobs::grafikID, 1, {0}},
    {&RoomJobs::grafikID, 2, {21, 22, 23, 25, 27, 29}},
    {&RoomJobs::grafikID, 3, {28}},
    {&RoomJobs::grafikID, 4, {5, 13, 18}},
    {&RoomJobs::grafikID, 5, {5, 13, 18}},
};

} // namespace

size_t Studio::Number() const {
    // Holds only for the elements of studios themselves; a copy of one would give a meaningless
    // number.
    return size_t(this - studios.data());
}

const std::string& Studio::Name(int slot) const {
    return (*Main<textScript>().*names)[slot];
}

Picture Studio::Icon(int slot) const {
    // Sound polish begins at 17, so its slots 0 to 5 use entries 17 to 22, here and in Researched.
    return Main<mainScript>()->spriteSonstiges[firstResearch + slot];
}

int Studio::Price(int slot) const {
    return Main<studioScript>()->preisImp[Number()][slot];
}

bool Studio::Researched(int slot) const {
    return EntryOf(Main<mainScript>()->forschung_Sonstiges, firstResearch + slot) >= 1;
}

std::span<const int> Studio::Needs(int slot) const {
    // Taken by reference, because the returned span looks into the entry; a copy would be gone
    // after the return.
    for (const auto& need : needs)
        if (need.job == job && need.slot == slot) return need.anyOf;
    return {};
}

bool Studio::Suits(const gameScript& game, int slot) const {
    return Needs(slot).empty() ||
           std::ranges::any_of(Needs(slot), [&](int feature) { return game.features[feature]; });
}

bool Studio::InWork(const gameScript& game, int slot) const {
    for (const RoomTask* task : RoomTask::All(job)) {
        // The cast relies on every task listed under this job being an Improvement.
        const auto& running = static_cast<const Improvement&>(*task);
        // On a ladder, slots of the same parity count. Asked about slot 4 of motion capture, a
        // room that works on 0 or has 2 queued counts, but one with only 3 doesn't.
        for (int other = 0; running.gameID == game.ID && other < slots; ++other)
            if ((ladders ? other % 2 == slot % 2 : other == slot) &&
                (running.typ == other || running.check[other]))
                return true;
    }
    return false;
}

void Studio::Start(int roomID, const gameScript& game, Slots queue) const {
    for (int slot = 0; slot < slots; ++slot) {
        // exchange clears each slot as it is read, so the queue handed on holds only later ones.
        // With 1 and 3 queued and 1 already done, 1 is dropped, 3 starts and its queue is empty.
        if (!std::exchange(queue[slot], false) || (game.*done)[slot]) continue;
        Improvement& task = begins[Number()](roomID, game.ID);
        task.typ = slot;
        task.check = queue;
        // For 10 features, slot 2 takes 40 points, or 30 on a ladder.
        task.punkteMax = game.AmountFeatures() * (slot + (ladders ? 1 : 2));
        return;
    }
}
