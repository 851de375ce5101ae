/*
 * Takes an engine from a draft to paid development, either as a new one or as the next version of
 * a finished one. Design() creates the draft in the selected room and keeps it in eS_, and the
 * pages for name, genre and features change that same object directly. Start() checks the draft,
 * books its cost and lets go of eS_, after which the engine no longer belongs to the dialogs. A
 * draft that is still held when the player cancels, or when no dialog is open, is destroyed by
 * Drop().
 */
#include "company/states/office.hpp"
#include "company/states/refusals.hpp"
#include "company/states/research.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "rooms/roomScript.hpp"
#include "text/loadTextFiles.hpp"

using namespace MenuState;

// Designs an engine of the studio's own, or the next version of one.
class neueEngineScript : public Family {
public:
    void GUI_CreateEngine(Word word) {
        if (word == "NEW_ENGINE") Design(nullptr);
        Leave(word);
    }

    void GUI_UpdateEngine_Select_Init() {
        Ranked(Page()["List"], world().all<engineScript>())
            .where([](const engineScript& engine) {
                // An engine is left out while an unfinished successor names it, so that two
                // updates of one version can't run side by side.
                return engine.eigenproduktion && engine.fertig && !EngineWirdGeupdatet(engine.ID);
            })
            .click([this](const engineScript& engine) { Design(&engine); })
            .show(ShowEngine);
    }

    void GUI_Seite1_Init() {
        const engineScript& engine = *eS_;
        const Page& page = GUI_Seite1_Objects;
        ShowHead();
        ShowField(page["GENRE"], mS_->spriteGenres[engine.genre],
                  engine.genre < 0 ? Caption("Choose a genre") : tS_->genres[engine.genre], engine.genre < 0);
        // An update can't change the genre. GUI_Seite1() tests the same condition again before it
        // opens the list of genres.
        Lock(page["GENRE"], IsUpdate());
        ShowField(page["FEATURES"], Picture("Icons/engine"), Amount(engine.AmountFeatures()));
        page["Update"].show(IsUpdate());
    }

    void GUI_Seite1(Word word) {
        engineScript& engine = *eS_;
        const Page& page = GUI_Seite1_Objects;
        // The random name goes into the field before the field is read below, so it reaches the
        // engine in the same call.
        if (word == "RANDOM")
            page["Typed"].text(Main<loadTextFiles>()->GetRandomEngineName() + " #" +
                               std::to_string(mS_->engineNummer));
        constexpr int dearest = 500'000;
        // The price isn't written to the draft here, unlike the name, the offer and the share.
        // Start() stores it once the cost can be paid.
        const int price = Entered(page["Price"], 0, dearest, amount);
        engine.engineName = page["Typed"].text();
        engine.engineVerkaufen = page["Offered"].checked();
        engine.lizenzabgaben = page["Share Slider"].value();
        page["Share"].text(Percent(engine.lizenzabgaben));
        page["Terms"].interactable(engine.engineVerkaufen);

        if (word == "GENRE" && !IsUpdate()) Open(engineGenre);
        if (word == "FEATURES") Open(engineFeatures);
        if (word == "BANK") Open(bank);
        if (word == "JA") Start(engine, price);
        if (word == "CANCEL") {
            Drop();
            Back();
        }
    }

    void GUI_Genre_Init() {
        ShowCosts();
        Ranked(Page()["List"], Numbers(Genre::count))
            .where([this](int genre) { return mS_->forschung_Genre[genre] >= 1; })
            .click([this](int genre) {
                eS_->genre = genre;
                Back();
            })
            .show([this](Row row, int genre) {
                ShowGenre(row, genre);
                row["Engines"].text(Labelled(Caption("Your engines"), Amount(CalcMyEnginesWithGenre(genre))));
                row->chosen(eS_ && eS_->genre == genre);
            });
    }

    void GUI_Genre(Word word) {
        if (word == "NEIN") Back();
    }

    // A feature is listed if it has been researched or if the draft already has it, so nothing
    // that is switched on stays hidden.
    void GUI_Features_Init() {
        ShowHead();
        FillFeatures(
            Page(),
            [this](int feature) { return mS_->forschung_Features[feature] >= 1 || eS_->features[feature]; },
            [this](int feature) { return eS_ && eS_->features[feature]; },
            [this](int feature) {
                Switch(feature, !eS_->features[feature]);
                Redraw();
            },
            [this](int feature) { return eS_ && eS_->MustHave(feature); });
    }

    void GUI_Features(Word word) {
        if (word == "ENABLE") AllOrNone(eS_->features, [this](bool on) { SwitchAll(on); });
        if (word == "JA") Back();
    }

    // However the dialogs were left, no room stays busy with an engine that nobody has paid for.
    void step(float) override {
        if (In(none)) Drop();
    }

private:
    static bool EngineWirdGeupdatet(int orgID) {
        for (const engineScript& engine : world().all<engineScript>())
            if (!engine.fertig && engine.alteVersionID == orgID) return true;
        return false;
    }

    // Engines still in development count too, since only ownership and genre are tested.
    static int CalcMyEnginesWithGenre(int genre) {
        int count = 0;
        for (const engineScript& engine : world().all<engineScript>())
            count += engine.eigenproduktion && engine.genre == genre;
        return count;
    }

    bool IsUpdate() const { return eS_->alteVersionID != -1; }

    void ShowHead() const {
        Page()["Title"].text(Caption(IsUpdate() ? "Update an engine" : "New engine"));
        ShowCosts();
    }

    void ShowCosts() const {
        Page()["Costs"].text(Dollars(eS_->devKosten));
        Warn(Page()["Costs"], eS_->devKosten > mS_->money);
    }

    void Design(const engineScript* old) {
        Drop();
        eS_ = engineScript::Create(mS_->selectedRoomID, old);
        GUI_Seite1_Objects["Typed"].text(eS_->engineName);
        GUI_Seite1_Objects["Price"].text(std::to_string(eS_->preis));
        if (old) {
            // GUI_Seite1() copies the widgets into the draft, so the old version's share and offer
            // must be put there or they would be overwritten.
            GUI_Seite1_Objects["Share Slider"].value(old->lizenzabgaben);
            GUI_Seite1_Objects["Offered"].check(old->engineVerkaufen);
        }
        Open(engineWizard);
    }

    void Switch(int feature, bool on) const {
        // A required feature stays on whatever is asked: with on false and MustHave() true, the
        // result is true. The cost is worked out again at once, because Start() charges devKosten
        // as it stands.
        eS_->features[feature] = on || eS_->MustHave(feature);
        eS_->CalculateDevCosts();
    }
    void SwitchAll(bool on) const {
        // Going through Switch() keeps the required features when all are switched off. When all
        // are switched on, an unresearched feature gets false and stays off unless it is required.
        for (int feature = 0; feature < Feature::count; ++feature)
            Switch(feature, on && mS_->forschung_Features[feature] >= 1);
    }

    void Start(engineScript& engine, int price) {
        if (engine.genre < 0) return Open(engineWithoutGenre);
        // The cost doubles as the test for features: anything below 1 counts as an engine without
        // them.
        if (engine.devKosten < 1) return Open(engineWithoutFeatures);
        if (!CanPay(engine.devKosten)) return;
        engine.preis = amount = price;
        engine.StartDevelopment();
        mS_->AddMoney(AusgabenEntwicklung, engine.devKosten);
        // This must happen before the dialogs close, since step() drops whatever eS_ holds once
        // none is open and would destroy the engine just paid for.
        eS_ = nullptr;
        Close();
    }

    void Drop() {
        if (!eS_) return;
        // The object goes first and the room's jobs are linked afterwards, so that the room
        // doesn't stay busy with the dead draft.
        eS_->object().destroy();
        if (SelectedRoom()) SelectedRoom()->LinkJobs();
    }

    // Bound to engineWizard and not to the current dialog, because Design() fills it while the
    // menu or the list of updates is still open.
    Page GUI_Seite1_Objects{engineWizard};
    Ref<engineScript> eS_; // until it is paid for
    int amount = 0;        // the licence price that was accepted last; it stands in for an empty field
};

using S = neueEngineScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_CreateEngine>({{engineMenu}})
        .list<&S::GUI_UpdateEngine_Select_Init>({{engineUpdates, engineMenu}})
        .dialog<&S::GUI_Seite1, &S::GUI_Seite1_Init>({{engineWizard, engineMenu}})
        .dialog<&S::GUI_Genre, &S::GUI_Genre_Init>({{engineGenre, engineWizard}})
        .dialog<&S::GUI_Features, &S::GUI_Features_Init>({{engineFeatures, engineWizard}});
