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
    {engineNotOnline,
     "A subscription game needs an engine that can go online. Yours still thinks a network is for fishing.",
     wizardIdea},
    {noGenre, "Every game needs a main genre. Choose one first.", wizardIdea},
    {noTopic, "Your game is about nothing yet. Choose a topic first.", wizardIdea},
    {noTargetGroup, "Who is this game for? Choose a target group first.", wizardIdea},
    {engineNotFreeToPlay, "A free-to-play game needs an engine that can go online.", wizardIdea},
    {noPlatform, "Choose at least the first platform.", wizardPlatforms},
    {focusPointsLeft, "You still have focus points to hand out.", wizardFocus},
    {noLanguage, "Choose at least one language. Silence doesn't count.", wizardFocus},
    {tooManyFeatures, "Too many features for a game of this size. Drop a few or think bigger.",
     wizardFeatures},
    {noOnlineFeature, "An online game must be able to go online. Switch on the online feature.",
     wizardFeatures},
    {noChangedPlatform, "Choose at least the first platform.", changePlatforms},
    // Something to buy, but no office
    {noOfficeForDevKit, "This needs an office. Build one first.", wizardPlatforms},
    {noOfficeForLicence, "This needs an office. Build one first.", pickLicence},
    {noOfficeForCopyProtection, "This needs an office. Build one first.", pickCopyProtection},
    {noOfficeForOffers, "This needs an office. Build one first.", none},
    {noOfficeForEngine, "This needs an office. Build one first.", pickEngine},
    {noOfficeForChange, "This needs an office. Build one first.", changePlatforms},
    // Releases and updates
    {bundleOfOne, "A bundle needs at least two games. One game in a bigger box fools nobody.", bundle},
    {emptyStand, "An empty stand draws no crowd. Choose at least one game or console to show.", fairStand},
    {emptyAddon, "Choose at least one new part. Bug fixes alone don't make an add-on.", addon},
    {emptyMmoAddon, "Choose at least one part for the add-on.", mmoAddonParts},
    {noAddonLanguage, "Choose at least one language. Silence doesn't count.", mmoAddonFocus},
    {platformsNotOut, "None of this game's platforms is on the market yet. The game waits in its room.",
     none},
    // Engines and consoles
    {engineInUse, "This engine is still in use. It can go once all games built on it have left the shops.",
     ownEngine},
    {engineWithoutGenre, "Choose the genre your engine is made for.", engineWizard},
    {engineWithoutFeatures, "An engine with nothing new is just a new name. Add at least one new feature.",
     engineWizard},
    {consoleLacksPart,
     "Something is missing. A device needs a chip, memory, a game medium, controls or a screen, and a case.",
     consoleDesign},
    {noOwnConsole, "None of your own consoles is on the market.", none},
    // Contracts
    {noDevelopmentRoom, "No development room is free. Build another one or wait for a job to end.", none},
    {noProductionRoom, "No production room is free. Build another one or wait for a job to end.", none},
    // The title
    {skillPointsLeft, "You still have skill points to hand out. Don't be modest.", bossSkills},
    {saveOutdated, "This save comes from another version of the game and can't be loaded.", comesFrom},
    {saveCorrupted, "This save is damaged and can't be loaded.", comesFrom},
    // The disk refused
    {notSaved, "The game could not be saved. Your old save is untouched.", none},
    {notFounded, "The game could not be saved.", difficulty},
    {notMoved, "The move was called off: the game could not be saved.", none},
};

constinit const std::span<const ErrorState> errorStates = refusals;

const ErrorState* FindErrorState(int menuState) {
    const auto found = std::ranges::find(errorStates, menuState, &ErrorState::state);
    return found == errorStates.end() ? nullptr : &*found;
}
