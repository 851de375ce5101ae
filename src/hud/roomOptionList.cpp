/*
 * Fills and places the one list of options for the room whose showOptions flag is set. Each step
 * finds that room anew, plays the opening if it has changed, rebuilds the rows if OptionsOf gives
 * another result, and then updates the small buttons and the position. Clicks arrive through
 * Choose and DoAction, which act on the room and the options that the last step left in rS_ and
 * listed_.
 */
#include "building/buildRoomScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/rooms.hpp"
#include "company/states/staff.hpp"
#include "engine/log.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/view/camera.hpp"
#include "hud/roomOptions.hpp"
#include "interface/controlsBridge.hpp"
#include "interface/page.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"

// The options of the room whose button was pressed. There is one such list, since only one is ever open.
class roomOptionList : public Component {
public:
    static constexpr int place = Place::panel;
    WidgetList roomOptions;
    Edges margin; // that it keeps from the edges of the screen, where the bars are

    // The slot is an index into listed_, in the order in which List filled the rows. For a row
    // beyond the offered options at() throws instead of reading past the end.
    void Choose(int slot) {
        if (!IsOpen()) return;
        mS_->SoundKlick();
        listed_.at(size_t(slot))->Choose(*rS_);
    }

    // The small buttons that every room has.
    void DoAction(std::string_view word) {
        if (!IsOpen()) return;
        mS_->SoundKlick();
        mS_->selectedRoomID = rS_->ID;
        if (word == "Rename") mS_->menuState = MenuState::renameRoom;
        if (word == "RemoveRoom") mS_->menuState = MenuState::demolishRoom;
        if (word == "Personal") mS_->menuState = MenuState::staffInRoom;
        if (word == "Resize") Main<buildRoomScript>()->ChangeRaumgroesse(*rS_);
        if (word == "Lock") rS_->lock = !rS_->lock;
        if (word == "Pause") rS_->pause = !rS_->pause;
    }

    void step(float) override {
        // A click outside the interface closes the list. The flag is cleared before the search
        // below, so the list vanishes in this same step.
        if (IsOpen() && ControlsBridge::GetLeftClickPressed() && !ControlsBridge::IsPointerOverUIObject())
            rS_->showOptions = false;
        // Emptied before the search, so that a room that is gone or closed isn't kept; the old
        // value tells whether another room has opened.
        const Ref<roomScript> before = std::exchange(rS_, nullptr);
        for (roomScript& room : Rooms()) {
            if (mS_->menuState != MenuState::none) room.showOptions = false;
            if (room.showOptions) rS_ = room;
        }
        Widget& list = *object().get<Widget>();
        list.scale(bool(rS_));
        list.interactable(bool(rS_));
        if (!rS_) return;
        if (rS_ != before) Open(list);
        // Though the game waits, a job may still end, or a project move in.
        if (rS_ != before || OptionsOf(*rS_) != listed_) List();
        EnableSmallRoomOption(list);
        Follow(list);
    }

private:
    bool IsOpen() const { return rS_ && rS_->showOptions && mS_->menuState == MenuState::none; }

    void Open(Row list) {
        object().toFront();
        list->play("open");
        list["Room Picture"].picture(mS_->spriteRooms[rS_->typ]);
        list["Room Name"].text(rS_->ShownName());
        list["Room Kind"].text(tS_->rooms[rS_->typ]);
        list["Room Kind"].show(!rS_->roomName.empty());
    }

    void List() {
        listed_ = OptionsOf(*rS_);
        // The number of rows is fixed. With 12 rows and 13 options, listed_[12] is the one
        // reported, and it gets no row.
        if (listed_.size() > roomOptions.size())
            logProblem("data/hud/rooms.lua has no place for the option " +
                       std::string(listed_[roomOptions.size()]->word) + " of " + rS_->ShownName());
        for (size_t slot = 0; slot < roomOptions.size(); ++slot) {
            const Row row = roomOptions[slot];
            row->show(slot < listed_.size());
            if (slot >= listed_.size()) continue;
            // Locks and labels are read only here and stand until the room or its options change.
            // RoomOption::Choose therefore asks for the lock again.
            const std::string lock = listed_[slot]->Lock(*rS_);
            row->object().rename(listed_[slot]->word);
            row->interactable(lock.empty());
            row->tooltip(lock);
            row["Text"].text(listed_[slot]->Label(*rS_));
            row["Image_Schloss"].show(!lock.empty());
        }
    }

    void EnableSmallRoomOption(Row list) const {
        const bool boss = rS_->ID == roomScript::bossOffice, office = rS_->typ == RoomType::office;
        // The boss's office can't be demolished, other offices can at any time, and the remaining
        // rooms only while no work goes on in them.
        const bool demolish = !boss && (office || !rS_->IsOnWork());
        const bool staff = !boss && rS_->TakesStaff();
        list["RemoveRoom"].interactable(demolish);
        list["RemoveRoom"].tooltip(Caption(demolish ? "Demolish this room" : "Can't be demolished now"));
        list["Resize"].interactable(!boss);
        list["Personal"].interactable(staff);
        list["Personal"].tooltip(Caption(staff ? "Staff in this room" : "Nobody works in this kind of room"));
        list["Lock"].interactable(staff);
        list["Lock"].chosen(rS_->lock);
        list["Pause"].interactable((staff && !office) || rS_->typ == RoomType::production);
        list["Pause"].chosen(rS_->pause);
    }

    // Beside its room's button, as far as the screen allows. On a low one a long list takes the place of the
    // main bar.
    void Follow(Widget& list) const {
        constexpr float beside = 36, edge = 10;
        const Canvas& canvas = *list.canvas();
        const glm::vec2 size = list.area().size,
                        highest = canvas.area().size - glm::vec2(margin.right, margin.top) - size;
        // Where the list's lower left corner may lie. If highest.y is 120 and the bottom margin
        // 150, low.y drops to 120 and the list covers part of the bar. If highest.y is -40, low.y
        // stops at 10 and high is raised to it, as a clamp needs ordered bounds. For the same
        // reason margin.bottom must not be below edge.
        const glm::vec2 low(margin.left, std::clamp(highest.y, edge, margin.bottom)),
            high = glm::max(highest, low);
        const glm::vec2 room = glm::vec2(Camera::current()->project(rS_->Centre())) * canvas.unitsPerPixel();
        // To the right if it fits, else to the left. With room.x 1700, high.x 1600 and a width of
        // 300, 1736 is too far, so x becomes 1364.
        const float x = room.x + beside <= high.x ? room.x + beside : room.x - beside - size.x;
        list.at(glm::clamp({x, room.y - size.y / 3}, low, high));
    }

    Ref<roomScript> rS_;
    std::vector<const RoomOption*> listed_;
    Main<mainScript> mS_;
    Main<textScript> tS_;
};

static const auto known = component<roomOptionList>()
                              .data<&roomOptionList::roomOptions, &roomOptionList::margin>()
                              .calls<&roomOptionList::Choose, &roomOptionList::DoAction>();
