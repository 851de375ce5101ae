#include "company/mainScript.hpp"
#include "engine/view/worldText.hpp"

// Letters on a sign that spell the company's name, whatever that is at the time.
class companyNameScript : public Component {
public:
    void step(float) override { object().get<WorldText>()->text = Main<mainScript>()->companyName; }
};

static const auto known = component<companyNameScript>();
