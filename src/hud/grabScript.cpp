/*
 * Turns the pointer and the left button into picking up, carrying and putting down. Each step
 * first finds what the pointer rests on, then lets the band have the release before a click may
 * use it, and moves the carried people last. Who is carried stands in each employee's grabbed
 * flag. The menu state tells a click whether to take a thing or to put people down.
 */
#include "building/buildObjectScript.hpp"
#include "building/buildRoomScript.hpp"
#include "building/doorScript.hpp"
#include "building/floorPlan.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/solid.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/tutorialGuide.hpp"
#include "interface/controlsBridge.hpp"
#include "interface/overWorld.hpp"
#include "rooms/roomScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/neuesPersonalScript.hpp"
#include "text/textScript.hpp"

// The player's hand in the building. It lights up what it rests on, and picks up employees, furniture and
// doors with a click, or all employees within a band that it pulls over them. It carries them until the next
// click.
class grabScript : public Component {
public:
    static constexpr int place = Place::controller;

    void step(float) override {
        if (!Camera::current()) return;
        const bool free = mS_->menuState == MenuState::none || mS_->menuState == MenuState::carrying;
        MouseOver(free && input().points() && !ControlsBridge::IsPointerOverUIObject());
        // Settled when the button goes down and kept until the next press, so the release of the
        // same click can't pick anything up after the options have closed.
        if (ControlsBridge::GetLeftClickPressed())
            closesOptions_ = mS_->showRoomOptions && mS_->menuState == MenuState::none;
        // The band comes first because it must follow the pointer in every frame, and a band let
        // go is no click. The release is claimed last, so it is left to others when it has no use
        // here.
        if (!Gummiband() && free && !closesOptions_ && ui().claimRelease()) Click();
        Carry();
    }

private:
    static Ray Pointer() { return Camera::current()->ray(input().pointer()); }

    // People are always on their way, so each is looked for where it stands now.
    static Ref<characterScript> PointedEmployee() {
        // A box 0.6 wide and 1.4 high that stands on the employee's position.
        constexpr glm::vec3 middle{0, 0.7f, 0}, half{0.3f, 0.7f, 0.3f};
        const Ray ray = Pointer();
        Ref<characterScript> nearest;
        float least = std::numeric_limits<float>::max();
        for (characterScript& employee : world().all<characterScript>()) {
            const Object& body = employee.object();
            const glm::vec3 way = body.position() + middle - ray.from;
            // A cheap test before the exact one. With a direction of length 1, the cross product's
            // length is the distance from the box's middle to the pointer's line. Beyond about
            // 0.82, half the box's diagonal, the line can't meet the box however the employee is
            // turned. Those already carried are passed over, so they don't hide the ones behind
            // them.
            if (employee.grabbed || glm::length(glm::cross(way, ray.along)) > glm::length(half)) continue;
            const float distance = ray.inside(body.toWorld()).meets({middle - half, middle + half});
            // A negative distance means that the ray misses the box.
            if (distance < 0 || distance >= least) continue;
            nearest = employee;
            least = distance;
        }
        return nearest;
    }

    // Decides only whether doors light up. GrabThing tests the tutorial for itself, since a click
    // then has to be answered with a refusal.
    bool GrabsThings() const {
        return mS_->menuState == MenuState::none && mS_->grabObjects && !tutorial_->Runs();
    }

    void MouseOver(bool overBuilding) {
        // The marks of the last frame are taken back before the new search, or they would stay on
        // whatever the pointer has left.
        if (employee_) employee_->showGrabGUI = false;
        if (door_) door_->get<doorAnimScript>()->StandOut(false);
        employee_ = overBuilding ? PointedEmployee() : nullptr;
        door_ = nullptr;
        // Any employee under the pointer wins over a door, even over one that is nearer.
        if (overBuilding && !employee_ && GrabsThings())
            door_ = nearestHit(Pointer(), layer(doorAnimScript::doorLayer)).object;

        if (employee_) {
            employee_->showGrabGUI = true;
            if (!employee_->characterName.empty()) mS_->Tooltip(employee_->characterName);
        } else if (door_) {
            door_->get<doorAnimScript>()->StandOut(true);
            mS_->Tooltip(Caption("Click the door to move it to another wall."));
        }
    }

    // An employee under the pointer comes first even while others are carried, so more can be
    // added one by one. Only a click that meets nobody puts them down.
    void Click() {
        if (GrabEmployee()) return;
        if (mS_->menuState == MenuState::none)
            GrabThing();
        else
            PutDown();
    }

    // A dialog may come between, but the studio doesn't go on while somebody hangs on the pointer.
    void Carry() {
        int carried = 0;
        // Each carried employee gets a number of their own, counted from 0.
        for (characterScript& employee : world().all<characterScript>())
            if (employee.grabbed) employee.FollowPointer(carried++);
        // Only an empty menu state is replaced. A dialog keeps its own, and carrying returns in
        // the first frame after it has closed.
        if (carried > 0 && mS_->menuState == MenuState::none) mS_->menuState = MenuState::carrying;
    }

    void PutDown() {
        const glm::ivec2 cell = PointedCell();
        // A click where there is no floor changes nothing, and everybody stays on the pointer.
        if (!Main<floorPlan>()->at(cell).floor) return;
        for (characterScript& employee : world().all<characterScript>())
            if (employee.grabbed) employee.PlaceObject(cell);
        Main<neuesPersonalScript>()->EndCarrying();
    }

    // True if the click was meant for somebody, even if the tutorial doesn't allow it yet.
    bool GrabEmployee() {
        if (!employee_ || !mS_->grabEmployees || Main<neuesPersonalScript>()->backToPersonalEinstellen)
            return false;
        if (!guide_->AllowsCarrying()) {
            guide_->Refuse();
            return true;
        }
        employee_->PickUp();
        mS_->PlaySound("SoundGrabChar");
        return true;
    }

    void GrabThing() {
        if (!mS_->grabObjects) return;
        // Furniture and doors are searched together, so the nearer one gets the click.
        const Hit hit = nearestHit(Pointer(), layer(objectScript::layer) | layer(doorAnimScript::doorLayer));
        if (!hit.object) return;
        // Stands after the test for a hit, so a click on nothing isn't refused.
        if (tutorial_->Runs()) return guide_->Refuse();
        // Furniture with another tag is left where it is, but it still uses up the click and never
        // counts as a door.
        if (const Ref<objectScript> piece = hit.object->above<objectScript>()) {
            if (piece->object().tag() == Name(objectScript::tag)) Main<buildObjectScript>()->PickUp(*piece);
            return;
        }
        mS_->mouseOff = true;
        // Only a door is left here, as the search admits nothing else. It must hang below a room,
        // which is used without a test.
        Main<buildRoomScript>()->DoorVerschieben(*hit.object->above<roomScript>());
    }

    // True when a band is let go.
    bool Gummiband() {
        constexpr float smallest = 30; // canvas units; less is a click with an unsteady hand
        Widget& band = Main<interfaceScript>()->interface_Objects[Hud::rubberBand];
        const glm::vec2 pointer = input().pointer();
        if (ControlsBridge::GetLeftClickPressed()) pulls_ = !ControlsBridge::IsPointerOverUIObject();
        pulls_ = pulls_ && ControlsBridge::GetLeftClick();
        // Without a pull the start follows the pointer, so the band has no size. It stays put from
        // the frame after the press, and an opened menu ends the pull.
        if (!pulls_ || ControlsBridge::GetLeftClickPressed() || mS_->menuState != MenuState::none)
            gummiMouseStart = pointer;

        const float units = band.canvas()->unitsPerPixel();
        const glm::vec2 low = glm::min(gummiMouseStart, pointer), size = glm::abs(pointer - gummiMouseStart);
        // Measured in canvas units, so the limit doesn't depend on the resolution. A pull of 20
        // pixels is a band at 2 units per pixel, but a click at 1.
        const bool large = std::max(size.x, size.y) * units > smallest;
        const bool released = ControlsBridge::GetLeftClickReleased();
        band.show(large && !released && mS_->grabEmployees);
        if (!large) return false;
        band.at(low * units);
        band.size(glm::max(size * units, 1.f));
        if (released && mS_->grabEmployees && guide_->AllowsCarrying())
            SelectAllEmployeesInGummband(low, low + size);
        // True even if nobody could be picked up, so a long pull never ends as a click.
        return released;
    }

    void SelectAllEmployeesInGummband(glm::vec2 low, glm::vec2 high) {
        for (characterScript& employee : world().all<characterScript>()) {
            // The employee's position decides, not the outline, and it must lie strictly inside
            // the band. Somebody without a pixel on the screen is left out.
            const std::optional<glm::vec2> at = PixelOf(employee.object().position());
            if (at && glm::all(glm::lessThan(low, *at)) && glm::all(glm::lessThan(*at, high)))
                employee.PickUp();
        }
    }

    Ref<characterScript> employee_; // under the pointer
    Ref<Object> door_;
    bool closesOptions_ = false; // the click that is under way does that, and nothing else
    bool pulls_ = false;         // it began in the building
    glm::vec2 gummiMouseStart{0};

    Main<mainScript> mS_;
    Main<tutorialScript> tutorial_;
    Main<tutorialGuide> guide_;
};

static const auto known = component<grabScript>();
