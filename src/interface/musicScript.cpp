#include "interface/musicScript.hpp"
#include "company/mainScript.hpp"
#include "engine/sound/sounds.hpp"

static const auto known = component<musicScript>().data<&musicScript::musicList, &musicScript::first>();

void musicScript::step(float) {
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
