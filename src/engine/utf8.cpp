/*
 * Decodes one UTF-8 character at a time; a malformed sequence moves on by a single byte, so a loop
 * over the text always gets further.
 */
#include "engine/utf8.hpp"

Character characterAt(std::string_view text, size_t byte) {
    const Character bad{0xFFFD, byte + 1};
    const auto first = static_cast<unsigned char>(text[byte]);
    if (first < 0x80) return {first, byte + 1};
    const size_t length = first >= 0xF0 ? 4 : first >= 0xE0 ? 3 : 2;
    if (first < 0xC2 || first > 0xF4 || byte + length > text.size()) return bad;

    // For length 3 the mask is 0x7F >> 3 = 0x0F, the four payload bits.
    char32_t code = first & (0x7F >> length);
    for (size_t i = 1; i < length; ++i) {
        const auto next = static_cast<unsigned char>(text[byte + i]);
        if ((next & 0xC0) != 0x80) return bad;
        code = code << 6 | (next & 0x3F);
    }
    // Indexed by length, against overlong forms: E0 80 80 has length 3 but code 0.
    constexpr char32_t smallest[] = {0, 0, 0x80, 0x800, 0x10000};
    const bool surrogate = code >= 0xD800 && code < 0xE000;
    if (code < smallest[length] || code > 0x10FFFF || surrogate) return bad;
    return {code, byte + length};
}
