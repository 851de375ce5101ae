/*
 * Turns what data says about a widget's use into a list of method calls, and runs that list.
 * readValue looks up the type, the method and the kind of argument while the data is read, so run
 * can use the pointers without checking them again. Running has two passes: the first finds a
 * component for each call, the second makes the calls.
 */
#include "engine/data/calls.hpp"
#include "engine/scene/world.hpp"

namespace {

Component& holder(Object& from, const Type& type) {
    for (Object* object = &from; object; object = object->parent())
        if (Component* found = object->find(type)) return *found;
    Ref<Object> main = world().find("Main");
    if (Component* found = main ? main->find(type) : nullptr) return *found;
    throw std::runtime_error("no " + std::string(type.name) + " above \"" + from.name() +
                             "\" or on \"Main\"");
}

// "component.Method", then what it takes.
bool readCall(const Value* items, size_t count, Call& to) {
    // The first dot parts the names: "shop.Sell" gives the type "shop" and the method "Sell".
    size_t dot = items->text.find('.');
    if (items->kind != Value::Text || dot == std::string::npos || count > 2) return false;
    std::string_view name = items->text;
    to.type = Type::find(name.substr(0, dot));
    to.method = to.type ? to.type->method(name.substr(dot + 1)) : nullptr;
    if (!to.method) return false;
    if (count == 1) return to.method->takes == Argument::Nothing;
    const Value& argument = items[1];
    to.argument = {argument.kind == Value::Number ? Argument::Number : Argument::Text, argument.number,
                   argument.text};
    // The label above is Text for whatever isn't a number, so the value's own kind counts too:
    // true or a table must not pass as a text.
    return (argument.kind == Value::Number || argument.kind == Value::Text) &&
           to.method->takes == to.argument.kind;
}

} // namespace

void Calls::run(Object& from) const {
    // holder may throw, so no call is made until all components are found.
    std::vector<Ref<Component>> holders;
    for (const Call& call : list_)
        holders.push_back(holder(from, *call.type));
    const std::vector<Call> calls = list_; // a call may change this very list
    for (size_t i = 0; i < calls.size(); ++i)
        calls[i].method->call(*holders[i], calls[i].argument);
}

// After false, the list may end with a call whose pointers are null, and must not be run.
bool readValue(const Value& value, Calls& to) {
    to.list_.clear();
    if (value.kind == Value::Text) return readCall(&value, 1, to.list_.emplace_back());
    if (value.kind != Value::Table || !value.keys.empty()) return false;
    if (value.items.empty()) return true;
    if (value.items[0].kind == Value::Text)
        return readCall(value.items.data(), value.items.size(), to.list_.emplace_back());
    for (const Value& item : value.items)
        if (item.items.empty() || !readCall(item.items.data(), item.items.size(), to.list_.emplace_back()))
            return false;
    return true;
}

const char* valueName(const Calls&) {
    return "\"component.Method\" that exists, with what it takes";
}
