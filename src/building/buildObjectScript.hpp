#pragma once
#include "building/objectScript.hpp"
#include "company/places.hpp"
#include "engine/data/template.hpp"
#include <deque>
#include <optional>

// The catalogue of furniture, and the piece that hangs on the pointer: its ghost.
class buildObjectScript : public Component {
public:
    static constexpr int place = Place::controller;

    // ---- The catalogue. A piece's place in it is its kind - 1.
    std::vector<Template> objectTemplates;
    std::vector<std::vector<int>> categories; // from 1 on; places in the catalogue
    Template mark;                            // lies under a ghost, as large as its footprint

    const objectScript& Sample(int selObj) const; // to look at its price and the like
    objectScript& Make(int kind) const;           // stands nowhere yet
    static bool IsTheAreChefSchreibtisch();       // the studio has room for only one

    // ---- The ghost
    Ref<objectScript> oS_;
    // Opens `placingObject` for a new piece, or `movingObject` for one that is paid for.
    void CreateGhostObject(int selObj, int state);
    void PickUp(objectScript& piece);   // its ghost waits where it stood, so it can be put back at once
    void HandBack(objectScript& piece); // has lost its place: comes up as soon as the player's hands are free

    void PlaceObject(); // follows the pointer, turns and lands; in every frame
    void RequestRotateLeft() { turnRequest_ = -1; }
    void RequestRotateRight() { turnRequest_ = 1; }
    void PlacementOK() { requestPlacement = true; }
    bool CanPlace() const { return cell_ && fits_; }
    // Not in the moment in which it takes the place of another: a double click sells only one.
    bool CanSell() const { return unseen_ <= 0; }
    // Only what the player picked up: the place of what a resize handed back is gone.
    bool CanPutBack() const { return bool(lifted_); }
    void PutBack();
    void DropGhost();

    void step(float seconds) override;

private:
    void Lift(objectScript& piece);
    static void SetAside(objectScript& piece, bool aside);
    void FollowPointer();
    void Turn();
    void Stand(glm::ivec2 cell);
    bool IsBack() const; // where the piece stood that the player picked up, and as it stood
    void Land();

    int lastObjectRotation = 0;
    float rotationTimer = 0; // seconds until it can be turned again
    int turnRequest_ = 0;    // quarters
    bool requestPlacement = false;

    std::optional<glm::ivec2> cell_; // none: off the floor
    bool pinned_ = false;            // by a click; it waits there while the pointer goes to the buttons
    bool clickedAgain_ = false;      // on the cell where it is pinned
    std::pair<std::optional<glm::ivec2>, bool> earlier_; // both before the press that is under way
    bool fits_ = false;
    std::optional<glm::ivec3> tested_; // cell and rotation for which `fits_` holds
    Ref<objectScript> lifted_;         // the piece that was picked up, until its ghost is put down
    float unseen_ = 0;                 // seconds until the player has seen what came up by itself
    std::deque<Ref<objectScript>> waiting_;
    bool paused_ = false; // as the furniture knows it

    Main<mainScript> mS_;
};
