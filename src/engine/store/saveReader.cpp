/*
 * Checks the bytes of a save file and indexes its entries by tag. The constructor walks them with
 * a Cursor, lets measure confirm the extent of each value, notes where it starts, and compares the
 * check sum at the end. Damage is thrown inside and ends as text in damage_, while entries found
 * before it stay. Tags and values point into content_, which must therefore not change afterwards.
 */
#include "engine/store/saveReader.hpp"
#include <zlib.h>

namespace {

using SaveFormat::Kind;

struct Damage {
    const char* what;
};

// Walks over the bytes of a file and never beyond their end.
struct Cursor {
    std::string_view rest;

    std::string_view take(size_t size) {
        if (size > rest.size()) throw Damage{"it is cut off"};
        std::string_view taken = rest.substr(0, size);
        rest.remove_prefix(size);
        return taken;
    }
    int32_t number() {
        int32_t value;
        std::memcpy(&value, take(sizeof value).data(), sizeof value);
        return value;
    }
    size_t length() {
        int32_t value = number();
        if (value < 0) throw Damage{"a length is negative"};
        return size_t(value);
    }
    std::string_view text() {
        size_t size = 0;
        // Five groups of 7 bits at most, the lowest first; one below 80 hex is the last. The bytes
        // AC 02 give 44 + 2 * 128 = 300.
        for (int shift = 0; shift < 35; shift += 7) {
            unsigned char group = static_cast<unsigned char>(take(1)[0]);
            size |= size_t(group & 0x7F) << shift;
            if (group < 0x80) return take(size);
        }
        throw Damage{"a text has no end"};
    }
    void mark(char expected) {
        if (take(1)[0] != expected) throw Damage{"a mark is missing"};
    }
};

void measure(Cursor& value, Kind kind, bool list) {
    // Must come before the kind is used as an index into sizes.
    if (kind < Kind::Int || kind > Kind::Vector) throw Damage{"a value is of an unknown kind"};
    size_t count = list ? value.length() : 1;
    if (kind != Kind::String)
        value.take(count * SaveFormat::sizes[int(kind)]);
    else
        for (size_t i = 0; i < count; ++i)
            value.text();
    value.mark(SaveFormat::end);
    if (!value.rest.empty()) throw Damage{"a value has another size than it says"};
}

} // namespace

SaveReader::SaveReader(std::string content) : content_(std::move(content)) {
    try {
        Cursor file{content_};
        std::string_view lastTag;
        size_t lastStart = 0;
        while (!file.rest.empty()) {
            // After the loop this is where the check sum's own entry begins, and so the end of the
            // bytes it covers.
            lastStart = content_.size() - file.rest.size();
            file.mark(SaveFormat::begin);
            lastTag = file.text();
            // A cursor limited to this entry keeps a wrong value from reaching into the next one.
            Cursor value{file.take(file.length())};
            bool list = value.rest.starts_with(SaveFormat::list);
            if (list) value.take(1);
            value.mark(SaveFormat::value);
            Kind kind = Kind(value.number());
            // Taken before measure moves on. For a list it points at the count, which count and
            // get read first.
            const char* start = value.rest.data();
            measure(value, kind, list);
            if (!entries_.emplace(lastTag, Entry{kind, list, start}).second)
                throw Damage{"a tag stands there twice"};
        }
        // An empty file ends here too, as no tag was read.
        if (lastTag != SaveFormat::checkSumTag || !holds<int64_t>(lastTag))
            throw Damage{"its end is missing"};
        if (get<int64_t>(lastTag) !=
            int64_t(crc32_z(0, reinterpret_cast<const Bytef*>(content_.data()), lastStart)))
            throw Damage{"its check sum is wrong"};
    } catch (const Damage& damage) {
        damage_ = damage.what;
    }
}

int SaveReader::count(std::string_view tag) const {
    auto found = entries_.find(tag);
    if (found == entries_.end() || !found->second.list) return 0;
    const char* at = found->second.value;
    return take<int32_t>(at);
}

std::string SaveReader::takeText(const char*& at) {
    size_t size = 0;
    // Needs no limits, since measure has walked the same groups. Afterwards at stands behind the
    // text, where the next one of a list begins.
    for (int shift = 0;; shift += 7) {
        size |= size_t(*at & 0x7F) << shift;
        if (!(*at++ & 0x80)) break;
    }
    std::string text(at, size);
    at += size;
    return text;
}

void SaveReader::refuse(std::string_view tag) const {
    throw NotInSave("the save holds no fitting \"" + std::string(tag) + "\"");
}
