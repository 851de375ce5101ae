#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/world.hpp"
#include "rooms/roomJobs.hpp"
#include <string>

class mainScript;
class roomScript;
class textScript;

// A job that takes a room so many work points and then has its effect: research, a course, a campaign, a
// patch. A kind of task names its slot, says how it looks, and what comes of it.
class RoomTask : public Component {
public:
    static constexpr int place = 2; // after the staff, who work for it
    static constexpr int endOfIDs = 9'999'999;

    // A new task in a room, with an ID and in its slot. Its maker sets the goal and whatever else it needs.
    template <class Task> static Task& Start(int roomID, int gameID = 0) {
        Task& task = Make<Task>();
        task.Init(roomID, gameID);
        return task;
    }
    // One that comes back from a save, and that its room will find. Of two with the same ID only the first.
    template <class Task> static Task* Restore(const Task& stored) {
        if (Find(stored.kind(), stored.ID)) return nullptr;
        Task& task = Make<Task>();
        task.TakeID(stored.ID);
        return &task;
    }
    static Ref<RoomTask> Find(const JobKind& kind, int id);
    static std::vector<RoomTask*> All(JobSlot slot);
    static bool AnyFor(JobSlot slot, int gameID);

    int ID = 0;
    int roomID = -1;
    int gameID = 0; // the game that it works on; 0 or less: none
    int punkteMax = 0, punkte = 0;
    bool automatic = false; // another follows by itself, until the player says no more

    const JobKind& kind() const { return *kind_; }
    Ref<roomScript> Room() const;
    Ref<gameScript> Game() const;
    float GetFortschritt() const; // percent; the last point may take it above 100
    // Counts the whole part. At the goal the room is free at once, though the effect waits for open dialogs.
    void Entwicklung(float speed);
    void Cancel();  // by the player: pays back what there is to refund
    void Discard(); // ends it without a word

    // ---- Its work
    virtual bool NeedsWork() const { return !Done(); }
    virtual void Work(float amount) { Entwicklung(amount); } // a work point of the staff
    virtual int WorkBonus() const { return 0; }              // added to the best point that they can make
    virtual int TrainedSkill() const { return -1; }          // of a course: its TrainingKind

    // ---- Over its room; asked in every frame
    virtual std::string_view Title() const; // its game's name, unless it has a better one
    virtual Picture Icon() const = 0;
    virtual std::string Remark() const { return {}; } // stands in place of its progress
    virtual bool ShowsRepeat() const { return automatic; }

    void step(float seconds) override;

protected:
    explicit RoomTask(JobSlot slot) : kind_(&KindOf(slot)) {}

    virtual int Refund() const { return 0; }
    virtual bool Done() const { return punkte >= punkteMax; }
    // It has lost its purpose and ends without effect. So does any task whose room or game is gone.
    virtual bool Pointless() const { return false; }
    virtual void Reached() {}    // by the very point that reaches the goal
    virtual void Complete() = 0; // its effect, `Announce`, and the next task if one follows

    virtual Picture DoneIcon() const { return Icon(); }
    // Leaves the icon of finished work on the screen.
    void Announce(std::string_view text) const;
    // The same with a line of the text table that has places for "<what>", "<typ>" and "<game>".
    void Announce(int line, std::string_view what, std::string_view typ, std::string_view game) const;

    Main<mainScript> mS_;
    Main<textScript> tS_;

private:
    template <class Task> static Task& Make() {
        Task& task = world().make("Task").add<Task>();
        task.object().retag(task.kind().tag);
        return task;
    }
    void TakeID(int id);
    void Init(int room, int game);
    bool IsInRoom() const; // its room's slot names it
    void LeaveRoom() const;

    const JobKind* kind_;
    mutable Ref<roomScript> room_;
    mutable Ref<gameScript> game_;
};
