#pragma once
#include <filesystem>
#include <fstream>
#include <string>
#include <type_traits>
#include <vector>

// Values as a row of bytes, for files that only this machine reads. The same calls write and read:
//
//     Bytes out;                               Bytes in(file);
//     out(name), out(points);                  in(name), in(points);
//     replaceFile(file, out.written());        if (in.good()) show(name, points);
class Bytes {
public:
    Bytes() = default;
    explicit Bytes(const std::filesystem::path& file) : file_(file, std::ios::binary), reads_(true) {
        std::error_code missing;
        left_ = std::filesystem::file_size(file, missing);
        if (missing || !file_) left_ = 0;
    }

    const std::string& written() const { return written_; }
    bool good() const { return good_; } // all that was asked for was there

    template <class T>
    requires std::is_trivially_copyable_v<T>
    void operator()(T& value) { raw(&value, sizeof value); }
    void operator()(std::string& text) {
        resize(text);
        raw(text.data(), text.size());
    }
    template <class T> void operator()(std::vector<T>& list) {
        resize(list);
        if constexpr (std::is_trivially_copyable_v<T>)
            raw(list.data(), list.size() * sizeof(T));
        else
            for (T& item : list)
                pass(*this, item); // a function beside T that names its fields
    }

private:
    template <class List> void resize(List& list) {
        size_t size = list.size();
        raw(&size, sizeof size);
        if (!reads_) return;
        if (size > left_) good_ = false; // every item takes a byte at least
        list.resize(good_ ? size : 0);
    }
    void raw(void* data, size_t size) {
        if (!reads_) {
            written_.append(static_cast<const char*>(data), size);
            return;
        }
        if (size > left_) good_ = false;
        if (!good_ || !size) return;
        good_ = bool(file_.read(static_cast<char*>(data), std::streamsize(size)));
        left_ -= size;
    }

    std::string written_;
    std::ifstream file_;
    size_t left_ = 0; // bytes of the file
    bool reads_ = false, good_ = true;
};
