/*
 * Chooses a font for each character and opens fonts on first need. choose() asks of() for the font
 * of a role, which gets it from open(); both remember the outcome, failures included, so a missing
 * font is searched for and logged once. Fonts are passed around as positions in all_, which only
 * grows.
 */
#include "engine/draw/faces.hpp"
#include "engine/log.hpp"

namespace {

constexpr char32_t joiner = 0x200D, asText = 0xFE0E, asEmoji = 0xFE0F, keycap = 0x20E3;

bool continuesEmoji(char32_t c) {
    return c == joiner || c == asText || c == asEmoji || c == keycap || (c >= 0x1F3FB && c <= 0x1F3FF) ||
           (c >= 0xE0020 && c <= 0xE007F); // skin tones; the letters within flags
}

// A heart, U+2764, counts only with the emoji sign after it. Han characters from 0x20000 up pass
// as well; choose() still tries the Han font if the emoji font lacks them.
bool looksLikeEmoji(char32_t c, char32_t next) {
    return c >= 0x1F000 || next == asEmoji;
}

} // namespace

uint16_t Faces::open(const std::string& name, int index) {
    // `none` is entered first, so the early return below leaves the failure on record.
    const auto [known, fresh] = byName_.try_emplace({name, index}, none);
    if (!fresh) return known->second;
    const std::filesystem::path file = findFont(folders_, name);
    std::unique_ptr<Face> face = file.empty() ? nullptr : Face::open(file, index);
    if (!face) {
        logProblem("no font " + (name.empty() ? "at all" : name));
        return none;
    }
    all_.push_back(std::move(face));
    return known->second = uint16_t(all_.size() - 1);
}

uint16_t Faces::of(Role role) {
    static const char* const names[] = {"NotoSans-Regular.ttf", "NotoSans-Bold.ttf",
                                        "NotoSansCJK-Regular.ttc", "NotoSansCJK-Bold.ttc",
                                        "NotoColorEmoji.ttf"};
    std::optional<uint16_t>& known = roles_[role];
    if (!known) known = open(names[role], role == Han || role == BoldHan ? hanIndex_ : 0);
    // Only the two letter roles, first in the enum, fall back to any font at all.
    if (known == none && role <= BoldLetters) known = open("", 0);
    return *known;
}

void Faces::hanIndex(int index) {
    hanIndex_ = index;
    // Only the roles are forgotten: byName_ keeps the fonts, so going back to an earlier index
    // opens nothing again.
    roles_[Han].reset();
    roles_[BoldHan].reset();
}

uint16_t Faces::choose(char32_t character, char32_t next, bool bold, uint16_t before) {
    if (before != none && continuesEmoji(character)) return before;
    const uint16_t letters = of(bold ? BoldLetters : Letters);
    const bool emoji = looksLikeEmoji(character, next);
    if (!emoji && has(letters, character)) return letters;
    if (emoji && has(of(Emoji), character)) return of(Emoji);
    const uint16_t han = of(bold ? BoldHan : Han);
    if (has(han, character)) return han;
    // If no font has the character, the letter font gets it, and that may be `none`.
    return has(of(Emoji), character) ? of(Emoji) : letters;
}
