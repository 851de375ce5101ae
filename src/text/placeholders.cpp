#include "text/placeholders.hpp"

std::string Filled(std::string text, std::string_view placeholder, std::string_view name) {
    if (name.empty()) return text;
    for (size_t at = 0; (at = text.find(placeholder, at)) != text.npos; at += name.size()) {
        // A name that ends in a full stop ends its sentence too.
        const bool doubled = name.ends_with('.') && text[at + placeholder.size()] == '.';
        text.replace(at, placeholder.size() + doubled, name);
    }
    return text;
}
