#include "company/dialogTable.hpp"
#include "company/mainScript.hpp"
#include "engine/log.hpp"
#include <algorithm>
#include <charconv>

namespace {

constexpr int longestChain = 8; // of dialogs that answer themselves within one frame

std::map<int, DialogMethod>& Declared() {
    static std::map<int, DialogMethod> byState;
    return byState;
}

Component* OwnerOf(const DialogMethod* dialog) {
    if (!dialog) return nullptr;
    Component* owner = Main<mainScript>()->object().find(*dialog->owner);
    if (!owner)
        logProblem(dialog->place, "no panel file puts " + std::string(dialog->owner->name) + " on \"Main\"");
    return owner;
}

void Answer(Word word) {
    Main<mainScript> mS_;
    const int state = mS_->menuState;
    const DialogMethod* dialog = DialogOf(state);
    Component* owner = OwnerOf(dialog);
    if (!owner) return;
    dialog->answer(*owner, word);
    const bool answered = dialog->question && (word == "JA" || word == "NEIN");
    if (answered && mS_->menuState == state) mS_->menuState = WayBack(state);
}

} // namespace

int Word::numberAfter(std::string_view prefix) const {
    int number = -1;
    const char* end = text_.data() + text_.size();
    if (!text_.starts_with(prefix) || std::from_chars(text_.data() + prefix.size(), end, number).ptr != end)
        return -1;
    if (known_ && number >= 0) *known_ = true;
    return number;
}

void DeclareDialog(DialogMethod dialog) {
    for (const Way& way : dialog.ways)
        if (!Declared().emplace(way.state, dialog).second)
            throw std::logic_error("two dialogs declare the state " +
                                   std::string(MenuState::NameOf(way.state)));
}

const DialogMethod* DialogOf(int state) {
    const auto found = Declared().find(state);
    return found == Declared().end() ? nullptr : &found->second;
}

void GoBack(Component&, Word word) {
    Main<mainScript> mS_;
    if (word == "CANCEL") mS_->menuState = WayBack(mS_->menuState);
}

void OpenDialog(int state) {
    Main<mainScript> mS_;
    if (const DialogMethod* dialog = DialogOf(state); dialog && mS_->menuState != MenuState::none) {
        const auto fitting = std::ranges::find(dialog->ways, mS_->menuState, &Way::back);
        if (fitting != dialog->ways.end() && WayBack(state) != mS_->menuState) state = fitting->state;
    }
    mS_->menuState = state;
}

int WayBack(int state) {
    const DialogMethod* dialog = DialogOf(state);
    if (!dialog) return MenuState::none;
    const int back = std::ranges::find(dialog->ways, state, &Way::state)->back;
    return back == MenuState::comesFrom ? Main<mainScript>()->openedFrom[state] : back;
}

void SettleDialog() {
    Main<mainScript> mS_;
    for (int i = 0; i < longestChain && mS_->filledState != mS_->menuState; ++i) {
        // Nobody is left before a dialog that this scene can't show, and that can't be closed.
        if (mS_->InBuilding() && MenuState::IsDialog(mS_->menuState) && !mS_->panels.contains(mS_->menuState))
            mS_->menuState = MenuState::none;
        const int state = mS_->menuState;
        mS_->menuStateOld = std::exchange(mS_->filledState, state);
        mS_->returned = WayBack(mS_->menuStateOld) == state;
        if (!mS_->returned) mS_->openedFrom[state] = mS_->menuStateOld;
        RefillDialog();
        if (mS_->menuState == state) Answer("");
    }
}

void RefillDialog() {
    const DialogMethod* dialog = DialogOf(Main<mainScript>()->menuState);
    if (!dialog || !dialog->fill) return;
    if (Component* owner = OwnerOf(dialog)) dialog->fill(*owner);
}

void CallDialog(std::string_view word) {
    SettleDialog();
    const DialogMethod* dialog = DialogOf(Main<mainScript>()->menuState);
    bool known = word.empty();
    Answer({word, &known});
    if (dialog && !known)
        logProblem(dialog->place, std::string(dialog->name) + " doesn't know the word " + std::string(word));
    SettleDialog();
}
