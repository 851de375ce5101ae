/*
 * Measures how well the theme's inks stand out from the fills of its surfaces. Brightness() turns
 * a colour into its luminance, Contrast() makes a ratio of two of them, and the test holds that
 * ratio against one minimum for text and a lower one for signs.
 */
#include "engine/ui/theme.hpp"
#include <cmath>
#include <gtest/gtest.h>

namespace {

float Brightness(const Color& color) {
    // Undoes the sRGB curve, since only linear parts can be weighted and added.
    const auto light = [](float part) {
        return part <= 0.04045f ? part / 12.92f : std::pow((part + 0.055f) / 1.055f, 2.4f);
    };
    return 0.2126f * light(color.r) + 0.7152f * light(color.g) + 0.0722f * light(color.b);
}

float Contrast(const Color& one, const Color& other) {
    const float a = Brightness(one) + 0.05f, b = Brightness(other) + 0.05f;
    // Taking the larger quotient makes the order of the colours irrelevant: black and white give
    // 1.05 / 0.05 = 21 either way.
    return std::max(a / b, b / a);
}

Color Named(const char* name) {
    Value value;
    value.kind = Value::Text;
    value.text = name;
    Color color;
    EXPECT_TRUE(readValue(value, color)) << name;
    return color;
}

TEST(Theme, EverythingCanBeReadOnWhatItStandsOn) {
    constexpr float forText = 4.5f, forSigns = 3;
    for (const SurfaceStyle& style : theme().surfaces) {
        const bool bearsLetters = style.ink != Color() || style.shadow > 0 || style.name == "count";
        if (!bearsLetters) continue;
        for (const std::optional<Color>& fill :
             {std::optional(style.surface.fill), style.over, style.pressed}) {
            // A fill that is mostly transparent shows what lies behind it, so its own colour says
            // little.
            if (!fill || fill->a < 0.5f) continue;
            EXPECT_GE(Contrast(style.ink, *fill), forText) << style.name;
            // Muted text and the accent are checked only where the theme's usual ink is used.
            if (style.ink != theme().ink) continue;
            EXPECT_GE(Contrast(Named("muted"), *fill), forText) << "muted on " << style.name;
            EXPECT_GE(Contrast(theme().accent, *fill), forSigns) << "accent on " << style.name;
        }
        if (style.off && style.inkOff && style.off->a > 0.5f) {
            EXPECT_GE(Contrast(*style.inkOff, *style.off), forSigns) << "resting " << style.name;
        }
    }
    for (const char* figure : {"good", "bad"})
        for (const char* ground : {"panel", "card", "quiet", "chosen"})
            EXPECT_GE(Contrast(Named(figure), Look(ground)->surface.fill), forText)
                << figure << " on " << ground;
}

} // namespace
