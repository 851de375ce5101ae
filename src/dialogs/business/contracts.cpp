/*
 * Takes the player from a list of offers to a question and on to acceptance, for contract work,
 * production orders and whole games. A click keeps the offer in a member and opens its question,
 * which shows the offer once more through the same overload of `Show` as the list. Work and
 * production share `Offers` and `Confirm`, and end in the offer's own `Accept`; a game is handed
 * to `newGameScript` instead. Each question first checks that its offer is still there and closes
 * if it isn't.
 */
#include "company/states/contracts.hpp"
#include "business/machines.hpp"
#include "company/monatsScript.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/auftragsspielScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "games/newGameScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/placeholders.hpp"

using namespace MenuState;

// What publishers would like the studio to do for them: work, copies, or a whole game.
class contractScript : public Family {
public:
    void GUI_ChooseAuftragsarbeit_Init() {
        Offers<auftragScript>(filterAuftrag, selectedAuftrag, acceptContractWork);
    }
    void GUI_ChooseProduktionsauftrag_Init() {
        Offers<produktionsAuftragScript>(filterProdAuftrag, selectedProduktionsauftrag,
                                         acceptProductionContract);
    }

    void GUI_AuftragWirklichAnnehmen(Word word) {
        // One method asks both questions, told apart by the menu state. Only a production order
        // gets the forecast below.
        if (In(acceptContractWork)) return Confirm(word, selectedAuftrag, contractWork);
        // Guards the forecast alone. If the offer is gone, `Confirm` closes the dialog.
        if (SelectedRoom() && selectedProduktionsauftrag) {
            const produktionsAuftragScript& offer = *selectedProduktionsauftrag;
            const int64_t output = CopiesAWeek(*SelectedRoom());
            Page()["Output"].text(Amount(output));
            // Weekly copies times weeks against the size of the order: 500 a week for 6 weeks make
            // 3,000, so an order of 4,000 is marked. The player may accept it all the same. The
            // product is computed in 64 bits.
            Warn(Page()["Output"], output * offer.wochen < offer.auftragspunkteMax);
        }
        Confirm(word, selectedProduktionsauftrag, productionContracts);
    }

    void GUI_ChooseAuftragsspiel_Init() {
        using A = auftragsspielScript;
        Ranked(Page()["List"], world().all<A>())
            .where([](const A& offer) { return offer.ID != 0; })
            .by(filterAuftragsspiel, {{"GEHALT", &A::gehalt},
                                      {"BEWERTUNG", &A::bewertung},
                                      {"ABGABE", &A::wochen},
                                      {"SIZE", &A::size}})
            .click([this](A& offer) {
                // A locked row can still be clicked, because the row itself stays switched on for
                // turning the offer down. So the dev kit has to be tested here as well.
                if (!HasDevKit(offer)) return;
                selectedAuftragsspiel = offer;
                Open(acceptContractGame);
            })
            .click("Remove", [this](A& offer) { TurnDown(offer); })
            .show([this](Row row, const A& offer) { Show(row, offer); });
    }

    void GUI_AuftragsspielWirklichAnnehmen(Word word) {
        if (!selectedAuftragsspiel) return Close();
        Show(Page()["Offer"], *selectedAuftragsspiel);
        // If the platform isn't found, the label is left as it is.
        if (const auto platform = world().find<platformScript>(selectedAuftragsspiel->platform))
            Page()["Platform Cost"].text(platform->platformName + " (" + Dollars(platform->devKosten) + ")");
        // The share is a fraction and is shown in percent: 0.4 would read as 40.
        Page()["Failure"].text(
            Filled(Caption("If it is late or scores less, the client pays only <VALUE> of your costs."),
                   "<VALUE>", Percent(100 * auftragsspielScript::shareOfCosts)));
        // This is registered as a dialog and not as a question like the other two, so it handles
        // NEIN itself.
        if (word == "NEIN") Back();
        // A contract game needs a room to be made in; without one JA does nothing.
        if (word == "JA" && SelectedRoom())
            Main<newGameScript>()->NewContractGame(*SelectedRoom(), *selectedAuftragsspiel);
    }

    void GUI_Show_Strafzahlung(Word word) {
        Page()["Amount"].text(Dollars(mS_->strafzahlung));
        if (word == "JA") Close();
    }

private:
    // Works for any kind that has `IsOffer` and the three fields used for sorting. The click
    // handler runs after this function has returned and keeps a reference to `selected`, so only a
    // member may be passed for it; `question` is a local value and is therefore copied.
    template <class Kind> void Offers(int& filter, Ref<Kind>& selected, int question) {
        ResetRepeats();
        Ranked(Page()["List"], world().all<Kind>())
            .where(&Kind::IsOffer)
            .by(filter,
                {{"MENGE", &Kind::auftragspunkteMax}, {"ABGABE", &Kind::wochen}, {"GEHALT", &Kind::gehalt}})
            .click([this, &selected, question](Kind& offer) {
                selected = offer;
                Open(question);
            })
            .click("Remove", [this](Kind& offer) { TurnDown(offer); })
            .show([this](Row row, const Kind& offer) { Show(row, offer); });
    }

    // Whether the next offer follows by itself is a switch of the list.
    template <class Kind> void Confirm(Word word, Ref<Kind> offer, int list) const {
        // The offer may have gone since it was clicked, and then there is nothing left to ask.
        if (!offer) return Close();
        Show(Page()["Offer"], *offer);
        if (word != "JA") return;
        // The list's page is named outright, since the page at hand is that of the question and
        // the switch is on the other.
        offer->Accept(mS_->selectedRoomID, Page(list)["Automatic"].checked());
        Close();
    }

    void TurnDown(Component& offer) const {
        // Removes the whole object that the offer belongs to. The count and the list have to be
        // renewed afterwards, or both would still include it.
        offer.object().destroy();
        Main<monatsScript>()->CalcAmountAuftraege();
        Redraw();
    }

    static Picture LogoOf(int client) {
        const Ref<publisherScript> publisher = world().find<publisherScript>(client);
        // An unknown number gives an empty picture, unlike an unknown name below.
        return publisher ? publisher->spriteLogo : Picture();
    }

    // For a client known only by name. The publishers are searched in turn and the first with that
    // name wins; if there is none, the first company logo stands in.
    Picture LogoOf(const std::string& client) const {
        for (const publisherScript& publisher : world().all<publisherScript>())
            if (publisher.publisherName == client) return publisher.spriteLogo;
        return mS_->spriteFirmenLogo[0];
    }

    static void ShowTerms(Row row, const Contract& offer) {
        row["Deadline"].text(Weeks(offer.wochen));
        row["Penalty"].text(Dollars(offer.strafe));
        row["Pay"].text(Dollars(offer.gehalt));
    }

    void Show(Row row, const auftragScript& offer) const {
        ShowOption(row, LogoOf(offer.auftraggeberID), tS_->auftragsarbeit[offer.typ]);
        // The row is named after the kind of work, so the client's name goes into the tooltip. A
        // production order carries it as its title instead.
        row["Picture"].tooltip(offer.auftraggeber);
        row["Amount"].text(Amount(offer.auftragspunkteMax) + " " + Caption("work points"));
        ShowTerms(row, offer);
    }

    void Show(Row row, const produktionsAuftragScript& offer) const {
        ShowOption(row, LogoOf(offer.auftraggeber), offer.auftraggeber);
        row["Amount"].text(Amount(offer.auftragspunkteMax));
        ShowTerms(row, offer);
    }

    // What the studio hasn't researched is marked, but only a missing dev kit keeps it from accepting.
    void Show(Row row, const auftragsspielScript& offer) const {
        ShowOption(row, LogoOf(offer.publisher), offer.gameName);
        row["Genre Picture"].picture(mS_->spriteGenres[offer.genre]);
        row["Genre"].text(tS_->genres[offer.genre]);
        // This mark and the one for the size only inform the player; neither has a part in
        // `locked`.
        Warn(row["Genre"], mS_->forschung_Genre[offer.genre] < 1);
        row["Size"].text(tS_->gameSize[offer.size] + " (" + tS_->gameTyp[offer.typ] + ")");
        Warn(row["Size"], mS_->forschung_Sonstiges[offer.size] < 1);
        row["Required"].text(Percent(offer.bewertung));
        row["Deadline"].text(Weeks(offer.wochen));
        row["Pay"].text(Dollars(offer.gehalt));

        // May be empty. The offer then has no picture or tooltip for a platform and counts as not
        // locked.
        const Ref<platformScript> platform = world().find<platformScript>(offer.platform);
        row["Platform"].picture(platform ? platform->pic_sprite : Picture());
        row["Platform"].tooltip(platform ? platform->platformName : "");

        // The row itself can't be switched off: a locked offer can still be turned down.
        const bool locked = !HasDevKit(offer);
        row["Lock"].show(locked);
        // `platform` can be dereferenced when the offer is locked, because without a platform
        // `HasDevKit` is true.
        row->tooltip(locked ? Labelled(platform->platformName, Caption("You lack its dev kit")) : "");
        // Dimmed part by part, so that the lock and the button for turning the offer down keep
        // their full strength. The 1 restores a row that was dimmed before.
        for (const char* part :
             {"Picture", "Name", "Genre Picture", "Genre", "Platform", "Size", "Required", "Deadline", "Pay"})
            row[part].alpha(locked ? 0.5f : 1);
    }

    bool HasDevKit(const auftragsspielScript& offer) const {
        const Ref<platformScript> platform = world().find<platformScript>(offer.platform);
        // An offer whose platform can't be found asks for no kit.
        return !platform || platform->imBesitz;
    }

    // One for each list, so that sorting one leaves the other two as they are.
    int filterAuftrag = 0, filterProdAuftrag = 0, filterAuftragsspiel = 0;
    Ref<auftragScript> selectedAuftrag;
    Ref<produktionsAuftragScript> selectedProduktionsauftrag;
    Ref<auftragsspielScript> selectedAuftragsspiel;
};

using S = contractScript;
static const auto known =
    family<S>()
        .menu({{contractMenu}})
        .list<&S::GUI_ChooseAuftragsarbeit_Init>({{contractWork, contractMenu}})
        .list<&S::GUI_ChooseProduktionsauftrag_Init>({{productionContracts}})
        .question<&S::GUI_AuftragWirklichAnnehmen>(
            {{acceptContractWork, contractWork}, {acceptProductionContract, productionContracts}})
        .list<&S::GUI_ChooseAuftragsspiel_Init>({{contractGames, contractMenu}})
        .dialog<&S::GUI_AuftragsspielWirklichAnnehmen>({{acceptContractGame, contractGames}})
        .dialog<&S::GUI_Show_Strafzahlung>({{contractPenalty}, {productionPenalty}});
