/*
 * Derives level and salary from a person's skills, finds unused IDs and fills cards. Applicants
 * and employees go through the same code, so a new ID has to be free among both.
 */
#include "staff/person.hpp"
#include "company/chance.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "interface/page.hpp"
#include "staff/characterScript.hpp"
#include "staff/freePersonalScript.hpp"
#include "text/figures.hpp"
#include "text/textScript.hpp"

int Person::GetLevel() const {
    float sum = 0;
    for (Skill skill : skillFields)
        sum += this->*skill;
    // Seven skills from 10 to 100 add up to between 70 and 700, hence levels 1 to 10; a sum of 350
    // gives 5.
    return int(RoundEven(sum / 70));
}

int Person::GetSalary() const {
    constexpr int perLevel[] = {500, 1000, 1500, 2500}; // by difficulty
    // At difficulty 1, level 4 earns 4 × 1000 + 2000 = 6000; the player's own character costs
    // nothing. The difficulty must be from 0 to 3.
    return ID == characterScript::player ? 0
                                         : GetLevel() * perLevel[Main<mainScript>()->schwierigkeit] + 2000;
}

bool IsPersonID(int id) {
    return world().find<characterScript>(id) || world().find<freePersonalScript>(id);
}

int NewPersonID() {
    int id;
    do
        id = Rnd(20, 9999999);
    while (IsPersonID(id));
    return id;
}

void ShowPerson(Widget& card, const Person& person) {
    Main<mainScript> mS_;
    Main<textScript> tS_;
    const Row parts = card;
    parts["Photo"].picture(person.fotoSprite);
    parts["Level"].text(Caption("Level") + " " + Amount(person.GetLevel()));
    parts["Salary"].text(Dollars(person.gehalt));
    parts["Genre"].picture(mS_->spriteGenres[person.spezialgenre]);
    parts["Genre"].tooltip(tS_->genres[person.spezialgenre]);
    parts["Feature"].picture(mS_->spriteFeatures[person.spezialfeature]);
    parts["Feature"].tooltip(tS_->features[person.spezialfeature]);
    if (card.has("Genre Name")) {
        parts["Genre Name"].text(tS_->genres[person.spezialgenre]);
        parts["Feature Name"].text(tS_->features[person.spezialfeature]);
    }
    if (card.has("Demand")) {
        parts["Demand"].text(Amount(person.verlangt));
        Warn(parts["Demand"], mS_->roomQualitaet < person.verlangt);
    }
    for (size_t i = 0; i < std::size(skillFields); ++i) {
        const std::string name = Numbered("Skill", i);
        // Cards may show only some of the skills; each skill shown needs its bar as well.
        if (!card.has(name)) continue;
        // The number is rounded to one decimal, while the bar takes a share from 0 to 1: a skill
        // of 55 fills 0.55.
        parts[name].text(NumberText(float(RoundEven(person.*skillFields[i], 1))));
        parts[name + " Bar"].fill(person.*skillFields[i] / 100);
    }
}
