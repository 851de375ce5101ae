/*
 * Shows the texts and pictures that mS_ holds for an event, a world event and something newly
 * unlocked. Each method fills its own page first and then closes the dialog on JA; none of them
 * changes the message itself.
 */
#include "company/states/messages.hpp"
#include "dialogs/family.hpp"

// What the world has to tell the player, who only takes note of it.
class messageScript : public Family {
public:
    void GUI_Event(Word word) {
        GUI_Event_Objects["Text"].text(mS_->eventString);
        GUI_Event_Objects["Picture"].picture(mS_->eventPic);
        if (word == "JA") Close();
    }

    void GUI_Zufall_Window(Word word) {
        GUI_Zufall_Objects["Title"].text(mS_->eventTitle);
        GUI_Zufall_Objects["Text"].text(mS_->eventString);
        GUI_Zufall_Objects["Picture"].picture(mS_->eventPic);
        if (word == "JA") Close();
    }

    void GUI_Freischaltung(Word word) {
        GUI_Freischaltung_Objects["Text"].text(mS_->freischaltungString);
        if (word == "JA") Close();
    }

private:
    // Each page is tied to the state under which its dialog is registered below, so the two must
    // name the same state.
    Page GUI_Event_Objects{MenuState::event}, GUI_Zufall_Objects{MenuState::worldEvent},
        GUI_Freischaltung_Objects{MenuState::unlocked};
};

static const auto known = family<messageScript>()
                              .dialog<&messageScript::GUI_Event>({{MenuState::event}})
                              .dialog<&messageScript::GUI_Zufall_Window>({{MenuState::worldEvent}})
                              .dialog<&messageScript::GUI_Freischaltung>({{MenuState::unlocked}});
