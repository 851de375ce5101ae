#pragma once
#include "engine/ui/content.hpp"
#include <algorithm>
#include <optional>

// Makes a column or grid scroll when it is higher than its place. Rows out of view rest: they are not laid
// out, drawn or stepped. It keeps its place when its rows are replaced.
class Scroll : public Content {
public:
    static Scroll* of(const Widget& widget); // none if it doesn't scroll
    static constexpr float barRoom = 18;     // beside the rows, where there are too many

    float usualHeight = 0;     // that its rows may take on an ordinary screen; 0: as they need
    bool keepsBarRoom = false; // also without a bar, so that rows stay below their headings
    bool barLocked = false;    // the bar only shows where the view is
    // A long list makes only the rows near the view, and says how high the others are together.
    float unmadeAbove = 0, unmadeBelow = 0;

    float offset() const { return offset_; }                      // of the upper edge, in canvas units
    float view() const { return view_; }                          // the height of what shows
    float most() const { return std::max(0.f, inside_ - view_); } // the offset at the bottom
    bool scrolls() const { return most() > 0.5f; }
    void to(float offset); // at once
    void glide(float by);  // there within a few frames
    // Goes on gliding; false when it has arrived.
    bool moveOn(float seconds);

    // 1 is the top, 0 the bottom. It stays there until somebody scrolls, also when rows come or change.
    float value() const { return scrolls() ? 1 - offset_ / most() : 1; }
    void value(float to);

    // The height that it would like to have for rows of this height. It doesn't shrink while it is open, or
    // what stands around it would jump away from under the pointer.
    float wish(float rows);
    void switchedOff() override { wished_ = 0; }
    // The layout tells how high the rows are together, and how much of that shows.
    void fit(float inside, float view);

    void draw(const Rect&, const Rect&, const Brush&) const override {}
    void drawBar(const Rect& whole, const Brush& brush) const; // over the rows
    // Rows fade out where more of them follow.
    float fadeAbove() const { return std::min(offset_, longestFade); }
    float fadeBelow() const { return std::min(most() - offset_, longestFade); }
    bool grab(glm::vec2 point) override; // the bar
    void drag(glm::vec2 point) override;

private:
    static constexpr float longestFade = 20;
    Rect bar(const Rect& whole) const;

    float offset_ = 0, goal_ = 0;
    float inside_ = 0, view_ = 0;
    float wished_ = 0;            // the most since it was opened
    float grabbedAt_ = 0;         // where on the bar
    std::optional<float> wanted_; // holds its value until somebody scrolls, whatever height the rows have
};
