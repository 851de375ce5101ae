#pragma once
#include "company/kinds.hpp"
#include "company/state/catalogue.hpp"
#include "engine/draw/color.hpp"
#include "engine/draw/picture.hpp"
#include "engine/view/material.hpp"
#include <string>
#include <vector>

// Pictures that are numbered in a folder: spriteGenres[4] is "Genres/4". Outside its range there is none.
class PictureSet {
public:
    PictureSet(std::string folder, int count, int first = 0);
    const Picture& operator[](int index) const;
    int size() const { return int(pictures_.size()); }

private:
    std::vector<Picture> pictures_;
};

// The pictures and colours that dialogs take by number.
struct Pictures {
    PictureSet spriteSizes{"Sizes/", 5};
    PictureSet spriteFeatures{"Features/", Feature::count}, spriteGenres{"Genres/", Genre::count},
        spriteSonstiges{"Misc/", Catalogue::anzSonstiges},
        spriteKonsolenForschung{"ConsoleParts/", Catalogue::anzKonsolenforschung},
        spriteFlaggen{"Flags/", Catalogue::anzLaender}, bmpCharIcons{"Needs/", 13}, spriteRooms{"Rooms/", 16};
    PictureSet spriteFirmenLogo{"Logos/pl_", 132, 1};

    // Twenty scenes of games for each genre, from plain to splendid.
    std::vector<PictureSet> screenshots;

    std::vector<Color> colors;     // by Hue
    std::vector<Material> matMisc; // what snow can cover

    Pictures();
};
