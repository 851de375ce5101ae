#include "engine/log.hpp"
#include <cstdio>

namespace {
std::function<void(std::string_view)> listener;
}

void logLine(std::string_view text) {
    std::fprintf(stderr, "%.*s\n", int(text.size()), text.data());
}

void logProblem(std::string_view text) {
    if (listener) return listener(text);
    std::fprintf(stderr, "problem: %.*s\n", int(text.size()), text.data());
}

void listenToProblems(std::function<void(std::string_view)> to) {
    listener = std::move(to);
}
