#include "engine/scene/ref.hpp"
#include <deque>

Lived::Mark* Lived::freeMarks = nullptr;

// Marks are recycled and never freed, so that a Ref may look at its mark at any time.
Lived::Lived() {
    static auto& all = *new std::deque<Mark>;
    if (!freeMarks) freeMarks = &all.emplace_back();
    mark_ = freeMarks;
    freeMarks = mark_->nextFree;
}

Lived::~Lived() {
    if (!gone_) vanish();
    mark_->nextFree = freeMarks;
    freeMarks = mark_;
}

void Lived::vanish() {
    if (gone_) return;
    gone_ = true;
    ++mark_->age;
}
