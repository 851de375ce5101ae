#include "engine/view/worldView.hpp"
#include "engine/input/screen.hpp"
#include "engine/view/camera.hpp"
#include "engine/view/linePainter.hpp"
#include "engine/view/modelPainter.hpp"
#include "engine/view/pictureShelf.hpp"
#include "engine/view/stage.hpp"

namespace {
constexpr ModelPainter::Effort efforts[] = {
    {0, 256, 0, 0, 2}, {0, 1024, 1, 0, 2, true}, {4, 2048, 9, 8}, {4, 2048, 16, 12}};
} // namespace

struct WorldView::Parts {
    explicit Parts(Quality quality) : models(efforts[quality]) {}

    Stage stage;
    PictureShelf pictures;
    ModelPainter models;
    LinePainter lines;
};

WorldView::WorldView(Quality quality) : parts_(std::make_unique<Parts>(quality)) {
    parts_->stage.pictureNumber = [this](const Picture& picture) {
        return parts_->pictures.numberOf(picture);
    };
}
WorldView::~WorldView() = default;

void WorldView::quality(Quality quality) {
    parts_->models.effort(efforts[quality]);
}

void WorldView::draw() {
    Parts& parts = *parts_;
    const Camera* camera = Camera::current();
    Sight sight = camera ? camera->sight() : Sight();
    glm::ivec2 pixels{screen().width, screen().height};
    parts.stage.look(sight);
    parts.pictures.bind(ModelPainter::pictures);
    if (camera)
        parts.models.draw(parts.stage.drawing, sight, Sun::now(), pixels);
    else
        parts.models.draw({}, sight, Sun::now(), pixels); // only the sky
    if (camera) parts.lines.draw(WorldLine::all(), sight, pixels);
}
