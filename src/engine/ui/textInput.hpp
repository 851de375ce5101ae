#pragma once
#include "engine/ui/content.hpp"
#include <SDL_keycode.h>

// One line of text that the player writes, in any language. The first click marks what is there, so that
// typing replaces it; a second one puts the caret among its letters.
class TextInput : public Content {
public:
    std::string text;
    std::string prompt; // shown while it is empty
    int longest = 40;   // in letters
    bool whole = false; // takes only a whole number, with a minus if need be
    Letters letters;

    void write(std::string_view text); // puts the caret behind it
    void type(std::string_view text);  // at the caret or in place of what is marked, as far as it fits
    void mark();                       // the whole text
    void key(SDL_Keycode key);

    Want width() const override { return {320, 160}; }
    float height(float) const override;
    void draw(const Rect& area, const Rect& whole, const Brush& brush) const override;
    bool clickable() const override { return true; }
    bool grab(glm::vec2 point) override; // puts the caret there
    void click() override;               // takes the keyboard

private:
    Text block(const std::string& text) const;
    float shift(float room, float caret) const;

    size_t caret_ = 0;
    bool marked_ = false;
};
