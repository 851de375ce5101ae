#pragma once
#include <span>
#include <string>

// The date of a past month's last week, or today's.
std::string EndOfMonth(int monthsAgo);

// Fills the `monthchart` of the open dialog: a value for each month, oldest first. The last is that of the
// running month, or else of the one before it.
void ShowMonths(std::span<const int> values, bool withRunningMonth);
