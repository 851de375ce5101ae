#include "company/errorStates.hpp"
#include "dialogs/family.hpp"

// Says why something won't work, whatever it was.
class refusalScript : public Family {
public:
    void GUI_Error(Word word) {
        GUI_Error_Objects["Text"].text(tS_->text[FindErrorState(mS_->menuState)->text]);
        if (word == "OK") Back();
    }

private:
    Page GUI_Error_Objects;
};

static std::vector<Way> Refusals() {
    std::vector<Way> ways;
    for (const ErrorState& error : errorStates)
        ways.emplace_back(error.state, error.back);
    return ways;
}

static const auto known = family<refusalScript>().dialog<&refusalScript::GUI_Error>(Refusals());
