/*
 * Reads flags, texts and vectors; a flag or text is overwritten even if the kind is wrong.
 */
#include "engine/data/readValue.hpp"

bool readValue(const Value& value, bool& to) {
    to = value.number != 0;
    return value.kind == Value::Bool;
}

bool readValue(const Value& value, std::string& to) {
    to = value.text;
    return value.kind == Value::Text;
}

bool readValue(const Value& value, glm::vec3& to) {
    std::vector<float> parts;
    // A gap in the list counts as 0.
    if (!readValue(value, parts) || parts.size() != 3) return false;
    to = {parts[0], parts[1], parts[2]};
    return true;
}
