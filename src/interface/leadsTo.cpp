#include "company/dialogTable.hpp"
#include "engine/ui/widget.hpp"

// On a button that does nothing but open another dialog.
class leadsTo : public Component {
public:
    MenuState::Named state = MenuState::none;

    // Its panel looks for the first focus before anything in it starts.
    void made() override {
        object().get<Widget>()->onClick([this] { OpenDialog(state); });
    }
};

static const auto known = component<leadsTo>().data<&leadsTo::state>();
