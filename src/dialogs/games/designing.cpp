#include "dialogs/games/designing.hpp"
#include "market/platformScript.hpp"

void Designing::PlatformSlots(Word word, int picker, int refusal) const {
    const bool unlocked[] = {true, mS_->freischaltungPlatform2, mS_->freischaltungPlatform3,
                             mS_->freischaltungPlatform4};
    const bool change = In(MenuState::changePlatforms);
    for (size_t slot = 0; slot < std::size(unlocked); ++slot) {
        Widget& button = Page()["P" + std::to_string(slot + 1)];
        const Ref<platformScript> platform = lS_->FindPlatform(Project().platform[slot]);
        ShowField(button, platform ? platform->pic_sprite : Picture(),
                  platform ? platform->platformName : tS_->text[10], !platform && slot == 0);
        Lock(button, !unlocked[slot] || Project().auftrag || (change && !ngS_->MayChangePlatform(slot)));
        button.part("New").show(change && ngS_->IsPlatformNew(slot));
    }
    Page()["BUY"].interactable(mS_->freischaltungDevKits);

    if (word == "BUY") GoShopping(MenuState::devKits, refusal);
    if (const int slot = word.numberAfter("P"); slot > 0) {
        ngS_->newGamePlatformBuffer = slot - 1;
        Open(picker);
    }
}

void Designing::FocusAndLanguages_Init() const {
    for (size_t i = 0; i < focusWeights.size(); ++i) {
        Page()[Numbered("Weight", i)].value(float(ngS_->weights[i]));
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

void Designing::FocusAndLanguages(Word word) const {
    const Page page;
    constexpr int percent = 100 / focusPoints;
    for (size_t i = 0; i < focusWeights.size(); ++i)
        ngS_->weights[i] = int(page[Numbered("Weight", i)].value());
    CapFocus(ngS_->weights);
    for (size_t i = 0; i < focusWeights.size(); ++i) {
        Project().*focusWeights[i] = ngS_->weights[i];
        page[Numbered("Weight", i)].value(float(ngS_->weights[i]));
        page[Numbered("Share", i)].text(Percent(ngS_->weights[i] * percent));
    }
    ShowMeter(page, "Total", ngS_->FocusUsed() * percent);
    Warn(page["Total"], ngS_->FocusUsed() < focusPoints);

    if (word == "SPRACHE") {
        Project().sprache.fill(!Project().sprache[0]);
        Project().CalculateDevCosts();
        Redraw();
    }
}
