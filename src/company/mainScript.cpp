/*
 * Registers the component with the fields listed for it, and answers small questions about the
 * scene, the overlays, rounding and dates from the state it inherits.
 */
#include "company/mainScript.hpp"
#include "company/numbers.hpp"

using M = mainScript;
// Registration happens in the initialiser of a file-level constant, so it must not rely on such
// constants in other files being ready.
static const auto known =
    component<M>()
        .data<&M::prefabs, &M::prefabsPlatforms, &M::prefabsEngines, &M::prefabNPCs, &M::prefabsPlayer>()
        .data<&M::features_typ, &M::featuresCosts, &M::devKostenTyp, &M::devKostenSize, &M::languageCosts,
              &M::maxFeaturesSize, &M::addonCosts, &M::verkaufsbonus, &M::history, &M::kopierschutz_preis,
              &M::kopierschutz_devKosten>()
        .data<&M::forschungsKosten_Features, &M::forschungsPoints_Features, &M::forschungsKosten_Genre,
              &M::forschungsPoints_Genre, &M::forschungsKosten_Sonstiges, &M::forschungsPoints_Sonstiges,
              &M::forschungsKosten_Konsolen, &M::forschungsPoints_Konsolen>()
        .data<&M::forschung_Features, &M::forschung_FeaturesExist, &M::forschung_Genre,
              &M::forschung_GenreExist, &M::forschung_Sonstiges, &M::forschung_Konsolen,
              &M::forschung_KonsolenExist>()
        .data<&M::myCanvas_, &M::CanvasRoomButtons_, &M::CanvasOverlays, &M::CanvasUI, &M::CanvasTooltip,
              &M::tooltipMain, &M::tooltipText>()
        .data<&M::prefabsGUI, &M::myPanel_RenderMyGames, &M::colors, &M::matMisc>();

// Every scene name but this one counts as a building.
bool mainScript::InBuilding() const {
    return world().scene() != "sceneMain";
}

// A game paused by the player passes, as both speeds are then 0; a speed held at 0 against a
// chosen 2 does not.
bool mainScript::ShowsOverlays() const {
    return !invisInterface && menuState == MenuState::none && gameSpeed == gameSpeedOrg && !showRoomOptions;
}

// Halves go to the even neighbour: 2.5 with no digits gives 2.
float mainScript::Round(float value, int digits) const {
    return float(RoundEven(value, digits));
}

// What happens as a month closes is stamped with a fifth week, which no player ever sees on the calendar.
std::string mainScript::GetDatum(int year, int month, int week) const {
    week = std::min(week, 4);
    // Year 6, month 12, week 5 reads "Y1985 M12 W4".
    return "Y" + std::to_string(year + 1979) + " M" + std::to_string(month) + " W" + std::to_string(week);
}
