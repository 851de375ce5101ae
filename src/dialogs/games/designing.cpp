/*
 * Holds the steps that design dialogs share: costs, platform slots, focus weights and languages.
 * The fills write the project into the widgets; the handlers read the widgets back and update the
 * project. Weights() and the project's own focus fields are kept equal by the handler. Whatever
 * changes the languages also recalculates the development costs before the redraw.
 */
#include "dialogs/games/designing.hpp"
#include "company/states/concept.hpp"
#include "company/states/office.hpp"
#include "market/platformScript.hpp"

void Designing::ShowCosts() const {
    Widget& costs = Page()["Costs"];
    costs.text(Dollars(Project().devKosten));
    Warn(costs, Project().devKosten > mS_->money);
}

void Designing::PlatformSlots_Init() const {
    // The first slot has no unlock to wait for; the others each have their own.
    constexpr bool Unlocks::*unlocks[] = {nullptr, &Unlocks::freischaltungPlatform2,
                                          &Unlocks::freischaltungPlatform3, &Unlocks::freischaltungPlatform4};
    const bool change = In(MenuState::changePlatforms);
    for (size_t slot = 0; slot < std::size(unlocks); ++slot) {
        const Row tile = Page()["P" + std::to_string(slot + 1)];
        const Ref<platformScript> platform = world().find<platformScript>(Project().platform[slot]);
        const std::string condition = Condition(unlocks[slot]);
        // Draws the tile as empty first; a platform found replaces this further down. Only an
        // empty first slot is marked as needed.
        ShowField(tile, {}, Caption("No platform"), !platform && slot == 0);
        Lock(*tile, !condition.empty() || Project().auftrag || (change && !ngS_->MayChangePlatform(slot)));
        // A platform off the market is reported ahead of the unlock condition, as there is room
        // for one text.
        tile["Detail"].text(platform && platform->removed ? Caption("Off the market") : condition);
        tile["New"].show(change && ngS_->IsPlatformNew(slot));
        tile["Figures"].show(bool(platform));
        if (!platform) continue;
        ShowField(tile, platform->pic_sprite, platform->platformName);
        tile["Stars"].picture(Stars(platform->stars));
        tile["Share"].text(Percent(platform->marketshare, 1));
        tile["Price"].text(Dollars(platform->devKosten));
    }
    LockUntil(Page()["BUY"], &Unlocks::freischaltungDevKits);
}

void Designing::PlatformSlots(Word word, int picker, int refusal) const {
    if (word == "BUY" && mS_->freischaltungDevKits) GoShopping(MenuState::devKits, refusal);
    if (const int slot = word.numberAfter("P"); slot > 0) {
        // Tiles count from 1 and slots from 0, so "P1" stores 0. It is stored before the picker
        // opens, so the choice there can be matched to its slot.
        ngS_->newGamePlatformBuffer = slot - 1;
        Open(picker);
    }
}

void Designing::FocusAndLanguages_Init() {
    for (size_t i = 0; i < focusWeights.size(); ++i) {
        // The handler reads the sliders back into Weights(), so they have to be filled first or
        // old positions would overwrite the weights.
        Page()[Numbered("Weight", i)].value(float(Weights()[i]));
        Page()[Numbered("Weight", i)].interactable(!Project().remaster);
    }
    Ranked(Page()["Languages"], Numbers(mS_->anzSprachen))
        .click([this](int language) {
            Project().sprache[language] ^= true;
            Project().CalculateDevCosts();
            Redraw();
        })
        .show([this](Row row, int language) {
            ShowLanguage(row, language);
            row->chosen(Project().sprache[language]);
        });
}

void Designing::FocusAndLanguages(Word word) {
    const Page page;
    // Whole-number division: if focusPoints were 20, a point would be 5 percent and a weight of 7
    // would show 35.
    constexpr int percent = 100 / focusPoints;
    for (size_t i = 0; i < focusWeights.size(); ++i)
        Weights()[i] = int(page[Numbered("Weight", i)].value());
    CapFocus(Weights());
    for (size_t i = 0; i < focusWeights.size(); ++i) {
        Project().*focusWeights[i] = Weights()[i];
        // Writes the weight back after the cap, so a slider pushed too far does not keep a value
        // the project has not taken.
        page[Numbered("Weight", i)].value(float(Weights()[i]));
        page[Numbered("Share", i)].text(Percent(Weights()[i] * percent));
    }
    const int used = FocusUsed(Weights());
    ShowMeter(page, "Total", used * percent);
    Warn(page["Total"], used < focusPoints);

    if (word == "SPRACHE")
        AllOrNone(Project().sprache, [this](bool on) {
            Project().sprache.fill(on);
            // Runs for filling and for clearing alike, so the costs fit whichever result AllOrNone
            // keeps when it redraws.
            Project().CalculateDevCosts();
        });
}
