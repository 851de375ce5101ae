/*
 * Prices the company's buildings and moves it from one to another. A move is a save and a load:
 * LoadScene books the price and the refund, HandOver writes what comes along into a slot of its
 * own, and the next scene is loaded. What stays behind is hidden from the save for a moment and
 * then restored, so that a failed move leaves the old building as it was.
 */
#include "business/immobilienScript.hpp"
#include "building/objectScript.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "company/states/refusals.hpp"
#include "company/states/title.hpp"
#include "contracts/auftragScript.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "engine/store/preferences.hpp"
#include "games/gameScript.hpp"
#include "market/platformScript.hpp"
#include "research/engineScript.hpp"
#include "rooms/roomScript.hpp"
#include "rooms/roomTask.hpp"
#include "savegame/saveScript.hpp"

using I = immobilienScript;
static const auto known = component<I>().data<&I::preisImmobilie, &I::monatskostenImmobilie>();

namespace {

// Changes that last only while a save is written.
class ForAMoment {
public:
    // Changes are undone in the order they were made, so a field or tag may be changed just once
    // in each moment; otherwise the first change would come back instead of the original.
    ~ForAMoment() {
        for (const auto& undo : undo_)
            undo();
    }
    // Keeps a reference to the field, which must therefore outlive this object.
    template <class T> void Set(T& field, T value) {
        undo_.emplace_back([&field, before = std::exchange(field, value)] { field = before; });
    }
    // A save knows objects by their tags.
    void LeaveOut(Object& object) {
        undo_.emplace_back([&object, tag = object.tag()] { object.retag(tag); });
        object.retag("");
    }

private:
    std::vector<std::function<void()>> undo_;
};

template <class Kind> void LeaveOutAccepted(ForAMoment& changes) {
    // Offers that nobody has taken have a room of -1 and come along.
    for (Kind& contract : world().all<Kind>())
        if (contract.roomID != -1) changes.LeaveOut(contract.object());
}

} // namespace

int immobilienScript::GetImmoNum() const {
    return PropertyOf(world().scene()).value_or(garage);
}

int immobilienScript::GetImmobilienpreis(int property) const {
    // Difficulty counts from 0, so the factor starts at 1: a price of 100 is 300 at difficulty 2.
    // A property outside the list throws.
    return preisImmobilie.at(size_t(property)) * (mS_->schwierigkeit + 1);
}

int immobilienScript::GetImmobilienMonatskosten(int property) const {
    return monatskostenImmobilie.at(size_t(property)) * (mS_->schwierigkeit + 1);
}

void immobilienScript::BerechneMonatskosten() {
    mS_->AddMoney(AusgabenBuero, GetImmobilienMonatskosten(GetImmoNum()));
}

int64_t immobilienScript::GetRefund() const {
    // Half of the building's price at the present difficulty; dividing by 2.0 keeps the half of an
    // odd amount for the rounding.
    int64_t refund = int64_t(RoundEven(GetImmobilienpreis(GetImmoNum()) / 2.0));
    for (const objectScript& piece : world().all<objectScript>())
        refund += piece.ResaleValue();
    return refund;
}

void immobilienScript::LoadScene(int property) {
    // Price and refund must be booked before the save, as the new building starts with the money
    // in that file. This copy takes both back if the move fails.
    const Ledger before = *mS_;
    mS_->AddMoney(AusgabenBuero, GetImmobilienpreis(property));
    mS_->AddMoney(UmsatzSonstiges, GetRefund());
    if (!HandOver()) {
        // Puts back the ledger part alone and leaves the rest of mainScript as it is.
        static_cast<Ledger&>(*mS_) = before;
        mS_->menuState = MenuState::notMoved;
        return;
    }
    if (property == count - 1) mS_->Achieve("ACH_OFFICE");
    preferences().set("LoadGame", saveScript::handOver);
    mS_->menuState = MenuState::loading;
    world().loadScene(SceneOf(property));
}

// Rooms, furniture, tasks and accepted contracts stay behind; unfinished work comes along and waits for a
// room.
bool immobilienScript::HandOver() {
    // Its destructor runs after the return value is worked out, so the save and its check still
    // see the changes.
    ForAMoment changes;
    changes.Set(mS_->mitarbeiterBeschwerde, 0.f);
    changes.Set(mS_->mitarbeiterBeschwerdeTimer, 0.f);
    changes.Set(mS_->mitarbeiterBeschwerdeID, 0);

    for (roomScript& room : Rooms())
        if (room.ID != roomScript::bossOffice) changes.LeaveOut(room.object());
    // Fixtures bear another tag and are not touched by this.
    for (Object& piece : world().tagged(objectScript::tag))
        changes.LeaveOut(piece);
    for (const RoomTask* task : RoomTask::All())
        changes.LeaveOut(task->object());
    LeaveOutAccepted<auftragScript>(changes);
    LeaveOutAccepted<produktionsAuftragScript>(changes);

    for (engineScript& engine : world().all<engineScript>())
        if (!engine.fertig) changes.Set(engine.roomID, -1);
    for (gameScript& game : world().all<gameScript>())
        if (!game.veroeffentlicht) changes.Set(game.roomID, -1);
    for (platformScript& console : world().tagged<platformScript>(platformScript::tagInWork))
        if (!console.complete) changes.Set(console.roomID, -1);
    // The old building is given up only for a file that the new one will take.
    Main<saveScript> saves;
    // The slot is checked only once it has been written.
    return saves->SaveBuffer(saveScript::handOver) && saves->CheckSlot(saveScript::handOver);
}
