#pragma once
#include <filesystem>
#include <string_view>

// A developer's look at a panel: writes it as a PNG of this many pixels, alone, as it is before anybody has
// played. It is looked for in all scenes. False, with the reason in the log, if that fails.
bool showPanel(std::string_view name, int width, int height, const std::filesystem::path& png);
