#pragma once
#include "engine/scene/type.hpp"

// What a widget does when it is used: calls of component methods, in order. Data writes one as "shop.Open" or
// { "shop.Sell", 3 }, and several as a list of such: { { "shop.Init" }, { "menu.Show", 16 } }.
struct Call {
    const Type* type = nullptr;
    const Method* method = nullptr;
    Argument argument;
};

class Calls {
public:
    // Each component is looked for on the object itself, then above it, then on "Main"; all of them before
    // the first call, which may destroy what it came from. Throws if a component is missing.
    void run(Object& from) const;
    bool empty() const { return list_.empty(); }
    const std::vector<Call>& list() const { return list_; }

private:
    friend bool readValue(const Value& value, Calls& to);
    std::vector<Call> list_;
};

bool readValue(const Value& value, Calls& to);
const char* valueName(const Calls&);
