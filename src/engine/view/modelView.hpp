#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/component.hpp"
#include "engine/scene/type.hpp"
#include "engine/view/clipPlayer.hpp"
#include "engine/view/listed.hpp"

// Shows a model where its object stands. Switch the component off to hide the model alone.
//
//     ModelView& fan = object.add<ModelView>();
//     fan.show("Object27");
//     fan.play("turn");
class ModelView : public Component, public Listed<ModelView> {
public:
    void show(std::string_view model); // a name that doesn't exist shows nothing, with a log line
    const Model* shown() const { return model; }

    // Draws the whole model towards a colour; its opacity says how far: red for what can't be placed here.
    void tint(const Color& color);
    // Lights up its screens and signals, from 0 to 1. What all objects share, such as snow, is up to
    // Material.
    void blend(float share);
    // The picture on the faces that the model keeps for one, and its shift in picture widths and heights.
    void showPicture(const Picture& picture);
    void offset(glm::vec2 shift);
    glm::vec2 offset() const { return offset_; }
    // A part with all below it: the eighth parcel on a shelf.
    void showPart(std::string_view part, bool on);
    // It casts no shadow from now on, and none falls on it.
    void leaveOutShadows();

    // Whether the camera shows any of it; the same with and without a window.
    bool seen() const;
    // The box around the model in the world.
    Box box() const;

    // ---- Clips run on real time. When one ends or is stopped, the model keeps its pose.

    // Plays from a time in seconds. A negative speed runs back, 0 holds the pose.
    void play(std::string_view clip, float speed = 1, float from = 0);
    // Goes on at another speed: steps that match how fast somebody walks.
    void speed(float speed);
    void stop();

    // ---- Called by the world
    void made() override;
    void moved() override { changed(); }
    void switchedOn() override { changed(); }
    void switchedOff() override { changed(); }

private:
    friend class Stage;
    static const component<ModelView> known;

    // Named as data sets them.
    const Model* model = nullptr;
    std::vector<Color> dyes; // for the colours that models leave open, "dye1" to "dye4": hair, a shirt, a car
    Picture picture;
    std::string clip; // plays from the beginning
    bool shadow = true;
    float lit = 0; // what blend() sets

    Color tint_{1, 1, 1, 0};
    glm::vec2 offset_{0};
    bool unshaded_ = false;
    uint64_t hidden_ = 0; // parts, as bits

    ClipPlayer player_;
};
