#pragma once
#include "engine/store/saveFormat.hpp"
#include <string_view>

// Collects the values of a save file: whole and real numbers, truth values, texts, 3-vectors and lists of
// them, each under a tag of its own.
//
//     SaveWriter writer;
//     writer.put("money", money);
//     bool saved = replaceFile(file, writer.finish());
class SaveWriter {
public:
    template <class T> void put(std::string_view tag, const T& value) {
        if constexpr (SaveFormat::List<T>) {
            using Element = typename T::value_type;
            size_t start = open(tag, SaveFormat::kindOf<Element>(), true);
            add(int32_t(value.size()));
            for (const Element& element : value)
                add(element);
            close(start);
        } else {
            size_t start = open(tag, SaveFormat::kindOf<T>(), false);
            add(value);
            close(start);
        }
    }

    // The content of the file, check sum included. The writer is empty afterwards.
    std::string finish();

private:
    template <class T> void add(const T& value) {
        bytes_.append(reinterpret_cast<const char*>(&value), sizeof value);
    }
    void add(const std::string& text) { addText(text); }
    void addText(std::string_view text);
    // Returns where the length of the entry stands.
    size_t open(std::string_view tag, SaveFormat::Kind kind, bool list);
    void close(size_t start);

    std::string bytes_;
};
