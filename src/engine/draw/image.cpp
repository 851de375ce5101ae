/*
 * Loads, saves and reworks pictures whose colours are kept multiplied with their opacity. What
 * SDL_image reads passes through fromSurface(), which brings it into that form, and save() divides
 * the opacity out again. Scaling runs one weighted pass twice, turning the picture each time so
 * that both directions share the same code. The remaining methods change the pixels in place or
 * copy them, relying on colours that already contain the opacity.
 */
#include "engine/draw/image.hpp"
#include "engine/log.hpp"
#include <SDL_image.h>
#include <algorithm>
#include <array>
#include <cmath>
#include <memory>

namespace {

using Surface = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;

// Both values run from 0 to 255, where 255 stands for one; the 127 rounds to the nearest: 128 by
// 128 gives 16511 / 255 = 64.
uint8_t multiplied(int one, int other) {
    return uint8_t((one * other + 127) / 255);
}

// In the surface's own size or another one, from the upper left.
Image fromSurface(SDL_Surface* loaded, int width = 0, int height = 0) {
    // Takes over the surface, which must not be null, and frees it on each way out. On conversion
    // the new surface is made before reset() frees the old one.
    Surface surface(loaded, SDL_FreeSurface);
    if (loaded->format->format != SDL_PIXELFORMAT_RGBA32)
        surface.reset(SDL_ConvertSurfaceFormat(loaded, SDL_PIXELFORMAT_RGBA32, 0));
    if (!surface) return {};
    Image image(width ? width : surface->w, height ? height : surface->h);
    for (int y = 0; y < std::min(surface->h, image.height()); ++y) {
        // Rows are found by pitch, since a surface may pad them beyond four bytes a pixel.
        const auto* from = static_cast<const uint8_t*>(surface->pixels) + ptrdiff_t(y) * surface->pitch;
        uint8_t* to = image.at(0, y);
        for (int x = 0; x < std::min(surface->w, image.width()); ++x, from += 4, to += 4) {
            // The new image starts out as zeros, so skipped pixels, and those beyond the surface's
            // edge, are fully transparent.
            if (!from[3]) continue;
            for (int part = 0; part < 3; ++part)
                to[part] = multiplied(from[part], from[3]);
            to[3] = from[3];
        }
    }
    return image;
}

// What each pixel of a scaled row is made of: some neighbours, the nearest counting most.
struct Share {
    int first = 0;
    std::vector<float> weights;
};

// Weights fall off linearly with the distance from the new pixel's middle. From 4 to 2 pixels,
// step and reach are 2 and the first middle is 0.5: pixels 0, 1 and 2 weigh 1.5, 1.5 and 0.5,
// divided by 3.5. When enlarging, reach stays 1, which blends the direct neighbours.
std::vector<Share> shares(int from, int to) {
    const float step = float(from) / float(to), reach = std::max(step, 1.f);
    std::vector<Share> all(static_cast<size_t>(to));
    for (int i = 0; i < to; ++i) {
        // Pixel centres lie at halves, hence half a pixel is added before the step and taken off
        // after it.
        const float middle = (float(i) + 0.5f) * step - 0.5f;
        Share& share = all[size_t(i)];
        share.first = std::clamp(int(std::ceil(middle - reach)), 0, from - 1);
        const int last = std::clamp(int(std::floor(middle + reach)), share.first, from - 1);
        float sum = 0;
        for (int at = share.first; at <= last; ++at) {
            // A neighbour exactly `reach` away would weigh nothing; the small minimum keeps the
            // sum above 0 for the division.
            share.weights.push_back(std::max(reach - std::abs(float(at) - middle), 1e-4f));
            sum += share.weights.back();
        }
        for (float& weight : share.weights)
            weight /= sum;
    }
    return all;
}

// One pass of scaling: each row of `from` becomes a column of the result.
Image scaledAndTurned(const Image& from, int width) {
    // Width and height change places: 100 by 50 scaled to width 30 becomes 50 by 30, and a second
    // pass to 20 gives 30 by 20, upright again.
    Image to(from.height(), width);
    const std::vector<Share> columns = shares(from.width(), width);
    for (int y = 0; y < from.height(); ++y) {
        for (int x = 0; x < width; ++x) {
            const Share& share = columns[size_t(x)];
            // Starting at one half makes the later cut to whole bytes round to the nearest.
            float sum[4] = {0.5f, 0.5f, 0.5f, 0.5f};
            const uint8_t* pixel = from.at(share.first, y);
            for (float weight : share.weights)
                for (float& part : sum)
                    part += weight * float(*pixel++);
            std::copy_n(sum, 4, to.at(y, x));
        }
    }
    return to;
}

} // namespace

Image Image::load(const std::filesystem::path& file) {
    SDL_Surface* loaded = IMG_Load(file.c_str());
    if (loaded) return fromSurface(loaded);
    logProblem(file.string() + ": " + IMG_GetError());
    return {};
}

Image Image::fromSvg(const std::string& svg, int width, int height) {
    // SDL reads straight from the string's memory, so the stream is closed only after the picture
    // has been drawn.
    SDL_RWops* text = SDL_RWFromConstMem(svg.data(), int(svg.size()));
    // It keeps its shape; the room below lets it reach the right edge even if the height was rounded down.
    SDL_Surface* drawn = text ? IMG_LoadSizedSVG_RW(text, width, height + 1) : nullptr;
    if (text) SDL_RWclose(text);
    // Copies into exactly the size asked for: the extra row is cut off, and uncovered room stays
    // transparent.
    if (drawn) return fromSurface(drawn, width, height);
    logProblem(std::string("SVG: ") + IMG_GetError());
    return {};
}

bool Image::save(const std::filesystem::path& file) const {
    // PNG keeps colours apart from opacity, so a copy is divided back: 64 at opacity 128 becomes
    // 127. Fully transparent pixels are left as they are, which also avoids dividing by 0.
    std::vector<uint8_t> plain = pixels_;
    for (size_t i = 0; i < plain.size(); i += 4)
        for (size_t part = i; part < i + 3; ++part)
            if (const int alpha = plain[i + 3])
                plain[part] = uint8_t(std::min(plain[part] * 255 / alpha, 255));
    // The surface borrows the bytes of `plain` and, declared later, is freed before them.
    Surface surface(SDL_CreateRGBSurfaceWithFormatFrom(plain.data(), width_, height_, 32, width_ * 4,
                                                       SDL_PIXELFORMAT_RGBA32),
                    SDL_FreeSurface);
    SDL_RWops* to = SDL_RWFromFile(file.c_str(), "wb");
    // The 0 leaves the stream open, so that closing it below can report its own failure.
    const bool drawn = surface && to && IMG_SavePNG_RW(surface.get(), to, 0) == 0;
    if (to && SDL_RWclose(to) == 0 && drawn) return true; // only now it is known whether the disk had room
    logProblem(file.string() + ": " + IMG_GetError());
    return false;
}

Image Image::scaled(int width, int height) const {
    if (empty() || width < 1 || height < 1) return {};
    if (width == width_ && height == height_) return *this;
    return scaledAndTurned(scaledAndTurned(*this, width), height);
}

Image Image::magnified(int width, int height) const {
    Image result(width, height);
    // Whole-number division picks the source: from 2 to 6 pixels wide, columns 0 to 2 take pixel 0
    // and 3 to 5 take pixel 1.
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            std::copy_n(at(x * width_ / width, y * height_ / height), 4, result.at(x, y));
    return result;
}

// Distances are squared differences of red, green and blue; opacity doesn't count. Each pixel
// comes out opaque, and a fully transparent one is matched as black. Of equally near colours the
// first listed wins; an empty list changes nothing.
void Image::reduce(const std::vector<Color>& colors) {
    std::vector<std::array<int, 4>> bytes;
    for (const Color& color : colors)
        bytes.push_back({int(color.r * 255), int(color.g * 255), int(color.b * 255), 255});
    if (bytes.empty()) return;
    for (size_t i = 0; i < pixels_.size(); i += 4) {
        const auto distance = [&](const std::array<int, 4>& color) {
            int sum = 0;
            for (size_t part = 0; part < 3; ++part) {
                const int apart = color[part] - pixels_[i + part];
                sum += apart * apart;
            }
            return sum;
        };
        const auto nearest =
            std::min_element(bytes.begin(), bytes.end(), [&](const auto& one, const auto& other) {
                return distance(one) < distance(other);
            });
        std::copy(nearest->begin(), nearest->end(), &pixels_[i]);
    }
}

void Image::draw(const Image& over, int x, int y, float alpha) {
    const int strength = int(std::lround(std::clamp(alpha, 0.f, 1.f) * 255));
    // Bounds are columns of `over`: at x = -3 it starts with column 3, and at x = 5 on a width of
    // 10 it stops before column 5.
    const int left = std::max(0, -x), right = std::min(over.width_, width_ - x);
    for (int row = std::max(0, -y); row < std::min(over.height_, height_ - y); ++row) {
        for (int column = left; column < right; ++column) {
            const uint8_t* from = over.at(column, row);
            if (!from[3]) continue;
            uint8_t* to = at(x + column, y + row);
            // What the new pixel leaves uncovered: opacity 128 at full strength leaves 127, so a
            // 200 beneath adds 100. The cap at 255 matters only where a colour exceeds its
            // opacity.
            const int rest = 255 - multiplied(from[3], strength);
            for (int part = 0; part < 4; ++part)
                to[part] =
                    uint8_t(std::min(multiplied(from[part], strength) + multiplied(to[part], rest), 255));
        }
    }
}

void Image::flip() {
    // Stops at the middle, or the rows would be swapped back; an odd middle row stays.
    for (int y = 0; y < height_ / 2; ++y)
        std::swap_ranges(at(0, y), at(0, y) + width_ * 4, at(0, height_ - 1 - y));
}

void Image::mirror() {
    for (int y = 0; y < height_; ++y)
        for (int x = 0; x < width_ / 2; ++x)
            std::swap_ranges(at(x, y), at(x, y) + 4, at(width_ - 1 - x, y));
}

void Image::tint(const Color& color) {
    // The colour's opacity goes into all four factors, which keeps the pixels multiplied: red 0.5
    // at opacity 0.5 turns 200 into 50.
    const float factors[] = {color.r * color.a, color.g * color.a, color.b * color.a, color.a};
    for (size_t i = 0; i < pixels_.size(); ++i)
        pixels_[i] = uint8_t(float(pixels_[i]) * factors[i % 4] + 0.5f);
}

// The colours aren't divided by their former opacity, so translucent pixels end up as if laid over
// black.
void Image::makeOpaque() {
    for (size_t i = 3; i < pixels_.size(); i += 4)
        pixels_[i] = 255;
}
