#pragma once
#include <filesystem>
#include <string_view>

class Window;

// A developer's look at a panel: writes it as a PNG of the window's size, alone, as it is before anybody has
// played. It is looked for in all scenes. False, with the reason in the log, if that fails.
bool showPanel(std::string_view name, Window& window, const std::filesystem::path& png);
