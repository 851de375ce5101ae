#include "dialogs/games/designing.hpp"
#include "release/f2pScript.hpp"
#include "release/mmoScript.hpp"
#include "research/engineScript.hpp"
#include "text/loadTextFiles.hpp"

using enum MenuState::Named;

// The five pages on which a game is designed. Each refuses to open while the one before lacks something.
class wizardScript : public Designing {
public:
    // ---- The idea
    void GUI_NewGame_Seite1_Init() { GUI_NewGame_Seite1_Objects["Name"].text(Project().gameName); }

    void GUI_NewGame_Seite1(Word word) {
        Widget& name = GUI_NewGame_Seite1_Objects["Name"];
        if (word == "RANDOM") name.text(Main<loadTextFiles>()->GetRandomGameName());
        if (const int suffix = word.numberAfter("SUFFIX"); suffix >= 0) {
            ngS_->SetRemasterName(suffix);
            name.text(Project().gameName);
        }
        Project().gameName = name.text();
        ShowName();
        ShowIdea(word);
        Turn(word, 15, wizardPlatforms);
    }

    // ---- The platforms
    void GUI_NewGame_Seite2(Word word) {
        if (const int refusal = IdeaLacks()) return Open(refusal);
        PlatformSlots(word, pickPlatform, noOfficeForDevKit);
        Turn(word, 16, wizardConcept);
    }

    // ---- The concept
    void GUI_NewGame_Seite3_Init() {
        constexpr int starsForHint[ConceptSlider::count] = {1, 1, 2, 2, 3};
        const gameScript& game = Project();
        if (game.platform[0] == -1) return Open(noPlatform);
        const Page& page = GUI_NewGame_Seite3_Object;
        for (int i = 0; i < ConceptSlider::count; ++i) {
            page[Numbered("Slider", i)].value(ngS_->sliders[i]);
            page[Numbered("Slider", i)].interactable(!game.remaster);
            const bool known = mS_->stars_Genre[game.maingenre] >= starsForHint[i];
            const bool high = game.GetEinstellung(i, game.maingenre) > 5;
            page[Numbered("Low", i)].show(known && !high);
            page[Numbered("High", i)].show(known && high);
        }
        const bool guarded = game.kopierschutz >= 0;
        ShowField(page["COPY"], mS_->bmpSprites[guarded ? 34 : 7],
                  guarded ? tS_->kopierschutz[game.kopierschutz] : tS_->text[12]);
        Lock(page["COPY"], !mS_->freischaltungKopierschutz);
        for (const char* copies : {"KONZEPT", "BERICHT"})
            page[copies].interactable(!game.remaster);
    }

    void GUI_NewGame_Seite3(Word word) {
        for (int i = 0; i < ConceptSlider::count; ++i)
            Project().*conceptSliders[i] = ngS_->sliders[i] =
                GUI_NewGame_Seite3_Object[Numbered("Slider", i)].value();
        if (word == "COPY") Open(pickCopyProtection);
        if (word == "KONZEPT") Open(conceptsFromWizard);
        if (word == "BERICHT") Open(reportsFromWizard);
        if (word == "FAN") Open(fanLetterGamesFromWizard);
        Turn(word, 17, wizardFocus);
    }

    // ---- Focus and languages
    void GUI_NewGame_Seite4_Init() { FocusAndLanguages_Init(); }

    void GUI_NewGame_Seite4(Word word) {
        FocusAndLanguages(word);
        Turn(word, 18, wizardFeatures);
    }

    // ---- The features
    void GUI_NewGame_Seite5_Init() {
        if (ngS_->FocusUsed() < focusPoints) return Open(focusPointsLeft);
        if (Project().GetSprachen() == 0) return Open(noLanguage);
        const Ref<engineScript> engine = lS_->FindEngine(Project().engine);
        FillFeatures(
            GUI_NewGame_Seite5_Objects, [&](int feature) { return engine && engine->features[feature]; },
            [game = ngS_->gS_](int feature) { return game && game->features[feature]; },
            [this](int feature) {
                Project().features[feature] ? Project().KillFeature(feature) : Project().SetFeature(feature);
            });
    }

    void GUI_NewGame_Seite5(Word word) {
        gameScript& game = Project();
        const int most = mS_->maxFeaturesSize[game.gameSize];
        const bool tooMany = game.AmountFeatures() > most;
        Widget& counter = GUI_NewGame_Seite5_Objects["Count"];
        counter.text(tS_->text[29] + " [" + Amount(game.AmountFeatures()) + " / " + Amount(most) + "]");
        Warn(counter, tooMany);
        tooMany ? counter.play("blink") : counter.stop();

        if (word == "ENABLE") SwitchAllFeatures();
        if (word == "BANK") return Open(bank);
        if (word != "JA") return Turn(word, 19, none);
        if (game.typ != GameType::retail && !ngS_->IsGameReadyForMMO(game)) return Open(noOnlineFeature);
        if (tooMany) return Open(tooManyFeatures);
        if (CanPay(game.devKosten)) Start();
    }

private:
    // What all pages share: the costs, and the ways on, back and out. The tutorial only leads on, unless the
    // game has become too dear.
    void Turn(Word word, int lesson, int next) {
        if (word.empty()) ShowCosts();
        const bool led = tutS_->stepNumber >= 1 && tutS_->stepNumber <= 26;
        if (word == "BACK" && (!led || Project().devKosten > mS_->money)) Back();
        if (word == "CANCEL" && !(In(wizardIdea) ? tutS_->At(lesson) : led)) {
            ngS_->DropProject();
            Close();
        }
        if (word == "JA") {
            Open(next);
            tutS_->Done(lesson);
        }
    }

    void ShowName() const {
        const gameScript& game = Project();
        const Page& page = GUI_NewGame_Seite1_Objects;
        page["Name"].interactable(!game.auftrag && !game.remaster);
        page["RANDOM"].interactable(!game.auftrag);
        page["RANDOM"].show(!game.remaster);
        page["Suffixes"].show(game.remaster);
        constexpr int suffixes = 4;
        for (int suffix = 0; suffix < suffixes; ++suffix)
            page["SUFFIX" + std::to_string(suffix)].chosen(suffix == ngS_->remasterGameNameID);
    }

    void ShowIdea(Word word) const {
        const gameScript& game = Project();
        const bool remaster = game.remaster, fixed = game.auftrag || remaster;
        const Ref<engineScript> engine = lS_->FindEngine(game.engine);
        const auto named = [&](const TextTable& names, int chosen, int nothing) {
            return chosen < 0 ? tS_->text[nothing] : names[chosen];
        };
        const auto topic = [&](int chosen) { return mS_->bmpSprites[chosen < 0 ? 7 : 18]; };
        const struct {
            const char* word;
            int picker;
            Picture picture;
            std::string text;
            bool locked, missing = false;
        } fields[] = {
            {"SIZE", pickGameSize, mS_->spriteSizes[game.gameSize], tS_->gameSize[game.gameSize],
             game.auftrag},
            {"TYP", pickGameType, TypePicture(game.typ), tS_->gameTyp[game.typ], fixed},
            {"ZIELGRUPPE", pickTargetGroup, TargetGroupPicture(game.zielgruppe),
             TargetGroupName(game.zielgruppe), remaster, game.zielgruppe < 0},
            {"THEMA", pickTopic, topic(game.thema), named(tS_->themen, game.thema, 5), remaster,
             game.thema < 0},
            {"SUBTHEMA", pickSubtopic, topic(game.subthema), named(tS_->themen, game.subthema, 674),
             remaster},
            {"MAINGENRE", pickGenre, mS_->spriteGenres[game.maingenre], named(tS_->genres, game.maingenre, 6),
             fixed, game.maingenre < 0},
            {"SUBGENRE", pickSubgenre, mS_->spriteGenres[game.subgenre], named(tS_->genres, game.subgenre, 7),
             remaster || !mS_->freischaltungUntergenre},
            {"ENGINE", pickEngine, mS_->bmpSprites[19], engine ? engine->engineName : tS_->text[8], false},
            {"LIZENZ", pickLicence, LicencePicture(game.lizenz), named(tS_->lizenz, game.lizenz, 11),
             remaster || !mS_->freischaltungLizenz},
        };
        for (const auto& field : fields) {
            Widget& button = GUI_NewGame_Seite1_Objects[field.word];
            ShowField(button, field.picture, field.text, field.missing);
            Lock(button, field.locked);
            if (word == field.word && !field.locked) Open(field.picker);
        }
    }

    // The refusal that names the first thing missing, or none.
    int IdeaLacks() const {
        const gameScript& game = Project();
        if (game.typ != GameType::retail && !ngS_->IsEngineReadyForMMO(game.engine))
            return game.typ == GameType::abo ? engineNotOnline : engineNotFreeToPlay;
        if (game.maingenre == Genre::none) return noGenre;
        if (game.thema == -1) return noTopic;
        return game.zielgruppe == TargetGroup::none ? noTargetGroup : none;
    }

    void SwitchAllFeatures() {
        enableAllFeatures = !enableAllFeatures;
        if (enableAllFeatures) return Project().ActivateAllFeatures();
        Project().ResetAllFeatures();
        Project().SetFeature(Feature::basicGrafik);
        Project().SetFeature(Feature::basicSound);
    }

    // Online games go on to the question of how they earn their money.
    void Start() const {
        const gameScript& game = Project();
        ngS_->StartProject();
        tutS_->Done(19);
        Close();
        if (game.typ == GameType::f2p) {
            Main<f2pScript>()->selectedF2PGame = game.ID;
            Open(f2pFeatures);
        } else if (game.typ == GameType::abo) {
            Main<mmoScript>()->selectedMMOGame = game.ID;
            Open(subscriptionPrice);
        }
    }

    Page GUI_NewGame_Seite1_Objects{wizardIdea}, GUI_NewGame_Seite3_Object{wizardConcept},
        GUI_NewGame_Seite4_Objects{wizardFocus}, GUI_NewGame_Seite5_Objects{wizardFeatures};
    bool enableAllFeatures = true;
};

using S = wizardScript;
static const auto known =
    family<S>()
        .dialog<&S::GUI_NewGame_Seite1, &S::GUI_NewGame_Seite1_Init>({{wizardIdea}})
        .dialog<&S::GUI_NewGame_Seite2>({{wizardPlatforms, wizardIdea}})
        .dialog<&S::GUI_NewGame_Seite3, &S::GUI_NewGame_Seite3_Init>({{wizardConcept, wizardPlatforms}})
        .dialog<&S::GUI_NewGame_Seite4, &S::GUI_NewGame_Seite4_Init>({{wizardFocus, wizardConcept}})
        .dialog<&S::GUI_NewGame_Seite5, &S::GUI_NewGame_Seite5_Init>({{wizardFeatures, wizardFocus}});
