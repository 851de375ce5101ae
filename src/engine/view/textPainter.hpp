#pragma once
#include "engine/draw/color.hpp"
#include "engine/draw/gl.hpp"
#include <string>
#include <vector>

// Draws the WorldTexts among the models, which hide them where they stand in front.
class TextPainter {
public:
    TextPainter();
    // Whether they look different since the last call.
    bool changed();
    void draw(const glm::mat4& toScreen, const Patches& parts);

private:
    struct Look {
        Color color;
        float size = 0, width = 0;
        glm::mat4 place{0}; // stays so for those that don't show
        bool operator==(const Look&) const = default;
    };
    // The picture of a text, kept until the text changes.
    struct Sheet {
        Look look;
        std::string text;
        GlTexture picture;
        glm::vec2 size{0}; // in letter sizes
    };
    static void write(Sheet& sheet, const std::string& text);

    Shader shader_;
    std::vector<Sheet> sheets_; // by the numbers of their WorldTexts
    GlVertices none_;           // its corners follow from their numbers
};
