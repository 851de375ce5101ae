#include "hud/tutorialGuide.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/ui/outline.hpp"
#include "engine/view/lines.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "interface/cameraScript.hpp"
#include "interface/canvasScript.hpp"
#include "interface/overWorld.hpp"
#include "text/textScript.hpp"

using G = tutorialGuide;
static const auto known = component<G>()
                              .data<&G::tutorialObject, &G::text, &G::lastNote, &G::lastText, &G::lastButton,
                                    &G::highlight, &G::floorHighlight, &G::names, &G::clock>();

// In canvas units.
constexpr float edge = 8;    // between the note and the ends of the screen
constexpr float beside = 12; // between the note and the clock
constexpr float barEnd = 26; // of the company's bar, beyond its last figure

void tutorialGuide::step(float) {
    if (mS_->menuState == MenuState::starting) return;
    if (mS_->menuState == mS_->filledState) Follow(); // else a dialog is about to answer itself
    const bool parting = tutorial_->At(tutorialScript::farewell), leading = tutorial_->Runs() && !parting;
    tutorialObject->show(leading);
    if (leading) {
        Say();
        PlaceNote();
    } else {
        CutNames(0);
    }

    // The last note lies where dialogs do, and waits until none is open.
    const bool seen = lastNote->shown();
    lastNote->show(parting && mS_->menuState == MenuState::none);
    if (parting) lastText->text(Main<textScript>()->tutorial[tutorialScript::farewell]);
    if (seen && input().pressed(SDLK_RETURN)) lastButton->press();

    Highlight();
    if (std::exchange(shownStep_, tutorial_->stepNumber) == tutorial_->stepNumber) return;
    refusedUntil_ = 0; // the next step has something new to say
    BringIntoView();
}

void tutorialGuide::Say() {
    if (refusedUntil_ >= world().seconds()) {
        text->text(Caption("Not yet! One thing at a time. The cross ends the tutorial."));
        return tutorialObject->play("attention");
    }
    tutorialObject->stop();
    text->text(Main<textScript>()->tutorial[tutorial_->stepNumber]);
}

glm::vec2 tutorialGuide::CornerBetweenBars() const {
    const Canvas& canvas = *tutorialObject->canvas();
    return {AreaOn(canvas, *clock).left() - beside, canvas.area().size.y - edge};
}

// What the note leaves to the names of company and boss if it stands between the two upper bars.
float tutorialGuide::RoomForNames() const {
    const Canvas& canvas = *tutorialObject->canvas();
    Widget& lastFigure = Main<interfaceScript>()->interface_Objects[Hud::roomQuality];
    const float barWithoutNames = AreaOn(canvas, lastFigure).right() + barEnd - AreaOn(canvas, *names).size.x;
    return CornerBetweenBars().x - tutorialObject->area().size.x - barWithoutNames;
}

void tutorialGuide::CutNames(float width) {
    if (std::exchange(names->maxWidth, width) != width) names->changed();
}

// It speaks between the two upper bars, where it covers nothing that it points at; long names are cut for
// that. If the bars leave no room, it lies below them, or over the calendar while a dialog or a room's
// options need that place.
void tutorialGuide::PlaceNote() {
    constexpr glm::vec2 below(edge, 72), above(edge, edge);
    constexpr float fewLetters = 40;
    const float room = RoomForNames();
    const bool fits = room >= fewLetters,
               hallIsFree = mS_->menuState == MenuState::none && !mS_->showRoomOptions;
    CutNames(fits ? room : 0);
    tutorialObject->at(fits ? CornerBetweenBars()
                            : tutorialObject->canvas()->area().size - (hallIsFree ? below : above));
}

// The player may have looked elsewhere. From then on the camera is his again.
void tutorialGuide::BringIntoView() const {
    if (!target.floor) return;
    const glm::vec3 place = target.floor->middle(), sign(0, target.widget ? 2.5f : 0, 0); // it floats
    if (!cameraScript::ShowsWell(place + sign)) cameraScript::GlideTo(place);
}

// A dialog that is opening has nothing in its place yet.
static bool IsOpen(const Widget& widget) {
    for (const Object* around = widget.object().parent(); around; around = around->parent())
        if (const Widget* panel = Widget::of(around); panel && panel->scale() < 1) return false;
    return true;
}

void tutorialGuide::Highlight() {
    floorHighlight->show(target.floor && !target.widget && mS_->menuState != MenuState::none);
    if (floorHighlight->shown()) {
        highlight->show(false);
        return HighlightFloor(*target.floor);
    }

    // A frame around a widget, or around somebody who stands on the floor.
    constexpr float margin = 6;
    glm::vec2 low(std::numeric_limits<float>::max()), high = -low;
    const auto cover = [&](glm::vec2 point) {
        low = glm::min(low, point);
        high = glm::max(high, point);
    };
    if (target.widget) {
        const Rect area = AreaOn(*highlight->canvas(), *target.widget);
        cover(area.at);
        cover(area.at + area.size);
    }
    for (int corner = 0; !target.widget && target.floor && corner < 8; ++corner) {
        const Cells& cells = *target.floor;
        const glm::vec3 place(corner & 1 ? float(cells.high.x) + 0.5f : float(cells.low.x) - 0.5f,
                              corner & 4 ? 1.f : 0.f,
                              corner & 2 ? float(cells.high.y) + 0.5f : float(cells.low.y) - 0.5f);
        if (const auto pixel = PixelOf(place)) cover(*pixel * highlight->canvas()->unitsPerPixel());
    }
    highlight->show(low.x < high.x && (!target.widget || IsOpen(*target.widget)));
    if (!highlight->shown()) return;
    highlight->at(low - margin);
    highlight->size(high - low + 2 * margin);
    highlight->play("glow");
}

// Where something is to be put. Across more than one cell an arrow shows how to drag.
void tutorialGuide::HighlightFloor(const Cells& cells) {
    Outline& outline = *floorHighlight->object().get<Outline>();
    const glm::vec3 half(0.5f, 0, 0.5f), low = PlaceOf(cells.low) - half, high = PlaceOf(cells.high) + half;
    outline.corners.clear();
    for (const glm::vec3& corner : {low, {high.x, 0, low.z}, high, {low.x, 0, high.z}})
        if (const auto pixel = PixelOf(corner))
            outline.corners.push_back(*pixel * floorHighlight->canvas()->unitsPerPixel());
    floorHighlight->play("glow");
    if (cells.low != cells.high)
        WorldLine{PlaceOf(cells.low), PlaceOf(cells.high), outline.color, 18, float(world().seconds())}
            .draw();
}
