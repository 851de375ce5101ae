#pragma once
#include "company/states.hpp"

// Staff.
STATE(staffMenu, 38)
STATE(applicants, 30)
STATE(applicant, 146)
STATE(staffList, 39)
STATE(staffInRoom, 76)
STATE(employee, 40)
STATE(employeeInRoom, 77)
STATE(sendingToRoom, 182)
STATE(fireEmployee, 326)
STATE(staffGroups, 332)
