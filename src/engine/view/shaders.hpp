#pragma once

// The shaders of the world. Colours are reckoned with as light, that is linear, from the palette to the last
// line.
namespace shaders {
extern const char* const model;   // corners of models; needs the constant `onlyShadows`
extern const char* const surface; // their light and colour; needs `sunTaps`, `skyTaps` and `withPictures`
extern const char* const nothing; // for maps that keep distances only
extern const char* const white;   // for their shapes alone
} // namespace shaders
