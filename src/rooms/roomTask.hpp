#pragma once
#include "engine/draw/picture.hpp"
#include "rooms/job.hpp"
#include "rooms/roomJobs.hpp"
#include <string>

class mainScript;
class textScript;

// A job that takes a room so many work points and then has its effect: research, a course, a campaign, a
// patch. A kind of task names its slot, says how it looks, and what comes of it.
class RoomTask : public Job {
public:
    static constexpr int place = 2; // after the staff, who work for it
    static constexpr int endOfIDs = 9'999'999;

    // A new task in a room, with an ID and in its slot. Its maker sets the goal and whatever else it needs.
    template <class Task> static Task& Start(int roomID) {
        Task& task = Make<Task>();
        task.Begin(roomID);
        return task;
    }
    // One that comes back from a save, and that its room will find. Of two with the same ID only the first.
    template <class Task> static Task* Restore(const Task& stored) {
        if (Find(stored.kind(), stored.ID)) return nullptr;
        Task& task = Make<Task>();
        task.TakeID(stored.ID);
        return &task;
    }
    static std::vector<RoomTask*> All(); // of every kind
    static std::vector<RoomTask*> All(JobSlot slot);

    int punkteMax = 0, punkte = 0;

    float GetFortschritt() const; // percent; the last point may take it above 100
    // Counts the whole part. At the goal the room is free at once, though the effect waits for open dialogs.
    void Entwicklung(float speed);

    bool NeedsWork() const override { return !Done(); }
    void Work(int, float amount) override { Entwicklung(amount); }

    // ---- Over its room
    virtual std::string Title() const = 0;
    virtual Picture Icon() const = 0;
    virtual std::string Remark() const { return {}; } // stands in place of its progress
    virtual bool ShowsRepeat() const { return automatic; }
    void Describe(JobStatus& status) const override;

    void step(float seconds) override;

protected:
    using Job::Job;

    virtual bool Done() const { return punkte >= punkteMax; }
    virtual bool Pointless() const { return false; } // it has lost its purpose, and ends without effect
    virtual void Reached() {}                        // by the very point that reaches the goal
    virtual void Complete() = 0; // its effect, `Announce`, and the next task if one follows

    virtual Picture DoneIcon() const { return Icon(); }
    // Leaves the icon of finished work on the screen.
    void Announce(std::string_view text) const;
    // The same as "Sound finished: Moonbase (Stereo)"; the last part may be empty.
    void Announce(std::string_view what, std::string_view typ, std::string_view game) const;

    Main<mainScript> mS_;
    Main<textScript> tS_;

private:
    template <class Task> static Task& Make() {
        Task& task = world().make("Task").add<Task>();
        task.object().retag(task.kind().tag);
        return task;
    }
    void TakeID(int id);
    void Begin(int room);
};
