#pragma once
#include <experimental/source_location>
#include <functional>
#include <string_view>

// A line of code. The standard's own source_location is unknown to clang before 16.
using Caller = std::experimental::source_location;

// Lines for developers; they go to standard error and never reach the player.
void logLine(std::string_view text);

// Tools that load a hundred companies want to hear only of problems.
void hushLog();

// Something went wrong that the game survives. A test that doesn't expect it fails.
void logProblem(std::string_view text);
// The same with the line of code that is to blame.
void logProblem(const Caller& place, std::string_view text);

// Tests listen here instead of reading standard error; an empty function restores it.
void listenToProblems(std::function<void(std::string_view)> listener);
