#include "text/placeholders.hpp"
#include "company/mainScript.hpp"
#include "text/textScript.hpp"

std::string Filled(std::string text, std::string_view placeholder, std::string_view name) {
    if (name.empty()) return text;
    for (size_t at = 0; (at = text.find(placeholder, at)) != text.npos; at += name.size()) {
        // A name that ends in a full stop ends its sentence too.
        const bool doubled = name.ends_with('.') && text[at + placeholder.size()] == '.';
        text.replace(at, placeholder.size() + doubled, name);
    }
    return text;
}

std::string_view Colon() {
    const std::string_view code = languages[size_t(Main<mainScript>()->sprache)].code;
    if (code == "FR") return "\u00a0: ";
    return code == "JA" || code == "CN" || code == "CT" ? "：" : ": ";
}

std::string Labelled(std::string_view label, std::string_view what) {
    return std::string(label).append(Colon()).append(what);
}
