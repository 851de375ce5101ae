/*
 * Shows the open research of one kind and starts the item that the player clicks, if it can be
 * paid for. The same two methods serve all the research states, and Kind() turns the current state
 * into the index that picks the title, the items and the remembered switch.
 */
#include "research/research.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "text/placeholders.hpp"

// What a research room can find out next: one list for all five kinds.
class forschungScript : public Family {
public:
    void GUI_Forschung_Init() {
        constexpr const char* titles[] = {"Features", "Genres", "Topics", "Miscellaneous", "Console parts"};
        const int typ = Kind();
        // Work of 500 points fills the bar to 0.5, while a console part with 1000 points fills it
        // only to 0.3.
        const float barPerPoint = typ == ResearchKind::consolePart ? 0.0003f : 0.001f;
        Page()["Title"].text(Labelled(Caption("Research"), Caption(titles[typ])));
        Page()["Automatic"].check(automatic[typ]);

        auto list = Ranked(Page()["List"], OpenResearch(typ));
        if (typ == ResearchKind::topic) list.by(&ResearchItem::Name);
        list.click([this](const ResearchItem& item) {
                if (!CanPay(item.Price())) return;
                item.Start(mS_->forschungsRoomID, Page()["Automatic"].checked());
                Close();
            })
            .show([barPerPoint](Row row, const ResearchItem& item) {
                ShowOption(row, item.typ == ResearchKind::topic ? TopicPicture(item.slot) : item.Icon(),
                           item.Name());
                row["Work Bar"].fill(float(item.Points()) * barPerPoint);
                row["Work"].text(Amount(item.Points()));
                row["Price"].text(Dollars(item.Price()));
                if (item.typ != ResearchKind::consolePart)
                    row->tooltip(item.locked ? item.Lock() : item.Hint());
                Lock(*row, item.locked);
            });
    }

    void GUI_Forschung(Word word) {
        // Must come before Leave(), because Kind() depends on the menu state that leaving may
        // change.
        automatic[Kind()] = Page()["Automatic"].checked();
        Leave(word);
    }

private:
    // The place in researchStates is the kind, so the third state gives 2 and the title "Topics".
    // In a state outside that array the result would be one past the last entry, so this may only
    // be called while a research list is open.
    int Kind() const { return int(std::ranges::find(researchStates, mS_->menuState) - researchStates); }

    std::array<bool, ResearchKind::count> automatic{}; // each list has a switch of its own
};

using S = forschungScript;
static const auto known = family<S>().dialog<&S::GUI_Forschung, &S::GUI_Forschung_Init>(
    {std::begin(researchStates), std::end(researchStates)});
