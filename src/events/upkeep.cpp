#include "events/upkeep.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "market/publisherScript.hpp"
#include "text/textScript.hpp"

static const Main<mainScript> mS_;

// Customers change, and with them what a publisher sells best.
void UpdatePublisher() {
    for (publisherScript& publisher : world().all<publisherScript>()) {
        if (!Chance(10)) continue;
        const int genre = Rnd(0, Genre::count);
        if (mS_->forschung_GenreExist[size_t(genre)]) publisher.genre = genre;
    }
}

// Copiers learn: every system on the market loses a point a month. Only the last one stays unbroken.
void Kopierschutz() {
    for (size_t system = 0; system < Licences::systems; ++system)
        if (mS_->kopierschutz_exist[system] && mS_->kopierschutz_leistung[system] > 1)
            --mS_->kopierschutz_leistung[system];
    mS_->kopierschutz_leistung.back() = 100;
}

// Each month other names are for sale.
void Lizenzen() {
    const Main<textScript> tS_;
    for (int name = 0; name < Licences::count; ++name)
        mS_->lizenz_angebot[size_t(name)] = Chance(1) && !tS_->lizenz[name].empty();
}
