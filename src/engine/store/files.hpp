#pragma once
#include <filesystem>
#include <functional>
#include <optional>
#include <string>
#include <string_view>

// The player's own folders, by the XDG rules: what must last (companies, preferences), and what can be made
// again.
const std::filesystem::path& userFolder();
const std::filesystem::path& cacheFolder();

// The whole content of a file, or none if it is missing or unreadable.
std::optional<std::string> readFile(const std::filesystem::path& file);

// Makes `content` the whole of the file. It is written beside the old file, flushed to the disk, read again
// and only then moved over it: whatever goes wrong, the old file stays as it was, and the answer is false.
bool replaceFile(const std::filesystem::path& file, std::string_view content);

// Makes a file that could be made again, such as those of the cache. `write` gets a name beside it to write
// to, so that nobody ever reads half of it, not even another running game that makes the same. True if it is
// there.
bool makeFile(const std::filesystem::path& file,
              const std::function<bool(const std::filesystem::path&)>& write);
