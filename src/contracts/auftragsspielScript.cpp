/*
 * Draws the terms of a game that a publisher wants to order, and describes how such offers are
 * stored. start does the drawing for an offer without an ID. The order of the draws matters: the
 * platform limits the size, the size decides the score and the time, and the pay is worked out
 * from size, type and score together.
 */
#include "contracts/auftragsspielScript.hpp"
#include "company/chance.hpp"
#include "company/fromPrefab.hpp"
#include "company/mainScript.hpp"
#include "contracts/contract.hpp"
#include "market/platformScript.hpp"
#include "market/publisherScript.hpp"
#include "record/record.hpp"
#include "text/loadTextFiles.hpp"
#include <algorithm>

using A = auftragsspielScript;
static const auto known = component<A>();

namespace {

Ref<A> Make(const A&) {
    return FromPrefab<A>();
}
// Limits for values from a file: genre, size and typ must be kinds that exist. The publisher and
// the platform aren't checked here.
bool IsSound(const A& stored) {
    return stored.genre >= 0 && stored.genre < Genre::count && stored.size >= SizeClass::B &&
           stored.size <= SizeClass::AAA && stored.typ >= GameType::retail && stored.typ <= GameType::f2p;
}

const auto saved = records<A>()
                       .packed("aufgameArray_anzahl", "aufgame_")
                       .later()
                       .ints<&A::ID, &A::gehalt, &A::publisher, &A::genre, &A::size, &A::bewertung, &A::typ,
                             &A::wochen, &A::platform>(13)
                       .texts<&A::gameName>(3)
                       .valid(IsSound)
                       .make(Make);
const auto savedOldForm = records<A>("Auftragsspiel, old form", A::tag)
                              .formerly()
                              .listed("auftragsspiel_", 100)
                              .fields<&A::ID, &A::gehalt, &A::publisher, &A::genre, &A::size, &A::bewertung,
                                      &A::typ, &A::gameName, &A::wochen>()
                              .fields<&A::platform>()
                              .later()
                              .valid(IsSound)
                              .make(Make);

// By SizeClass: the scores that clients ask for, and how much more a bigger game pays.
struct Demand {
    int leastScore, mostScore;
    float pay;
};
// Needs one row for each size class, as DrawTerms and DrawPay index it by size without a check.
constexpr Demand demands[] = {{30, 52, 1.0f}, {40, 62, 1.2f}, {50, 72, 1.4f}, {60, 82, 1.6f}, {80, 95, 1.8f}};

constexpr float payByDifficulty[] = {2.0f, 1.7f, 1.4f, 1.2f};

// The year until which nobody orders anything bigger, by SizeClass.
constexpr int lastYear[] = {1, 3, 5, 7};
constexpr int subscriptionsFrom = 22;

} // namespace

void auftragsspielScript::start() {
    if (ID <= 0) DrawTerms();
    object().rename(prefix, ID);
}

void auftragsspielScript::DrawTerms() {
    ID = FreeID(prefix, 9999999);
    if (Ref<publisherScript> client = RndOf<publisherScript>()) publisher = client->ID;
    genre = Rnd(0, Genre::count);
    // Nobody orders what hasn't been invented; the first three genres always have been.
    if (!mS_->forschung_GenreExist[size_t(genre)]) genre = Rnd(0, 3);
    // Has to come before DrawSize, which looks up the biggest size that this platform takes.
    platform = GetRandomPlatform();
    size = DrawSize();
    // Rnd leaves out its upper end, so the + 1 lets the highest score be drawn too.
    bewertung = Rnd(demands[size].leastScore, demands[size].mostScore + 1);
    // Must be settled before DrawPay, which reads the development costs of the type. Otherwise the
    // offer stays retail.
    if (mS_->jahr >= subscriptionsFrom && Chance(5)) typ = GameType::abo;
    // Later years and bigger games get more time: year 10 and size 2 give 10 + 30 + 15 = 55 weeks,
    // plus 0 to 14.
    wochen = mS_->jahr + size * 15 + 15 + Rnd(0, 15);
    gehalt = DrawPay();
    gameName = ltS_->TakeNpcGameName(genre);
}

int auftragsspielScript::GetRandomPlatform() const {
    std::vector<int> platforms;
    for (const platformScript& one : world().all<platformScript>())
        if (!one.removed && !one.player) platforms.push_back(one.ID);
    // Platforms off the market and those of players don't count; if no other is left, the PC steps
    // in.
    return platforms.empty() ? platformScript::PC : platforms[size_t(Rnd(0, int(platforms.size())))];
}

int auftragsspielScript::DrawSize() const {
    int drawn = Rnd(SizeClass::B, SizeClass::AAA + 1);
    // Each check that holds lowers the limit further. In year 4 those for 7 and 5 hold and those
    // for 3 and 1 don't, so size 2 is the biggest.
    for (int small = SizeClass::AA; small >= SizeClass::B; --small)
        if (mS_->jahr <= lastYear[small]) drawn = std::min(drawn, small);
    if (Ref<platformScript> found = world().find<platformScript>(platform))
        drawn = std::min(drawn, found->maxSize);
    return drawn;
}

// Money has no cents: each factor rounds down by itself.
int auftragsspielScript::DrawPay() const {
    const int level = mS_->schwierigkeit;
    // The score counts more in a bigger game: 50 points at size 1 add 50 * 2 * 3000 = 300000.
    int pay = (mS_->devKostenTyp[size_t(typ)] + mS_->devKostenSize[size_t(size)]) * (level + 1) +
              bewertung * (size + 1) * 3000 + Rnd(0, 10) * 5000;
    pay = PayByReputation(int(float(pay) * demands[size].pay));
    // The factor falls as the level rises, but the costs above were multiplied by level + 1.
    // Together they count 2.0, 3.4, 4.2 and 4.8 times.
    return int(float(pay) * payByDifficulty[level]);
}
