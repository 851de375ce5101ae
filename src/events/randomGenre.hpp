#pragma once
#include "company/chance.hpp"
#include "company/kinds.hpp"
#include "company/mainScript.hpp"

// One of the genres that the world knows by now, but not this one; `none` if no other is left.
inline int RndGenre(int except = Genre::none) {
    const std::vector<bool>& known = Main<mainScript>()->forschung_GenreExist;
    std::vector<int> genres;
    for (int genre = 0; genre < int(known.size()); ++genre)
        if (known[size_t(genre)] && genre != except) genres.push_back(genre);
    return genres.empty() ? Genre::none : genres[size_t(Rnd(0, int(genres.size())))];
}
