/*
 * Draws one model together with the model named ShowFloor into an offscreen renderbuffer, reads
 * the pixels back and saves them. The camera is fitted to the model's box alone, so the floor may
 * run out of the picture. An unknown name yields an empty image, which ends the work before
 * anything is written.
 */
#include "showModel.hpp"
#include "engine/draw/image.hpp"
#include "engine/log.hpp"
#include "engine/scene/turn.hpp"
#include "engine/view/modelPainter.hpp"
#include <glm/gtc/matrix_transform.hpp>

namespace {

constexpr float border = 1.15f; // around the model

// From the same side as in the game, but lower, so that the front tells more.
Sight lookAt(const Box& box, float shape) {
    glm::mat4 turn = turnBy({32, 45, 0});
    // The transpose of a pure rotation is its inverse, so this leads from the world into the view.
    Sight sight{glm::transpose(turn), {}};
    Box seen = box.moved(sight.fromWorld);
    sight.fromWorld = glm::translate(glm::mat4(1), -seen.center()) * sight.fromWorld;
    // Half the height of the view, from whichever side is tighter. A box seen 6 wide and 2 high,
    // at shape 2, gives max(2, 3) / 2 * 1.15 = 1.725, and so 3.45 for half the width.
    float half = std::max(seen.size().y, seen.size().x / shape) / 2 * border;
    sight.extent = {half * shape, half};
    return sight;
}

Image pictureOf(std::string_view name, int width, int height) {
    const Model* model = Model::find(name);
    const Model* floor = Model::find("ShowFloor");
    if (!model || !floor) {
        logProblem("there is no model '" + std::string(name) + "' to show");
        return {};
    }
    Drawing drawing;
    drawing.copies.resize(2);
    for (Drawing::Copy& copy : drawing.copies) {
        copy.place(glm::mat4(1));
        copy.blend = 255; // its screens are on
    }
    drawing.order = {0, 1};
    drawing.runs = {{floor, 0, 1}, {model, 1, 1}};

    GlPixels pixels;
    GlTarget target;
    glBindRenderbuffer(GL_RENDERBUFFER, pixels);
    glRenderbufferStorage(GL_RENDERBUFFER, GL_RGBA8, width, height);
    glBindFramebuffer(GL_FRAMEBUFFER, target);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_RENDERBUFFER, pixels);

    ModelPainter painter({4, 2048, 16, 12});
    Patches all = Patches::whole({width, height});
    painter.look(drawing, lookAt(model->box, float(width) / float(height)), Daylight(), all);
    painter.draw(drawing, all);
    Image image(width, height);
    glPixelStorei(GL_PACK_ALIGNMENT, 4);
    glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, image.data());
    glBindFramebuffer(GL_FRAMEBUFFER, 0);
    // OpenGL hands over the bottom row first.
    image.flip();
    return image;
}

} // namespace

bool showModel(std::string_view model, int width, int height, const std::filesystem::path& path) {
    Image image = pictureOf(model, width, height);
    return !image.empty() && image.save(path);
}
