#include "research/forschungScript.hpp"
#include "text/textScript.hpp"

static const auto known = component<forschungScript>();

void forschungScript::CreateTextArray() {
    fText.clear();
    for (int i = 0; i < 5; ++i)
        fText.push_back(tS_->gameSize[i]);
    for (const TextTable* names : {&tS_->impGameplay, &tS_->impGrafik, &tS_->impSound, &tS_->impMotion})
        for (int i = 0; i < 6; ++i)
            fText.push_back((*names)[i]);
}
