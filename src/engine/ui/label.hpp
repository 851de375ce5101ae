#pragma once
#include "engine/ui/content.hpp"
#include <optional>

// A text. It breaks where the room ends, and line feeds are kept; nothing in it is markup.
class Label : public Content {
public:
    std::string text;
    Letters letters;            // without a name: the ordinary ones
    std::optional<Color> color; // otherwise that of the letters or of the surface below
    Align side = Align::Start;  // where its lines lie: Start, Middle or End
    bool oneLine = false;       // ends in "…" rather than breaking

    void write(std::string_view text);

    // Whether it loses its end, or a word is broken, in so much room.
    bool cramped(float width) const { return block(width)->cramped; }

    Want width() const override;
    float height(float width) const override;
    void draw(const Rect& area, const Rect& whole, const Brush& brush) const override;

private:
    const LetterStyle& style() const;
    const Text& block(float width) const;
    Text squeezed(const TextStyle& style, float width) const;

    mutable Text whole_, broken_; // without a limit, and broken at a width
    mutable float brokenAt_ = 0;
};
