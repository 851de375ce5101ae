/*
 * Keeps two layouts of the text: one without a limit and one for the last width that was too
 * narrow. Measuring and drawing both go through `block`, so what is drawn matches what was
 * measured, and the same width again costs no new layout.
 */
#include "engine/ui/label.hpp"
#include <cmath>
#include <limits>

void Label::write(std::string_view to) {
    if (text == to) return;
    text = to;
    whole_ = broken_ = nullptr;
    widget().changed();
}

const LetterStyle& Label::style() const {
    return letters.style ? *letters.style : theme().letters.front();
}

// The result refers to the cache, which `write` clears and a call with another narrow width
// replaces.
const Text& Label::block(float width) const {
    TextStyle text = style().text;
    text.oneLine = oneLine;
    if (!whole_) whole_ = fonts().layout(this->text, text);
    if (width >= whole_->size.x) return whole_;
    if (!broken_ || brokenAt_ != width) broken_ = squeezed(text, width);
    brokenAt_ = width;
    return broken_;
}

// Some languages need more room than the one that a panel was made for. Slightly smaller letters are better
// than a caption without its end, or a word in two pieces.
Text Label::squeezed(const TextStyle& style, float width) const {
    const Text plain = fonts().layout(text, style, std::max(width, 1.f));
    if (!plain->cramped) return plain;
    // Letters of size 20 are tried at 18.4, 17 and 15.6. Size times spacing stays the same. If
    // none fits, the full size is used.
    for (const float share : {0.92f, 0.85f, 0.78f}) {
        TextStyle smaller = style;
        smaller.size *= share;
        smaller.spacing /= share;
        if (Text fitting = fonts().layout(text, smaller, std::max(width, 1.f)); !fitting->cramped)
            return fitting;
    }
    return plain;
}

Want Label::width() const {
    // Rounded up, so that a label given just its wish still holds the unbroken text.
    float wish = std::ceil(block(std::numeric_limits<float>::max())->size.x);
    return {wish, std::min(wish, 3 * style().text.size)};
}

float Label::height(float width) const {
    return block(width)->size.y;
}

void Label::draw(const Rect& area, const Rect&, const Brush& brush) const {
    if (text.empty()) return;
    float x = side == Align::Start ? 0.f : side == Align::Middle ? 0.5f : 1.f;
    Color ink = color.value_or(style().color.value_or(brush.ink));
    brush.painter.text(block(area.size.x), area, ink, {x, 0.5f});
}

static const auto label =
    component<Label>().data<&Label::text, &Label::letters, &Label::color, &Label::side, &Label::oneLine>();
