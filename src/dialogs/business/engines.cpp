/*
 * Runs the engine market and the studio's own engines through the same handlers, which ask In()
 * which of the two is open. The list stores the clicked engine in selectedEngineScript, and the
 * pages for features, settings, deletion and games work on that one reference. For an engine of
 * the studio's own making, the features page writes name and offer back at once, while price and
 * share wait for "JA" on the settings page.
 */
#include "games/engines.hpp"
#include "company/states/concept.hpp"
#include "company/states/refusals.hpp"
#include "company/states/research.hpp"
#include "company/states/statistics.hpp"
#include "dialogs/family.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/thingRows.hpp"

using namespace MenuState;

// The engines that the studio can buy and those that it has, each with its features, terms and games.
class engineShopScript : public Family {
public:
    void GUI_Engine_kaufen_Init() {
        const bool own = In(ownEngines);
        Page()["Title"].text(Caption(own ? "Engines" : "Engine market"));
        Ranked(Page()["List"], world().all<engineScript>())
            .where([own](const engineScript& engine) {
                // ID 0 is kept out of both lists. An engine of the studio's own that isn't
                // finished shows up in neither: the market skips eigenproduktion, and the own list
                // asks for fertig.
                return engine.ID != 0 &&
                       (own ? engine.imBesitz && engine.fertig : !engine.imBesitz && !engine.eigenproduktion);
            })
            .by(filterEngine[own], EngineHeadings())
            .click([this](engineScript& engine) {
                selectedEngineScript = engine;
                Open(engineOffer);
            })
            .show(ShowEngine);
    }

    void GUI_Engine_Features_Init() {
        const engineScript& engine = *selectedEngineScript;
        const Page page;
        ShowEngine(page["Engine"], engine);
        page["Name"].interactable(engine.eigenproduktion);
        page["Income"].text(Dollars(engine.einnahmen));
        page["Licences"].text(Amount(engine.anzahlLizenz));
        page["Offered"].check(engine.engineVerkaufen);
        page["BUY"].show(!In(ownEngine));
        // A bought engine seen among the studio's own shows these controls greyed out: being in
        // ownEngine makes them visible, but eigenproduktion makes them usable.
        for (const char* owners : {"Offered", "REMOVE", "SETTINGS"}) {
            page[owners].show(In(ownEngine));
            page[owners].interactable(engine.eigenproduktion);
        }
        Ranked(page["List"], Numbers(Feature::count))
            .where([&](int feature) { return engine.features[feature]; })
            .by([this](int feature) { return -mS_->features_typ[feature]; })
            .show([this](Row row, int feature) {
                ShowFeature(row, feature);
                row["Group"].picture(FeatureGroupPicture(mS_->features_typ[feature]));
            });
    }

    void GUI_Engine_Features(Word word) {
        engineScript& engine = *selectedEngineScript;
        if (engine.eigenproduktion) {
            engine.engineName = Page()["Name"].text();
            // Comparing first keeps the redraw to a real change; without it the page would be
            // redrawn with each call.
            if (Page()["Offered"].checked() != engine.engineVerkaufen) {
                engine.engineVerkaufen = Page()["Offered"].checked();
                Redraw(); // its terms are pale while nobody may buy it
            }
        }
        if (word == "BUY" && CanPay(engine.preis)) {
            mS_->AddMoney(AusgabenSonstiges, engine.preis);
            engine.imBesitz = true;
            Back();
        }
        // An engine that CheckIsEngineInUse() reports goes to another dialog, so the question that
        // deletes isn't reached.
        if (word == "REMOVE") Open(CheckIsEngineInUse(engine.ID) ? engineInUse : deleteEngine);
        if (word == "SETTINGS") Open(engineSettings);
        if (word == "GAMES") Open(engineOfferGames);
        Leave(word);
    }

    void GUI_Wirklich_Engine_loeschen(Word word) {
        if (!selectedEngineScript) return Open(ownEngines);
        Page()["Name"].text(selectedEngineScript->engineName);
        if (word != "JA") return;
        selectedEngineScript->Delete();
        // Back() would lead to ownEngine, the page of the engine just deleted, so the list is
        // opened instead.
        Open(ownEngines);
    }

    void Engine_Settings_Init() {
        Page()["Name"].text(selectedEngineScript->engineName);
        Page()["Price"].text(std::to_string(selectedEngineScript->preis));
        Page()["Share Slider"].value(selectedEngineScript->lizenzabgaben);
    }

    void Engine_Settings(Word word) {
        engineScript& engine = *selectedEngineScript;
        const float share = Page()["Share Slider"].value();
        Page()["Share"].text(Percent(share));
        // Price and share stay in the page's controls until "JA" copies them, so CANCEL leaves the
        // engine's terms as they were.
        const int price = Entered(Page()["Price"], 0, std::numeric_limits<int>::max(), engine.preis);
        if (word == "JA") {
            engine.preis = price;
            engine.lizenzabgaben = share;
        }
        if (word == "JA" || word == "CANCEL") Back();
    }

    void GUI_EngineShowSpiele_Init() {
        Page()["Title"].text(selectedEngineScript->engineName);
        Reviewed(AllGames(Page()["List"]))
            .where([this](const gameScript& game) {
                return game.veroeffentlicht && game.engine == selectedEngineScript->ID;
            })
            .newest()
            .by(&gameScript::jahr)
            .show(ShowAmongAll);
    }

private:
    Ref<engineScript> selectedEngineScript;
    // Indexed with the bool own: false picks entry 0, true entry 1, so sorting one list leaves the
    // other's heading alone.
    int filterEngine[2] = {}; // of the market, and of the studio's own
};

using S = engineShopScript;
static const auto known =
    family<S>()
        .list<&S::GUI_Engine_kaufen_Init>(
            {{engineMarket}, {engineMarketFromWizard, pickEngine}, {ownEngines, statistics}})
        .dialog<&S::GUI_Engine_Features, &S::GUI_Engine_Features_Init>(
            {{engineOffer, engineMarket},
             {engineOfferFromWizard, engineMarketFromWizard},
             {ownEngine, ownEngines}})
        .question<&S::GUI_Wirklich_Engine_loeschen>({{deleteEngine, ownEngine}})
        .dialog<&S::Engine_Settings, &S::Engine_Settings_Init>({{engineSettings, ownEngine}})
        .list<&S::GUI_EngineShowSpiele_Init>({{engineOfferGames, engineOffer},
                                              {engineGamesFromWizard, engineOfferFromWizard},
                                              {ownEngineGames, ownEngine}});
