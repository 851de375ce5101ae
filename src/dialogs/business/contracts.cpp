#include "business/auftragScript.hpp"
#include "business/auftragsspielScript.hpp"
#include "business/produktionScript.hpp"
#include "business/produktionsAuftragScript.hpp"
#include "company/monatsScript.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"
#include "games/newGameScript.hpp"
#include "rooms/roomScript.hpp"

using enum MenuState::Named;

// What publishers would like the studio to do for them: work, copies, or a whole game.
class contractScript : public Family {
public:
    void GUI_ChooseAuftragsarbeit_Init() {
        Offers<auftragScript>("Auftrag", filterAuftrag, selectedAuftrag, acceptContractWork);
    }
    void GUI_ChooseProduktionsauftrag_Init() {
        Offers<produktionsAuftragScript>("Produktionsauftrag", filterProdAuftrag, selectedProduktionsauftrag,
                                         acceptProductionContract);
    }

    void GUI_AuftragWirklichAnnehmen(Word word) {
        In(acceptContractWork) ? Confirm(word, *selectedAuftrag, contractWork)
                               : Confirm(word, *selectedProduktionsauftrag, productionContracts);
    }

    void GUI_ChooseAuftragsspiel_Init() {
        using A = auftragsspielScript;
        Ranked(Page()["List"], world().tagged<A>("Auftragsspiel"))
            .where([](const A& offer) { return offer.ID != 0; })
            .by(filterAuftragsspiel, {{"GEHALT", &A::gehalt},
                                      {"BEWERTUNG", &A::bewertung},
                                      {"ABGABE", &A::wochen},
                                      {"SIZE", &A::size}})
            .click([this](A& offer) {
                if (!HasDevKit(offer)) return;
                selectedAuftragsspiel = offer;
                Open(acceptContractGame);
            })
            .click("Remove", [this](A& offer) { TurnDown(offer); })
            .show([this](Row row, const A& offer) { Show(row, offer); });
    }

    void GUI_AuftragsspielWirklichAnnehmen(Word word) {
        Show(Page()["Offer"], *selectedAuftragsspiel);
        if (word == "NEIN") Back();
        if (word == "JA") Main<newGameScript>()->NewContractGame(*SelectedRoom(), *selectedAuftragsspiel);
    }

    void GUI_Show_Strafzahlung(Word word) {
        Page()["Penalty"].text(Dollars(Main<produktionScript>()->strafzahlungBuffer));
        if (word == "JA") Close();
    }

private:
    template <class Kind> void Offers(const char* tag, int& filter, Ref<Kind>& selected, int question) {
        Ranked(Page()["List"], world().tagged<Kind>(tag))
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

    void Confirm(Word word, auto& offer, int list) const {
        Show(Page()["Offer"], offer);
        if (word == "NEIN") Back();
        if (word != "JA") return;
        offer.Accept(mS_->selectedRoomID, Page(list)["Automatic"].checked());
        Close();
    }

    void TurnDown(Component& offer) const {
        offer.object().destroy();
        Main<monatsScript>()->CalcAmountAuftraege();
        Redraw();
    }

    static Picture LogoOf(const std::function<bool(const publisherScript&)>& isClient) {
        for (const publisherScript& publisher : world().tagged<publisherScript>("Publisher"))
            if (isClient(publisher)) return publisher.spriteLogo;
        return {};
    }

    static void ShowTerms(Row row, const Contract& offer, std::string_view name) {
        ShowOption(
            row, LogoOf([&](const publisherScript& one) { return one.publisherName == offer.auftraggeber; }),
            name);
        row["Amount"].text(Amount(offer.auftragspunkteMax));
        row["Deadline"].text(Weeks(offer.wochen));
        row["Penalty"].text(Dollars(offer.strafe));
        row["Pay"].text(Dollars(offer.gehalt));
    }

    void Show(Row row, const auftragScript& offer) const {
        ShowTerms(row, offer, tS_->auftragsarbeit[offer.typ]);
    }
    void Show(Row row, const produktionsAuftragScript& offer) const {
        ShowTerms(row, offer, offer.auftraggeber);
    }

    // What the studio hasn't researched is marked, but only a missing dev kit keeps it from accepting.
    void Show(Row row, const auftragsspielScript& offer) const {
        ShowOption(row, LogoOf([&](const publisherScript& one) { return one.ID == offer.publisher; }),
                   offer.gameName);
        row["Genre"].text(tS_->genres[offer.genre]);
        Warn(row["Genre"], mS_->forschung_Genre[offer.genre] < 1);
        row["Size"].text(tS_->gameSize[offer.size] + " (" + tS_->gameTyp[offer.typ] + ")");
        Warn(row["Size"], mS_->forschung_Sonstiges[offer.size] < 1);
        const Ref<platformScript> platform = lS_->FindPlatform(offer.platform);
        row["Platform"].picture(platform ? platform->pic_sprite : Picture());
        row["Platform"].tooltip(!platform
                                    ? ""
                                    : platform->platformName +
                                          (HasDevKit(offer) ? "" : ": " + Caption("You lack its dev kit")));
        row["Lock"].show(!HasDevKit(offer));
        row["Required"].text(Percent(offer.bewertung));
        row["Deadline"].text(Weeks(offer.wochen));
        row["Pay"].text(Dollars(offer.gehalt));
    }

    bool HasDevKit(const auftragsspielScript& offer) const {
        const Ref<platformScript> platform = lS_->FindPlatform(offer.platform);
        return !platform || platform->imBesitz;
    }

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
        .dialog<&S::GUI_AuftragWirklichAnnehmen>(
            {{acceptContractWork, contractWork}, {acceptProductionContract, productionContracts}})
        .list<&S::GUI_ChooseAuftragsspiel_Init>({{contractGames, contractMenu}})
        .dialog<&S::GUI_AuftragsspielWirklichAnnehmen>({{acceptContractGame, contractGames}})
        .dialog<&S::GUI_Show_Strafzahlung>({{contractPenalty}, {productionPenalty}});
