#include "company/errorStates.hpp"
#include "company/states/concept.hpp"
#include "company/states/consoles.hpp"
#include "company/states/development.hpp"
#include "company/states/refusals.hpp"
#include "company/states/release.hpp"
#include "company/states/research.hpp"
#include "company/states/rivals.hpp"
#include "company/states/title.hpp"
#include <algorithm>

using namespace MenuState;

static constexpr ErrorState refusals[] = {
    // The concept of a game
    {engineNotOnline, 276, wizardIdea},
    {noGenre, 277, wizardIdea},
    {noTopic, 278, wizardIdea},
    {noTargetGroup, 602, wizardIdea},
    {engineNotFreeToPlay, 664, wizardIdea},
    {noPlatform, 279, wizardPlatforms},
    {focusPointsLeft, 280, wizardFocus},
    {noLanguage, 281, wizardFocus},
    {tooManyFeatures, 340, wizardFeatures},
    {noOnlineFeature, 665, wizardFeatures},
    {noChangedPlatform, 279, changePlatforms},
    // Something to buy, but no office
    {noOfficeForDevKit, 337, wizardPlatforms},
    {noOfficeForLicence, 337, pickLicence},
    {noOfficeForCopyProtection, 337, pickCopyProtection},
    {noOfficeForOffers, 337, none},
    {noOfficeForEngine, 337, pickEngine},
    {noOfficeForChange, 337, changePlatforms},
    // Releases and updates
    {bundleOfOne, 433, bundle},
    {emptyStand, 441, fairStand},
    {emptyAddon, 516, addon},
    {emptyMmoAddon, 549, mmoAddonParts},
    {noAddonLanguage, 281, mmoAddonFocus},
    {platformsNotOut, 586, none},
    // Engines and consoles
    {engineInUse, 256, ownEngine},
    {engineWithoutGenre, 657, engineWizard},
    {engineWithoutFeatures, 658, engineWizard},
    {consoleLacksPart, 577, consoleDesign},
    {noOwnConsole, 683, none},
    // Contracts
    {noDevelopmentRoom, 503, none},
    {noProductionRoom, 504, none},
    // The title
    {skillPointsLeft, 354, bossSkills},
    {saveOutdated, 552, comesFrom},
    {saveCorrupted, 553, comesFrom},
    // The disk refused
    {notSaved, 181, none},
    {notFounded, 181, difficulty},
    {notMoved, 182, none},
};

constinit const std::span<const ErrorState> errorStates = refusals;

const ErrorState* FindErrorState(int menuState) {
    const auto found = std::ranges::find(errorStates, menuState, &ErrorState::state);
    return found == errorStates.end() ? nullptr : &*found;
}
