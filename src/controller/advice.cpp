/*
 * Draws remarks at random and passes on those that fit. The clock of mainScript calls GameHinweis
 * and MitarbeiterBeschwerde when their timers run out, and both set their timer back themselves. A
 * draw that fits nothing is normal and means silence this time. The staff's remark is checked
 * against the furniture per room, and FurnitureBought takes it back once enough of it is there.
 */
#include "building/objectScript.hpp"
#include "business/immobilienScript.hpp"
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/properties.hpp"
#include "games/gameScript.hpp"
#include "interface/newsScript.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"

// ---- What the adviser says about a game on sale

namespace {
struct SliderHint {
    int hint, slider;
    float GameConcept::*value;
    int side; // 1: said when the slider stands too high, -1: too low
};
constexpr SliderHint sliderHints[] = {
    {4, ConceptSlider::story_spiellaenge, &GameConcept::story_spiellaenge, 1},
    {5, ConceptSlider::story_spiellaenge, &GameConcept::story_spiellaenge, -1},
    {6, ConceptSlider::atmosphaere_funktionen, &GameConcept::atmosphaere_funktionen, 1},
    {7, ConceptSlider::atmosphaere_funktionen, &GameConcept::atmosphaere_funktionen, -1},
    {8, ConceptSlider::spieltiefe_einsteigerfreundlichkeit, &GameConcept::spieltiefe_einsteigerfreundlichkeit,
     1},
    {9, ConceptSlider::spieltiefe_einsteigerfreundlichkeit, &GameConcept::spieltiefe_einsteigerfreundlichkeit,
     -1},
    {10, ConceptSlider::coregamer_casual, &GameConcept::coregamer_casual, -1},
    {11, ConceptSlider::coregamer_casual, &GameConcept::coregamer_casual, 1},
};

bool Applies(int hint, const gameScript& game) {
    if (hint == 0) return game.verkauftInsgesamt > 50000;
    if (hint == 1) return game.wertungGesamt > 80;
    if (hint == 2) return game.wertungGesamt < 50;
    if (hint == 3) return game.GetSprachen() <= 2;
    // The side turns the difference so that a positive result means the hint fits: for a hint of
    // side -1, a value of 3 against an ideal of 5 gives -1 * -2 = 2. A slider that stands exactly
    // right gives 0 and no hint.
    for (const SliderHint& row : sliderHints)
        if (row.hint == hint)
            return float(row.side) *
                       (game.*row.value - float(game.GetEinstellung(row.slider, game.maingenre))) >
                   0;
    return false;
}
} // namespace

void logicScript::GameHinweis() {
    mS_->gameHinweisTimer = 0;
    for (gameScript& game : world().all<gameScript>()) {
        if (!game.playerGame || !game.veroeffentlicht || game.verkaufEnde || game.verkauftInsgesamt <= 0)
            continue;
        if (game.budgetGame || game.bundle) continue;
        // Each suitable game gets its own draw, and the first that fits ends the search. Hints
        // exist for 0 to 11, so 18 of the 30 numbers say nothing. The draw comes from effects, so
        // it leaves the course of the market alone.
        const int hint = world().effects.whole(0, 30);
        if (!Applies(hint, game)) continue;
        game.gameNotes.at(size_t(hint)) = true;
        Main<newsScript>()->SetGameHinweis(hint, game.gameName);
        return;
    }
}

// ---- What the staff miss

namespace {
enum Piece { copier = 4, firstAid = 76, dartboard = 95 }; // as data/tables/furniture.lua numbers them

// What to look for is a template argument, not a capture, so that each check fits the plain
// function pointer in Complaint.
template <int typ> bool Is(const objectScript& piece) {
    return piece.typ == typ;
}
// A piece with several of these uses still counts once.
template <bool ObjectUses::*... uses> bool Serves(const objectScript& piece) {
    return ((piece.*uses) || ...);
}

struct Complaint {
    bool (*meets)(const objectScript&);
    float each;     // so many for each room are enough
    bool inBigOnly; // nobody expects it in the two smallest buildings
};
using U = ObjectUses;
// The position of a row is the kind of complaint that is drawn, stored and handed to the news, so
// a new order would change what the numbers mean.
constexpr Complaint complaints[] = {
    {Serves<&U::isHeizung>, 0.3f, false},
    {Serves<&U::isVentilator>, 0.2f, true},
    {Serves<&U::isTrash>, 0.3f, false},
    {Serves<&U::isPflanze>, 0.5f, false},
    {Serves<&U::isFeuerloescher>, 0.2f, true},
    {Serves<&U::isDrink>, 0.2f, true},
    {Is<copier>, 0.2f, true},
    {Serves<&U::isSessel>, 0.2f, true},
    {Serves<&U::isSchrankHigh, &U::isSchrankLow>, 0.5f, false},
    {Serves<&U::isArcade>, 0.1f, true},
    {Is<dartboard>, 0.1f, true},
    {Serves<&U::isFreezer>, 0.1f, true},
    {Is<firstAid>, 0.2f, true},
    {Serves<&U::isWC>, 0.2f, false},
};

bool IsJustified(int kind) {
    // MitarbeiterBeschwerde also draws numbers beyond the table; they are complaints about
    // nothing.
    if (kind < 0 || kind >= int(std::size(complaints))) return false;
    const Complaint& complaint = complaints[kind];
    // A scene that is no property is judged like the garage.
    const int property = PropertyOf(world().scene()).value_or(immobilienScript::garage);
    if (complaint.inBigOnly && property <= immobilienScript::shop) return false;
    int there = 0;
    for (const objectScript& piece : world().all<objectScript>())
        there += complaint.meets(piece);
    // With ten rooms and 0.3 for each, two pieces give 0.2 and a complaint, three are enough. It
    // divides by the rooms, so callers ask MayComplain first.
    return float(there) / float(Rooms().size()) < complaint.each;
}

// A handful of people in two rooms put up with anything.
bool MayComplain() {
    return Rooms().size() >= 3 && world().all<characterScript>().size() >= 4;
}
} // namespace

void logicScript::MitarbeiterBeschwerde() {
    // Set back before the early return, or a small company would come here again in every frame.
    mS_->mitarbeiterBeschwerdeTimer = 0;
    if (!MayComplain()) return;
    // There are 14 kinds, so 14 of 35 numbers can be a complaint at difficulty 0 and 14 of 26 at
    // difficulty 3.
    const int kind = Rnd(0, 35 - 3 * mS_->schwierigkeit); // often about nothing
    const bool justified = IsJustified(kind);
    mS_->mitarbeiterBeschwerdeID = justified ? kind : 0;
    // UpdateTimer counts this down in game time. A draw without cause sets it to 0 and so ends a
    // complaint that is still running.
    mS_->mitarbeiterBeschwerde = justified ? 30 : 0;
    if (justified) Main<newsScript>()->SetMitarbeiterHinweis(kind);
}

void logicScript::FurnitureBought() {
    mS_->mitarbeiterBeschwerdeTimer = 0; // whoever sees the office grow is patient for a while
    // ID 0 is also the first row of the table, so the ID alone doesn't tell whether somebody is
    // complaining; mitarbeiterBeschwerde does.
    if (!MayComplain() || IsJustified(mS_->mitarbeiterBeschwerdeID)) return;
    mS_->mitarbeiterBeschwerdeID = 0;
    mS_->mitarbeiterBeschwerde = 0;
}
