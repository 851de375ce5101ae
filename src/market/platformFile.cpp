/*
 * Writes the platform templates out as a tagged text file in the user's folder. The whole text is
 * built in memory first and handed over in one go, and the result of replacing the file is passed
 * back to the caller.
 */
#include "company/mainScript.hpp"
#include "engine/store/files.hpp"
#include "market/platformScript.hpp"
#include "text/loadTextFiles.hpp"

bool loadTextFiles::WritePlatform() const {
    std::string text;
    for (const Template& platform : Main<mainScript>()->prefabsPlatforms) {
        const platformScript& model = *platform.peek<platformScript>();
        const std::pair<std::string_view, std::string> lines[] = {
            {"(CREATEPLATFORM)", ""},
            {"<ID>", std::to_string(model.ID)},
            {"<NAME>", model.platformName},
            {"<MANUFACTURER>", ""},
            {"<RELEASEYEAR>", ""},
            {"<RELEASEMONTH>", ""},
            {"<ENDYEAR>", ""},
            {"<ENDMONTH>", ""},
            {"<SIZE>", std::to_string(model.maxSize)},
            {"<COSTS>", std::to_string(model.devKosten)},
            {"<DEVKIT>", std::to_string(model.devKitPreis)},
            {"<UNITS>", std::to_string(model.verkaufteEinheitenOriginal)},
            {"<PIC1>", ".png"},
            {"<PIC2>", "null"},
            {"<PIC2YEAR>", "0"},
            {"", ""},
        };
        // Tag and value join without a gap, one pair to a line; the last, empty pair leaves a
        // blank line after each platform.
        for (const auto& [tag, value] : lines)
            text.append(tag).append(value) += '\n';
    }
    return replaceFile(userFolder() / "Platforms/dataPlatform.txt", text);
}
