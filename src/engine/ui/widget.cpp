/*
 * Writes and reads what a widget shows, runs its clicks and keeps track of when its layout is out
 * of date. A call for text, a picture or a value searches the widget's subtree for content of a
 * fitting class and hands the value on, or logs a problem if there is none. Changes that can alter
 * sizes or places don't lay anything out themselves: they mark this widget and those above it, and
 * the canvas works the places out later. A click passes the checks of the Ui first, then reaches
 * the content, then the calls from data, then the actions added by code.
 */
#include "engine/ui/widget.hpp"
#include "engine/log.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/bar.hpp"
#include "engine/ui/canvas.hpp"
#include "engine/ui/chart.hpp"
#include "engine/ui/label.hpp"
#include "engine/ui/pictureBox.hpp"
#include "engine/ui/scroll.hpp"
#include "engine/ui/slider.hpp"
#include "engine/ui/textInput.hpp"
#include "engine/ui/toggle.hpp"
#include "engine/ui/ui.hpp"
#include <utility>

namespace {

// The widget's own content if it is of such a class, or else the first below it that is.
template <class... Types> Content* find(const Object& object) {
    // The search goes depth first in the order of the children, and hidden ones count too. An
    // object without a Widget is no match but is still searched through. Types are compared
    // exactly, so a class derived from a listed one isn't found.
    const Widget* widget = Widget::of(&object);
    Content* content = widget ? widget->content() : nullptr;
    if (content && ((&content->type() == &typeOf<Types>()) || ...)) return content;
    for (const Object* child : object.children())
        if (Content* found = find<Types...>(*child)) return found;
    return nullptr;
}

template <class T> T* find(const Widget& widget) {
    return static_cast<T*>(find<T>(widget.object()));
}

// The content as this class, or none if it is of another.
template <class T> T* as(Content* content) {
    return content && &content->type() == &typeOf<T>() ? static_cast<T*>(content) : nullptr;
}

void missing(const Widget& widget, const char* what) {
    logProblem("widget \"" + widget.object().name() + "\" has no " + what);
}

} // namespace

// ---- What it shows

void Widget::text(std::string_view text) {
    // Whichever of the two comes first in the tree wins, not whichever is named first here.
    Content* content = find<Label, TextInput>(object());
    if (auto* label = as<Label>(content))
        label->write(text);
    else if (auto* input = as<TextInput>(content))
        input->write(text);
    else
        missing(*this, "text");
}

const std::string& Widget::text() const {
    // The result is a reference, so a missing text needs an empty string that outlives the call.
    static const std::string none;
    Content* content = find<Label, TextInput>(object());
    if (auto* label = as<Label>(content)) return label->text;
    if (auto* input = as<TextInput>(content)) return input->text;
    missing(*this, "text");
    return none;
}

void Widget::textColor(const Color& color) {
    if (auto* label = find<Label>(*this))
        label->color = color;
    else
        missing(*this, "text to colour");
}

void Widget::picture(const Picture& picture) {
    auto* box = find<PictureBox>(*this);
    if (!box) return missing(*this, "picture");
    // Besides saving a layout for the same picture, this lets code write it every frame. The box's
    // own widget is marked, not this one, since the box may lie deeper; the climb from there comes
    // past this widget.
    if (box->picture == picture) return;
    box->picture = picture;
    box->widget().changed();
}

const Picture& Widget::picture() const {
    static const Picture none;
    auto* box = find<PictureBox>(*this);
    if (!box) missing(*this, "picture");
    return box ? box->picture : none;
}

void Widget::tint(const Color& color) {
    // With a look, only a picture that is the widget's own content takes the tint; one further
    // down is left alone and the colour goes to the surface. Without a look, the first picture in
    // the subtree takes it.
    PictureBox* box = look ? as<PictureBox>(content()) : find<PictureBox>(*this);
    (box ? box->tint : tint_) = color;
}

void Widget::fill(float share) {
    share = std::clamp(share, 0.f, 1.f);
    Content* content = find<Bar, PictureBox>(object());
    if (auto* bar = as<Bar>(content))
        bar->share = share;
    else if (auto* box = as<PictureBox>(content))
        box->share = share;
    else
        missing(*this, "bar or picture to fill");
}

void Widget::value(float value) {
    Content* content = find<Slider, Scroll>(object());
    if (auto* slider = as<Slider>(content))
        slider->set(value);
    else if (auto* scroll = as<Scroll>(content))
        scroll->value(value);
    else
        missing(*this, "value");
}

float Widget::value() const {
    Content* content = find<Slider, Scroll>(object());
    if (auto* slider = as<Slider>(content)) return slider->value;
    if (auto* scroll = as<Scroll>(content)) return scroll->value();
    missing(*this, "value");
    return 0;
}

void Widget::check(bool on) {
    if (auto* toggle = find<Toggle>(*this))
        toggle->on = on;
    else
        missing(*this, "toggle");
}

bool Widget::checked() const {
    auto* toggle = find<Toggle>(*this);
    if (!toggle) missing(*this, "toggle");
    return toggle && toggle->on;
}

void Widget::points(std::span<const float> values, float top) {
    auto* chart = find<Chart>(*this);
    if (!chart) return missing(*this, "chart");
    // The values are copied, so the caller's may go away after the call.
    chart->points.assign(values.begin(), values.end());
    chart->top = top;
}

void Widget::tooltip(std::string_view text) {
    // An empty text clears an existing tooltip but leaves its component in place; where there was
    // none, none is added.
    if (Ref<Tooltip> tip = object().get<Tooltip>())
        tip->text = text;
    else if (!text.empty())
        object().add<Tooltip>().text = text;
}

const std::string& Widget::tooltip() const {
    static const std::string none;
    Ref<Tooltip> tip = object().get<Tooltip>();
    return tip ? tip->text : none;
}

// ---- Whether it shows and acts

void Widget::show(bool shown) {
    object().activate(shown);
}

bool Widget::shown() const {
    return object().activeSelf();
}

void Widget::interactable(bool on) {
    disabled = !on;
}

void Widget::chosen(bool on) {
    static const Look picked("chosen");
    // Needed in both directions: choosing twice would store the picked look as the plain one, and
    // unchoosing twice would read an empty optional.
    if (on == chosen()) return;
    if (on)
        plainLook_ = std::exchange(look, picked);
    else
        look = *std::exchange(plainLook_, std::nullopt);
}

void Widget::alpha(float share) {
    // Only crossing zero changes whether the widget is visible, and so the layout: 0 to 0.1 does,
    // 0.4 to 0.7 doesn't.
    bool appears = (share > 0) != (alpha_ > 0);
    alpha_ = share;
    if (appears) appearOrGo();
}

void Widget::scale(float factor) {
    bool appears = (factor > 0) != (scale_ > 0);
    scale_ = factor;
    if (appears) appearOrGo();
}

void Widget::play(std::string_view animation) {
    // A running animation keeps its start time when it is asked for again. One that doesn't loop
    // and has run its seconds starts afresh.
    if (playing() && motion_->name == animation) return;
    motion_ = motionNamed(animation);
    playingSince_ = world().seconds();
}

void Widget::stop() {
    motion_ = nullptr;
}

bool Widget::playing() const {
    return motion_ && (motion_->loop || world().seconds() - playingSince_ < motion_->seconds);
}

// ---- Clicks

void Widget::onClick(std::function<void()> action) {
    actions_.own.push_back(std::move(action));
}

bool Widget::clickable() const {
    return !calls.empty() || !actions_.own.empty() || (content() && content()->clickable());
}

bool Widget::press() {
    if (!ui().takesClick(*this)) return false;
    // The content goes first, so that the calls already see the new state, such as a toggle that
    // has just flipped.
    if (content()) content()->click();
    act();
    return true;
}

void Widget::act() {
    world().guarded(*this, "click", [this] {
        calls.run(object());
        for (size_t i = 0; i < actions_.own.size(); ++i) {
            // A copy, because an action that adds another can make the vector move its elements
            // while this one runs. The size is read anew each round, so what was added runs in the
            // same click.
            auto action = actions_.own[i]; // it may add others
            action();
        }
    });
}

bool Widget::hovered() const {
    // Climbs from the foremost widget that catches the pointer, so one that is covered by a widget
    // outside its subtree isn't hovered.
    for (const Widget* widget = ui().under(); widget; widget = of(widget->object().parent()))
        if (widget == this) return true;
    return false;
}

// ---- Parts and places

Widget& Widget::part(const Name& name) const {
    Ref<Object> part = object().below(name);
    if (!part) logProblem("widget \"" + object().name() + "\" has no part \"" + name.text() + "\"");
    return *part->get<Widget>();
}

bool Widget::has(const Name& name) const {
    return bool(object().below(name));
}

Widget* Widget::of(const Object* object) {
    return object ? object->get<Widget>().get() : nullptr;
}

Canvas* Widget::canvas() const {
    return object().above<Canvas>().get();
}

static void shift(Widget& widget, glm::vec2 by) {
    // Areas are stored in canvas units, not relative to the parent, so the whole subtree has to
    // move along.
    widget.placing.area = widget.placing.area.moved(by);
    for (Object* child : widget.object().children())
        if (Widget* part = Widget::of(child)) shift(*part, by);
}

void Widget::at(glm::vec2 position) {
    if (placedByCode_ && position == position_) return;
    glm::vec2 way = position - position_;
    position_ = position;
    // Labels that follow people in the world move every frame: that must not cost a layout.
    if (placedByCode_ && !placing.stale) return shift(*this, way);
    placedByCode_ = true;
    changed();
}

void Widget::size(glm::vec2 size) {
    if (size == glm::vec2(width, height)) return;
    width = size.x;
    height = size.y;
    changed();
}

Rect Widget::areaAt(glm::vec2 place, glm::vec2 size) const {
    // A size of (200, 40) with its anchor at (0.5, 0.5), placed at (300, 100), starts at (200,
    // 80). A negative anchor counts as 0.
    return {place - size * glm::max(glm::vec2(anchor.x, anchor.y), glm::vec2(0)), size};
}

const Rect& Widget::area() {
    if (Canvas* canvas = this->canvas()) canvas->layout();
    return placing.area;
}

// Once something isn't known, neither is anything above it: the climb ends there, and at whatever is hidden.
void Widget::changed() {
    for (Widget* widget = this; widget; widget = of(widget->object().parent())) {
        Placing& known = widget->placing;
        // Only a widget with all three marks ends the climb, since a layout may have worked out
        // one size and not yet the other.
        if (known.stale && !known.widthKnown && !known.heightKnown) return;
        known.stale = true;
        known.widthKnown = known.heightKnown = false;
        if (!widget->object().activeSelf()) return;
    }
}

void Widget::appearOrGo() {
    // The climb of changed() would end at this widget if it is hidden, so the parent is told
    // directly: it gains or loses a child in its layout either way.
    placing.stale = true;
    placing.widthKnown = placing.heightKnown = false;
    if (Widget* parent = of(object().parent())) parent->changed();
}

Widget& WidgetList::operator[](Position position) const {
    if (has(position.at)) return *at(position.at);
    logProblem(position.place, "no widget stands at position " + std::to_string(position.at));
    throw Gone();
}

bool WidgetList::has(size_t position) const {
    return position < size() && at(position);
}

void Content::made() {
    // Content can be added to an object without a Widget, which then gets one. If the widget had
    // other content, this takes its place.
    Ref<Widget> widget = object().get<Widget>();
    (widget ? *widget : object().add<Widget>()).content_.own = *this;
}

// What is listed here can be set by data. The state that code writes, such as alpha, scale or
// position, isn't among it.
static const auto widget =
    component<Widget>()
        .data<&Widget::flow, &Widget::padding, &Widget::gap, &Widget::columns, &Widget::wrap, &Widget::pack,
              &Widget::align, &Widget::width, &Widget::height, &Widget::minWidth, &Widget::minHeight,
              &Widget::maxWidth, &Widget::maxHeight, &Widget::grow, &Widget::anchor, &Widget::look,
              &Widget::catches, &Widget::disabled, &Widget::calls>();
static const auto tooltip = component<Tooltip>().data<&Tooltip::text>();
