/*
 * Draws a frame in one call: the stage sorts out what the camera's sight holds, and the painter
 * puts that and the daylight on the screen.
 */
#include "engine/view/world_view.hpp"
#include "engine/input/screen.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/model_painter.hpp"
#include "engine/view/stage.hpp"

namespace {
// Indexed by Quality, so the rows keep its order.
constexpr ModelPainter::Effort efforts[] = {
    {0, 256, 0, 0}, {2, 1024, 1, 0}, {4, 2048, 9, 8}, {4, 2048, 16, 12}};
} // namespace

struct WorldView::Parts {
    Stage stage;
    // The effort for High holds until quality() is called.
    ModelPainter painter{efforts[High]};
};

WorldView::WorldView() : parts_(std::make_unique<Parts>()) {}
WorldView::~WorldView() = default;

void WorldView::quality(Quality quality) {
    parts_->painter.effort(efforts[quality]);
}

void WorldView::draw() {
    const Camera* camera = Camera::current();
    Sight sight = camera ? camera->sight() : Sight(); // without a camera only the sky shows
    parts_->stage.look(sight);
    if (!camera) parts_->stage.drawing.runs.clear();
    parts_->painter.draw(parts_->stage.drawing, sight, Sun::now(), {screen().width, screen().height});
}
