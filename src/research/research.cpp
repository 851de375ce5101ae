/*
 * Lists what the studio can still research and turns a chosen item into a task for a room. A kind
 * and a slot lead through `tables` to the numbers, names and pictures, so the same functions serve
 * each kind. OpenResearch filters the slots, Start pays and creates the task, Reached marks the
 * slot as known, and Complete may start the next open item. The list is worked out afresh on each
 * call from the known slots and the running tasks.
 */
#include "research/research.hpp"
#include "company/mainScript.hpp"
#include "market/consoleParts.hpp"
#include "rooms/savedTask.hpp"
#include "text/condition.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

namespace {

const Main<mainScript> mS_;
const Main<textScript> tS_;

constexpr int topicPrice = 10000, topicPoints = 100;

// Where each ResearchKind keeps its tables. Topics are all alike, and like the misc items always on offer.
using Numbers = std::vector<int> Research::*;
// The rows must stay in the order of ResearchKind, which is their index. A null pointer means that
// the kind has no such table: without `offered` each slot is on offer, while Price, Points and
// Icon have to catch topics before they follow the pointer.
constexpr struct Tables {
    Numbers known;
    std::vector<bool> Research::*offered;
    Numbers prices, points;
    TextTable textScript::*names;
    PictureSet Pictures::*pictures;
} tables[ResearchKind::count] = {
    {&Research::forschung_Features, &Research::forschung_FeaturesExist, &Research::forschungsKosten_Features,
     &Research::forschungsPoints_Features, &textScript::features, &Pictures::spriteFeatures},
    {&Research::forschung_Genre, &Research::forschung_GenreExist, &Research::forschungsKosten_Genre,
     &Research::forschungsPoints_Genre, &textScript::genres, &Pictures::spriteGenres},
    {&Research::forschung_themen, nullptr, nullptr, nullptr, &textScript::themen, nullptr},
    {&Research::forschung_Sonstiges, nullptr, &Research::forschungsKosten_Sonstiges,
     &Research::forschungsPoints_Sonstiges, &textScript::fText, &Pictures::spriteSonstiges},
    {&Research::forschung_Konsolen, &Research::forschung_KonsolenExist, &Research::forschungsKosten_Konsolen,
     &Research::forschungsPoints_Konsolen, &textScript::resKonsole, &Pictures::spriteKonsolenForschung},
};

std::vector<int>& Known(int typ) {
    return *mS_.*tables[typ].known;
}

} // namespace

class aktiveForschungScript : public RoomTask {
public:
    aktiveForschungScript() : RoomTask(&RoomJobs::forschenID) {}

    int typ = 0, slot = 0;

    std::string Title() const override { return Item().Name(); }
    Picture Icon() const override { return Item().Icon(); }

private:
    ResearchItem Item() const { return {typ, slot}; }

    // The whole price, however far the work has come.
    int64_t Refund() const override { return Item().Price(); }
    // Loading admits slots up to 9999, so a stored one can lie beyond the list of its kind, where
    // `at` in Reached would throw.
    bool Pointless() const override { return slot >= int(Known(typ).size()); }
    void Reached() override { Known(typ).at(slot) = 1; }
    void Complete() override {
        Announce(Labelled(Caption("Research finished"), Item().Name()));
        if (!automatic) return;
        if (const std::optional<ResearchItem> next = Next()) next->Start(roomID, true);
    }

    // What is too dear is passed over, except among the parts of consoles.
    std::optional<ResearchItem> Next() const {
        // With 5000 in hand and open items at 8000 and 3000, a feature at 3000 is taken, but among
        // console parts the search ends at the one for 8000. Nothing found ends the automatic
        // chain.
        for (const ResearchItem& next : OpenResearch(typ)) {
            if (next.locked) continue;
            if (next.Price() <= mS_->money) return next;
            if (typ == ResearchKind::consolePart) break;
        }
        return {};
    }
};

using Task = aktiveForschungScript;
static const auto known = component<Task>();
static const auto saved =
    taskRecords<Task>("forschung_", "forschungspunkte")
        .fields<Within{&Task::slot, 0, 9999}, Within{&Task::typ, 0, ResearchKind::count - 1}>()
        .fields<&Task::automatic>()
        .later()
        .valid([](const Task& stored) {
            // Keeps Icon within the pictures of the kind. Topics have none and pass here;
            // Pointless compares their slot with the known list.
            return !tables[stored.typ].pictures || stored.slot < (*mS_.*tables[stored.typ].pictures).size();
        });

// ---- Items

const std::string& ResearchItem::Name() const {
    return (*tS_.*tables[typ].names)[slot];
}

std::string ResearchItem::Hint() const {
    return typ == ResearchKind::feature ? tS_->hints_features[slot]
           : typ == ResearchKind::genre
               ? tS_->hints_genres[slot]
               : Caption("Good research lasts: what your studio has learned once, it can use in every game.");
}

Picture ResearchItem::Icon() const {
    return typ == ResearchKind::topic ? Picture("Icons/topic") : (*mS_.*tables[typ].pictures)[slot];
}

int ResearchItem::Price() const {
    return typ == ResearchKind::topic ? topicPrice : (*mS_.*tables[typ].prices).at(slot);
}

int ResearchItem::Points() const {
    return typ == ResearchKind::topic ? topicPoints : (*mS_.*tables[typ].points).at(slot);
}

void ResearchItem::Start(int roomID, bool automatic) const {
    // The money is not checked here, so a caller has to compare it with Price first, as Next does.
    mS_->AddMoney(AusgabenForschung, Price());
    Task& task = RoomTask::Start<Task>(roomID);
    task.typ = typ;
    task.slot = slot;
    task.punkteMax = Points();
    task.automatic = automatic;
}

// ---- What is open

namespace {

std::vector<bool> Running(int typ) {
    // One flag for each known-list slot of this kind. A slot outside the list is skipped, even a
    // negative one, since it becomes huge as size_t.
    std::vector<bool> running(Known(typ).size());
    for (const RoomTask* task : RoomTask::All(&RoomJobs::forschenID))
        if (const auto& research = static_cast<const Task&>(*task);
            research.typ == typ && size_t(research.slot) < running.size())
            running[research.slot] = true;
    return running;
}

// What a size or an improvement still waits for; empty if for nothing. Sizes come one after the other, and
// improvements with the room that makes them.
std::string MiscWaitsFor(int item) {
    using U = Unlocks;
    const auto after = [](int before) -> std::string {
        return Known(ResearchKind::misc)[size_t(before)] >= 1 ? "" : tS_->fText[before];
    };
    if (item <= 4) return item == 0 ? "" : after(item - 1);
    if (item <= 10) return Condition(&U::freischaltungRoomAlphaTesting);
    if (item <= 16) return Condition(&U::freischaltungRoomGrafik);
    if (item <= 22) return Condition(&U::freischaltungRoomSound);
    const std::string room = Condition(&U::freischaltungRoomMotionCapturing);
    // Items 23 and 24 wait for the room alone. After them two series alternate, so once the room
    // is there 25 waits for 23, and 26 for 24.
    return !room.empty() || item <= 24 ? room : after(item - 2);
}

// Of each kind of part only the oldest that is open can be researched, and only the very first of a kind
// while any older part is under way.
void ChainParts(std::vector<ResearchItem>& parts, const std::vector<bool>& running) {
    // The parts arrive by rising slot, and a stable sort keeps that order within a kind. So the
    // oldest open part of each kind stands first, and `follows` need only look at the neighbour
    // before.
    std::ranges::stable_sort(parts, {}, [](const ResearchItem& part) { return kindOfPart(part.slot); });
    // If nothing is running this is the size of the list, which is above each slot and so locks
    // nothing.
    const auto oldestRunning = std::ranges::find(running, true) - running.begin();
    for (size_t i = 0; i < parts.size(); ++i) {
        const ConsolePartKind kind = kindOfPart(parts[i].slot);
        int first = 0;
        while (kindOfPart(first) != kind)
            ++first;
        const bool follows = i > 0 && kindOfPart(parts[i - 1].slot) == kind;
        // Say part 5 is running. An open part 8 whose kind begins at 2 is locked, because 8 > 5;
        // part 3 of that kind would be free, and so would a part 9 that is the first of its own
        // kind.
        parts[i].locked = follows || (parts[i].slot != first && parts[i].slot > oldestRunning);
    }
}

} // namespace

std::vector<ResearchItem> OpenResearch(int typ) {
    const std::vector<bool> running = Running(typ);
    std::vector<ResearchItem> open;
    for (int slot = 0; slot < int(running.size()); ++slot) {
        const bool offered = !tables[typ].offered || (*mS_.*tables[typ].offered)[slot];
        // Locked misc items stay in the list, so that they can be shown with the reason that Lock
        // gives.
        ResearchItem item{typ, slot, typ == ResearchKind::misc && !MiscWaitsFor(slot).empty()};
        if (offered && Known(typ)[slot] < 1 && !running[slot] && !item.Name().empty()) open.push_back(item);
    }
    if (typ == ResearchKind::consolePart) ChainParts(open, running);
    return open;
}

std::string ResearchItem::Lock() const {
    return typ == ResearchKind::misc ? HowToUnlock(MiscWaitsFor(slot)) : "";
}

int GetNumForschung(int typ) {
    // Console parts count even while locked, misc items only once they are free.
    return int(std::ranges::count_if(OpenResearch(typ), [&](const ResearchItem& item) {
        return !item.locked || typ == ResearchKind::consolePart;
    }));
}
