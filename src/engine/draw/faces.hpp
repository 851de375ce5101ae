#pragma once
#include "engine/draw/face.hpp"
#include <array>
#include <map>
#include <optional>

// The fonts in use, opened when the first text needs them, and the choice between them.
class Faces {
public:
    explicit Faces(std::vector<std::filesystem::path> folders) : folders_(std::move(folders)) {}

    // Which country's Han characters to show, by their place in the file that holds them all.
    void hanIndex(int index);

    // The font for a character that is followed by another one. Joiners and skin tones stay with `before`.
    uint16_t choose(char32_t character, char32_t next, bool bold, uint16_t before);
    const Face* face(uint16_t number) const { return number < all_.size() ? all_[number].get() : nullptr; }
    static constexpr uint16_t none = 0xFFFF;

private:
    enum Role { Letters, BoldLetters, Han, BoldHan, Emoji, roleCount };
    uint16_t of(Role role);
    uint16_t open(const std::string& name, int index);
    bool has(uint16_t number, char32_t character) const {
        return face(number) && face(number)->has(character);
    }

    std::vector<std::filesystem::path> folders_;
    std::vector<std::unique_ptr<Face>> all_; // never closed: texts refer to them by their number
    std::map<std::pair<std::string, int>, uint16_t> byName_;
    std::array<std::optional<uint16_t>, roleCount> roles_;
    int hanIndex_ = 2;
};
