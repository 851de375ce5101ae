/*
 * Turns an applicant into an employee in the player's hand, and leads back to the right menu when
 * the hand is empty.
 */
#include "staff/neuesPersonalScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/staff.hpp"
#include "staff/freePersonalScript.hpp"
#include "staff/looks.hpp"

static const auto known = component<neuesPersonalScript>().data<&neuesPersonalScript::employeeTemplates>();

void neuesPersonalScript::Einstellen(freePersonalScript& applicant) {
    characterScript& employee = MakeEmployee(applicant.slot);
    // Only the Person part is copied, and before the applicant is destroyed.
    static_cast<Person&>(employee) = applicant;
    employee.PickUp();
    backToPersonalEinstellen = true;
    applicant.object().destroy();
}

void neuesPersonalScript::EndCarrying() {
    // Cleared at once, or the next ordinary carrying would also end at the applicants.
    const bool hired = std::exchange(backToPersonalEinstellen, false);
    Main<mainScript>()->menuState = hired ? MenuState::applicants : MenuState::none;
}
