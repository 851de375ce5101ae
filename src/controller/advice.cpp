#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "games/gameScript.hpp"
#include "interface/newsScript.hpp"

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
    for (gameScript& game : scriptGames) {
        if (!game.playerGame || !game.veroeffentlicht || game.verkaufEnde || game.verkauftInsgesamt <= 0)
            continue;
        if (game.budgetGame || game.bundle) continue;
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
struct Complaint {
    std::string_view flag, orFlag;
    int typ;        // counted by its kind where there is no flag
    float each;     // so many for each room are enough
    bool inBigOnly; // nobody expects it in the two smallest buildings
};
constexpr Complaint complaints[] = {
    {"isHeizung", "", 0, 0.3f, false},
    {"isVentilator", "", 0, 0.2f, true},
    {"isTrash", "", 0, 0.3f, false},
    {"isPflanze", "", 0, 0.5f, false},
    {"isFeuerloescher", "", 0, 0.2f, true},
    {"isDrink", "", 0, 0.2f, true},
    {"", "", copier, 0.2f, true},
    {"isSessel", "", 0, 0.2f, true},
    {"isSchrankHigh", "isSchrankLow", 0, 0.5f, false},
    {"isArcade", "", 0, 0.1f, true},
    {"", "", dartboard, 0.1f, true},
    {"isFreezer", "", 0, 0.1f, true},
    {"", "", firstAid, 0.2f, true},
    {"isWC", "", 0, 0.2f, false},
};
} // namespace

void logicScript::MitarbeiterBeschwerde(bool check) {
    mS_->mitarbeiterBeschwerdeTimer = 0;
    const int rooms = GetAmountRooms();
    if (rooms < 3 || GetAmountPersonal() < 4) return;
    const bool small = world().scene() == "scene002" || world().scene() == "scene004";
    const int kind = check ? mS_->mitarbeiterBeschwerdeID : Rnd(0, 35 - 3 * mS_->schwierigkeit);

    bool justified = false;
    if (kind >= 0 && kind < int(std::size(complaints))) {
        const Complaint& complaint = complaints[kind];
        const float there = complaint.typ
                                ? GetObjectAmountTyp(complaint.typ)
                                : GetObjectAmountBool(complaint.flag) + GetObjectAmountBool(complaint.orFlag);
        justified = there / float(rooms) < complaint.each && !(small && complaint.inBigOnly);
    }
    if (!justified) {
        mS_->mitarbeiterBeschwerdeID = 0;
        mS_->mitarbeiterBeschwerde = 0;
    } else if (!check) {
        Main<newsScript>()->SetMitarbeiterHinweis(kind);
        mS_->mitarbeiterBeschwerde = 30;
    }
}
