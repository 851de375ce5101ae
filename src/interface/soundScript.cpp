#include "company/mainScript.hpp"
#include "interface/overWorld.hpp"

// Makes its object sound as long as it is on the screen.
class soundScript : public Component {
public:
    std::string sound;

    void StopSound() { playing_.stop(); }

    void step(float) override {
        constexpr float faint = 0.1f; // below it nothing is heard, so nothing need be played
        if (PixelOf(object().worldPosition()) && mS_->volumeObjects >= faint)
            playing_.keep(sound, mS_->volumeObjects);
        else
            StopSound();
    }
    void switchedOff() override { StopSound(); }

private:
    LoopingSound playing_;
    Main<mainScript> mS_;
};

static const auto known =
    component<soundScript>().data<&soundScript::sound>().calls<&soundScript::StopSound>();
