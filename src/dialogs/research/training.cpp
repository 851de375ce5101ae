/*
 * Lists the courses and puts the clicked one into the selected room, provided that it can be paid
 * for. The course number is the key to everything shown: it indexes the tables of trainS_, and
 * divided by the number of levels it gives the trade.
 */
#include "company/states/research.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "research/trainingScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/placeholders.hpp"

// The courses that a training room can hold.
class courseScript : public Family {
public:
    void GUI_SelectTraining_Init() {
        ResetRepeats();
        Ranked(Page()["List"], Numbers(trainingScript::courses))
            .click([this](int course) {
                if (!CanPay(trainS_->training_preis[course])) return;
                trainS_->SetTraining(mS_->selectedRoomID, course, Page()["Automatic"].checked());
                Close();
            })
            .show([this](Row row, int course) { ShowCourse(row, course); });
    }

private:
    // Courses are numbered trade by trade, with the levels of one trade in a row. Numbers 0 to
    // levels - 1 are therefore programming and the next block is game design.
    void ShowCourse(Row row, int course) const {
        const std::string trades[] = {Caption("Programming"), Caption("Game design"), Caption("Sound"),
                                      Caption("Graphics"), Caption("Office")};
        const int from = trainS_->training_freischaltung_jahr[course];
        const bool offered = trainS_->IsOffered(course);
        ShowOption(row, trainingScript::Icon(course), tS_->training[course]);
        row["Trade"].text(trades[course / trainingScript::levels]);
        row["Lessons"].text(Labelled(Caption("Lessons"), Amount(trainS_->training_needpoints[course])));
        row["Price"].text(Dollars(trainS_->training_preis[course]));
        row["Uses"].text(Labelled(Caption("Uses left"), Amount(trainS_->training_projahr[course]) + " / " +
                                                            Amount(trainingScript::usesPerYear)));
        row["Lock"].show(!offered);
        const bool useful = lS_->CanLearnIn(*SelectedRoom(), course / trainingScript::levels);
        // A course that nobody in the room can learn from is blocked even if it is open.
        row->interactable(trainS_->IsOpen(course) && useful);
        // The date comes first: a course that isn't offered yet shows 1 January of its first year,
        // even if the staff couldn't use it either.
        row->tooltip(!offered  ? Labelled(Caption("Date"), Date(from, 1, 1))
                     : !useful ? Caption("Your staff have nothing left to learn here.")
                               : "");
    }

    Main<trainingScript> trainS_;
};

static const auto known =
    family<courseScript>().list<&courseScript::GUI_SelectTraining_Init>({{MenuState::training}});
