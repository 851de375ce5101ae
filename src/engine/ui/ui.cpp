#include "engine/ui/ui.hpp"
#include "engine/input/input.hpp"
#include "engine/input/screen.hpp"
#include "engine/scene/standstill.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/textInput.hpp"
#include <algorithm>

namespace {

Ui* current = nullptr;

constexpr float dragFrom = 10;   // canvas units that a finger may tremble while it clicks
constexpr float wheelStep = 110; // canvas units for a notch
constexpr double repeatAfter = 0.4, repeatEvery = 0.04; // seconds, of a key held down

constexpr std::pair<SDL_Keycode, glm::ivec2> arrows[] = {
    {SDLK_LEFT, {-1, 0}}, {SDLK_RIGHT, {1, 0}}, {SDLK_UP, {0, -1}}, {SDLK_DOWN, {0, 1}}};

Widget* parentOf(const Widget& widget) {
    return Widget::of(widget.object().parent());
}

// The nearest around a widget, itself included, that a condition holds for.
template <class Condition> Widget* nearest(Widget* widget, Condition&& holds) {
    while (widget && !holds(*widget))
        widget = parentOf(*widget);
    return widget;
}

// Where the pointer is, in units of the canvas that a widget lies on.
glm::vec2 pointerOn(const Widget& widget) {
    Canvas* canvas = widget.canvas();
    return input().pointer() * (canvas ? canvas->unitsPerPixel() : 1);
}

Scroll* scrollAround(Widget* widget) {
    Widget* list = nearest(widget, [](Widget& w) { return Scroll::of(w) && Scroll::of(w)->scrolls(); });
    return list ? Scroll::of(*list) : nullptr;
}

Widget* buttonAround(Widget* widget) {
    return nearest(widget, [](Widget& w) { return w.clickable(); });
}

// The next row of a list in a direction, in columns to the right and lines down. None at its edge, and none
// for a button that is no row.
Widget* neighbourInList(const Widget& row, glm::ivec2 way) {
    const Widget* list = parentOf(row);
    if (!list || !Scroll::of(*list) || list->flow != Flow::Grid) return nullptr;
    const auto& rows = list->object().children();
    const long columns = std::max(list->columns, 1),
               at = std::ranges::find(rows, &row.object()) - rows.begin();
    const long column = at % columns + way.x, next = at + way.x + way.y * columns;
    if (column < 0 || column >= columns || next < 0 || next >= std::ssize(rows)) return nullptr;
    return Widget::of(rows[size_t(next)]);
}

bool catches(const Widget& widget) {
    return widget.catches || (widget.look && !widget.look->sheer) || widget.clickable() ||
           Scroll::of(widget) || !widget.tooltip().empty();
}

// The foremost widget at a point that catches the pointer.
Widget* hit(Widget& widget, glm::vec2 point) {
    if (!widget.visible()) return nullptr;
    const Rect& area = widget.placing.area;
    point = area.middle() + (point - area.middle()) / widget.scale();
    bool inside = area.contains(point);
    if (!inside && Scroll::of(widget)) return nullptr;
    const auto& children = widget.object().children();
    for (size_t i = std::min(widget.placing.end, children.size()); i > widget.placing.first; --i) {
        Widget* child = Widget::of(children[i - 1]);
        if (Widget* found = child ? hit(*child, point) : nullptr) return found;
    }
    return inside && catches(widget) ? &widget : nullptr;
}

} // namespace

Ui::Ui() {
    current = this;
    theme(); // names the colours, before any data is read
}

Ui::~Ui() {
    current = nullptr;
}

Ui& ui() {
    return *current;
}

void Ui::enter(Canvas& canvas) {
    std::erase_if(canvases_, [](const Ref<Canvas>& one) { return !one; });
    canvases_.push_back(canvas);
}

void Ui::layout() {
    std::erase_if(canvases_, [](const Ref<Canvas>& one) { return !one; });
    auto behind = [](const Ref<Canvas>& a, const Ref<Canvas>& b) { return a->order < b->order; };
    if (!std::is_sorted(canvases_.begin(), canvases_.end(), behind))
        std::stable_sort(canvases_.begin(), canvases_.end(), behind);
    for (const Ref<Canvas>& canvas : canvases_)
        if (canvas->object().active()) canvas->layout();
    fonts().endFrame();
}

// ---- Events

void Ui::events() {
    findPointer();
    const Touch* touch = input().touches().empty() ? nullptr : &input().touches().front();
    if (touch && touch->phase == Touch::Began) pressBegan();
    if (touch) pressMoved();
    // A finger that rests on something asks for its tooltip.
    if (touch && !input().byFinger())
        clicked_ = tooltipSource();
    else if (!(clicked_ == tooltipSource()))
        clicked_ = nullptr;
    pointerOver_ = under_ || onWidget_;
    gesture_ = touch && (gesture_ || input().touches().size() > 1);
    released_ = touch && touch->phase == Touch::Ended && !pointerOver_ && !gesture_;
    if (touch && touch->phase == Touch::Ended) pressEnded();
    turnWheel();
    lightUp();
    if (touch || input().wheel() != 0) steered_ = false;
    steer();
    passKeys();

    const float seconds = float(std::max(0., world().seconds() - lastSeconds_));
    lastSeconds_ = world().seconds();
    if (gliding_ && !gliding_->moveOn(seconds)) gliding_ = nullptr;
}

void Ui::findPointer() {
    under_ = nullptr;
    if (input().byFinger() && input().touches().empty()) return; // no finger, no pointer
    for (size_t i = canvases_.size(); i > 0 && !under_; --i) {
        Canvas* canvas = canvases_[i - 1].get();
        if (canvas && canvas->object().active())
            under_ = hit(*Widget::of(&canvas->object()), input().pointer() * canvas->unitsPerPixel());
    }
}

void Ui::pressBegan() {
    onWidget_ = bool(under_);
    held_ = nullptr;
    pulled_ = nullptr;
    pressed_ = nearest(under_.get(), [this](Widget& widget) {
        Content* content = widget.content();
        if (!content || !takesClick(widget) || !content->grab(pointerOn(widget))) return widget.clickable();
        held_ = content;
        return true;
    });
    if (under_ && !held_) {
        pulled_ = scrollAround(under_.get());
        pulledFrom_ = pointerOn(*under_).y;
        speed_ = 0;
    }
    if (focused_ && !(pressed_ == focused_)) focus(nullptr);
}

void Ui::pressMoved() {
    if (held_) return held_->drag(pointerOn(held_->widget()));
    if (!pulled_) return;
    float y = pointerOn(pulled_->widget()).y;
    if (pressed_ && std::abs(y - pulledFrom_) < dragFrom) return;
    pressed_ = nullptr; // a drag scrolls and no longer clicks
    pulled_->to(pulled_->offset() + y - pulledFrom_);
    speed_ = speed_ * 0.5f + (y - pulledFrom_);
    pulledFrom_ = y;
}

void Ui::pressEnded() {
    Widget* button = buttonAround(under_.get());
    if (pressed_ && !held_ && pressed_ == button) {
        // A text input has the keyboard in its own way, and leaves the return key to the panel afterwards.
        const bool beside = selected() && selected_ != button && selected_->canvas() == button->canvas();
        if (beside && !button->object().get<TextInput>()) select(button);
        button->press();
    }
    if (pulled_ && !pressed_) {
        gliding_ = pulled_;
        gliding_->glide(speed_ * 6); // the swing that a flick leaves
    }
    pressed_ = nullptr;
    held_ = nullptr;
    pulled_ = nullptr;
    onWidget_ = false;
}

void Ui::turnWheel() {
    Scroll* scroll = input().wheel() != 0 ? scrollAround(under_.get()) : nullptr;
    if (!scroll) return;
    gliding_ = scroll;
    scroll->glide(-input().wheel() * wheelStep);
}

void Ui::lightUp() {
    Widget* button = buttonAround(under_.get());
    if (lit_ != button) highlight_ = 0;
    lit_ = button;
    if (button) highlight_ += (1 - highlight_) * 0.2f;
}

bool Ui::takesClick(const Widget& widget) const {
    if (world().loading() || Standstill::holds(widget.object())) return false;
    for (const Widget* around = &widget; around; around = parentOf(*around)) {
        if (!around->visible() || !around->interactable()) return false;
        Ref<Gate> gate = around->object().get<Gate>();
        if (gate && gate->open && !gate->open()) return false;
    }
    return true;
}

bool Ui::claimRelease() {
    return std::exchange(released_, false);
}

Widget* Ui::tooltipSource() const {
    return nearest(under_.get(), [](Widget& widget) { return !widget.tooltip().empty(); });
}

const std::string& Ui::tooltip() const {
    static const std::string none;
    const Widget* source = tooltipSource();
    return source && !(clicked_ == source) ? source->tooltip() : none;
}

// ---- The keyboard

void Ui::select(Widget* widget, bool obvious) {
    selected_ = widget;
    obvious_ = obvious;
}

void Ui::steer() {
    if (focused_ || !selected()) return;
    if (input().pressed(SDLK_RETURN) || input().pressed(SDLK_KP_ENTER)) {
        if (obvious_ || steered_)
            selected_->press();
        else
            steered_ = true;
        return;
    }
    for (const auto& [key, way] : arrows) {
        if (!input().pressed(key)) continue;
        Widget* next = std::exchange(steered_, true) ? neighbourInList(*selected_, way) : nullptr;
        if (next) select(next);
    }
}

void Ui::focus(Widget* widget) {
    if (focused_ == widget) return;
    focused_ = widget;
    if (!typing) return;
    if (!widget) return typing(nullptr);
    float pixels = 1 / widget->canvas()->unitsPerPixel();
    Rect area = widget->area();
    area = {area.at * pixels, area.size * pixels};
    typing(&area);
}

void Ui::passKeys() {
    if (!focused_) return;
    if (!takesClick(*focused_)) return focus(nullptr); // its panel has closed
    auto& text = static_cast<TextInput&>(*focused_->content());
    if (!input().typed().empty()) text.type(input().typed());
    if (input().ctrlHeld() && input().pressed(SDLK_a)) text.mark();

    const double now = world().seconds();
    for (SDL_Keycode key : {SDLK_BACKSPACE, SDLK_DELETE, SDLK_LEFT, SDLK_RIGHT, SDLK_HOME, SDLK_END}) {
        bool repeats = input().held(key) && now >= repeatKeyAt_;
        if (!input().pressed(key) && !repeats) continue;
        repeatKeyAt_ = now + (repeats ? repeatEvery : repeatAfter);
        text.key(key);
    }
    // Only when they go up: the game doesn't take the same key for its own then.
    for (SDL_Keycode key : {SDLK_RETURN, SDLK_KP_ENTER, SDLK_ESCAPE})
        if (input().released(key)) return focus(nullptr);
}
