/*
 * Shows which rooms can be built, with price, number built and lock, and runs the panels for
 * drawing or resizing a room and for setting its door. The state lives in `buildRoomScript`: a
 * click in the catalogue starts a room there with `NewRoom`, and each panel first calls
 * `SelectWallSize` or `SelectDoor` and then fills its labels from what that left behind. JA hands
 * on an outline that isn't refused. NEIN cancels, except at the door of a resized room, where it
 * leads back to the outline.
 */
#include "building/buildRoomScript.hpp"
#include "building/construction.hpp"
#include "business/immobilienScript.hpp"
#include "company/states/building.hpp"
#include "dialogs/family.hpp"
#include "dialogs/thingRows.hpp"
#include "rooms/roomScript.hpp"
#include "text/placeholders.hpp"

namespace {
// In the order of the catalogue, each with what unlocks it.
struct Offer {
    int typ;
    // Null for a room that no unlock holds back. The office has null too, but `LockOf` still locks
    // it in the garage.
    bool Unlocks::*unlocked = nullptr;
};
using U = Unlocks;
// Production and warehouse share a flag and so become available together.
const std::vector<Offer> offers = {
    {RoomType::development},
    {RoomType::office},
    {RoomType::research, &U::freischaltungRoomForschung},
    {RoomType::qualityAssurance, &U::freischaltungRoomAlphaTesting},
    {RoomType::grafik, &U::freischaltungRoomGrafik},
    {RoomType::sound, &U::freischaltungRoomSound},
    {RoomType::motionCapture, &U::freischaltungRoomMotionCapturing},
    {RoomType::console, &U::freischaltungRoomConsole},
    {RoomType::support, &U::freischaltungRoomSupport},
    {RoomType::marketing, &U::freischaltungRoomMarketing},
    {RoomType::production, &U::freischaltungRoomProduktion},
    {RoomType::warehouse, &U::freischaltungRoomProduktion},
    {RoomType::training, &U::freischaltungRoomTraining},
    {RoomType::server, &U::freischaltungRoomServerRaum},
    {RoomType::breakRoom, &U::freischaltungRoomAufenthaltsraum},
    {RoomType::toilet},
};
} // namespace

// The catalogue of rooms, and the small panels that go with drawing one and setting its door.
class roomCatalogueScript : public Family {
public:
    void GUI_SelectRoom_Init() {
        Ranked(GUI_SelectRoom_Objects["List"], offers)
            .click([this](const Offer& offer) { ButtonRoom(offer.typ); })
            .show([this](Row row, const Offer& offer) {
                const int built = CountRooms(offer.typ);
                row["Picture"].picture(mS_->spriteRooms[offer.typ]);
                row["Name"].text(tS_->rooms[offer.typ]);
                row["Price"].text(Dollars(brS_->preisRooms.at(size_t(offer.typ))));
                row["Built Text"].text(Amount(built));
                row["Built"].show(built > 0);
                const std::string& hint = tS_->roomHints[offer.typ];
                // Serves twice: if it isn't empty the row is locked, and the text then stands
                // above the hint in the tooltip, parted from it by an empty line.
                const std::string lacks = HowToUnlock(LockOf(offer));
                Lock(*row, !lacks.empty());
                row->tooltip(lacks.empty() ? hint : lacks + "\n\n" + hint);
            });
    }

    void GUI_SelectRoom(Word word) {
        // A reference, so the buttons change the builder's own setting. It stays within 0 and 2
        // and is shown as one to three stars: PLUS at 2 leaves it at 2, with three stars.
        int& quality = brS_->autoBuildQuali;
        if (word == "MINUS") quality = std::max(quality - 1, 0);
        if (word == "PLUS") quality = std::min(quality + 1, 2);
        if (word == "CANCEL") Close();
        Widget& furnish = GUI_SelectRoom_Objects["Furnish"];
        // The checkbox decides, and the builder's flag follows it on each call. Without furnishing
        // there is no quality to choose, so that control is closed.
        brS_->autoBuild = furnish.checked();
        GUI_SelectRoom_Objects["Quality"].interactable(brS_->autoBuild);
        GUI_SelectRoom_Objects["Stars"].picture(Stars(quality + 1));
    }

    void GUI_BuildRoom_Size(Word word) {
        // Comes before the words are looked at, because it updates the outline by which JA is
        // judged.
        ShowOutline();
        // `CanPay` stands last, so it is asked only about an outline that could be built. It
        // covers the room alone; furniture isn't part of this test.
        if (word == "JA" && !brS_->cantCreateRoom && CanPay(brS_->GetBuildCosts())) {
            brS_->AcceptOutline();
        }
        if (word == "NEIN") brS_->Cancel();
    }

    // A room may grow into debt.
    void GUI_BuildRoom_Resize(Word word) {
        ShowOutline();
        if (word == "JA" && !brS_->cantCreateRoom) brS_->AcceptOutline();
        if (word == "NEIN") brS_->Cancel();
    }

    void GUI_BuildRoom_Door(Word word) {
        // Words other than NEIN just bring the door and its panel up to date. NEIN depends on the
        // state: a resized room still has an outline to return to, while a new room or a moved
        // door is cancelled.
        if (word != "NEIN") return ShowDoor();
        if (In(MenuState::placingResizedDoor)) return brS_->BackToOutline();
        brS_->Cancel();
    }

private:
    // What the studio must do before it can build this; empty if nothing.
    std::string LockOf(const Offer& offer) const {
        // The garage has no room for a second office, nor for training.
        if (offer.typ == RoomType::office && PropertyOf(world().scene()) == immobilienScript::garage)
            return tS_->freischaltung_Short[UnlockIndex(&U::freischaltungRoomTraining)];
        // The office gets here only outside the garage. Inside it, the text of the training unlock
        // is borrowed to tell what is lacking.
        return Condition(offer.unlocked);
    }

    void ButtonRoom(int typ) { brS_->NewRoom(typ); }

    // In red if it is more than the studio has: only furniture that can be paid is bought.
    void ShowPrice(Widget& label) const {
        const int64_t room = brS_->GetBuildCosts();
        // No value and a value of 0 differ: the label names furniture whenever there is a value,
        // even 0.
        const std::optional<int64_t> furniture = brS_->GetFurnitureCosts();
        label.text(Dollars(room) +
                   (furniture ? " + " + Caption("Furniture") + " (" + Dollars(*furniture) + ")" : ""));
        // The label shows two sums, but the warning goes by their total: a room for 50,000 and
        // furniture for 20,000 turn red at 60,000, and not at exactly 70,000.
        Warn(label, room + furniture.value_or(0) > mS_->money);
    }

    void ShowOutline() {
        // First of all, since the size, the costs and the refusal shown below are read from the
        // builder after it.
        brS_->SelectWallSize();
        const roomScript& room = *brS_->myRoomScript;
        const Page page;
        page["Picture"].picture(mS_->spriteRooms[room.typ]);
        page["Name"].text(tS_->rooms[room.typ]);
        ShowPrice(page["Price"]);
        page["Size"].text(brS_->outline ? SizeText(*brS_->outline) : "0x0");
        page["JA"].interactable(!brS_->cantCreateRoom);

        // The size named to the player is one more than the extent: an extent of 2 reads "3x3".
        const std::string least = std::to_string(LeastExtent(room.typ) + 1);
        page["Advice"].show(!brS_->IsRefused());
        page["Refusal"].show(brS_->IsRefused());
        page["Refusal"].text(
            Filled(Caption("Needs at least <size> of free floor, away from doors and pillars."), "<size>",
                   least + "x" + least));
    }

    void ShowDoor() {
        // This call can set the door and leave `myRoomScript` null, so the test has to follow it.
        brS_->SelectDoor();
        if (!brS_->myRoomScript) return; // it is built
        const Page page;
        page["Advice"].show(!brS_->doorBlocked);
        page["Refusal"].show(brS_->doorBlocked);
        // Moving a door shows no price. The label is still filled below, but stays hidden.
        page["Price"].show(!In(MenuState::movingDoor));
        ShowPrice(page["Price"]);
    }

    Page GUI_SelectRoom_Objects{MenuState::roomCatalogue};
    Main<buildRoomScript> brS_;
};

using namespace MenuState;
using R = roomCatalogueScript;
// Drawing and resizing have a method each because only a new room must be payable at once. The
// three door states share one, which asks `In` where they differ.
static const auto known =
    family<R>()
        .dialog<&R::GUI_SelectRoom, &R::GUI_SelectRoom_Init>({{roomCatalogue}})
        .dialog<&R::GUI_BuildRoom_Size>({{drawingRoom, roomCatalogue}})
        .dialog<&R::GUI_BuildRoom_Resize>({{resizingRoom}})
        .dialog<&R::GUI_BuildRoom_Door>({{placingDoor}, {placingResizedDoor}, {movingDoor}});
