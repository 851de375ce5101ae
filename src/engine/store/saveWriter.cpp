/*
 * Builds a save file in memory, entry after entry: put calls open, adds the value and calls close,
 * and finish seals the row with a check sum.
 */
#include "engine/store/saveWriter.hpp"
#include <cstring>
#include <utility>
#include <zlib.h>

void SaveWriter::addText(std::string_view text) {
    size_t length = text.size();
    // 300 becomes AC 02: its low 7 bits with the top bit set, then 300 >> 7 = 2.
    for (; length >= 0x80; length >>= 7)
        bytes_ += char(length | 0x80);
    bytes_ += char(length);
    bytes_ += text;
}

size_t SaveWriter::open(std::string_view tag, SaveFormat::Kind kind, bool list) {
    bytes_ += SaveFormat::begin;
    addText(tag);
    size_t start = bytes_.size();
    add(int32_t(0)); // the length, known when the entry is closed
    if (list) bytes_ += SaveFormat::list;
    bytes_ += SaveFormat::value;
    add(int32_t(kind));
    return start;
}

void SaveWriter::close(size_t start) {
    bytes_ += SaveFormat::end;
    // For a single Int this is 1 + 4 + 4 + 1 = 10: the mark FF, the kind, the value and the mark
    // 7B.
    int32_t length = int32_t(bytes_.size() - start - sizeof length);
    std::memcpy(&bytes_[start], &length, sizeof length);
}

std::string SaveWriter::finish() {
    // The sum is worked out before put adds its entry, so it covers just the entries before it.
    put(SaveFormat::checkSumTag,
        int64_t(crc32_z(0, reinterpret_cast<const Bytef*>(bytes_.data()), bytes_.size())));
    return std::exchange(bytes_, {});
}
