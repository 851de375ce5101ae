/*
 * Writes lines to standard error and lets a listener take over the problems. Hushing stops only
 * plain lines. A problem with a place gets file and line put in front, then goes through the
 * simpler overload.
 */
#include "engine/log.hpp"
#include <cstdio>
#include <string>

namespace {
std::function<void(std::string_view)> listener;
bool hushed = false;
} // namespace

void hushLog() {
    hushed = true;
}

void logLine(std::string_view text) {
    if (!hushed) std::fprintf(stderr, "%.*s\n", int(text.size()), text.data());
}

void logProblem(std::string_view text) {
    if (listener) return listener(text);
    std::fprintf(stderr, "problem: %.*s\n", int(text.size()), text.data());
}

void logProblem(const Caller& place, std::string_view text) {
    std::string file = place.file_name();
    // Cuts at the last "src/"; a path without one stays whole.
    if (const size_t root = file.rfind("src/"); root != file.npos) file.erase(0, root);
    logProblem(file + ":" + std::to_string(place.line()) + ": " + std::string(text));
}

void listenToProblems(std::function<void(std::string_view)> to) {
    listener = std::move(to);
}
