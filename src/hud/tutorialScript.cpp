/*
 * Ends the tutorial for good: adds the farewell text to the news if it is cut short, stores the
 * choice and switches the steps off.
 */
#include "hud/tutorialScript.hpp"
#include "company/mainScript.hpp"
#include "engine/store/preferences.hpp"
#include "interface/newsScript.hpp"
#include "text/textScript.hpp"

static const auto known = component<tutorialScript>().calls<&tutorialScript::CloseTutorial>();

void tutorialScript::CloseTutorial() {
    // Whoever leaves early still has to hear of the loan.
    if (Runs() && !At(farewell)) Main<newsScript>()->AddGuy(Main<textScript>()->tutorial[farewell]);
    preferences().set("tutorialDeaktivieren", 1);
    preferences().save();
    // Otherwise Follow would start again at openRooms once the step is off.
    mS_->tutorialDeaktivieren = true;
    stepNumber = off;
}
