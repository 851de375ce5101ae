#pragma once
#include <functional>
#include <source_location>
#include <string_view>

// Lines for developers; they go to standard error and never reach the player.
void logLine(std::string_view text);

// Tools that load a hundred companies want to hear only of problems.
void hushLog();

// Something went wrong that the game survives. A test that doesn't expect it fails.
void logProblem(std::string_view text);
// The same with the line of code that is to blame.
void logProblem(const std::source_location& place, std::string_view text);

// Tests listen here instead of reading standard error; an empty function restores it.
void listenToProblems(std::function<void(std::string_view)> listener);
