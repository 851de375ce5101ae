/*
 * Lists the staff of the company or of one room, shows a single employee, sorts people into groups
 * and fires them after a question. Ticks are kept on the employees themselves, and Chosen()
 * gathers whoever passes a test whenever a handler needs them. Firing goes through AskToFire(),
 * which stores the people in toFire_ for the question to show and then dismiss. The player is an
 * employee too, so several places treat the boss separately.
 */
#include "company/numbers.hpp"
#include "company/states/staff.hpp"
#include "dialogs/staff/personRows.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/neuesPersonalScript.hpp"

namespace {

using Employee = characterScript;

// The kinds of room whose staff the overview counts.
using namespace RoomType;
// The number of a room type is also part of a widget's name, so a type added here needs a matching
// "Room" figure on the page.
const std::vector<int> counted = {development, grafik,  sound,     qualityAssurance, motionCapture,
                                  research,    console, marketing, support,          training};

// Which trades the work in a kind of room calls for, as their places in `skillFields`.
const std::map<int, std::vector<int>> tradesOf = {
    {development, {0, 1, 2, 3}},
    {office, {4}},
    {marketing, {4}},
    {support, {4}},
    {research, {0}},
    {motionCapture, {1}},
    {qualityAssurance, {0, 1}},
    {sound, {3}},
    {grafik, {2}},
    {console, {1}},
};

} // namespace

// The lists of the staff, an employee's own page, and the question before somebody is fired.
class employeesScript : public Family {
public:
    void GUI_PersonalUebersicht_Init() {
        ListStaff([](const Employee&) { return true; }, MenuState::employee);
        // The employees are fetched once and shared by all the figures below.
        const auto count = [all = world().all<Employee>()](auto&& test) {
            return Amount(std::count_if(all.begin(), all.end(), test));
        };
        Page()["All"].text(count([](const Employee&) { return true; }));
        // Employees without a room have no rS_, which is why the count by room type tests it
        // before reading the type.
        Page()["None"].text(count([](const Employee& one) { return !one.rS_; }));
        for (int typ : counted) {
            Widget& figure = Page()[Numbered("Room", size_t(typ))];
            figure.text(count([typ](const Employee& one) { return one.rS_ && one.rS_->typ == typ; }));
            figure.tooltip(tS_->rooms[typ]);
        }
    }

    void GUI_PersonalUebersichtInRoom_Init() {
        const roomScript& room = *SelectedRoom();
        ListStaff([&](const Employee& one) { return one.roomID == room.ID; }, MenuState::employeeInRoom);
        Page()["Title"].text(room.ShownName());
        Page()["Learning"].show(room.typ == RoomType::training);
        const auto wanted = tradesOf.find(room.typ);
        // Quality assurance, for example, shows trades 0 and 1 and hides the rest. A kind of room
        // without an entry in the table, such as training, shows none.
        for (int trade = 0; trade < trades; ++trade)
            Page()["Trade " + std::to_string(trade)].show(wanted != tradesOf.end() &&
                                                          std::ranges::count(wanted->second, trade));
    }

    void GUI_PersonalUebersicht(Word word) {
        const bool any = AnyTicked<Employee>();
        // With only the boss ticked, any is true and others is false: picking up works, firing is
        // disabled and the tooltip says why. With nobody ticked both are disabled and there is no
        // tooltip.
        const bool others = !Chosen([](const Employee& one) { return one.toggle && !IsBoss(one); }).empty();
        Page()["SELECT"].interactable(any);
        Page()["ENTLASSEN"].interactable(others);
        Page()["ENTLASSEN"].tooltip(
            any && !others ? Caption("That's you. Nobody can fire you, however much they'd like to.") : "");
        Leave(word);
        // The boss may be among these if ticked along with others, and AskToFire() takes him out.
        if (word == "ENTLASSEN") AskToFire(Chosen([](const Employee& one) { return one.toggle; }));
        if (word == "SELECT") Select(Chosen([](const Employee& one) { return one.toggle; }));
    }

    void GUI_PersonalUebersichtInRoom(Word word) {
        // Everybody in the room, ticked or not. The handler for the whole staff, called below,
        // deals with the ticked ones.
        const Some all = Chosen([this](const Employee& one) { return one.roomID == mS_->selectedRoomID; });
        Page()["VERSENDEN"].interactable(!all.empty());
        Page()["ALL"].interactable(!all.empty());
        GUI_PersonalUebersicht(word);
        if (word == "VERSENDEN") Open(MenuState::sendingToRoom);
        if (word == "ALL") Select(all);
    }

    // ---- One employee

    void GUI_Personal_Information_Init() {
        if (!selectedCharacter) return Back(); // has just been fired
        const bool boss = IsBoss(*selectedCharacter);
        ShowPerson(Page()["Person"], *selectedCharacter);
        // Remembered when the page is filled, so that it still holds the old name after the
        // handler has begun to change it.
        Page()["Name"].text(nameBefore_ = selectedCharacter->characterName);
        Page()["Name"].interactable(!boss);
        Page()["ENTLASSEN"].interactable(!boss);
        Page()["Remark"].show(boss);
        if (boss) Page()["Salary"].text("---");
    }

    void GUI_Personal_Information(Word word) {
        const std::string& typed = Page()["Name"].text();
        // The name follows the typing with each call and needs no confirmation. If "Ann" is
        // erased, the employee is called "Ann" again until something else is typed. The boss's
        // name is never written.
        if (!IsBoss(*selectedCharacter))
            selectedCharacter->characterName = typed.empty() ? nameBefore_ : typed;
        Leave(word);
        if (word == "ENTLASSEN") AskToFire({selectedCharacter});
        if (word == "SELECT") Select({selectedCharacter});
    }

    void GUI_Really_Personal_Entlassen_Init() {
        constexpr size_t mostNames = 6;
        int64_t severance = 0;
        std::string names;
        // With eight people the text holds six names and then "…", and with six it holds just the
        // names. The loop still runs to the end, because the severance, one salary for each
        // person, must include those who aren't named.
        for (size_t i = 0; i < toFire_.size(); ++i) {
            severance += toFire_[i]->gehalt;
            if (i <= mostNames)
                names += (i > 0 ? ", " : "") + (i < mostNames ? toFire_[i]->characterName : "…");
        }
        Page()["Names"].text(names);
        Page()["Names"].show(!toFire_.empty());
        Page()["Count"].text(Amount(std::ssize(toFire_)));
        Page()["Severance"].text(Dollars(severance));
    }

    void GUI_Really_Personal_Entlassen(Word word) {
        if (word != "JA") return;
        for (const Ref<Employee>& one : toFire_)
            one->Fire();
    }

    // ---- Groups

    void GUI_PersonalGroups_Init() {
        // The group is captured by value when the page is filled. A change of selectedGroup
        // therefore needs a refill, or clicks would still put people into the former group.
        const auto join = [](int group) {
            return [group](Employee& one) {
                one.group = group;
                RefillDialog();
            };
        };
        // The upper list holds those without a group, and a click adds them to the selected one. A
        // click in the list of members sets the group to 0, which brings them back here.
        ByTrade<Employee>(Page()["List"], sortierungGroup)
            .where([](const Employee& one) { return one.group <= 0; })
            .click(join(selectedGroup))
            .show([this](Row row, const Employee& one) { ShowEmployee(row, one); });
        Ranked(Page()["Members"], world().all<Employee>())
            .where([this](const Employee& one) { return one.group == selectedGroup; })
            .click(join(0))
            .show([this](Row row, const Employee& one) { ShowMember(row, one); });
        // Groups count from 1 to 12, as 0 stands for no group.
        for (int group = 1; group <= 12; ++group)
            Page()["GROUP" + std::to_string(group)].chosen(group == selectedGroup);
    }

    void GUI_PersonalGroups(Word word) {
        const Some members = Chosen([this](const Employee& one) { return one.group == selectedGroup; });
        Page()["SELECT"].interactable(!members.empty());
        Leave(word);
        if (word == "SELECT")
            for (const Ref<Employee>& one : members)
                one->PickUp();
        // Words other than those of the group buttons must give 0 or less here, so that they leave
        // the selection alone.
        if (const int group = word.numberAfter("GROUP"); group > 0) {
            selectedGroup = group;
            RefillDialog();
        }
    }

private:
    using Some = std::vector<Ref<Employee>>;

    static bool IsBoss(const Employee& one) { return one.ID == Employee::player; }

    static Some Chosen(const std::function<bool(const Employee&)>& test) {
        Some some;
        for (Employee& one : world().all<Employee>())
            if (test(one)) some.emplace_back(one);
        return some;
    }

    void Select(const Some& some) const {
        mS_->PlaySound("SoundGrabChar");
        for (const Ref<Employee>& one : some)
            one->PickUp();
    }

    // The filter sits here so that no way of asking can put the boss on the list, whatever the
    // caller passes. The old list is replaced as a whole, so nobody from an earlier question that
    // was declined is fired later.
    void AskToFire(Some some) {
        toFire_ = std::move(some);
        std::erase_if(toFire_, [](const Ref<Employee>& one) { return IsBoss(*one); });
        Open(MenuState::fireEmployee);
    }

    void ShowEmployee(Row row, const Employee& one) const {
        ShowPerson(*row, one);
        row["Name"].text(one.NameWithGroup());
        row["Room"].picture(one.rS_ ? mS_->spriteRooms[one.rS_->typ] : Picture("Icons/no_room"));
        row["Room"].tooltip(one.rS_ ? one.rS_->ShownName() : Caption("No room"));
    }

    void ShowMember(Row row, const Employee& one) const {
        ShowEmployee(row, one);
        // The sorting doubles as the choice of skill, so it must be a valid place in skillFields.
        // A skill of 45 fills the bar to 0.45.
        const float skill = one.*skillFields[sortierungGroup];
        row["Sorted"].text(NumberText(float(RoundEven(skill, 1))));
        row["Sorted Bar"].fill(skill / 100);
        for (int trade = 0; trade < trades; ++trade)
            row[Numbered("Trade", size_t(trade))].show(trade == sortierungGroup);
    }

    void ListStaff(const std::function<bool(Employee&)>& listed, int page) {
        // Ticks last while the player looks at an employee and returns, but a list that is opened
        // afresh starts without them.
        if (!Returned()) ClearTicks<Employee>();
        // The order is read from neuesPersonalScript, so both share one setting, while the page
        // for groups has its own.
        ByTrade<Employee>(Page()["List"], Main<neuesPersonalScript>()->sortierung)
            .where(listed)
            .click("Tick", [](Employee& one) { one.toggle = !one.toggle; })
            .click("Stays", [](Employee& one) { one.kiDisable = !one.kiDisable; })
            .click([this, page](Employee& one) {
                // Must be set before the page opens, since its Init goes straight back if there is
                // no employee.
                selectedCharacter = one;
                Open(page);
            })
            .show([this](Row row, const Employee& one) {
                ShowEmployee(row, one);
                row["Tick"].check(one.toggle);
                row["Stays"].check(one.kiDisable);
            });
    }

    Ref<Employee> selectedCharacter;
    std::string nameBefore_; // which it keeps if the player only erases it
    Some toFire_;
    int sortierungGroup = 0, selectedGroup = 1;
};

namespace M = MenuState;
using E = employeesScript;
// The question before firing can be reached from several pages, so it is paired with comesFrom
// instead of a fixed state. The page of an employee has two states, one for each list that leads
// to it.
static const auto known =
    family<E>()
        .dialog<&E::GUI_PersonalUebersicht, &E::GUI_PersonalUebersicht_Init>({{M::staffList, M::staffMenu}})
        .dialog<&E::GUI_PersonalUebersichtInRoom, &E::GUI_PersonalUebersichtInRoom_Init>({{M::staffInRoom}})
        .dialog<&E::GUI_Personal_Information, &E::GUI_Personal_Information_Init>(
            {{M::employee, M::staffList}, {M::employeeInRoom, M::staffInRoom}})
        .question<&E::GUI_Really_Personal_Entlassen, &E::GUI_Really_Personal_Entlassen_Init>(
            {{M::fireEmployee, MenuState::comesFrom}})
        .dialog<&E::GUI_PersonalGroups, &E::GUI_PersonalGroups_Init>({{M::staffGroups, M::staffMenu}});
