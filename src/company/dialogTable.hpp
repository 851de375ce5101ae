#pragma once
#include "company/states.hpp"
#include "engine/log.hpp"
#include "engine/scene/type.hpp"

// What a button says to its dialog: "JA", "CANCEL". Empty in every frame in which the dialog only shows what
// is. A word that its method compares with nothing like it is a mistake, and is logged.
class Word {
public:
    Word(std::string_view text, bool* known = nullptr) : text_(text), known_(known) {}
    Word(const char* text) : text_(text) {}

    bool operator==(std::string_view other) const {
        if (text_ == other && known_) *known_ = true;
        return text_ == other;
    }
    bool operator==(const char* other) const { return *this == std::string_view(other); }
    bool empty() const { return text_.empty(); }
    // For words that count, such as "SLOT3": the number behind the prefix, or -1.
    int numberAfter(std::string_view prefix) const;

private:
    std::string_view text_;
    bool* known_ = nullptr;
};

// A state of a dialog, and the one to which its way back leads.
struct Way {
    Way(int state, int back = MenuState::none) : state(state), back(back) {}
    int state, back;
};

// The code behind a dialog.
struct DialogMethod {
    const Type* owner; // a component of "Main"
    std::string_view name;
    void (*answer)(Component&, Word);
    void (*fill)(Component&); // may be none
    std::vector<Way> ways;    // one for each place from which it is opened
    Caller place;
    bool question = false; // leaves by itself once it is answered
};

void DeclareDialog(DialogMethod dialog);
const DialogMethod* DialogOf(int state); // none if nobody declared it

void GoBack(Component& owner, Word word);

// A component that owns dialogs. It declares each with its method, its fill if it has one, and its states:
//
//     static const auto known = family<bankScript>()
//         .dialog<&bankScript::GUI_Bank>({{bank}, {bankFromWizard, wizardFeatures}})
//         .data<&bankScript::limit>();
template <class T> struct family : component<T> {
    template <auto Method, auto Fill = nullptr>
    family&& dialog(std::vector<Way> ways, Caller place = Caller::current(), bool question = false) && {
        void (*fill)(Component&) = nullptr;
        if constexpr (!std::is_null_pointer_v<decltype(Fill)>)
            fill = [](Component& owner) { (static_cast<T&>(owner).*Fill)(); };
        DeclareDialog({&typeOf<T>(), detail::memberName<Method>(),
                       [](Component& owner, Word word) { (static_cast<T&>(owner).*Method)(word); }, fill,
                       std::move(ways), place, question});
        return std::move(*this);
    }

    // A dialog that "JA" and "NEIN" leave. Its method does what a "JA" asks for, and may lead elsewhere.
    template <auto Method, auto Fill = nullptr>
    family&& question(std::vector<Way> ways, Caller place = Caller::current()) && {
        return std::move(*this).template dialog<Method, Fill>(std::move(ways), place, true);
    }

    // A dialog whose only word is "CANCEL": all else is done by its fill, and by the rows that it makes.
    template <auto Fill> family&& list(std::vector<Way> ways, Caller place = Caller::current()) && {
        DeclareDialog({&typeOf<T>(), detail::memberName<Fill>(), GoBack,
                       [](Component& owner) { (static_cast<T&>(owner).*Fill)(); }, std::move(ways), place});
        return std::move(*this);
    }

    // One that needs no code at all: its buttons lead to other dialogs.
    family&& menu(std::vector<Way> ways, Caller place = Caller::current()) && {
        DeclareDialog({&typeOf<T>(), "a menu", GoBack, nullptr, std::move(ways), place});
        return std::move(*this);
    }
};

// Opens a dialog in the state that leads back to the open one, if it has such, and else in this one.
void OpenDialog(int state);
// Where "cancel" leads from a state.
int WayBack(int state);

// If another state has been set since the last call, its dialog is filled and shows what is.
void SettleDialog();
// Runs the fill of the open dialog once more.
void RefillDialog();
// Hands the open dialog a button's word. Without one it shows what is, as it does in every frame.
void CallDialog(std::string_view word = {});
