#pragma once
#include "engine/draw/color.hpp"
#include <cstdint>
#include <filesystem>
#include <glm/glm.hpp>
#include <string>
#include <vector>

// Pixels in memory, from the upper left, red, green, blue and opacity of 8 bits each. The colours are already
// multiplied with the opacity, so that scaling and laying over one another leave no dark seams.
class Image {
public:
    Image() = default;
    Image(int width, int height)
        : width_(width), height_(height), pixels_(size_t(width) * size_t(height) * 4) {}

    // PNG or whatever else the machine reads; empty, with the reason in the log, if that fails.
    static Image load(const std::filesystem::path& file);
    // The text of an SVG picture, rasterised to fit into this size.
    static Image fromSvg(const std::string& svg, int width, int height);
    // Writes a PNG; false, with the reason in the log, if that fails.
    bool save(const std::filesystem::path& file) const;

    bool empty() const { return pixels_.empty(); }
    int width() const { return width_; }
    int height() const { return height_; }
    uint8_t* data() { return pixels_.data(); }
    const uint8_t* data() const { return pixels_.data(); }
    uint8_t* at(int x, int y) { return &pixels_[(size_t(y) * size_t(width_) + size_t(x)) * 4]; }
    const uint8_t* at(int x, int y) const { return const_cast<Image*>(this)->at(x, y); }

    // Each new pixel is the mean of what it covers.
    Image scaled(int width, int height) const;
    // Each new pixel is the one that lies beneath it: coarse pictures stay coarse.
    Image magnified(int width, int height) const;
    // Every pixel takes the nearest of these colours.
    void reduce(const std::vector<Color>& colors);
    // Lays another picture over this one; parts beyond the edge are left out.
    void draw(const Image& over, int x, int y, float alpha = 1);
    void flip();   // upside down
    void mirror(); // left and right
    void tint(const Color& color);
    void makeOpaque();

private:
    int width_ = 0, height_ = 0;
    std::vector<uint8_t> pixels_;
};
