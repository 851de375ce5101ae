/*
 * Leads the player through the five pages on which a game is designed, and starts its development
 * at the end. Init methods set a page up from the project, and the methods that take a Word copy
 * what the player has entered back into it and then handle the buttons. "JA" opens the next page
 * without a check of its own: from the second page on, Init looks at what the page before has left
 * undone and opens a refusal instead. The last page makes its own checks before it starts the
 * project. The project itself belongs to newGameScript and is shared with the pickers, which
 * return here.
 */
#include "company/states/concept.hpp"
#include "company/states/development.hpp"
#include "company/states/office.hpp"
#include "company/states/online.hpp"
#include "company/states/refusals.hpp"
#include "company/states/statistics.hpp"
#include "dialogs/gameRows.hpp"
#include "dialogs/games/designing.hpp"
#include "games/f2pScript.hpp"
#include "games/mmoScript.hpp"
#include "research/engineScript.hpp"
#include "text/loadTextFiles.hpp"
#include "text/placeholders.hpp"

using namespace MenuState;

namespace {

// The choices of the first page: which picker each opens, and what keeps the player from it.
constexpr struct IdeaField {
    // Serves twice: as the name of the widget on the page and as the word that a click on it
    // sends.
    const char* word;
    int picker;
    bool byContract = false, byRemaster = false; // these have settled it
    // Null for fields that needn't be unlocked.
    bool Unlocks::*unlock = nullptr;
} ideaFields[] = {
    {.word = "THEMA", .picker = pickTopic, .byRemaster = true},
    {.word = "SUBTHEMA", .picker = pickSubtopic, .byRemaster = true},
    {.word = "LIZENZ", .picker = pickLicence, .byRemaster = true, .unlock = &Unlocks::freischaltungLizenz},
    {.word = "MAINGENRE", .picker = pickGenre, .byContract = true, .byRemaster = true},
    {.word = "SUBGENRE",
     .picker = pickSubgenre,
     .byRemaster = true,
     .unlock = &Unlocks::freischaltungUntergenre},
    {.word = "ZIELGRUPPE", .picker = pickTargetGroup, .byRemaster = true},
    {.word = "SIZE", .picker = pickGameSize, .byContract = true},
    {.word = "TYP", .picker = pickGameType, .byContract = true, .byRemaster = true},
    {.word = "ENGINE", .picker = pickEngine},
};

} // namespace

// The five pages on which a game is designed. Each refuses to open while the one before lacks something.
class wizardScript : public Designing {
public:
    // ---- The idea
    void GUI_NewGame_Seite1_Init() {
        const gameScript& game = Project();
        const Page& page = GUI_NewGame_Seite1_Objects;
        // The first that applies wins, so a remaster is called one even if it has a predecessor.
        page["Title"].text(game.remaster             ? Caption("Remaster")
                           : game.nachfolgerID != -1 ? Caption("Sequel")
                           : game.auftrag            ? Caption("Contract game")
                                                     : Caption("New game project"));
        ShowName();
        ShowIdea();
        ShowExperience();
    }

    void GUI_NewGame_Seite1(Word word) {
        Widget& name = GUI_NewGame_Seite1_Objects["Name"];
        if (word == "RANDOM") name.text(NewName());
        // The buttons are named SUFFIX0, SUFFIX1 and so on, so SUFFIX2 gives 2. Other words give a
        // negative number.
        if (const int suffix = word.numberAfter("SUFFIX"); suffix >= 0) {
            ngS_->SetRemasterName(suffix);
            // The new name has to reach the text box before the line below reads it back, or the
            // old text would overwrite it.
            ShowName();
        }
        // Runs with every call, so the project has the typed name before a picker or the next page
        // opens.
        Project().gameName = name.text();
        for (const IdeaField& field : ideaFields)
            if (word == field.word && Condition(field.unlock).empty()) Open(field.picker);
        Turn(word, wizardPlatforms);
    }

    // ---- The platforms
    void GUI_NewGame_Seite2_Init() {
        // Relies on `none` being 0: any other state is a refusal, and the page isn't set up.
        if (const int refusal = IdeaLacks()) return Open(refusal);
        ShowHead();
        PlatformSlots_Init();
    }

    void GUI_NewGame_Seite2(Word word) {
        PlatformSlots(word, pickPlatform, noOfficeForDevKit);
        Turn(word, wizardConcept);
    }

    // ---- The concept
    void GUI_NewGame_Seite3_Init() {
        // The stars in the main genre that the studio needs before a slider shows its hint. With
        // two stars, the first four have one and the fifth doesn't.
        constexpr int starsForHint[ConceptSlider::count] = {1, 1, 2, 2, 3};
        const gameScript& game = Project();
        // The first slot has to be filled; the others may be empty.
        if (game.platform[0] == -1) return Open(noPlatform);
        const Page& page = GUI_NewGame_Seite3_Object;
        ShowHead();
        for (int i = 0; i < ConceptSlider::count; ++i) {
            // The sliders stand where newGameScript remembers them, and are fixed for a remaster.
            page[Numbered("Slider", i)].value(ngS_->sliders[i]);
            page[Numbered("Slider", i)].interactable(!game.remaster);
            const bool known = mS_->stars_Genre[game.maingenre] >= starsForHint[i];
            // The hint gives no more than the direction: a best setting of 5 still counts as low,
            // 6 as high.
            const bool high = game.GetEinstellung(i, game.maingenre) > 5;
            page[Numbered("Low", i)].show(known && !high);
            page[Numbered("High", i)].show(known && high);
        }
        const bool guarded = game.kopierschutz >= 0;
        ShowField(page["COPY"], Picture(guarded ? "Icons/copy_protection" : "Icons/empty"),
                  guarded ? tS_->kopierschutz[game.kopierschutz] : Caption("No copy protection"));
        LockUntil(page["COPY"], &Unlocks::freischaltungKopierschutz);
        // Copying a concept or a report would move the sliders, and those of a remaster are fixed.
        for (const char* copies : {"KONZEPT", "BERICHT"})
            Lock(page[copies], game.remaster);
    }

    void GUI_NewGame_Seite3(Word word) {
        for (int i = 0; i < ConceptSlider::count; ++i)
            Project().*conceptSliders[i] = ngS_->sliders[i] =
                GUI_NewGame_Seite3_Object[Numbered("Slider", i)].value();
        // The unlock is asked once more here, beside the lock that Init puts on the button.
        if (word == "COPY" && mS_->freischaltungKopierschutz) Open(pickCopyProtection);
        if (word == "KONZEPT") Open(conceptsFromWizard);
        if (word == "BERICHT") Open(reportsFromWizard);
        if (word == "FAN") Open(fanLetterGamesFromWizard);
        Turn(word, wizardFocus);
    }

    // ---- Focus and languages
    void GUI_NewGame_Seite4_Init() {
        ShowHead();
        Page()["Language Costs"].text(
            Filled(Caption("Every language costs <VALUE> dollars. Your own is free."), "<VALUE>",
                   Amount(mS_->languageCosts)));
        FocusAndLanguages_Init();
    }

    void GUI_NewGame_Seite4(Word word) {
        // Has to come before Turn(), since the next page checks the focus points and languages as
        // soon as it opens.
        FocusAndLanguages(word);
        Turn(word, wizardFeatures);
    }

    // ---- The features
    void GUI_NewGame_Seite5_Init() {
        // Points left over are refused first, then a game without a language. The features are
        // listed only when both are in order.
        if (FocusUsed(ngS_->weights) < focusPoints) return Open(focusPointsLeft);
        if (Project().GetSprachen() == 0) return Open(noLanguage);
        ShowHead();
        ShowFeatureCount();
        const Ref<engineScript> engine = world().find<engineScript>(Project().engine);
        FillFeatures(
            GUI_NewGame_Seite5_Objects, [&](int feature) { return engine && engine->features[feature]; },
            [game = ngS_->gS_](int feature) { return game && game->features[feature]; },
            [this](int feature) {
                // A click turns the feature round through the project's own methods. Redraw() then
                // shows the new state.
                Project().features[feature] ? Project().KillFeature(feature) : Project().SetFeature(feature);
                Redraw();
            },
            [game = ngS_->gS_](int feature) { return game && game->MustHave(feature); });
    }

    void GUI_NewGame_Seite5(Word word) {
        const gameScript& game = Project();
        // Switching goes through SwitchAllFeatures() and not straight to the array, because "off"
        // must keep the basic features.
        if (word == "ENABLE") AllOrNone(game.features, [this](bool on) { SwitchAllFeatures(on); });
        if (word == "BANK") return Open(bank);
        // This is the last page, so there is no next one to hand over. Turn() would use it for
        // "JA" alone, which doesn't get there.
        if (word != "JA") return Turn(word, none);
        // Online games need their online feature first, then the number must fit the size, and the
        // money comes last. With room for 20 features, 20 pass and 21 are refused.
        if (game.typ != GameType::retail && !ngS_->IsGameReadyForMMO(game)) return Open(noOnlineFeature);
        if (game.AmountFeatures() > MostFeatures()) return Open(tooManyFeatures);
        if (CanPay(game.devKosten)) Start();
    }

private:
    // One that no game has yet, unless nearly all are taken.
    std::string NewName() const {
        constexpr int mostTries = 50;
        const auto games = world().all<gameScript>();
        std::string name;
        // Holds `name` by reference, so it tests the latest draw each time.
        const auto isTaken = [&](const gameScript& game) { return game.gameName == name; };
        int tries = 0;
        do
            name = Main<loadTextFiles>()->GetRandomGameName();
        while (std::any_of(games.begin(), games.end(), isTaken) && ++tries < mostTries);
        return name;
    }

    // What all pages share: the costs, and the ways on, back and out.
    void Turn(Word word, int next) {
        // The pages are also called with an empty word, when there is no button to handle. The
        // costs are refreshed then.
        if (word.empty()) ShowCosts();
        if (word == "BACK") Back();
        if (word == "CANCEL") {
            // Cancelling gives up the whole project, not just this page; BACK keeps it.
            ngS_->DropProject();
            Close();
        }
        if (word == "JA") Open(next);
    }

    // The later pages remind the player what game it is.
    void ShowHead() const { ShowGame(Page()["Game"], Project()); }

    void ShowName() const {
        const gameScript& game = Project();
        const Page& page = GUI_NewGame_Seite1_Objects;
        page["Name"].text(game.gameName);
        // The name of a contract game is fixed. A remaster can't be renamed by typing either, but
        // has its suffixes to choose from, and these take the place of the random names.
        page["Name"].interactable(!game.auftrag && !game.remaster);
        page["RANDOM"].interactable(!game.auftrag);
        page["RANDOM"].show(!game.remaster);
        page["Suffixes"].show(game.remaster);
        for (int suffix = 0; suffix < newGameScript::remasterSuffixes; ++suffix) {
            Widget& button = page["SUFFIX" + std::to_string(suffix)];
            button.text(ngS_->RemasterSuffix(suffix));
            button.chosen(suffix == ngS_->remasterGameNameID);
            // The suffix in use can't be clicked again. chosen() has to be set before it is read
            // here.
            button.interactable(!button.chosen());
        }
    }

    void ShowIdea() const {
        const gameScript& game = Project();
        const Page& page = GUI_NewGame_Seite1_Objects;
        const Ref<engineScript> engine = world().find<engineScript>(game.engine);
        // A negative number means that nothing is chosen, and gives the caption instead of a name
        // from the table.
        const auto named = [&](const TextTable& names, int chosen, const char* nothing) {
            return chosen < 0 ? Caption(nothing) : names[chosen];
        };
        // The last argument is true while a field that IdeaLacks() insists on is empty. Optional
        // fields leave it out.
        ShowField(page["THEMA"], TopicPicture(game.thema), named(tS_->themen, game.thema, "Choose a topic"),
                  game.thema < 0);
        ShowField(page["SUBTHEMA"], TopicPicture(game.subthema),
                  named(tS_->themen, game.subthema, "No second topic"));
        ShowField(page["LIZENZ"], LicencePicture(game.lizenz), named(tS_->lizenz, game.lizenz, "No licence"));
        ShowField(page["MAINGENRE"], mS_->spriteGenres[game.maingenre],
                  named(tS_->genres, game.maingenre, "Choose a genre"), game.maingenre < 0);
        ShowField(page["SUBGENRE"], mS_->spriteGenres[game.subgenre],
                  named(tS_->genres, game.subgenre, "No sub-genre"));
        ShowField(page["ZIELGRUPPE"], TargetGroupPicture(game.zielgruppe), TargetGroupName(game.zielgruppe),
                  game.zielgruppe < 0);
        ShowField(page["SIZE"], mS_->spriteSizes[game.gameSize], tS_->gameSize[game.gameSize]);
        ShowField(page["TYP"], TypePicture(game.typ), tS_->gameTyp[game.typ]);
        ShowField(page["ENGINE"], Picture("Icons/engine"),
                  engine ? engine->engineName : Caption("Choose an engine"));

        for (const IdeaField& field : ideaFields) {
            const bool settled = (field.byContract && game.auftrag) || (field.byRemaster && game.remaster);
            Lock(page[field.word], settled || !Condition(field.unlock).empty());
            // Only a missing unlock gets an explanation. A field settled by the contract or the
            // remaster is locked without one.
            ShowDetail(field.word, settled ? "" : Condition(field.unlock));
        }
        // Must follow the loop, which writes or clears the detail of each field in the table, SIZE
        // and ENGINE among them.
        ShowDetail("SIZE", Caption("Features up to") + " " + Amount(MostFeatures()));
        Warn(page["SIZE"].part("Detail"), game.AmountFeatures() > MostFeatures());
        if (engine) ShowDetail("ENGINE", AboutEngine(*engine));
    }

    // What the game will have of it, and what it costs or lacks.
    static std::string AboutEngine(const engineScript& engine) {
        std::string about = Labelled(Caption("Features"), Amount(engine.AmountFeatures()));
        const int lacked = engine.LackedFeatures();
        // A bought engine may cost a share of the revenue, while one of the studio's own may gain
        // from an update. So at most one of the two lines is added: an own engine that lacks 3
        // features ends with "+3".
        if (!engine.eigenproduktion && engine.lizenzabgaben > 0)
            about += "\n" + Labelled(Caption("Revenue share"), Percent(engine.lizenzabgaben, 1));
        if (engine.eigenproduktion && lacked > 0)
            about += "\n" + Labelled(Caption("After an update"), "+" + Amount(lacked));
        return about;
    }

    void ShowDetail(const char* field, std::string_view text) const {
        Widget& detail = GUI_NewGame_Seite1_Objects[field].part("Detail");
        detail.text(text);
        // An empty text hides the line altogether, which is how a detail is taken away.
        detail.show(!text.empty());
    }

    void ShowExperience() const {
        // Topics and genres go through the same steps with different tables, hence the generic
        // `stars`. A field without a choice hides its standing and doesn't touch the table, where
        // its negative number has no place.
        const auto show = [this](const char* word, int chosen, const auto& stars, int trend, int antiTrend) {
            const Row field = GUI_NewGame_Seite1_Objects[word];
            field["Standing"].show(chosen >= 0);
            if (chosen >= 0) ShowStanding(field, stars[chosen], chosen == trend, chosen == antiTrend);
        };
        const gameScript& game = Project();
        show("THEMA", game.thema, mS_->stars_Themen, mS_->trendThema, mS_->trendThemaAnti);
        show("SUBTHEMA", game.subthema, mS_->stars_Themen, mS_->trendThema, mS_->trendThemaAnti);
        show("MAINGENRE", game.maingenre, mS_->stars_Genre, mS_->trendGenre, mS_->trendGenreAnti);
        show("SUBGENRE", game.subgenre, mS_->stars_Genre, mS_->trendGenre, mS_->trendGenreAnti);
    }

    // Depends on the size alone, so the limit moves as soon as another size is picked.
    int MostFeatures() const { return mS_->maxFeaturesSize[Project().gameSize]; }

    void ShowFeatureCount() const {
        const int count = Project().AmountFeatures(), most = MostFeatures();
        Widget& counter = GUI_NewGame_Seite5_Objects["Count"];
        counter.text(Caption("Features") + " [" + Amount(count) + " / " + Amount(most) + "]");
        Warn(counter, count > most);
        // A full game doesn't blink yet: 20 of 20 is calm, 21 of 20 blinks until a feature is
        // dropped.
        count > most ? counter.play("blink") : counter.stop();
        // Both numbers are whole, so without the casts 15 of 20 would give 0 and not 0.75.
        GUI_NewGame_Seite5_Objects["Count Bar"].fill(float(count) / float(most));
    }

    // The refusal that names the first thing missing, or none.
    int IdeaLacks() const {
        const gameScript& game = Project();
        // Only online games depend on the engine here, and this comes before the genre, the topic
        // and the target group. The refusal tells subscription games from free-to-play ones.
        if (game.typ != GameType::retail && !ngS_->IsEngineReadyForMMO(game.engine))
            return game.typ == GameType::abo ? engineNotOnline : engineNotFreeToPlay;
        if (game.maingenre == Genre::none) return noGenre;
        if (game.thema == -1) return noTopic;
        return game.zielgruppe == TargetGroup::none ? noTargetGroup : none;
    }

    void SwitchAllFeatures(bool on) {
        if (on) return Project().ActivateAllFeatures();
        // "Off" doesn't leave the game bare: the reset clears the features, and then basic
        // graphics and sound are set again. The other way round, they would be lost.
        Project().ResetAllFeatures();
        Project().SetFeature(Feature::basicGrafik);
        Project().SetFeature(Feature::basicSound);
    }

    // Online games go on to the question of how they earn their money.
    void Start() const {
        // Taken before the start, so that the lines below still speak of this game and needn't ask
        // Project() again.
        const gameScript& game = Project();
        ngS_->StartProject();
        Close();
        if (game.typ == GameType::f2p) {
            // The next dialog finds its game through this number, so it is set before the dialog
            // opens. A retail game has no such question and ends with Close().
            Main<f2pScript>()->selectedF2PGame = game.ID;
            Open(f2pFeatures);
        } else if (game.typ == GameType::abo) {
            Main<mmoScript>()->selectedMMOGame = game.ID;
            Open(subscriptionPrice);
        }
    }

    // Tied to their states, so the helpers above can reach the widgets of these three pages by
    // name.
    Page GUI_NewGame_Seite1_Objects{wizardIdea}, GUI_NewGame_Seite3_Object{wizardConcept},
        GUI_NewGame_Seite5_Objects{wizardFeatures};
};

using S = wizardScript;
// The first page stands alone. The others are paired with the page before them, so the order of
// the wizard can be read from this table.
static const auto known =
    family<S>()
        .dialog<&S::GUI_NewGame_Seite1, &S::GUI_NewGame_Seite1_Init>({{wizardIdea}})
        .dialog<&S::GUI_NewGame_Seite2, &S::GUI_NewGame_Seite2_Init>({{wizardPlatforms, wizardIdea}})
        .dialog<&S::GUI_NewGame_Seite3, &S::GUI_NewGame_Seite3_Init>({{wizardConcept, wizardPlatforms}})
        .dialog<&S::GUI_NewGame_Seite4, &S::GUI_NewGame_Seite4_Init>({{wizardFocus, wizardConcept}})
        .dialog<&S::GUI_NewGame_Seite5, &S::GUI_NewGame_Seite5_Init>({{wizardFeatures, wizardFocus}});
