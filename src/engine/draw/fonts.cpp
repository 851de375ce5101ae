/*
 * Turns requests for text into measured blocks and keeps the answers for reuse. A request is
 * looked up by text, style and width, and a miss runs the Typesetter over the shared faces.
 * Changing the language empties that store, while endFrame() sweeps out old entries. TextBlock's
 * own methods convert between byte positions in the text and places on a line.
 */
#include "engine/draw/fonts.hpp"
#include "engine/draw/typesetter.hpp"
#include <algorithm>
#include <cstdlib>
#include <functional>
#include <unordered_map>

namespace {

std::vector<std::filesystem::path> systemFolders() {
    std::vector<std::filesystem::path> folders = {"/usr/share/fonts/truetype/noto",
                                                  "/usr/share/fonts/opentype/noto", "/usr/share/fonts",
                                                  "/usr/local/share/fonts"};
    if (const char* home = std::getenv("HOME"))
        folders.push_back(std::filesystem::path(home) / ".local/share/fonts");
    return folders;
}

// What a layout was asked for. The text is only looked at, so that asking again allocates nothing.
struct Question {
    std::string_view text;
    TextStyle style;
    float width = 0;
    bool operator==(const Question&) const = default;
};

// Leaves out `oneLine` and `spacing`: styles that differ just there share a hash and are told
// apart by ==.
struct QuestionHash {
    size_t operator()(const Question& asked) const {
        const size_t numbers = std::hash<float>()(asked.style.size + asked.width * 31) * 2 + asked.style.bold;
        return std::hash<std::string_view>()(asked.text) ^ numbers * 0x9E3779B97F4A7C15;
    }
};

} // namespace

struct Fonts::Cache {
    struct Answer {
        // Held by pointer so that moving an Answer leaves the characters where the key's view
        // expects them.
        std::unique_ptr<const std::string> asked; // the key looks at this copy
        Text text;
        unsigned used = 0;
    };
    std::unordered_map<Question, Answer, QuestionHash> answers;
    unsigned frame = 0;
};

Fonts::Fonts() : Fonts(systemFolders()) {}

Fonts::Fonts(std::vector<std::filesystem::path> folders)
    : faces_(std::make_unique<Faces>(std::move(folders))), cache_(std::make_unique<Cache>()) {}

Fonts::~Fonts() = default;

Fonts& fonts() {
    return Fonts::current();
}

void Fonts::language(std::string_view code) {
    static const std::pair<std::string_view, int> places[] = {{"ja", 0}, {"ko", 1}, {"zh_Hant", 3}};
    const auto found =
        std::find_if(std::begin(places), std::end(places), [&](auto& p) { return p.first == code; });
    faces_->hanIndex(found == std::end(places) ? 2 : found->second);
    // Stored blocks were set with the former Han shapes; blocks already handed out live on through
    // their shared pointers.
    cache_->answers.clear();
}

Text Fonts::layout(std::string_view text, const TextStyle& style, float width) {
    const auto known = cache_->answers.find({text, style, width});
    if (known != cache_->answers.end()) {
        known->second.used = cache_->frame;
        return known->second.text;
    }
    Cache::Answer answer{std::make_unique<const std::string>(text), {}, cache_->frame};
    answer.text = std::make_shared<const TextBlock>(Typesetter(*faces_, text, style, width).set());
    // The key must view the answer's copy, as the caller's text may be gone by the next lookup.
    const Question asked{*answer.asked, style, width};
    return cache_->answers.emplace(asked, std::move(answer)).first->second.text;
}

void Fonts::endFrame() {
    constexpr unsigned lately = 600; // frames
    // Sweeps at every 600th frame: an entry last used in frame 100 survives frame 600 (500 old)
    // and goes at 1200 (1100 old).
    if (++cache_->frame % lately != 0) return;
    std::erase_if(cache_->answers,
                  [&](const auto& entry) { return cache_->frame - entry.second.used > lately; });
}

const Face* Fonts::face(const TextBlock::Glyph& glyph) const {
    return faces_->face(glyph.face);
}

// Blanks at a break count to the line before them, and bytes past the end to the last line.
size_t TextBlock::lineOf(size_t byte) const {
    size_t line = 0;
    while (line + 1 < lines.size() && lines[line + 1].begin <= byte)
        ++line;
    return line;
}

// Takes the right edge of the last glyph that begins before the byte, so a byte inside a glyph's
// text gives the place behind that glyph.
float TextBlock::caret(size_t byte) const {
    const Line& line = lines[lineOf(byte)];
    float x = 0;
    for (size_t i = line.firstGlyph; i < glyphs.size() && glyphs[i].byte < byte; ++i)
        x = glyphs[i].x + glyphs[i].advance;
    return x;
}

// A glyph's middle decides: with x 10 and advance 8, 13 gives its own byte, while 15 goes on to
// the next glyph or the line's end.
size_t TextBlock::byteAt(size_t line, float x) const {
    const Line& asked = lines[std::min(line, lines.size() - 1)];
    for (size_t i = asked.firstGlyph; i < asked.lastGlyph; ++i)
        if (x < glyphs[i].x + glyphs[i].advance / 2) return glyphs[i].byte;
    return asked.end;
}
