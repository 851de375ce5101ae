#include "company/states/office.hpp"
#include "robot/grown.hpp"

using namespace MenuState;

static const Growth borrows(Growth::credit, [](RobotPlayer& player) {
    player.press("BANK");
    player.pressIn("Borrow", "Everything");
    player.pressIn("Repay", "$1,000,000");
    player.press("CANCEL");
});

static const Routes routes = {
    {bank, none, {"BANK"}},
    {buyDevKit, devKits, {"#0"}},
    {buyDevKitFromWizard, devKitsFromWizard, {"#0"}},
    {buyDevKitFromChange, devKitsFromChange, {"#0"}},
    {buyCopyProtection, copyProtections, {"#0"}},
    {buyCopyProtectionFromWizard, copyProtectionsFromWizard, {"#0"}},
};
