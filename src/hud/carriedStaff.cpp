/*
 * Shows the employees who are carried or pointed at, and lets function keys pick up and assign
 * groups. RenderCharacterStatsGUI first counts them, then applies the keys, and last shows a card
 * for a single one or a list for two or more. The card of a carried employee also leaves him in
 * cS_Entlassen_, from where CharacterEntlassen takes the one to fire.
 */
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/templates.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/view/highlight.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/listScript.hpp"
#include "interface/page.hpp"
#include "staff/characterScript.hpp"
#include "staff/neuesPersonalScript.hpp"
#include "staff/person.hpp"

namespace {
constexpr size_t singlePanel = 0; // of the panel for one employee
constexpr int mostRows = 6;
constexpr double secondsToCard = 0.5;

// The group of the function key that is held with Ctrl: 1 to 12, or 0. The highest key counts.
int HeldGroup() {
    if (!input().ctrlHeld()) return 0;
    // SDL numbers F1 to F12 in a row, so group 3 asks for F1 + 2, which is F3.
    for (int group = 12; group > 0; --group)
        if (input().held(SDLK_F1 + group - 1)) return group;
    return 0;
}

// The card lies beside the main bar, or above it where the interface is too large for both.
void KeepClearOfMainBar(Widget& card) {
    constexpr float air = 8; // canvas units
    Widget& bar = Main<interfaceScript>()->interface_Objects[Hud::mainBar];
    Widget& corner = *Widget::of(card.object().parent());
    // A card ending at 300 meets a bar that begins at 305, since 8 units of air are wanted. It is
    // then lifted by the padding of its parent, not moved itself.
    const bool meet = bar.shown() && bar.area().left() < card.area().right() + air;
    const float bottom = meet ? bar.area().top() + air : corner.padding.left;
    // The exchange stores the new padding and yields the old, so changed() is called only when the
    // two differ.
    if (std::exchange(corner.padding.bottom, bottom) != bottom) corner.changed();
}

// Its card, if it is the only one that is carried or pointed at.
void ShowCard(characterScript& employee, int marked, const mainScript& company) {
    const bool alone = marked == 1 && (employee.grabbed || employee.showGrabGUI);
    // Carried employees are highlighted in any number, one who is just pointed at only when alone.
    if (const int wanted = alone || employee.grabbed ? Highlight::layer : 0; employee.gfx->layer != wanted)
        setLayer(*employee.gfx, wanted);
    if (!alone) {
        // Keeps the start of the wait at the present, so the half second begins when the pointer
        // finds a single employee. For a carried one the start stays put, and the card needn't
        // wait again once the others are gone.
        if (!employee.grabbed) employee.shownSince = world().seconds();
        return;
    }
    Widget& card = Main<interfaceScript>()->personal_Objects[singlePanel];
    const bool overBuilding =
        company.menuState == MenuState::none || company.menuState == MenuState::carrying;
    const bool shown = overBuilding && !company.invisInterface && !company.showRoomOptions &&
                       world().seconds() - employee.shownSince > secondsToCard;
    if (shown && !card.shown()) card.play("open");
    card.show(shown);
    if (!shown) return;

    ShowPerson(card, employee);
    Row(card)["Name"].text(employee.NameWithGroup());
    Row(card)["Fire"].show(employee.grabbed && employee.ID != characterScript::player);
    KeepClearOfMainBar(card);
    // This can be the player's own character too, which is why CharacterEntlassen checks the ID
    // again.
    if (employee.grabbed)
        Main<logicScript>()->cS_Entlassen_ = employee;
    else if (card.area().contains(input().pointer() * card.canvas()->unitsPerPixel()))
        card.show(false); // or it would take the pointer from the employee, and both would flicker
}
} // namespace

void logicScript::RenderCharacterStatsGUI() {
    Main<interfaceScript> ifS_;
    if (!ifS_->personal_Objects.has(singlePanel)) return;
    int carried = 0, marked = 0;
    for (const characterScript& employee : world().all<characterScript>()) {
        carried += employee.grabbed;
        marked += employee.grabbed || employee.showGrabGUI;
    }
    // ShowCard returns early for anybody who isn't alone and leaves the card untouched, so it has
    // to be hidden here.
    if (marked != 1) ifS_->personal_Objects[singlePanel].show(false);

    const int group = HeldGroup();
    // Settled before the loop, so that picking up the first of a group doesn't shut out the
    // others. If the keys stay down, the next call merely gives the carried ones the group they
    // have.
    const bool pickUp = carried == 0 && mS_->menuState == MenuState::none;
    for (characterScript& employee : world().all<characterScript>()) {
        if (pickUp && group && employee.group == group) {
            employee.PickUp();
            mS_->PlaySound("SoundGrabChar");
        } else if (employee.grabbed && input().held(SDLK_DELETE)) {
            employee.group = -1;
        } else if (employee.grabbed && group) {
            employee.group = group;
        }
    }
    ifS_->interface_Objects[Hud::groupKeys].show(carried > 0);
    ifS_->interface_Objects[Hud::carriedList].show(marked >= 2);
    if (marked >= 2) ListCarried(carried);
    for (characterScript& employee : world().all<characterScript>())
        ShowCard(employee, marked, *mS_);
}

void logicScript::ListCarried(int carried) {
    // The rows are made anew only when somebody comes, goes or changes the group.
    uint64_t who = 1;
    // A fingerprint of the carried ones and their order. The group plus 1 runs from 0 to 13 and
    // fits below 16, so ID 5 in group 3 adds 84, which no other pair of ID and group does.
    for (const characterScript& employee : world().all<characterScript>())
        if (employee.grabbed) who = who * 1000003 + uint64_t(employee.ID) * 16 + uint64_t(employee.group + 1);
    if (who == listed_) return;
    listed_ = who;

    Widget& list = Main<interfaceScript>()->interface_Objects[Hud::carriedList];
    RemoveAllChilds(list);
    int rows = 0;
    for (const characterScript& employee : world().all<characterScript>()) {
        if (!employee.grabbed || rows > mostRows) continue;
        Widget& row = *mS_->prefabsGUI.at(PrefabGUI::carriedEmployee).make(&list.object()).get<Widget>();
        // With 9 carried, six rows show names and the seventh reads [ +3 ]; the check above then
        // skips the remaining two.
        const bool others = rows++ == mostRows; // the last row only counts them
        row.part("Text").text(others ? "[ +" + std::to_string(carried - mostRows) + " ]"
                                     : employee.NameWithGroup());
        row.part("Image_Foto").picture(others ? Picture("Icons/more") : employee.fotoSprite);
    }
}

void logicScript::CharacterEntlassen() {
    // Emptied at once, so a second press finds nobody to fire. Carrying is ended while the
    // employee is still there, and only then is he fired.
    Ref<characterScript> employee = std::exchange(cS_Entlassen_, nullptr);
    if (!employee || employee->ID == characterScript::player) return;
    Main<neuesPersonalScript>()->EndCarrying();
    employee->Fire();
}
