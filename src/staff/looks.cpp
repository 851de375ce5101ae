/*
 * Answers questions about a look from its template without making an employee, and makes one when
 * asked. LookOf serves them all, so the rule for unknown slots stands in one place.
 */
#include "staff/looks.hpp"
#include "staff/neuesPersonalScript.hpp"

namespace {
const Template& LookOf(int slot) {
    // A negative slot becomes a huge size_t and so also falls back to 0.
    return Main<neuesPersonalScript>()->employeeTemplates.at(size_t(slot) < size_t(LookCount()) ? size_t(slot)
                                                                                                : 0);
}
} // namespace

int LookCount() {
    return int(Main<neuesPersonalScript>()->employeeTemplates.size());
}

bool IsWoman(int slot) {
    return LookOf(slot).peek<characterScript>()->female;
}

Picture PhotoOf(int slot) {
    return LookOf(slot).peek<characterScript>()->fotoSprite;
}

characterScript& MakeEmployee(int slot, const glm::vec3& place) {
    return *LookOf(slot).make(place).get<characterScript>();
}
