/*
 * Measures and draws a picture in its own proportions, with a square of fixed size standing in for
 * the measurements until there is a picture.
 */
#include "engine/ui/pictureBox.hpp"

namespace {
constexpr float unknown = 32; // the side of a picture that isn't there yet
}

Want PictureBox::width() const {
    const Widget& widget = this->widget();
    glm::vec2 size = picture ? picture.size() : glm::vec2(unknown);
    // A widget with a height of its own sets the width: a picture of 200 by 100 at height 50 wants
    // 200 * 50 / 100 = 100.
    float wide = widget.height > 0 && size.y > 0 ? size.x * widget.height / size.y : size.x;
    return {wide, wide};
}

float PictureBox::height(float width) const {
    glm::vec2 size = picture ? picture.size() : glm::vec2(unknown);
    // Shrinks with the width but doesn't grow beyond the picture: 200 by 100 gets height 50 at
    // width 100, and still 100 at width 400.
    return size.x > 0 ? std::min(size.y, width * size.y / size.x) : 0;
}

void PictureBox::draw(const Rect& area, const Rect&, const Brush& brush) const {
    if (!picture || tint.a <= 0) return;
    // An inked picture takes only its opacity from the tint.
    PictureStyle style{
        .tint = inked ? brush.ink.faded(tint.a) : tint, .radius = radius, .stretch = cover, .share = share};
    if (round) style.fill = PictureStyle::Round;
    if (!brush.usable && !inked) style.tint.a *= 0.5f; // ink has a pale form of its own
    brush.painter.picture(picture, area, style);
}

static const auto pictureBox =
    component<PictureBox>()
        .data<&PictureBox::picture, &PictureBox::tint, &PictureBox::share, &PictureBox::radius,
              &PictureBox::round, &PictureBox::cover, &PictureBox::inked>();
