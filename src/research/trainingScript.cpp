/*
 * Sells courses and runs them as tasks in rooms. SetTraining pays, uses up one of the year's
 * places and starts the task, which ends when its points are reached or nobody can learn more.
 * Complete pays back the unused part and, if automatic, goes through SetTraining again. Courses
 * are numbered trade by trade, so course / levels gives the trade: course 7 is the second level of
 * trade 2.
 */
#include "research/trainingScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "rooms/roomType.hpp"
#include "rooms/savedTask.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

using T = trainingScript;
static const auto known =
    component<T>().data<&T::training_preis, &T::training_needpoints, &T::training_freischaltung_jahr>();

class aktivTrainingScript : public RoomTask {
public:
    aktivTrainingScript() : RoomTask(&RoomJobs::trainingID) {}

    int typ = 0, slot = 0; // the trade and the course

    std::string Title() const override { return tS_->training[slot]; }
    Picture Icon() const override { return mS_->spriteRooms[RoomType::training]; }
    int TrainedSkill() const override { return typ; }
    // Each call counts as one point whatever the amount, so a course takes the same number of
    // calls for any staff.
    void Work(int, float) override { Entwicklung(1); }

private:
    // It also ends when nobody in it can learn any more, and pays back the rest.
    bool Done() const override {
        return RoomTask::Done() || (Room() && !Main<logicScript>()->CanLearnIn(*Room(), typ, true));
    }
    int64_t Refund() const override {
        // A course for 10000 that stops at 25 percent gives back about 7500; a completed one gives
        // nothing.
        return int((100 - GetFortschritt()) * 0.01f * float(trainS_->training_preis[slot]));
    }
    void Complete() override {
        // Booked before AutoTraining compares prices with the money, so the refund can help to pay
        // for the next course.
        if (const int64_t refund = Refund(); refund > 0) mS_->AddMoney(UmsatzSonstiges, refund);
        std::string text = Labelled(Caption("Course finished"), tS_->training[slot]);
        if (!Main<logicScript>()->CanLearnIn(*Room(), typ))
            text.append("\n").append(Caption("Your staff have nothing left to learn here."));
        else if (automatic)
            AutoTraining();
        Announce(text);
    }

    void AutoTraining() const {
        // Trade 2 covers courses 6 to 8. The search begins at the lowest level each time, so the
        // same course can follow itself while it has places left this year.
        for (int course = typ * T::levels; course < (typ + 1) * T::levels; ++course)
            if (trainS_->IsOpen(course) && mS_->money >= trainS_->training_preis[course])
                return trainS_->SetTraining(roomID, course, true);
    }

    Main<T> trainS_;
};

using Task = aktivTrainingScript;
static const auto knownTask = component<Task>();
static const auto saved =
    taskRecords<Task>("training_", "trainingpunkte")
        .fields<Within{&Task::typ, 0, T::courses / T::levels - 1}, Within{&Task::slot, 0, T::courses - 1}>()
        .fields<&Task::automatic>()
        .later();

// The title has no courses: a new company begins with those of its building.
static const auto courses =
    records<T>("Courses", "Main")
        .field<&T::training_projahr>("trainingseinheiten")
        .later()
        .finish([](T& loaded) { loaded.training_projahr.resize(T::courses, T::usesPerYear); });

Picture trainingScript::Icon(int course) {
    constexpr const char* trades[] = {"Icons/technique", "Icons/gameplay", "Icons/sound", "Icons/graphics",
                                      "Icons/office"};
    return Picture(trades[course / levels]);
}

bool trainingScript::IsOffered(int course) const {
    return Main<mainScript>()->jahr >= training_freischaltung_jahr[course];
}

void trainingScript::SetTraining(int roomID, int course, bool automatic) {
    // Neither the money nor the places left are checked here; a caller does that first, as
    // AutoTraining does with IsOpen and the price.
    Main<mainScript>()->AddMoney(AusgabenTraining, training_preis[course]);
    --training_projahr[course];
    Task& task = RoomTask::Start<Task>(roomID);
    task.slot = course;
    task.typ = course / levels;
    task.punkteMax = training_needpoints[course];
    task.automatic = automatic;
}
