/*
 * Joins the stage, which knows what there is to see, with the painters that draw it. look() fills
 * the stage's drawing and keeps the sight; draw() only paints from these, so a look has to come
 * first.
 */
#include "engine/view/worldView.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/linePainter.hpp"
#include "engine/view/modelPainter.hpp"
#include "engine/view/pictureShelf.hpp"
#include "engine/view/stage.hpp"

namespace {
// Indexed by Quality, so the order follows that enum.
constexpr ModelPainter::Effort efforts[] = {
    {0, 256, 0, 0, 2}, {0, 1024, 1, 0, 2}, {4, 2048, 9, 8}, {4, 2048, 16, 12}};
} // namespace

struct WorldView::Parts {
    Parts(Quality quality, bool atOnce) : models(efforts[quality], atOnce) {}

    Stage stage;
    PictureShelf pictures;
    ModelPainter models;
    LinePainter lines;
    Sight sight; // at the last look
};

WorldView::WorldView(Quality quality, bool atOnce) : parts_(std::make_unique<Parts>(quality, atOnce)) {
    parts_->stage.pictureNumber = [this](const Picture& picture) {
        return parts_->pictures.numberOf(picture);
    };
}
WorldView::~WorldView() = default;

void WorldView::quality(Quality quality) {
    parts_->models.effort(efforts[quality]);
}

void WorldView::look(Patches& changed) {
    Parts& parts = *parts_;
    parts.sight = Camera::current()->sight();
    // The extent reaches from the middle to the edge: 10 over a picture 1000 pixels high makes
    // 0.02 per pixel.
    parts.stage.look(parts.sight, 2 * parts.sight.extent.y / float(changed.picture().y));
    parts.models.look(parts.stage.drawing, parts.sight, Sun::now(), changed);
    parts.lines.look(parts.sight, changed);
}

void WorldView::draw(const Patches& area) {
    Parts& parts = *parts_;
    parts.pictures.bind(ModelPainter::pictures);
    parts.models.draw(parts.stage.drawing, area);
    parts.lines.draw(parts.sight, area);
}
