/*
 * Fills names into texts and supplies the punctuation of the current language, which is looked up
 * on each call.
 */
#include "text/placeholders.hpp"
#include "company/mainScript.hpp"
#include "text/textScript.hpp"

std::string Filled(std::string text, std::string_view placeholder, std::string_view name) {
    if (name.empty()) return text;
    // Goes on behind the inserted name, so a name that contains the placeholder isn't filled
    // again.
    for (size_t at = 0; (at = text.find(placeholder, at)) != text.npos; at += name.size()) {
        // A name that ends in a full stop ends its sentence too.
        const bool doubled = name.ends_with('.') && text[at + placeholder.size()] == '.';
        // Takes the text's full stop along: "Sold to <firma>." with "Moon Inc." gives "Sold to
        // Moon Inc."
        text.replace(at, placeholder.size() + doubled, name);
    }
    return text;
}

static std::string_view Code() {
    return languages[size_t(Main<mainScript>()->sprache)].code;
}

// Their punctuation brings its own room.
static bool WritesWide() {
    return Code() == "JA" || Code() == "CN" || Code() == "CT";
}

std::string_view Colon() {
    // The no-break space keeps the French colon on the line of its label.
    return WritesWide() ? "：" : Code() == "FR" ? "\u00a0: " : ": ";
}

std::string_view SentenceGap() {
    return WritesWide() ? "" : " ";
}

std::string Labelled(std::string_view label, std::string_view what) {
    return std::string(label).append(Colon()).append(what);
}
