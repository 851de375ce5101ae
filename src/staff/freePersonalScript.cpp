/*
 * Makes the applicants and describes how they are saved. Apply takes an empty one from its prefab,
 * Init draws its person, and Introduce, which loading uses as well, names the object and finds the
 * photo. Within Init the order matters: the look decides which first names are drawn from, a
 * legend replaces name, skills and trade, and only then do salary and special feature follow.
 */
#include "staff/freePersonalScript.hpp"
#include "company/chance.hpp"
#include "company/fromPrefab.hpp"
#include "company/kinds.hpp"
#include "company/mainScript.hpp"
#include "record/record.hpp"
#include "staff/looks.hpp"
#include "text/loadTextFiles.hpp"

namespace {

using F = freePersonalScript;
const auto known = component<F>();

void Introduce(F& applicant) {
    if (IsPersonID(applicant.ID)) applicant.ID = NewPersonID(); // in a damaged file
    applicant.object().rename(freePersonalScript::prefix, applicant.ID);
    applicant.fotoSprite = PhotoOf(applicant.slot);
}

// The number closing each group equals the fields listed in it: 7, 7 and 1. The photo isn't
// stored, since Introduce derives it from `slot`.
const auto saved =
    records<F>()
        .turn(RecordFamily::applicants)
        .packed("freePersonal_anzahl", "freePersonal_")
        .ints<Within{&F::ID, 2, 1'000'000'000}, &F::quality, Within{&F::slot, 0, 1000},
              Clamped{&F::gehalt, 0, 1'000'000}, &F::verlangt, Within{&F::spezialgenre, 0, Genre::count - 1},
              Within{&F::spezialfeature, 0, Feature::count - 1}>(7)
        .floats<Clamped{&F::gamedesign, 0, 100}, Clamped{&F::programmierung, 0, 100},
                Clamped{&F::grafik, 0, 100}, Clamped{&F::sound, 0, 100}, Clamped{&F::office, 0, 100},
                Clamped{&F::speed, 0, 100}, Clamped{&F::ausdauer, 0, 100}>(7)
        .texts<&F::characterName>(1)
        .make([](const F&) { return &FromPrefab<F>(); })
        .finish(Introduce);

// Looks at one kind of people at a time, so whoever wants a name to be unique must ask for
// applicants and for employees.
template <class People> bool Bears(const std::string& name) {
    const auto all = world().all<People>();
    return std::any_of(all.begin(), all.end(),
                       [&](const Person& person) { return person.characterName == name; });
}

// One of those from `first` to `last` that the world knows by now.
int DrawKnown(const std::vector<bool>& exists, int first, int last, int otherwise) {
    // Collecting first gives each known one the same chance: if 0, 3 and 5 are known, the draw is
    // among three places. Numbers beyond the end of `exists` count as unknown, and `otherwise` is
    // the answer when none is left.
    std::vector<int> there;
    for (int one = first; one <= last; ++one)
        if (size_t(one) < exists.size() && exists[size_t(one)]) there.push_back(one);
    return there.empty() ? otherwise : there[size_t(Rnd(0, int(there.size())))];
}

} // namespace

freePersonalScript& freePersonalScript::Apply() {
    F& applicant = FromPrefab<F>();
    applicant.Init();
    Introduce(applicant);
    return applicant;
}

void freePersonalScript::Init() {
    Main<mainScript> mS_;
    Main<loadTextFiles> ltS_;
    ID = NewPersonID();
    slot = Rnd(0, LookCount());
    for (Skill skill : skillFields)
        this->*skill = float(Rnd(10, 30));

    // A better office draws people who are better at their own trade, and who know it.
    Skill trade = skillFields[Rnd(0, trades)];
    // A roomQualitaet of 400 gives 30 to 49, since the upper bound is excluded. From 940 on the
    // cap of 75 can take effect.
    const int mastery = std::min(Rnd(30, 30 + mS_->roomQualitaet / 20), 75);
    this->*trade = float(mastery);

    characterName = IsWoman(slot) ? ltS_->GetRandomNameFemale() : ltS_->GetRandomNameMale();
    characterName += " " + ltS_->GetRandomSurname();
    // BecomeLegend has to stand last, because it changes the applicant as soon as it succeeds. If
    // it fails, the ordinary name and trade remain.
    if (!IsWoman(slot) && Chance(mS_->legenden > 0 ? 29 : 9) && mS_->jahr > 1 && BecomeLegend())
        trade = &Skills::gamedesign;

    // Must wait until the skills are final, as the salary follows the level.
    gehalt = GetSalary();
    // A mastery of 50 demands about 400, give or take 10; one of 30 lands around 0, and the lower
    // bound keeps it from going negative. A legend's demand also comes from the mastery drawn
    // above.
    verlangt = std::max(20 * mastery - 600 + Rnd(-10, 10), 0);
    spezialgenre = DrawKnown(mS_->forschung_GenreExist, 0, Genre::count - 1, 0);
    // The features of graphics, those of sound, and those of all other trades.
    const auto [first, last] = trade == &Skills::grafik  ? std::pair(20, 28)
                               : trade == &Skills::sound ? std::pair(30, 39)
                                                         : std::pair(0, 18);
    spezialfeature = DrawKnown(mS_->forschung_FeaturesExist, first, last, Feature::basicGrafik);
}

// Each of the great names of the trade exists only once.
bool freePersonalScript::BecomeLegend() {
    // Drawn once only: if the name is taken, there is no legend this time. Grafik, sound and
    // office keep what Init drew for them.
    const std::string name = Main<loadTextFiles>()->GetRandomDevLegend();
    if (Bears<F>(name) || Bears<characterScript>(name)) return false;
    characterName = name;
    gamedesign = float(Rnd(80, 95));
    programmierung = float(Rnd(50, 95));
    speed = float(Rnd(50, 80));
    ausdauer = float(Rnd(50, 80));
    return true;
}
