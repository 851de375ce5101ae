/*
 * Two timers run the screen: timer_ starts a spell of noise, and rauschTimer_ ends it with a
 * random programme. Both stand still while the screen is unseen or switched off.
 */
#include "interface/tvScript.hpp"
#include "engine/scene/world.hpp"
#include "engine/view/modelView.hpp"

static const auto known = component<tvScript>().data<&tvScript::bmpTextures, &tvScript::bmpRauschen>();

void tvScript::step(float seconds) {
    ModelView& screen = *object().get<ModelView>();
    if (deaktiviert || !screen.seen()) return;
    Random& chance = world().effects;
    timer_ -= seconds;
    if (timer_ < 0) {
        // The next noise may come before this one ends: with 2 and 3 seconds no programme shows in
        // between.
        timer_ = chance.real(1, 5);
        rauschTimer_ = chance.real(1, 3);
        screen.showPicture(bmpRauschen);
    } else if (rauschTimer_ > 0) {
        rauschTimer_ -= seconds;
        ScrollTexture(seconds);
        // Without programmes the noise picture stays.
        if (rauschTimer_ > 0 || bmpTextures.empty()) return;
        screen.showPicture(bmpTextures[size_t(chance.whole(0, int(bmpTextures.size())))]);
        // Undoes the scrolling, or the programme would stand shifted.
        screen.offset({0, 0});
    }
}

void tvScript::ScrollTexture(float seconds) {
    constexpr float speed = 0.5f; // picture heights a second
    ModelView& screen = *object().get<ModelView>();
    screen.offset(screen.offset() + glm::vec2(0, speed * seconds));
}
