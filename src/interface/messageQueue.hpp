#pragma once
#include "engine/draw/picture.hpp"
#include <deque>
#include <string>

// Messages to the player that come up one after the other. The clock of the one on show starts anew with each
// that joins, so that a flurry of news doesn't rush by.
class MessageQueue {
public:
    struct Message {
        std::string title, text;
        Picture picture;
    };

    void add(Message message, float seconds);
    // The one on show, or none.
    const Message* first() const { return left_ > 0 && !messages_.empty() ? &messages_.front() : nullptr; }
    // Lets time pass. True when the next message has come up, to stay for so many seconds.
    bool pass(float passed, float seconds);

private:
    std::deque<Message> messages_;
    float left_ = 0; // seconds, of the first
};
