#pragma once
#include "engine/scene/world.hpp"

class gameScript;
class roomScript;
struct JobKind;
struct JobStatus;
struct RoomJobs; // whoever names one of its slots includes roomJobs.hpp

// What a room can work on: a game, an engine, a console, a contract or a RoomTask.
class Job : public Component {
public:
    int ID = 0;
    int roomID = -1;        // the room that works on it
    bool automatic = false; // another follows by itself, until the player says no more

    const JobKind& kind() const { return *kind_; }
    static Ref<Job> Find(const JobKind& kind, int id);
    static Ref<Job> On(const Object& object); // none if it is no job

    // ---- Its room
    Ref<roomScript> Room() const;
    bool IsInRoom() const; // its room's slot names it
    void EnterRoom(int room);
    void FindRoom(int typ); // after a move it takes the first that is idle
    void LeaveRoom() const;

    virtual int64_t Refund() const { return 0; } // for what hasn't been worked off
    virtual void Cancel();                       // by the player
    virtual void Discard();                      // ends it without a word

    // ---- Its work
    virtual bool NeedsWork() const = 0;
    virtual void Work([[maybe_unused]] int kind, [[maybe_unused]] float amount) {} // a point of the staff's
    virtual int WorkBonus() const { return 0; }     // added to the best point that they can make
    virtual int TrainedSkill() const { return -1; } // of a course: its trade
    virtual Ref<gameScript> Game() const;           // that is made or improved by it, if any
    virtual bool WaitsForRelease() const { return false; }

    virtual void Describe(JobStatus& status) const = 0; // over its room, in every frame

protected:
    explicit Job(int RoomJobs::*slot);

private:
    const JobKind* kind_;
    mutable Ref<roomScript> room_;
};
