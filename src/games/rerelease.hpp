#pragma once
#include "engine/scene/ref.hpp"
#include <array>
#include <string>

class gameScript;

// A game whose sales have ended can come back cheaply, once; and such editions again, several in one box.

bool MayHaveBudgetEdition(const gameScript& game); // once it is old enough
int WeeksUntilBudgetEdition(const gameScript& game);
gameScript& CreateBudgetEdition(gameScript& source);
void UndoBudgetEdition(gameScript& edition, gameScript& source); // before it comes out

using BundleParts = std::array<Ref<gameScript>, 5>;
bool MayBeBundled(const gameScript& game); // unless it was lately
// Of five. The shops are kinder to old games than the studio is in `hindsight`.
int BundleStars(const BundleParts& parts, bool hindsight = false);
gameScript& CreateBundle(const BundleParts& parts, const std::string& name);
void UndoBundle(gameScript& bundle, const BundleParts& parts);
