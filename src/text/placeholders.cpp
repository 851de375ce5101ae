#include "text/placeholders.hpp"

std::string Filled(std::string text, std::string_view placeholder, std::string_view name) {
    if (name.empty()) return text;
    for (size_t at = 0; (at = text.find(placeholder, at)) != text.npos; at += name.size())
        text.replace(at, placeholder.size(), name);
    return text;
}
