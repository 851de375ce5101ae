#include "engine/log.hpp"
#include <cstdlib>
#include <filesystem>

// Tests and the robot have a home of their own: no company and no preference of whoever runs them is touched.
namespace {
struct Home {
    Home() {
        hushLog();
        ::setenv("XDG_DATA_HOME", (folder / "data").c_str(), 1);
        ::setenv("XDG_CACHE_HOME", (folder / "cache").c_str(), 1);
    }
    ~Home() {
        std::error_code ignored;
        std::filesystem::remove_all(folder, ignored);
    }
    static std::filesystem::path make() {
        std::string name = std::filesystem::temp_directory_path() / "studio-tests-XXXXXX";
        return ::mkdtemp(name.data());
    }
    const std::filesystem::path folder = make();
} const home;
} // namespace

// The leak check of the sanitizers: what the library behind window and sound keeps to the end is its own.
extern "C" const char* __lsan_default_suppressions() {
    return "leak:libSDL2";
}
