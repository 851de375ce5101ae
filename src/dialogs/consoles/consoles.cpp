/*
 * Leads a console or handheld from design to withdrawal, with pS_ and isHandheld carrying the
 * machine and its kind from one dialog to the next. GUI_Konsole_Main() sets both; for a new
 * machine Design() then creates it, the part pickers write into it, and StartDevelopment() puts it
 * to work in the selected room. A finished machine comes in through mS_->fertigeKonsole and goes
 * on to the price page. The handlers for design and price read the controls and refresh what
 * depends on them before they act on "JA".
 */
#include "company/states/consoles.hpp"
#include "company/states/refusals.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "market/consoleDesign.hpp"
#include "rooms/roomScript.hpp"
#include "text/loadTextFiles.hpp"

using namespace MenuState;

// The button, the picker and the captions of each ConsoleSlot.
static constexpr struct {
    // The entries have to keep the order of consoleSlots, because one index reads both arrays:
    // entry 2 opens consoleMedium, so slot 2 has to hold the medium.
    const char* word;
    int picker;
    const char *name, *inHandheld;
} pickers[] = {{"CHIP", consoleChip, "Chip", "Chip"},
               {"CONTROLLER", consoleController, "Controller", "Screen"},
               {"MEDIUM", consoleMedium, "Game medium", "Game medium"},
               {"DESIGN", consoleCase, "Case", "Case"},
               {"SPEICHER", consoleMemory, "Memory", "Memory"}};

static constexpr int colours = 5, lowestPrice = 99, highestPrice = 999, highestFee = 500'000;

// A console or a handheld of the studio's own, from its design to its end on the market.
class konsolenEntwicklungScript : public Family {
public:
    // Which of the two: to design anew, to price, or to withdraw. Only one of a kind is developed at a time.
    void GUI_Konsole_Main_Init() {
        const bool designing = In(consoleMenu);
        Page()["Title"].text(Caption(designing              ? "New console"
                                     : In(consolePriceMenu) ? "Console price"
                                                            : "Withdraw a console"));
        for (const bool handheld : {false, true}) {
            const Ref<platformScript> sold = world().find<platformScript>(OnMarket(handheld));
            const bool taken = designing && world().find<platformScript>(InDevelopment(handheld));
            const Row button = Page()[handheld ? "HANDHELD" : "KONSOLE"];
            button["Picture"].picture(sold ? sold->pic_sprite
                                           : Picture(handheld ? "Consoles/36" : "Consoles/6"));
            button["Model"].text(taken ? Caption("In development") : sold ? sold->platformName : "");
            // A new design needs its kind free of a machine in development, while pricing and
            // withdrawing need one on the market. Greying out the button otherwise keeps their
            // pages from opening with an empty pS_.
            button->interactable(designing ? !taken : bool(sold));
        }
    }

    void GUI_Konsole_Main(Word word) {
        if (word != "KONSOLE" && word != "HANDHELD") return Leave(word);
        isHandheld = word == "HANDHELD";
        pS_ = world().find<platformScript>(OnMarket(isHandheld));
        if (In(consolePriceMenu)) return Open(consolePrice);
        if (In(withdrawConsoleMenu)) return Open(withdrawConsole);
        // A kind that already has a machine on the market asks first; without one pS_ is empty and
        // the design starts at once.
        pS_ ? Open(confirmNewConsole) : Design();
    }

    void GUI_Wirklich_Neue_Konsole(Word word) {
        ShowMachine(*pS_);
        if (word == "JA") Design();
    }

    // ---- The design
    void GUI_NeueKonsole(Word word) {
        platformScript& console = *pS_;
        const Page& page = GUI_NeueKonsole_Objects;
        // The random name goes into the field before the field is read below, so it reaches the
        // console in the same call.
        if (word == "RANDOM") page["Typed"].text(Main<loadTextFiles>()->GetRandomConsoleName());
        // Zero is a valid colour, so the test is >= 0: FARBE0 sets farbe to 0, and a negative
        // result leaves it as it is.
        if (const int colour = word.numberAfter("FARBE"); colour >= 0) console.farbe = colour;
        console.platformName = page["Typed"].text();
        console.SetSprite();
        page["Machine"].picture(console.pic_sprite);
        page["Costs"].text(Dollars(GetDevCosts(console)));
        for (int colour = 0; colour < colours; ++colour)
            page["FARBE" + std::to_string(colour)].chosen(colour == console.farbe);

        bool complete = true;
        for (size_t i = 0; i < consoleSlots.size(); ++i) {
            const int part = console.*consoleSlots[i].part;
            // A negative number means that the slot is still empty; one such slot is enough to
            // make complete false.
            complete &= part >= 0;
            ShowField(page[pickers[i].word], mS_->spriteKonsolenForschung[part],
                      part < 0 ? "---" : tS_->resKonsole[part], part < 0);
            page[pickers[i].word].part("Caption").text(SlotName(i));
            if (word == pickers[i].word) Open(pickers[i].picker);
        }

        if (word == "CANCEL") {
            // Design() has already created the console, so leaving has to remove it again.
            RemoveConsoleInWork(console);
            Back();
        }
        if (word == "JA" && !complete) return Open(consoleLacksPart);
        if (word == "JA" && CanPay(GetDevCosts(console))) {
            StartDevelopment(console, mS_->selectedRoomID);
            Close();
        }
    }

    void GUI_Hardware_Init() {
        // The open dialog tells which slot is being filled: in consoleMedium the search stops at
        // entry 2, so at is 2. The list is registered for the five picker states, so an entry is
        // found.
        const auto at =
            size_t(std::ranges::find_if(pickers, [this](auto one) { return In(one.picker); }) - pickers);
        const ConsoleSlot& slot = consoleSlots[at];
        Page()["Title"].text(SlotName(at));
        Page()["Costs"].text(Dollars(GetDevCosts(*pS_)));
        Ranked(Page()["List"], slot.Choices(isHandheld))
            .click([this, &slot](int part) {
                *pS_.*slot.part = part;
                Back();
            })
            .show([this, &slot](Row row, int part) {
                ShowOffer(row, "ConsoleParts", part, tS_->resKonsole[part], Dollars(PartPrice(part)),
                          part == *pS_.*slot.part);
            });
    }

    void GUI_Wirklich_Konsolenentwicklung_Abbrechen(Word word) {
        // The machine comes from the job of the selected room and not from pS_, which may belong
        // to another dialog.
        platformScript& console = *SelectedRoom()->JobAs<platformScript>();
        ShowMachine(console);
        Page()["Refund"].text(Dollars(console.Refund()));
        if (word == "JA") console.Cancel();
    }

    // ---- On the market
    void GUI_Konsole_Fertig_Init() {
        pS_ = world().find<platformScript>(mS_->fertigeKonsole);
        qualityLerp = 0;
        ShowMachine(*pS_);
        Page()["Points"].text(Amount(int64_t(pS_->pointsHardware)));
        Page()["Size"].picture(mS_->spriteSizes[pS_->maxSize]);
    }

    void GUI_Konsole_Fertig(Word word) {
        Page()["Stars"].picture(Stars(QualityStars(qualityLerp), 5));
        if (word == "JA") Open(consolePrice);
    }

    void GUI_Konsole_Preis_Init() {
        const Page page;
        ShowMachine(*pS_);
        page["Price"].text(std::to_string(pS_->preis));
        page["Fee"].text(std::to_string(pS_->devKitPreis));
        page["Others"].check(pS_->thirdparty);
        page["Automatic"].check(pS_->autoPreis);
        page["Unit"].text(Dollars(pS_->produktionsKosten));
        // The bar is full at 500. The cast keeps the fraction: 250 gives 0.5, where dividing whole
        // numbers would give 0.
        page["Unit Bar"].fill(float(pS_->produktionsKosten) / 500);
    }

    void GUI_Konsole_Preis(Word word) {
        const Page page;
        if (const int preset = word.numberAfter("PREIS"); preset > 0)
            page["Price"].text(std::to_string(preset));
        const bool automatic = page["Automatic"].checked();
        for (const char* choice : {"Price", "Presets"})
            page[choice].interactable(!automatic);
        // Written after the preset and before the field is read, so the automatic price overrides
        // both a preset and a typed number.
        if (automatic) page["Price"].text(std::to_string(pS_->AutomaticPrice()));

        const int price = Entered(page["Price"], lowestPrice, highestPrice, pS_->preis);
        const int fee = Entered(page["Fee"], 0, highestFee, pS_->devKitPreis);
        ShowProfit(page["Margin"], price - pS_->produktionsKosten);
        page["Free"].show(fee == 0 && page["Others"].checked());
        Leave(word);
        // Up to here the machine keeps its old terms; what was entered is stored on "JA" alone.
        if (word != "JA") return;
        pS_->preis = price;
        pS_->devKitPreis = fee;
        pS_->thirdparty = page["Others"].checked();
        pS_->autoPreis = automatic;
        Close();
    }

    void GUI_VomMarktNehmen(Word word) {
        ShowMachine(*pS_);
        if (word != "JA") return;
        pS_->removed = true;
        // -1 empties the place for this kind, so the menu no longer finds a machine there. The
        // shares are updated after that, once the machine counts as removed.
        OnMarket(pS_->isHandheld) = -1;
        lS_->UpdateMarketshares();
        Close();
    }

    // The stars light up one after the other.
    void step(float seconds) override {
        // The gap to qualitaet shrinks by 2% per sixtieth of a second, whatever the length of a
        // step: from 0 towards 80, the value is 1.6 after one sixtieth and about 56 after a
        // second.
        if (In(consoleFinished) && pS_)
            qualityLerp = std::lerp(pS_->qualitaet, qualityLerp, std::pow(0.98f, 60 * seconds));
    }

private:
    void Design() {
        pS_ = CreateNewKonsole(isHandheld);
        // GUI_NeueKonsole() copies the field into platformName at every call, so the field has to
        // start with the new name; otherwise the last one typed would replace it.
        GUI_NeueKonsole_Objects["Typed"].text(pS_->platformName);
        Open(consoleDesign);
    }

    std::string SlotName(size_t slot) const {
        return Caption(isHandheld ? pickers[slot].inHandheld : pickers[slot].name);
    }

    static void ShowMachine(const platformScript& console) {
        Page()["Picture"].picture(console.pic_sprite);
        Page()["Name"].text(console.platformName);
    }

    // Bound to consoleDesign, as Design() fills it before that dialog is opened.
    Page GUI_NeueKonsole_Objects{consoleDesign};
    Ref<platformScript> pS_; // the machine that the open dialog is about
    bool isHandheld = false;
    float qualityLerp = 0;
};

using S = konsolenEntwicklungScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_Konsole_Main, &S::GUI_Konsole_Main_Init>(
            {{consoleMenu}, {consolePriceMenu}, {withdrawConsoleMenu}})
        .question<&S::GUI_Wirklich_Neue_Konsole>({{confirmNewConsole}})
        .dialog<&S::GUI_NeueKonsole>({{consoleDesign, consoleMenu}})
        .list<&S::GUI_Hardware_Init>({{consoleChip, consoleDesign},
                                      {consoleController, consoleDesign},
                                      {consoleMedium, consoleDesign},
                                      {consoleCase, consoleDesign},
                                      {consoleMemory, consoleDesign}})
        .question<&S::GUI_Wirklich_Konsolenentwicklung_Abbrechen>({{cancelConsole}})
        .dialog<&S::GUI_Konsole_Fertig, &S::GUI_Konsole_Fertig_Init>({{consoleFinished}})
        .dialog<&S::GUI_Konsole_Preis, &S::GUI_Konsole_Preis_Init>({{consolePrice}})
        .question<&S::GUI_VomMarktNehmen>({{withdrawConsole, withdrawConsoleMenu}});
