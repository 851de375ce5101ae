#include "robot/inspect.hpp"
#include "company/dialogTable.hpp"
#include "engine/log.hpp"
#include "engine/ui/label.hpp"
#include "engine/ui/pictureBox.hpp"
#include "hud/roomButton.hpp"
#include "interface/listScript.hpp"
#include "interface/menuScript.hpp"
#include "interface/setTextScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"

namespace {

constexpr float slack = 1.5f;       // canvas units that nobody sees
constexpr float widestOverhang = 4; // the gap between two cells
constexpr size_t longestSign = 2;   // bytes, as of "×"

void Report(const std::string& what) {
    const int state = Main<mainScript>()->menuState;
    const std::string text = std::string(MenuState::NameOf(state)) + ": " + what;
    if (const DialogMethod* dialog = DialogOf(state))
        logProblem(dialog->place, text);
    else
        logProblem(text);
}

bool IsFigure(std::string_view text) {
    const size_t first = text.find_first_not_of("$-+Y");
    return first != text.npos && std::isdigit(uint8_t(text[first])) &&
           std::ranges::count_if(text, [](uint8_t c) { return std::islower(c); }) < 3;
}

// Names that the player chooses between, such as a topic. They are longer in some languages.
bool IsChoice(std::string_view text) {
    const textScript& texts = *Main<textScript>();
    return std::ranges::any_of(
        std::initializer_list<const TextTable*>{
            &texts.themen, &texts.genres, &texts.features, &texts.rooms, &texts.objects, &texts.kopierschutz,
            &texts.auftragsarbeit, &texts.resKonsole, &texts.training, &texts.immobilie, &texts.fText},
        [text](const TextTable* names) { return names->find(text) >= 0; });
}

bool IsCut(const Label& label, const Widget& widget) {
    const glm::vec2 room =
        widget.placing.area.size - glm::vec2(widget.padding.across(), widget.padding.upright());
    if (label.text.empty()) return false;
    if (!label.oneLine && label.height(room.x) > room.y + slack) return true;
    const bool mustFit = label.object().get<setTextScript>() || IsFigure(label.text) || IsChoice(label.text);
    return mustFit && label.cramped(room.x + slack);
}

// Whether anything in it can be read: a word or a figure, or a tooltip.
bool Explains(const Widget& widget) {
    const Object& object = widget.object();
    if (!widget.tooltip().empty()) return true;
    if (const Ref<Label> label = object.get<Label>())
        if (std::ranges::any_of(label->text, [](uint8_t c) { return std::isalnum(c); }) ||
            label->text.size() > longestSign)
            return true;
    return std::ranges::any_of(object.children(), [](const Object* child) {
        return Widget::of(child) && child->active() && Explains(*Widget::of(child));
    });
}

// Sliders, switches and text inputs have their captions beside them, and a picture that is offered in a list,
// such as a logo, stands for itself.
bool IsBareSign(const Widget& widget) {
    if (!widget.clickable() || (widget.content() && widget.content()->clickable())) return false;
    const Ref<roomButton> over = widget.object().above<roomButton>();
    if (over && over->rS_->showOptions) return false; // the open list beside it names the room
    const Widget& around = *Widget::of(widget.object().parent());
    return !(Scroll::of(around) && around.columns > 1) && !Explains(widget);
}

bool Overflows(const Widget& widget) {
    const Widget* around = Widget::of(widget.object().parent());
    return !widget.placedByCode() &&
           widget.placing.area.right() > around->placing.area.right() + widestOverhang;
}

void Examine(const Widget& widget, const Rect* panel, bool scrolled) {
    if (!widget.visible()) return;
    const Object& object = widget.object();
    const Rect& area = widget.placing.area;
    Ref<Label> label = object.get<Label>();
    if (label && IsCut(*label, widget)) Report("\"" + label->text + "\" is cut off");
    if (Ref<PictureBox> box = object.get<PictureBox>(); box && box->picture && !box->picture.exists())
        Report("there is no picture " + box->picture.path());
    if (IsBareSign(widget)) Report("the button " + object.name() + " shows only a sign and has no tooltip");

    if (scrolled && Overflows(widget))
        Report("what stands in a list's " + object.name() + " runs into its neighbour");

    if (const Ref<menuScript> dialog = object.get<menuScript>()) {
        if (dialog->whole && heightOf(*Widget::of(&object), area.size.x).wish > area.size.y + slack)
            Report("the panel has to scroll");
        if (glm::distance(area.common(widget.canvas()->area()).size, area.size) > slack)
            Report("the panel leaves the screen");
        panel = &area;
    } else if (panel && widget.content() && !widget.placedByCode()) {
        const bool sideways = area.left() < panel->left() - slack || area.right() > panel->right() + slack;
        const bool upright = area.bottom() < panel->bottom() - slack || area.top() > panel->top() + slack;
        if (sideways || (upright && !scrolled))
            Report("\"" + (label ? label->text : object.name()) + "\" leaves its panel");
    }
    const auto& children = object.children();
    for (size_t i = widget.placing.first; i < std::min(widget.placing.end, children.size()); ++i)
        if (const Widget* child = Widget::of(children[i]))
            Examine(*child, panel, scrolled || Scroll::of(widget));
}

} // namespace

void Inspect(RobotPlayer& player) {
    player.ui.layout();
    for (const Ref<Canvas>& canvas : player.ui.canvases())
        if (canvas) Examine(*canvas->object().get<Widget>(), nullptr, false);
}

std::vector<Ref<Widget>> Buttons(const Object& root, size_t rows) {
    std::vector<Ref<Widget>> all;
    Widget* widget = Widget::of(&root);
    if (!root.active()) return all;
    if (widget && widget->clickable() && ui().takesClick(*widget)) all.emplace_back(widget);
    const Ref<listScript> list = root.above<listScript>();
    const size_t most = list && list->rows == widget ? rows : SIZE_MAX;
    for (size_t i = 0; i < std::min(most, root.children().size()); ++i)
        std::ranges::copy(Buttons(*root.children()[i], rows), std::back_inserter(all));
    return all;
}

bool Leave(RobotPlayer& player) {
    constexpr size_t tries = 200, escapes = 20;
    Random chance{7};
    for (size_t i = 0; i < tries && player.mS->menuState != MenuState::none; ++i) {
        const int state = player.mS->menuState;
        if (i < escapes || chance.whole(0, 2) == 0) player.closeDialog();
        player.wait(0.1f);
        if (player.mS->menuState != state) continue;
        // Some dialogs want a decision, and whatever is carried wants a place.
        const menuScript* panel = PanelOf(player.mS->menuState);
        const auto buttons = panel ? Buttons(panel->object()) : std::vector<Ref<Widget>>();
        const bool carrying =
            player.mS->menuState != MenuState::none && MenuState::ShowsBuilding(player.mS->menuState);
        if (carrying && (buttons.empty() || i % 2 == 0))
            player.click(world().find("SPAWNPOINT")->worldPosition());
        else if (!buttons.empty())
            buttons[size_t(chance.whole(0, int(buttons.size())))]->press();
        player.wait(0.1f);
        player.untilLoaded();
        if (!player.mS->InBuilding()) return true;
    }
    if (player.mS->menuState != MenuState::none) Report("there is no way out");
    return player.mS->menuState == MenuState::none;
}
