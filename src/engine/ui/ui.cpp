#include "engine/ui/ui.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/standstill.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/guard.hpp"
#include "engine/ui/label.hpp"
#include "engine/ui/textInput.hpp"
#include "engine/utf8.hpp"
#include <algorithm>

namespace {

constexpr float dragFrom = 10;        // canvas units that a finger may tremble while it clicks
constexpr float wheelStep = 110;      // canvas units for a notch
constexpr double doubleClick = 0.45;  // seconds
constexpr float longestFrame = 0.25f; // the seconds in which a scene loads are no pause between two clicks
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

// What opens and closes as one: a dialog, or else whatever lies right on its canvas, such as the options of a
// room.
Widget* panelAround(Widget* widget) {
    return nearest(widget, [](Widget& w) {
        const Object* parent = w.object().parent();
        return w.object().get<Gate>() || !parent || parent->get<Canvas>();
    });
}

// What is written on a button. A mere sign such as a cross doesn't count.
std::string wordsOn(const Widget* button) {
    std::string words;
    if (!button) return words;
    button->object().each<Label>([&words](const Label& label) {
        const bool sign = label.text.empty() || characterAt(label.text, 0).end == label.text.size();
        if (!sign) words += label.text;
    });
    return words;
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

// Takes the keyboard from a text input to the next on its canvas; the first follows the last.
void toNextInput(const TextInput& from) {
    std::vector<TextInput*> open;
    from.widget().canvas()->object().each<TextInput>([&](TextInput& one) {
        if (ui().takesClick(one.widget())) open.push_back(&one);
    });
    const size_t next = size_t(std::ranges::find(open, &from) - open.begin() + 1) % open.size();
    if (open[next] != &from) open[next]->click();
}

} // namespace

Ui::Ui() {
    theme(); // names the colours, before any data is read
}

Ui& ui() {
    return Ui::current();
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

void Ui::events(float passed) {
    const Press press = input().press();
    under_ = input().points() ? foremostAt(input().pointer()) : nullptr;
    if (press == Press::None || press == Press::Began) beganOver_ = bool(under_);
    pointerOver_ = under_ || beganOver_;
    if (press == Press::Began)
        stray_ = repeats() && !(last_.panel == panelAround(under_.get())) &&
                 (last_.words.empty() || last_.words != wordsOn(buttonAround(under_.get())));
    released_ = press == Press::Ended && !pointerOver_ && !stray_;
    // A finger that rests on something asks for its tooltip.
    if (press != Press::None && !input().byFinger())
        clicked_ = tooltipSource();
    else if (!(clicked_ == tooltipSource()))
        clicked_ = nullptr;

    if (press == Press::Began) takeHold();
    if (press == Press::CalledOff) hold_ = {};
    pull();
    if (press == Press::Ended) letGo();
    turnWheel();
    lightUp();
    if (press != Press::None || input().wheel() != 0) steered_ = false;
    steer();
    passKeys();

    const float seconds = float(std::max(0., world().seconds() - lastSeconds_));
    lastSeconds_ = world().seconds();
    if (gliding_ && !gliding_->moveOn(seconds)) gliding_ = nullptr;
    // Last: who clicked in a slow frame had seen what was there before it.
    clock_ += std::min(passed, longestFrame);
}

Widget* Ui::foremostAt(glm::vec2 pixel) const {
    for (size_t i = canvases_.size(); i > 0; --i) {
        Canvas* canvas = canvases_[i - 1].get();
        if (!canvas || canvas->sheer || !canvas->object().active()) continue;
        if (Widget* found = hit(*Widget::of(&canvas->object()), pixel * canvas->unitsPerPixel()))
            return found;
    }
    return nullptr;
}

Widget* Ui::buttonAt(glm::vec2 pixel) const {
    return buttonAround(foremostAt(pixel));
}

bool Ui::repeats() const {
    return glm::distance(input().pointer(), last_.at) < dragFrom && clock_ < last_.seconds + doubleClick;
}

void Ui::takeHold() {
    hold_ = {};
    if (stray_) return;
    // On the same panel, a second quick click moves no slider that the first has brought to light.
    const bool again = repeats();
    hold_.button = nearest(under_.get(), [&](Widget& widget) {
        Content* content = widget.content();
        const bool meant = !again || last_.button == &widget;
        if (!meant || !content || !takesClick(widget) || !content->grab(pointerOn(widget)))
            return widget.clickable();
        hold_.dragged = content;
        return true;
    });
    if (under_ && !hold_.dragged) {
        hold_.list = scrollAround(under_.get());
        hold_.at = pointerOn(*under_).y;
    }
    if (focused_ && !(hold_.button == focused_)) focus(nullptr);
}

void Ui::pull() {
    auto& [button, dragged, list, at, speed] = hold_;
    if (dragged) return dragged->drag(pointerOn(dragged->widget()));
    if (!list) return;
    const float way = pointerOn(list->widget()).y - at;
    if (button && std::abs(way) < dragFrom) return;
    button = nullptr; // a drag scrolls and no longer clicks
    list->to(list->offset() + way);
    speed = speed * 0.5f + way;
    at += way;
}

void Ui::letGo() {
    const auto [pressed, dragged, list, at, speed] = std::exchange(hold_, {});
    Widget* button = buttonAround(under_.get());
    if (!stray_) last_ = {pressed, panelAround(under_.get()), wordsOn(button), input().pointer()};
    last_.seconds = clock_; // a third click is no better than the second
    if (pressed && !dragged && pressed == button) {
        // A text input has the keyboard in its own way, and leaves the return key to the panel afterwards.
        const bool beside = selected() && selected_ != button && selected_->canvas() == button->canvas();
        if (beside && !button->object().get<TextInput>()) select(button);
        const Ref<Guard> guard = button->object().above<Guard>();
        if (!button->press() && guard) guard->refused(*button);
    }
    if (list && !pressed) {
        gliding_ = list;
        gliding_->glide(speed * 6); // the swing that a flick leaves
    }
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
    const Ref<Guard> guard = widget.object().above<Guard>();
    return !guard || guard->allows(widget);
}

bool Ui::claimRelease() {
    return std::exchange(released_, false);
}

Widget* Ui::tooltipSource() const {
    return nearest(under_.get(), [](Widget& widget) { return !widget.tooltip().empty(); });
}

Widget* Ui::explained() const {
    Widget* source = tooltipSource();
    return clicked_ == source && source != focused() ? nullptr : source;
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

void Ui::focus(Widget* widget, bool lent) {
    lent_ = lent;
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
    if (input().pressed(SDLK_TAB)) return toNextInput(text);

    const double now = world().seconds();
    for (SDL_Keycode key : {SDLK_BACKSPACE, SDLK_DELETE, SDLK_LEFT, SDLK_RIGHT, SDLK_HOME, SDLK_END}) {
        bool repeats = input().held(key) && now >= repeatKeyAt_;
        if (!input().pressed(key) && !repeats) continue;
        repeatKeyAt_ = now + (repeats ? repeatEvery : repeatAfter);
        text.key(key);
    }
    for (SDL_Keycode key : {SDLK_RETURN, SDLK_KP_ENTER, SDLK_ESCAPE}) {
        if (lent_ && input().pressed(key)) {
            focus(nullptr);
            return steer();
        }
        // Only when they go up: the game doesn't take the same key for its own then.
        if (!lent_ && input().released(key)) return focus(nullptr);
    }
}
