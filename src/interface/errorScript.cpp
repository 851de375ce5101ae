#include "company/errorStates.hpp"
#include "interface/menuScript.hpp"

// Makes the panel that it lies in the one that all refusals share.
class errorScript : public Component {
public:
    void made() override {
        for (const ErrorState& error : errorStates)
            object().above<menuScript>()->states.push_back(error.state);
    }
};

static const auto known = component<errorScript>();
