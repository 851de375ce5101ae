/*
 * Edits, measures and draws one line of UTF-8 text. caret_ counts bytes but moves by whole
 * letters, and marked_ means that the entire text is chosen, so the next typing or deleting
 * replaces it. Because `text` can be changed from outside, the caret is cut to its length before
 * use. Letters still being composed are drawn at the caret but are not part of `text`.
 */
#include "engine/ui/textInput.hpp"
#include "engine/input/input.hpp"
#include "engine/scene/world.hpp"
#include "engine/ui/ui.hpp"
#include <algorithm>
#include <cmath>
#include <utility>

namespace {

bool beginsLetter(char byte) {
    return (byte & 0xc0) != 0x80; // the further bytes of a UTF-8 letter look like 10xxxxxx
}

// Goes back over the further bytes to the first byte of the letter before; from behind a letter of
// two bytes it moves by 2. At the start it stays at 0.
size_t before(const std::string& text, size_t at) {
    while (at > 0 && !beginsLetter(text[--at])) {
    }
    return at;
}

size_t after(const std::string& text, size_t at) {
    if (at < text.size()) ++at;
    while (at < text.size() && !beginsLetter(text[at]))
        ++at;
    return at;
}

} // namespace

void TextInput::write(std::string_view to) {
    if (text == to) return; // dialogs may write what is there in every frame
    marked_ = false;
    text = to;
    caret_ = text.size();
}

void TextInput::mark() {
    marked_ = !text.empty();
    caret_ = text.size();
}

void TextInput::type(std::string_view typed) {
    // Empties a marked text but keeps a copy, in case nothing typed is accepted.
    const std::string replaced = marked_ ? std::exchange(text, "") : "";
    caret_ = std::min(caret_, text.size());
    auto letters = std::count_if(text.begin(), text.end(), beginsLetter);
    for (size_t at = 0; at < typed.size();) {
        size_t end = at + 1;
        while (end < typed.size() && !beginsLetter(typed[end]))
            ++end;
        std::string_view letter = typed.substr(at, end - at);
        at = end;
        // A minus is taken only at the very start and only once.
        bool number = (letter[0] >= '0' && letter[0] <= '9') ||
                      (letter == "-" && caret_ == 0 && !text.starts_with('-'));
        // Refuses control characters. The cast matters where char is signed: bytes of letters
        // beyond ASCII would be negative there and be refused too.
        bool fits = whole ? number : uint8_t(letter[0]) >= ' ' && letter[0] != 127;
        // Skips just this letter, so "12a3" typed into a field for whole numbers gives "123".
        if (!fits || letters >= longest) continue;
        text.insert(caret_, letter);
        caret_ += letter.size();
        ++letters;
    }
    marked_ = false;
    if (text.empty()) write(replaced); // none of the letters was fit
}

void TextInput::key(SDL_Keycode key) {
    // Any key takes the mark away, and the two that delete then clear the whole text. The other
    // keys go on from the caret, which mark() put at the end.
    if (std::exchange(marked_, false) && (key == SDLK_DELETE || key == SDLK_BACKSPACE)) return write("");
    caret_ = std::min(caret_, text.size());
    // Both neighbours are found before anything is erased, so a deletion takes a whole letter and
    // not one byte of it.
    size_t left = before(text, caret_), right = after(text, caret_);
    if (key == SDLK_LEFT) caret_ = left;
    if (key == SDLK_RIGHT) caret_ = right;
    if (key == SDLK_HOME) caret_ = 0;
    if (key == SDLK_END) caret_ = text.size();
    if (key == SDLK_DELETE) text.erase(caret_, right - caret_);
    if (key == SDLK_BACKSPACE) {
        text.erase(left, caret_ - left);
        caret_ = left;
    }
}

Text TextInput::block(const std::string& shown) const {
    // The first letters of the theme are the fallback; Theme's constructor refuses a theme without
    // any.
    TextStyle style = (letters.style ? letters.style : &theme().letters.front())->text;
    return fonts().layout(shown, style);
}

// Measured on a fixed letter, so the field keeps its height whatever is written, also when it is
// empty.
float TextInput::height(float) const {
    return std::ceil(block("X")->size.y);
}

// A text that is wider than its field moves to the left as far as the caret needs.
float TextInput::shift(float room, float caret) const {
    // With room for 100 and the caret at 130 the line moves by 32, so the caret is drawn at 98 and
    // its width of 2 still fits.
    return std::max(0.f, caret + 2 - room);
}

void TextInput::draw(const Rect& area, const Rect& whole, const Brush& brush) const {
    const bool writing = ui().focused() == &widget();
    const std::string& composing = writing ? input().composing() : std::string();
    const size_t caret = std::min(caret_, text.size());
    std::string shown = text;
    // Only the copy gets the composed letters; the text itself changes in type().
    shown.insert(caret, composing);
    Painter& painter = brush.painter;
    if (const Look& look = widget().look; writing && look)
        painter.box(whole, {.fill = Color().faded(0),
                            .radius = look->surface.radius,
                            .border = theme().accent,
                            .borderWidth = 2});
    if (shown.empty() && !writing) return painter.text(block(prompt), area, brush.ink.faded(0.5f), {0, 0.5f});

    Text line = block(shown);
    // The composed letters lie between these two places. They are underlined, and the caret stands
    // behind them.
    const float from = line->caret(caret), to = line->caret(caret + composing.size());
    const float left = area.left() - (writing ? shift(area.size.x, to) : 0);
    painter.pushClip(area.inset(-2));
    painter.text(line, {{left, area.bottom()}, {line->size.x, area.size.y}}, brush.ink, {0, 0.5f});
    const float low = area.middle().y - line->size.y / 2, high = low + line->size.y;
    if (writing && marked_)
        painter.box({{left, low}, line->size}, {.fill = theme().accent.faded(0.25f), .radius = 4});
    if (to > from) painter.line({left + from, low}, {left + to, low}, 1.5f, brush.ink);
    // The caret shows for the first 0.55 of every second.
    bool blink = std::fmod(world().seconds(), 1.0) < 0.55;
    if (writing && blink) painter.line({left + to, low + 2}, {left + to, high - 2}, 2, theme().accent);
    painter.pop();
}

bool TextInput::grab(glm::vec2 point) {
    Text line = block(text);
    const Edges& edges = widget().padding;
    const float room = widget().placing.area.size.x - edges.across();
    const bool writing = ui().focused() == &widget();
    float x = point.x - widget().placing.area.left() - edges.left;
    // Adds the shift that draw() used, worked out from the old caret, so that the letter under the
    // pointer is found in a line that has moved.
    caret_ = line->byteAt(0, x + (writing ? shift(room, line->caret(std::min(caret_, text.size()))) : 0));
    return false;
}

void TextInput::click() {
    // The focus must be asked for before it is taken below. On a first click mark() moves the
    // caret to the end, whatever grab() chose; on a later one the caret stays where grab() put it.
    if (ui().focused() == &widget())
        marked_ = false;
    else
        mark();
    ui().focus(&widget());
}

static const auto textInput = component<TextInput>()
                                  .data<&TextInput::text, &TextInput::prompt, &TextInput::longest,
                                        &TextInput::whole, &TextInput::letters>();
