/*
 * Finds the places of keys in Lua text by a single pass over its signs, without parsing the
 * language. Comments and texts are skipped as a whole, so braces in them don't count. A stack of
 * open brackets tells which table a word stands in, and the last sign before the word tells
 * whether a key can begin there.
 */
#include "engine/data/source.hpp"
#include <algorithm>
#include <cctype>
#include <string>

namespace {

bool inWord(char c) {
    // isalnum is undefined for negative numbers, which a plain char of a UTF-8 text can be, hence
    // the cast.
    return std::isalnum(static_cast<unsigned char>(c)) || c == '_';
}

class Scanner {
public:
    explicit Scanner(std::string_view text) : text_(text) {}

    std::vector<KeyPlace> run() {
        while (at_ < text_.size()) {
            char c = text_[at_];
            if (c == '-' && text_.substr(at_, 2) == "--")
                skipComment();
            else if (c == '"' || c == '\'')
                skipText(c);
            else if (c == '[' && skipLongText())
                before_ = '"';
            else if (inWord(c))
                takeWord();
            else
                takeSign(c);
        }
        // Moves the result out, so a Scanner is good for one run.
        return std::move(found_);
    }

private:
    struct Open {
        char sign;
        int line;
        std::vector<std::string_view> keys;
    };

    // Counts the lines it passes, so whatever may contain a line break has to be skipped through
    // here. An unsuccessful find gives npos, which ends at the end of the text.
    void advance(size_t to) {
        to = std::min(to, text_.size());
        line_ += int(std::count(text_.begin() + long(at_), text_.begin() + long(to), '\n'));
        at_ = to;
    }
    void skipComment() {
        at_ += 2;
        // before_ stays as it was, so a key is still recognized when a comment stands between it
        // and the comma.
        if (!skipLongText()) advance(text_.find('\n', at_));
    }
    void skipText(char quote) {
        size_t end = at_ + 1;
        // A backslash takes the next sign with it, so the quote in "a\"b" doesn't end the text.
        while (end < text_.size() && text_[end] != quote)
            end += text_[end] == '\\' ? 2 : 1;
        advance(end + 1);
        before_ = quote;
    }
    // [[ ... ]] or [==[ ... ]==]
    bool skipLongText() {
        size_t second = text_.find_first_not_of('=', at_ + 1);
        if (at_ >= text_.size() || text_[at_] != '[' || second == text_.npos || text_[second] != '[')
            return false;
        // For [==[ the second bracket lies 3 after the first, 3 - 1 = 2 signs, so the end is ]==].
        std::string end = "]" + std::string(second - at_ - 1, '=') + "]";
        size_t found = text_.find(end, second);
        advance(found == text_.npos ? found : found + end.size());
        return true;
    }
    void takeWord() {
        size_t end = at_;
        while (end < text_.size() && inWord(text_[end]))
            ++end;
        std::string_view word = text_.substr(at_, end - at_);
        size_t next = text_.find_first_not_of(" \t\r\n", end);
        // In { a = 1, b == c } a is a key, while b isn't because of the "==". Keys in the form
        // ["x"] = 1 aren't recorded.
        bool key = !open_.empty() && open_.back().sign == '{' &&
                   (before_ == '{' || before_ == ',' || before_ == ';') && next != text_.npos &&
                   text_[next] == '=' && text_.substr(next, 2) != "==";
        if (key) {
            auto& keys = open_.back().keys;
            bool repeated = std::find(keys.begin(), keys.end(), word) != keys.end();
            found_.push_back({word, line_, open_.back().line, repeated});
            keys.push_back(word);
        }
        at_ = end;
        before_ = 'a';
    }
    void takeSign(char c) {
        // Round brackets go on the stack too, so that words among the arguments of a call don't
        // count for the table around it.
        if (c == '{' || c == '(') open_.push_back({c, line_, {}});
        if ((c == '}' || c == ')') && !open_.empty()) open_.pop_back();
        if (!std::isspace(static_cast<unsigned char>(c))) before_ = c;
        advance(at_ + 1);
    }

    std::string_view text_;
    size_t at_ = 0;
    int line_ = 1;
    char before_ = ' '; // the last sign that isn't a space
    std::vector<Open> open_;
    std::vector<KeyPlace> found_;
};

} // namespace

// The keys are views into `text`, which has to outlive the result.
std::vector<KeyPlace> keyPlaces(std::string_view text) {
    return Scanner(text).run();
}
