#include "research/research.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"

// What a research room can find out next: one list for all five kinds.
class forschungScript : public Family {
public:
    void GUI_Forschung_Init() {
        constexpr int titles[] = {77, 76, 78, 349, 567};
        const int typ = int(std::ranges::find(researchStates, mS_->menuState) - researchStates);
        const float mostPoints = typ == ResearchKind::consolePart ? 3333 : 1000;
        Page()["Title"].text(tS_->text[239] + ": " + tS_->text[titles[typ]]);
        Page()["Automatic"].check(automatic[typ]);

        auto list = Ranked(Page()["List"], OpenResearch(typ));
        if (typ == ResearchKind::topic) list.by(&ResearchItem::Name);
        list.click([this](const ResearchItem& item) {
                if (!CanPay(item.Price())) return;
                item.Start(mS_->forschungsRoomID, automatic[item.typ] = Page()["Automatic"].checked());
                Close();
            })
            .show([mostPoints](Row row, const ResearchItem& item) {
                ShowOption(row, item.Icon(), item.Name());
                row["Work Bar"].fill(float(item.Points()) / mostPoints);
                row["Work"].text(Amount(item.Points()));
                row["Price"].text(Dollars(item.Price()));
                row->tooltip(item.Hint());
                Lock(*row, item.locked);
            });
    }

private:
    std::array<bool, ResearchKind::count> automatic{}; // as each list was last used
};

static const auto known = family<forschungScript>().list<&forschungScript::GUI_Forschung_Init>(
    {std::begin(researchStates), std::end(researchStates)});
