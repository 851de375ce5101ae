#include "company/mainScript.hpp"

// An entry in the list of unlocks: its picture says whether the studio has come that far.
class itemUnlock : public Component {
public:
    int id = 0; // UnlockIndex
    Picture iconTrue, iconFalse;

    void step(float) override {
        const bool reached = size_t(id) < unlockFlags.size() && (*mS_).*unlockFlags[size_t(id)];
        object().get<Widget>()->picture(reached ? iconTrue : iconFalse);
    }

private:
    Main<mainScript> mS_;
};

static const auto known =
    component<itemUnlock>().data<&itemUnlock::id, &itemUnlock::iconTrue, &itemUnlock::iconFalse>();
