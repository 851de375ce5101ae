#pragma once

// What is left a week later of the hype of a game or a console: the more there was, the more is forgotten.
inline void FadeHype(float& hype) {
    for (float strong : {0, 5000, 15000, 25000, 50000})
        if (hype > strong) hype -= 100;
}
