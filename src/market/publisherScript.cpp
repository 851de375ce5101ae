/*
 * Gives publishers their name, logo and sales bonus, and restores their genre and their
 * relationship with the player from a save. Both save forms look up a publisher already in the
 * world by its ID instead of making one, so its other values stay as they were.
 */
#include "market/publisherScript.hpp"
#include "company/kinds.hpp"
#include "company/mainScript.hpp"
#include "record/record.hpp"
#include "text/textScript.hpp"

using P = publisherScript;
static const auto known =
    component<P>().data<&P::ID, &P::bmpLogoID, &P::marktDominanz, &P::anteil, &P::mindestSpielspass>();

namespace {

// Every building has the same publishers, so a company only brings back what became of them.
Ref<P> Known(const P& stored) {
    return world().find<P>(stored.ID);
}
bool HasGenre(const P& stored) {
    return stored.genre >= 0 && stored.genre < Genre::count;
}

const auto saved = records<P>()
                       .packed("pubArray_anzahl", "pub_")
                       .later()
                       .ints<&P::ID, Clamped{&P::beziehung, 0, 3}, &P::genre>(5)
                       .valid(HasGenre)
                       .make(Known);
const auto savedOldForm = records<P>("Publisher, old form", P::tag)
                              .formerly()
                              .listed("pub_", 50)
                              .fields<&P::ID, Clamped{&P::beziehung, 0, 3}>()
                              .fields<&P::genre>()
                              .later()
                              .valid(HasGenre)
                              .make([](const P& stored) {
                                  Ref<P> publisher = Known(stored);
                                  // When no publisher has the stored ID there is nothing to write
                                  // to, and the empty reference is returned as it is.
                                  if (publisher)
                                      publisher->genre = stored.genre; // the oldest files have none
                                  return publisher;
                              });

} // namespace

void publisherScript::start() {
    SetLogo();
}

void publisherScript::SetLogo() {
    // Both IDs count from 1, the lists from 0.
    spriteLogo = mS_->spriteFirmenLogo[bmpLogoID - 1];
    publisherName = tS_->publisher[ID - 1];
}

float publisherScript::SalesBonus(int maingenre, int subgenre) const {
    // The main genre goes first and the two don't add up: with marktDominanz 1 a matching main
    // genre gives 0.1 + 0.15 = 0.25, a matching subgenre alone 0.15, and neither 0.1.
    const float fans = maingenre == genre ? 0.15f : subgenre == genre ? 0.05f : 0;
    return marktDominanz * 0.1f + fans;
}
