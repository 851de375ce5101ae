#include "engine/scene/type.hpp"
#include <unordered_map>

namespace {
std::vector<const Type*>& published() {
    static auto& types = *new std::vector<const Type*>;
    return types;
}

template <class Entry> const Entry* named(const std::vector<Entry>& entries, std::string_view name) {
    for (const auto& entry : entries)
        if (entry.name == name) return &entry;
    return nullptr;
}
} // namespace

const Field* Type::field(std::string_view name) const {
    return named(fields, name);
}

const Method* Type::method(std::string_view name) const {
    return named(methods, name);
}

const Type* Type::find(std::string_view name) {
    static std::unordered_map<std::string_view, const Type*> known;
    if (known.size() != published().size())
        for (const Type* type : published())
            known[type->name] = type;
    auto found = known.find(name);
    return found == known.end() ? nullptr : found->second;
}

const std::vector<const Type*>& Type::all() {
    return published();
}

void detail::publish(Type& type) {
    published().push_back(&type);
}
