/*
 * Counts down the time of the front message; when it runs out that message goes, and the next gets
 * a full time of its own.
 */
#include "interface/messageQueue.hpp"

void MessageQueue::add(Message message, float seconds) {
    messages_.push_back(std::move(message));
    left_ = seconds;
}

bool MessageQueue::pass(float passed, float seconds) {
    if (messages_.empty()) return false;
    left_ -= passed;
    if (left_ > 0) return false;
    messages_.pop_front();
    // The last one has gone and nothing follows, so no new message is reported.
    if (messages_.empty()) return false;
    left_ = seconds;
    return true;
}
