#pragma once
#include "engine/draw/gl.hpp"
#include <string>
#include <vector>

// Draws the WorldTexts among the models, which hide them where they stand in front.
class TextPainter {
public:
    TextPainter();
    void draw(const glm::mat4& toScreen);

private:
    // The picture of a text, kept until the text changes.
    struct Sheet {
        std::string text;
        GlTexture picture;
        glm::vec2 size{0}; // in letter sizes
    };
    static void write(Sheet& sheet, const std::string& text);

    Shader shader_;
    std::vector<Sheet> sheets_; // by the numbers of their WorldTexts
    GlVertices none_;           // its corners follow from their numbers
};
