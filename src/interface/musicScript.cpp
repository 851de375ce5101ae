#include "company/mainScript.hpp"

// Plays one piece of music after the other, in no order.
class musicScript : public Component {
public:
    std::vector<std::string> musicList;
    std::string first; // the piece that the scene begins with; none: any

    void step(float) override {
        if (mS_->musicDisabled) {
            if (playing_ >= 0) sounds().stop(std::exchange(playing_, -1));
            return;
        }
        if (playing_ >= 0 && sounds().playing(playing_)) return sounds().volume(playing_, mS_->volumeMusic);
        std::string piece = first;
        if (piece.empty() && !musicList.empty())
            piece = musicList[size_t(world().effects.whole(0, int(musicList.size())))];
        if (!piece.empty()) playing_ = sounds().play(piece, mS_->volumeMusic);
        if (playing_ >= 0) first.clear(); // in the first moments of the game it may not be loaded yet
    }

private:
    int playing_ = -1;
    Main<mainScript> mS_;
};

static const auto known = component<musicScript>().data<&musicScript::musicList, &musicScript::first>();
