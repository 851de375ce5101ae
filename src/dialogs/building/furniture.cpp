/*
 * Lets the player browse furniture by category, take a new piece on the pointer, and place, put
 * back or sell a piece that was picked up. A click on a category is kept in `selectedTyp` and
 * opens the list of items, which reads it for its title and entries. A click on an item that can
 * be paid makes `buildObjectScript` create a ghost of it. The panels for placing and moving then
 * work on the piece in `oS_`, and both end in `Place` unless the piece is dropped or put back.
 */
#include "building/buildObjectScript.hpp"
#include "company/numbers.hpp"
#include "company/states/building.hpp"
#include "dialogs/family.hpp"
#include "events/freischaltungScript.hpp"
#include "rooms/roomType.hpp"

namespace {
// The categories by their number: named like a kind of room, or by a line of the texts.
struct Category {
    // A pointer to a member, so that this table can be constexpr while the texts themselves exist
    // only at run time. `TitleOf` applies it to `tS_`.
    TextTable textScript::*table;
    int line;
    int shows; // the kind of furniture on its button
};
constexpr auto text = &textScript::text, rooms = &textScript::rooms;
// The index is the category's number, so the order of the entries matters: entry 0 is the list of
// everything, and entry n belongs to `boS_->categories` at n - 1.
constexpr Category categories[] = {
    {text, 540, 6},
    {text, 541, 50},
    {rooms, RoomType::office, 63},
    {rooms, RoomType::grafik, 106},
    {rooms, RoomType::sound, 101},
    {text, 208, 24},
    {text, 209, 96},
    {text, 210, 86},
    {rooms, RoomType::training, 56},
    {rooms, RoomType::breakRoom, 14},
    {rooms, RoomType::server, 104},
    {rooms, RoomType::production, 69},
    {rooms, RoomType::warehouse, 74},
    {rooms, RoomType::toilet, 44},
    {rooms, RoomType::motionCapture, 110},
    {rooms, RoomType::console, 115},
};
constexpr int everything = 0;
constexpr int emptyCell = -1; // in place of a piece
constexpr size_t cellsInARow = 4;
// The order of the category buttons and of the blocks in the list of everything. Motion capture
// and console, 14 and 15, follow sound, which is 4. A category missing here would show up in
// neither place.
const std::vector<int> orderOfAll = {1, 2, 3, 4, 14, 15, 5, 6, 7, 8, 9, 10, 11, 12, 13};

Picture PictureOf(int selObj) {
    return Picture("Objects/" + std::to_string(selObj));
}
} // namespace

// The catalogue of furniture, and the small panels that go with a piece on the pointer.
class furnitureScript : public Family {
public:
    void GUI_BuildObjects_Init() {
        std::vector<int> order = orderOfAll;
        // Everything is added to the copy only. If it were part of `orderOfAll`,
        // `EntriesOf(everything)` would call itself without end.
        order.insert(order.begin(), everything);
        Ranked(Page()["List"], order)
            .click([this](int category) { ButtonSelectTyp(category); })
            .show([this](Row row, int category) {
                // `shows` is one above the number in the picture's name: the entry for everything
                // has 6 and shows Objects/5.
                row["Picture"].picture(PictureOf(categories[category].shows - 1));
                row["Name"].text(TitleOf(category));
            });
    }

    void GUI_BuildObjects(Word word) {
        if (word == "CANCEL") Close();
    }

    void GUI_BuildObjects_Items_Init() {
        Page()["Title"].text(TitleOf(selectedTyp));
        Ranked(Page()["List"], EntriesOf(selectedTyp))
            .click([this](int selObj) {
                if (CanPay(boS_->Sample(selObj).price))
                    boS_->CreateGhostObject(selObj, MenuState::placingObject);
            })
            .show([this](Row row, int selObj) {
                // An empty cell keeps its place in the row but gets alpha 0. `Sample` is asked
                // only for real pieces, since -1 is no piece.
                row->alpha(selObj != emptyCell);
                selObj == emptyCell ? ShowEmptyCell(row) : ShowEntry(row, boS_->Sample(selObj));
            });
    }

    void GUI_BuildObjects_Items(Word word) { Leave(word); }

    void GUI_PlaceObject(Word word) {
        // Any word but CANCEL goes on to `Place`, which fills the panel and calls `PlaceObject`.
        // CANCEL drops the ghost before it goes back, so that none is left on the pointer.
        if (word != "CANCEL") return Place(boS_->oS_->price);
        boS_->DropGhost();
        Back();
    }

    // What has been picked up is put down again, where it stood or elsewhere, or sold.
    void GUI_PlaceObject_Verschieben(Word word) {
        // The value that `Place` shows is also what a sale pays, so it is read once, while the
        // piece is still in hand.
        const int value = boS_->oS_->ResaleValue();
        Page()["SELL"].interactable(boS_->CanSell());
        Page()["CANCEL"].interactable(boS_->CanPutBack());
        // Tested here as well as for the button: a CANCEL that can't be carried out goes on to
        // `Place` like any other word, and so does a SELL that isn't allowed.
        if (word == "CANCEL" && boS_->CanPutBack()) return boS_->PutBack();
        if (word != "SELL" || !boS_->CanSell()) return Place(value);
        mS_->AddMoney(UmsatzSonstiges, value);
        mS_->PlaySound("SoundCoin");
        boS_->DropGhost();
        Close();
    }

private:
    void ButtonSelectTyp(int category) {
        // Has to be set before the dialog opens, because its init reads it.
        selectedTyp = category;
        Open(MenuState::furnitureItems);
    }

    const std::string& TitleOf(int category) const {
        return (*tS_.*categories[category].table)[categories[category].line];
    }

    // In the list of everything each category begins a new row.
    std::vector<int> EntriesOf(int category) const {
        if (category != everything) return boS_->categories.at(size_t(category - 1));
        std::vector<int> all;
        // Each call here takes the branch above, so the recursion is one level deep. After each
        // category the list is filled up to a multiple of four: 6 pieces get 2 empty cells, 8 get
        // none, and an empty category adds no row.
        for (int one : orderOfAll) {
            std::ranges::copy(EntriesOf(one), std::back_inserter(all));
            while (all.size() % cellsInARow != 0)
                all.push_back(emptyCell);
        }
        return all;
    }

    static void ShowEmptyCell(Row row) {
        row["Name"].text("");
        row->tooltip("");
        // Keeps a click on the gap from the list's handler, which would ask for `Sample(-1)`.
        row->interactable(false);
    }

    void ShowEntry(Row row, const objectScript& piece) const {
        const std::string capacity = Amount(piece.capacity), &name = tS_->objects[piece.selObj];
        row["Picture"].picture(PictureOf(piece.selObj));
        row["Name"].text(piece.isServer ? name + " (" + capacity + ")" : name);
        row["Price"].text(Dollars(piece.price));
        // The inner call fills in the capacity, the outer one the upkeep in its result.
        row->tooltip(Filled(Filled(tS_->objectHints[piece.selObj], "<VALUE>", capacity), "<UPKEEP>",
                            Dollars(piece.upkeep)));
        row["Floor"].show(piece.onFloor);
        row["Speed"].show(piece.bonusSpeed > 0);
        row["Speed Text"].text("+" + NumberText(piece.bonusSpeed));
        // A boss's desk is worth more stars than fit into a row.
        row["Stars"].picture(piece.IsBossDesk() ? Stars(1, 1) : Stars(piece.quality));
        // A desk of quality 8 shows one star and "x8"; other pieces show their stars and no
        // number.
        row["Times"].text(piece.IsBossDesk() ? "x" + Amount(piece.quality) : "");

        // Two things lock a piece: too few unlocks, or a boss's desk while
        // `IsTheAreChefSchreibtisch` holds. Only the first has a number to show, so in the second
        // case the lock stands without text.
        const bool early = Main<freischaltungScript>()->GetFreischaltungen() < piece.unlocks;
        const bool locked = early || (piece.IsBossDesk() && boS_->IsTheAreChefSchreibtisch());
        row["Lock"].show(locked);
        row["Lock Text"].text(early ? Amount(piece.unlocks) : "");
        row->interactable(!locked);
    }

    // The price is the purchase price for a new piece and the resale value for one picked up.
    // Expects a piece in `oS_`, and reads it before `PlaceObject` gets to act on it.
    void Place(int price) {
        const Page page;
        page["Picture"].picture(PictureOf(boS_->oS_->selObj));
        page["Name"].text(tS_->objects[boS_->oS_->selObj]);
        page["Price"].text(Dollars(price));
        page["OK"].interactable(boS_->CanPlace());
        boS_->PlaceObject();
    }

    // Starts with a valid category, so the list of items has something to show even before one is
    // clicked.
    int selectedTyp = everything;
    Main<buildObjectScript> boS_;
};

using namespace MenuState;
using F = furnitureScript;
static const auto known = family<F>()
                              .dialog<&F::GUI_BuildObjects, &F::GUI_BuildObjects_Init>({{furnitureCatalogue}})
                              .dialog<&F::GUI_BuildObjects_Items, &F::GUI_BuildObjects_Items_Init>(
                                  {{furnitureItems, furnitureCatalogue}})
                              .dialog<&F::GUI_PlaceObject>({{placingObject, furnitureItems}})
                              .dialog<&F::GUI_PlaceObject_Verschieben>({{movingObject}});
