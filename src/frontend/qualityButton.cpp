#include "company/mainScript.hpp"

// A row of the graphics qualities; its part "Mark" shows which one is set.
class qualityButton : public Component {
public:
    int quality = 0;

    void step(float) override { object().get<Widget>()->part("Mark").show(mS_->quality == quality); }

private:
    Main<mainScript> mS_;
};

static const auto known = component<qualityButton>().data<&qualityButton::quality>();
