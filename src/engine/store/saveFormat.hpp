#pragma once
#include <bit>
#include <cstdint>
#include <glm/glm.hpp>
#include <string>
#include <type_traits>

// The bytes of a save file. It is a row of entries, each of them
//
//     7E  tag  length  [51, only for a list]  FF  kind  value  7B
//
// where `length` counts what follows it, numbers are little-endian, texts have their length in front in
// groups of 7 bits, and lists their count. The last entry is a check sum of all before it: a file without it
// was cut off.
namespace SaveFormat {

static_assert(std::endian::native == std::endian::little, "numbers are copied as they lie in memory");

constexpr char begin = 0x7E, list = 0x51, value = char(0xFF), end = 0x7B;
constexpr const char* checkSumTag = "checkSum";

// These numbers stand in the players' files: never change one.
enum class Kind : int32_t { Int = 1, Long = 2, Float = 3, Bool = 4, String = 5, Vector = 6 };

template <class T> constexpr Kind kindOf() {
    if constexpr (std::is_same_v<T, bool>)
        return Kind::Bool;
    else if constexpr (std::is_same_v<T, float>)
        return Kind::Float;
    else if constexpr (std::is_same_v<T, std::string>)
        return Kind::String;
    else if constexpr (std::is_same_v<T, glm::vec3>)
        return Kind::Vector;
    else {
        static_assert(std::is_integral_v<T> && std::is_signed_v<T> && (sizeof(T) == 4 || sizeof(T) == 8),
                      "a save file has no such kind of value");
        return sizeof(T) == 4 ? Kind::Int : Kind::Long;
    }
}

// Bytes of one value, by Kind; texts have no fixed size.
constexpr size_t sizes[] = {0, 4, 8, 4, 1, 0, 12};

// Vectors, arrays and the like of what a file can hold.
template <class T>
concept List = !std::is_same_v<T, std::string> && requires(const T& list) {
    list.begin();
    list.size();
};

} // namespace SaveFormat
