/*
 * Fills in the fields of the wizard's first page that are picked from plain lists: size, type,
 * target group, topics and genres. An Init method builds its list with Choices(), whose click
 * writes one field of the project, has the costs worked out anew and goes back. The buttons of
 * these dialogs all end up in GUI_NewGame_Picker. The topic and genre lists serve two states each
 * with the same code, so they ask In() which of the two fields they are filling.
 */
#include "company/states/concept.hpp"
#include "dialogs/games/designing.hpp"
#include "market/platformScript.hpp"
#include "text/placeholders.hpp"

using namespace MenuState;

// The choices of the wizard's first page that the studio has to know, and not to buy.
class ideaPickerScript : public Designing {
public:
    void GUI_NewGame_Size_Init() {
        Choices(mS_->spriteSizes.size(), [this](int size) {
            Project().gameSize = size;
            // Comes after the new size is set, because the platforms are measured against it. The
            // rows have told the player beforehand which ones don't take that size.
            ngS_->RemovePlattformCheckSize();
        }).show([this](Row row, int size) {
            const bool remaster = Project().remaster;
            ShowOption(row, mS_->spriteSizes[size],
                       Caption("Features up to") + " " + Amount(mS_->maxFeaturesSize[size]),
                       size == Project().gameSize);
            // With a difficulty of 2, costs of 1000 are shown as 3000, and as 1500 for a remaster.
            row["Price"].text(Dollars(ByDifficulty(mS_->devKostenSize[size]) / (remaster ? 2 : 1)));
            const std::string lost = PlatformsLostBy(size);
            row["Lost"].show(!lost.empty());
            row["Lost"].text(Filled(Caption("Without <platform>"), "<platform>", lost));
            const bool known = mS_->forschung_Sonstiges[size] >= 1;
            Lock(*row, !known);
            row->tooltip(known ? "" : Caption("Not researched"));
            // A remaster can't shrink: with a remasterGameSize of 2, sizes 0 and 1 can't be
            // clicked, even if they are researched.
            if (remaster && size < ngS_->remasterGameSize) row->interactable(false);
        });
    }

    void GUI_NewGame_Typ_Init() {
        constexpr int firstMonthlyPrice = 8;
        Choices(int(mS_->devKostenTyp.size()), [this](int typ) {
            Project().typ = typ;
            // Picking the subscription type sets the monthly price back to its first value, even
            // if the game was of that type before.
            if (typ == GameType::abo) Project().abopreis = firstMonthlyPrice;
        }).show([this](Row row, int typ) {
            ShowOption(row, TypePicture(typ), tS_->gameTyp[typ], typ == Project().typ);
            row["Price"].text(Dollars(ByDifficulty(mS_->devKostenTyp[typ])));
            LockUntil(*row, typ == GameType::retail ? nullptr : &Unlocks::freischaltungRoomServerRaum);
        });
    }

    void GUI_NewGame_Zielgruppe_Init() {
        // One more than `all`, so that `all` itself is the last row.
        Choices(TargetGroup::all + 1, [this](int group) {
            Project().zielgruppe = group;
        }).show([this](Row row, int group) {
            ShowOption(row, TargetGroupPicture(group), TargetGroupName(group), group == Project().zielgruppe);
        });
    }

    void GUI_NewGame_Thema_Init() {
        // What the other field holds is left out of the list, so that a game can't have the same
        // topic twice.
        const int other = In(pickTopic) ? Project().subthema : Project().thema;
        Choices(mS_->anzThemen, [this](int topic) { Optional() = topic; })
            .where([&](int topic) {
                return mS_->forschung_themen[topic] >= 1 && topic != other && !tS_->themen[topic].empty();
            })
            .by([this](int topic) { return tS_->themen[topic]; })
            .show([chosen = Optional()](Row row, int topic) {
                ShowTopic(row, topic);
                row->chosen(topic == chosen);
            });
    }

    void GUI_NewGame_Genre_Init() {
        const bool main = In(pickGenre);
        const int other = main ? Project().subgenre : Project().maingenre;
        // A pointer to the member lets one click handler write whichever genre this dialog is for.
        // The other genre is kept out of the list, as with the topics.
        const auto field = main ? &gameScript::maingenre : &gameScript::subgenre;
        Choices(Genre::count, [this, field](int genre) {
            Project().*field = genre;
        }).where([&](int genre) {
              return mS_->forschung_Genre[genre] >= 1 && genre != other;
          }).show([chosen = Project().*field](Row row, int genre) {
            ShowGenre(row, genre);
            row->chosen(genre == chosen);
        });
        ShowHomeMarket();
        if (main) ShowLastGenres();
    }

    void GUI_NewGame_Picker(Word word) {
        ShowCosts();
        if (word == "REMOVE") Optional() = -1;
        if (word == "REMOVE" || word == "CANCEL") Back();
    }

private:
    Ranked<int> Choices(int count, std::function<void(int)> choose) const {
        // The field has to be written before the costs are worked out, and both before the dialog
        // is left. The handler keeps its own copy of `choose`, as it runs long after this method
        // has returned.
        return Ranked(Page()["List"], Numbers(count)).click([this, choose](int choice) {
            choose(choice);
            Project().CalculateDevCosts();
            Back();
        });
    }

    // What the open picker chooses, if the game can do without for now.
    int& Optional() const {
        // What isn't one of the two topic pickers gets the sub-genre, so a new optional field
        // needs a case of its own here before its dialog may send REMOVE.
        return In(pickTopic) ? Project().thema : In(pickSubtopic) ? Project().subthema : Project().subgenre;
    }

    // The names of those that were chosen and don't take a game of this size.
    std::string PlatformsLostBy(int size) const {
        // A platform with a maxSize of 2 is named for size 3 but not for size 2. Slots whose id
        // finds no platform are skipped, and the result is empty if nothing is lost, which hides
        // the "Lost" line of the row.
        std::string names;
        for (int id : Project().platform)
            if (const Ref<platformScript> platform = world().find<platformScript>(id);
                platform && platform->maxSize < size)
                names += (names.empty() ? "" : ", ") + platform->platformName;
        return names;
    }

    int ByDifficulty(int costs) const { return costs * (mS_->schwierigkeit + 1); }

    void ShowHomeMarket() const {
        const Page page;
        const int country = mS_->firmenStandort;
        page["Home"].show(country >= 0);
        // Without a home country there is nothing to look up, and a negative number must not reach
        // the tables below.
        if (country < 0) return;
        page["Flag"].picture(mS_->spriteFlaggen[country]);
        page["Country"].text(tS_->land[country]);
        page["Favourite"].picture(mS_->spriteGenres[mS_->verkaufsbonus[country]]);
        page["Favourite"].tooltip(tS_->genres[mS_->verkaufsbonus[country]]);
    }

    void ShowLastGenres() const {
        for (size_t i = 0; i < mS_->lastGenres.size(); ++i) {
            const int genre = mS_->lastGenres[i];
            // The places are named by their position in the list. A negative genre stands for a
            // place not yet filled: it gets the empty icon and no tooltip, while a negative topic
            // just drops the part after the slash.
            Widget& place = Page()[Numbered("Last", i)];
            place.picture(genre < 0 ? Picture("Icons/empty") : mS_->spriteGenres[genre]);
            const std::string topic = mS_->lastThema[i] < 0 ? "" : " / " + tS_->themen[mS_->lastThema[i]];
            place.tooltip(genre < 0 ? "" : tS_->genres[genre] + topic);
        }
    }
};

using S = ideaPickerScript;
// The pickers are paired with wizardIdea, the page whose fields open them. Two states in one entry
// share their methods.
static const auto known =
    family<S>()
        .dialog<&S::GUI_NewGame_Picker, &S::GUI_NewGame_Size_Init>({{pickGameSize, wizardIdea}})
        .dialog<&S::GUI_NewGame_Picker, &S::GUI_NewGame_Typ_Init>({{pickGameType, wizardIdea}})
        .dialog<&S::GUI_NewGame_Picker, &S::GUI_NewGame_Zielgruppe_Init>({{pickTargetGroup, wizardIdea}})
        .dialog<&S::GUI_NewGame_Picker, &S::GUI_NewGame_Thema_Init>(
            {{pickTopic, wizardIdea}, {pickSubtopic, wizardIdea}})
        .dialog<&S::GUI_NewGame_Picker, &S::GUI_NewGame_Genre_Init>(
            {{pickGenre, wizardIdea}, {pickSubgenre, wizardIdea}});
