/*
 * Finds the player's folders, and reads and replaces whole files. replaceFile and makeFile both
 * write under a side name in the same folder and then rename, so that a reader meets the old
 * content or the new one. replaceFile adds a lock, a flush and a comparison; makeFile does without
 * them, as its files can be made again.
 */
#include "engine/store/files.hpp"
#include "engine/log.hpp"
#include <cerrno>
#include <cstdlib>
#include <cstring>
#include <fcntl.h>
#include <fstream>
#include <sys/file.h>
#include <unistd.h>

namespace fs = std::filesystem;

namespace {

// An unset, empty or relative variable is passed over for the folder below HOME: with
// HOME=/home/me, .local/share gives /home/me/.local/share. Without HOME the temporary folder takes
// its place.
fs::path folder(const char* variable, const char* inHome) {
    const char* chosen = std::getenv(variable);
    const char* home = std::getenv("HOME");
    fs::path base = chosen ? chosen : "";
    if (!base.is_absolute()) base = (home ? fs::path(home) : fs::temp_directory_path()) / inHome;
    return base / GAME_FOLDER;
}

// Closes the file on every way out; `number` is below 0 when it could not be opened.
struct Descriptor {
    Descriptor(const fs::path& file, int flags) : number(::open(file.c_str(), flags | O_CLOEXEC, 0644)) {}
    Descriptor(const Descriptor&) = delete;
    ~Descriptor() {
        if (number >= 0) ::close(number);
    }
    int number;
};

bool writeToDisk(const fs::path& file, std::string_view content) {
    Descriptor to(file, O_WRONLY | O_CREAT | O_TRUNC);
    if (to.number < 0) return false;
    // One write may take only a part, so the rest is offered again; an interruption by a signal is
    // no failure.
    while (!content.empty()) {
        ssize_t written = ::write(to.number, content.data(), content.size());
        if (written < 0 && errno == EINTR) continue;
        if (written <= 0) return false;
        content.remove_prefix(size_t(written));
    }
    return ::fsync(to.number) == 0;
}

} // namespace

const fs::path& userFolder() {
    static const fs::path path = folder("XDG_DATA_HOME", ".local/share");
    return path;
}

const fs::path& cacheFolder() {
    static const fs::path path = folder("XDG_CACHE_HOME", ".cache");
    return path;
}

std::optional<std::string> readFile(const fs::path& file) {
    std::error_code error;
    if (!fs::is_regular_file(file, error)) return {};
    std::ifstream in(file, std::ios::binary | std::ios::ate); // from here on it can't change or go
    if (!in) return {};
    // Opened at its end, the file tells its size by the position.
    std::string content(size_t(in.tellg()), '\0');
    if (!in.seekg(0).read(content.data(), std::streamsize(content.size()))) return {};
    return content;
}

bool replaceFile(const fs::path& file, std::string_view content) {
    fs::path beside = file;
    beside += ".new";
    std::error_code error;
    fs::create_directories(file.parent_path(), error);

    // Two running copies of the game take turns, so they can share the name of the side file.
    const Descriptor parent(file.parent_path(), O_RDONLY | O_DIRECTORY);
    // Held until parent is closed on return, so it spans writing, comparing and renaming. If the
    // folder can't be opened, the work goes on without the lock.
    if (parent.number >= 0) ::flock(parent.number, LOCK_EX);

    // An error left by an earlier call must not end up in the message below.
    errno = 0;
    if (writeToDisk(beside, content) && readFile(beside) == content &&
        std::rename(beside.c_str(), file.c_str()) == 0) {
        // The new name itself reaches the disk with its folder.
        if (parent.number >= 0) ::fsync(parent.number);
        return true;
    }
    logProblem("could not write " + file.string() + ": " +
               (errno ? std::strerror(errno) : "the disk returned something else"));
    fs::remove(beside, error);
    return false;
}

bool makeFile(const fs::path& file, const std::function<bool(const fs::path&)>& write) {
    fs::path beside = file;
    // The process number keeps two running copies from writing to the same side file.
    beside += "." + std::to_string(::getpid());
    std::error_code error;
    fs::create_directories(file.parent_path(), error);
    if (!error && write(beside)) fs::rename(beside, file, error);
    fs::remove(beside, error); // unless it has its name now
    // A file made earlier or by another copy counts too, even if write failed this time.
    return fs::exists(file, error);
}
