#include "company/errorStates.hpp"
#include "dialogs/family.hpp"

// Says why something won't work, whatever it was.
class refusalScript : public Family {
public:
    void GUI_Error(Word word) {
        GUI_Error_Objects["Text"].text(Caption(FindErrorState(mS_->menuState)->text));
        if (word == "OK") Back();
    }

private:
    Page GUI_Error_Objects;
};

// Each is a dialog of its own, since each says something else: none may stand in for another.
static const auto known = [] {
    family<refusalScript> refusals;
    for (const ErrorState& error : errorStates)
        std::move(refusals).dialog<&refusalScript::GUI_Error>({{error.state, error.back}});
    return refusals;
}();
