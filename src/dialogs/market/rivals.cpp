/*
 * Lists the other studios and opens pages for one of them: its shares, its games and, for a
 * subsidiary, the orders it works by. A click in the list sets selectedNPCScript, which all the
 * later pages read, so the list has to come first. Methods ending in Init fill a page, and their
 * counterparts act on the player's word. Topic and genre share one handler, which tells them apart
 * by the open dialog.
 */
#include "company/states/rivals.hpp"
#include "company/states/statistics.hpp"
#include "dialogs/monthChart.hpp"
#include "dialogs/release/aboutGame.hpp"
#include "dialogs/thingRows.hpp"
#include "market/npcScript.hpp"

using namespace MenuState;

// The other studios: buying their shares, and giving orders to those that the player owns whole.
class rivalScript : public AboutGame {
public:
    void GUI_Statistik_NPCs_Init() {
        using N = npcScript;
        // GUI_Statistik_NPCs copies the slider into this field whenever it is called. The slider
        // must therefore start from the stored value, or opening the page would overwrite the
        // setting.
        Page()["Least Slider"].value(float(mS_->minStarsTochterfirma));
        Ranked(Page()["List"], world().all<N>())
            .by(filterNPC, {{"NAME", &N::npcName}, {"WERT", &N::firmenwert}, {"AKTIEN", &N::aktien}})
            .click([this](N& studio) {
                // Set before the page opens, since that page dereferences it at once.
                selectedNPCScript = studio;
                Open(rival);
            })
            .show([](Row row, const N& studio) {
                Show(row, studio);
                row["Closed"].text(studio.closed ? Caption("Closed") : "");
                row["Worth"].text(Dollars(studio.firmenwert));
                row["Shares"].text(Percent(studio.aktien));
            });
    }

    void GUI_Statistik_NPCs(Word word) {
        mS_->minStarsTochterfirma = int(Page()["Least Slider"].value());
        Page()["Least"].picture(Stars(mS_->minStarsTochterfirma, 5));
        Leave(word);
    }

    void GUI_Statistik_NPCs_Detail(Word word) {
        npcScript& studio = *selectedNPCScript;
        // No purchase may lift the stake above 100 percent. CanPay comes last, so it is asked only
        // when the block could be bought.
        if (word == "BUY" && studio.aktien + npcScript::block <= 100 && CanPay(studio.BlockPrice()))
            studio.BuyBlock();
        if (word == "SELL" && studio.aktien >= npcScript::block) studio.SellBlock();

        // Filled after the trade, so that the same call already shows the new stake and price.
        const Page page;
        Show(page, studio);
        ShowMeter(page, "Shares", studio.aktien);
        page["Made"].text(Amount(studio.entwickelteSpiele));
        page["Worth"].text(Dollars(studio.firmenwert));
        page["Upkeep"].text(Dollars(studio.GetMonatskosten()));
        page["Price"].text(Dollars(studio.BlockPrice()));
        page["BUY"].interactable(!studio.IsTochterfirma());
        page["SELL"].interactable(studio.aktien > 0);
        page["CEO"].interactable(studio.IsTochterfirma());
        Leave(word);
    }

    void GUI_Statistik_NPCGames_Init() {
        using G = gameScript;
        // Turns a date into one ascending number: December 2000 gives 24012 and January 2001 gives
        // 24013. As higher numbers stand first, the latest games lead.
        const auto byMonth = [](const G& game) { return game.jahr * 12 + game.monat; };
        Page()["Title"].text(selectedNPCScript->npcName);
        Reviewed(AllGames(Page()["List"]))
            .where(
                [this](const G& game) { return game.veroeffentlicht && game.npcID == selectedNPCScript->ID; })
            .by(filterNPCGames,
                {{"DATUM", byMonth}, {"REVIEW", ByScore}, {"SELLS", BySales}, {"UMSATZ", &G::income}})
            .show(ShowGame);
    }

    // ---- A subsidiary
    void GUI_NPC_CEO_Init() {
        const npcScript& studio = *selectedNPCScript;
        const Page page;
        Show(page, studio);
        // Both boxes are set from the studio here because GUI_NPC_CEO writes them back in each
        // call.
        page["Automatic"].check(studio.automatic);
        page["Exclusive"].check(studio.onlyOwnKonsole);
        // A studio that has all its stars can't be financed further.
        page["FINANZ"].interactable(studio.stars < npcScript::mostStars);
        ShowField(page["CLOSE"], Picture(studio.closed ? "Icons/studio_closed" : "Icons/studio_open"),
                  Caption(studio.closed ? "Closed" : "Open"));
        ShowField(page["THEMA"], TopicPicture(studio.ceo_topic),
                  studio.ceo_topic < 0 ? Caption("Free choice") : tS_->themen[studio.ceo_topic]);
        ShowField(page["GENRE"], mS_->spriteGenres[studio.ceo_maingenre],
                  studio.ceo_maingenre < 0 ? Caption("Free choice") : tS_->genres[studio.ceo_maingenre]);
    }

    void GUI_NPC_CEO(Word word) {
        npcScript& studio = *selectedNPCScript;
        studio.automatic = Page()["Automatic"].checked();
        studio.onlyOwnKonsole = Page()["Exclusive"].checked();
        if (word == "CLOSE") {
            studio.closed ^= true;
            // The caption and icon of this button are written only in GUI_NPC_CEO_Init, so the
            // page must be drawn anew to show the change.
            Redraw();
        }
        Leave(word);
    }

    void GUI_Wirklich_NPC_Finanzieren(Word word) {
        npcScript& studio = *selectedNPCScript;
        Show(Page(), studio);
        Page()["Price"].text(Dollars(studio.FinancePrice()));
        if (word == "JA" && CanPay(studio.FinancePrice())) studio.Finance();
        // The page stays open after a payment, so several can be made in a row. It leaves by
        // itself once the studio has the most stars.
        if (word == "NEIN" || studio.stars >= npcScript::mostStars) Back();
    }

    void GUI_CEO_Thema_Init() {
        Orders(mS_->anzThemen)
            .where(
                [this](int topic) { return mS_->forschung_themen[topic] > 0 && !tS_->themen[topic].empty(); })
            .by([this](int topic) { return tS_->themen[topic]; })
            .show([this](Row row, int topic) {
                ShowTopic(row, topic);
                row->chosen(topic == selectedNPCScript->ceo_topic);
            });
    }

    void GUI_CEO_Maingenre_Init() {
        // Without a sort key the genres stay in the order of their numbers.
        Orders(Genre::count)
            .where([this](int genre) { return mS_->forschung_GenreExist[genre]; })
            .show([this](Row row, int genre) {
                ShowGenre(row, genre);
                // Under free choice the field is below 0 and matches no row, so no genre is
                // marked.
                row->chosen(genre == selectedNPCScript->ceo_maingenre);
            });
    }

    void GUI_CEO_Order(Word word) {
        // -1 stands for free choice: GUI_NPC_CEO_Init shows any number below 0 that way.
        if (word == "AUTO") Order(-1);
        Leave(word);
    }

    void GUI_NPC_CompanyName_Init() { Page()["Typed"].text(selectedNPCScript->npcName); }

    void GUI_NPC_CompanyName(Word word) {
        if (word != "JA") return;
        // The name must be stored before TakeName is called, which is given no name of its own.
        selectedNPCScript->npcName = Page()["Typed"].text();
        selectedNPCScript->TakeName();
    }

    void GUI_NPC_Logo_Init() {
        // Rows are positions in the logo table, and positions without a picture are left out.
        Ranked(Page()["List"], Numbers(mS_->spriteFirmenLogo.size()))
            .where([this](int logo) { return mS_->spriteFirmenLogo[logo].exists(); })
            .click([this](int logo) {
                // The studio counts logos from 1, the table from 0: the first logo is stored as 1.
                // The mark in the list below adds the same 1.
                selectedNPCScript->bmpLogoID = logo + 1;
                selectedNPCScript->SetLogo();
                Back();
            })
            .show([this](Row row, int logo) {
                row["Picture"].picture(mS_->spriteFirmenLogo[logo]);
                row->chosen(logo + 1 == selectedNPCScript->bmpLogoID);
            });
    }

    void GUI_CEO_Umsatzbeteiligung_Init() {
        Show(Page(), *selectedNPCScript);
        // The last value belongs to the running month, as the true passed to ShowMonths says.
        // back() needs at least one month in the list.
        Page()["Month"].text(Dollars(selectedNPCScript->umsatzbeteiligung.back()));
        ShowMonths(selectedNPCScript->umsatzbeteiligung, true);
    }

private:
    // A template, so that the same three parts can be filled in a row of the list or on a whole
    // page.
    static void Show(const auto& parts, const npcScript& studio) {
        parts["Picture"].picture(studio.spriteLogo);
        parts["Name"].text(studio.npcName);
        parts["Stars"].picture(Stars(studio.stars, npcScript::mostStars));
    }

    // The shared start of both order lists; the callers add what qualifies and what a row shows.
    Ranked<int> Orders(int count) {
        return Ranked(Page()["List"], Numbers(count)).click([this](int choice) { Order(choice); });
    }

    // Any dialog but the topic list writes the genre, so a third kind of order would need a case
    // of its own here.
    void Order(int choice) const {
        (In(subsidiaryTopic) ? selectedNPCScript->ceo_topic : selectedNPCScript->ceo_maingenre) = choice;
        Back();
    }

    // The studio that was last clicked in the list.
    Ref<npcScript> selectedNPCScript;
    int filterNPC = 0, filterNPCGames = 0;
};

using S = rivalScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_Statistik_NPCs, &S::GUI_Statistik_NPCs_Init>({{rivals, statistics}})
        .dialog<&S::GUI_Statistik_NPCs_Detail>({{rival, rivals}})
        .list<&S::GUI_Statistik_NPCGames_Init>({{rivalGames, rival}})
        .dialog<&S::GUI_NPC_CEO, &S::GUI_NPC_CEO_Init>({{subsidiary, rival}})
        .dialog<&S::GUI_Wirklich_NPC_Finanzieren>({{financeSubsidiary, subsidiary}})
        .dialog<&S::GUI_CEO_Order, &S::GUI_CEO_Thema_Init>({{subsidiaryTopic, subsidiary}})
        .dialog<&S::GUI_CEO_Order, &S::GUI_CEO_Maingenre_Init>({{subsidiaryGenre, subsidiary}})
        .question<&S::GUI_NPC_CompanyName, &S::GUI_NPC_CompanyName_Init>({{subsidiaryName, subsidiary}})
        .list<&S::GUI_NPC_Logo_Init>({{subsidiaryLogo, subsidiary}})
        .list<&S::GUI_CEO_Umsatzbeteiligung_Init>({{subsidiaryRevenue, subsidiary}});
