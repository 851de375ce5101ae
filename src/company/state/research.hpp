#pragma once
#include <vector>

// What has been researched, what can be, and what it takes. Each list goes by the index of its text table.
struct Research {
    // 1 or more: researched.
    std::vector<int> forschung_Genre, forschung_themen, forschung_Features, forschung_Sonstiges,
        forschung_Konsolen;
    // On offer for research; topics always are.
    std::vector<bool> forschung_GenreExist, forschung_FeaturesExist, forschung_KonsolenExist;
    // Work points and money.
    std::vector<int> forschungsPoints_Genre, forschungsPoints_Features, forschungsPoints_Sonstiges,
        forschungsPoints_Konsolen;
    std::vector<int> forschungsKosten_Genre, forschungsKosten_Features, forschungsKosten_Sonstiges,
        forschungsKosten_Konsolen;
    std::vector<int> features_typ; // group 0, 1 or 2 of each feature
};
