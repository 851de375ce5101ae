/*
 * Founds a company in two scenes. In the title, LoadNewGame sets difficulty and money, saves them
 * to the hand-over slot and loads the building. There InitNewGame fills the world with engine,
 * offers, applicants and the boss, and ends with the welcome. What the player chose for the boss
 * comes through the preferences. Draws that shape the company use Rnd, so their order belongs to
 * what a seed produces.
 */
#include "business/immobilienScript.hpp"
#include "company/chance.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/messages.hpp"
#include "company/states/refusals.hpp"
#include "company/states/title.hpp"
#include "company/templates.hpp"
#include "engine/store/preferences.hpp"
#include "events/eventScript.hpp"
#include "events/offers.hpp"
#include "events/upkeep.hpp"
#include "market/publisherScript.hpp"
#include "savegame/saveScript.hpp"
#include "staff/characterScript.hpp"
#include "staff/jobMarket.hpp"
#include "text/textScript.hpp"

constexpr glm::vec3 outOfSight{9999, 9999, 9999};

// ---- From the title to the building

Routine logicScript::LoadNewGame(int difficulty) {
    constexpr int money[] = {150000, 100000, 50000, 25000};
    mS_->menuState = MenuState::loading;
    mS_->newGame = true;
    // A frame passes so that the loading state can be seen before saving and loading take their
    // time.
    co_await NextFrame{};
    // A copy of the unlock flags alone, taken before allesFreischalten can set them, so that a
    // failed founding can put them back. Difficulty and money need no copy, as the next attempt
    // sets them again.
    const Unlocks unlocked = *mS_;
    mS_->schwierigkeit = difficulty;
    // Widened before the product, so that it is computed in 64 bits. A factor of 2 at difficulty 1
    // gives 200000; the difficulty must be 0 to 3.
    mS_->money = int64_t(mS_->moneyFactor) * money[difficulty];
    if (mS_->allesFreischalten)
        for (auto flag : unlockFlags)
            (*mS_).*flag = true;
    if (!Main<saveScript>()->SaveBuffer(saveScript::handOver)) {
        // Without the hand-over the next scene would bring back some older company.
        static_cast<Unlocks&>(*mS_) = unlocked;
        mS_->menuState = MenuState::notFounded;
        co_return;
    }
    // Set only after the save has succeeded, because it names the slot that the next scene is to
    // load.
    preferences().set("LoadGame", saveScript::handOver);
    world().loadScene(SceneOf(mS_->beschleunigterStart ? immobilienScript::shop : immobilienScript::garage));
}

void logicScript::LoadOldGame(int slot) {
    mS_->menuState = MenuState::loading;
    preferences().set("LoadGame", slot);
    preferences().set("tutorialDeaktivieren", 1); // whoever has a company knows how it goes
    Main<saveScript>()->LoadScene(slot);
}

// ---- The first day

void mainScript::InitNewGame() {
    Main<logicScript> lS_;
    newGame = false;
    weeksTrend = 0; // the first week draws a trend
    // The engine that everybody begins with comes first: all others are told apart from it.
    prefabs.at(Prefab::basicEngine).make(outOfSight);
    Main<eventScript>()->Events();
    Lizenzen();
    // Ten calls, forced and not forced in turn, so that the first day has a choice; a month later
    // brings one unforced call.
    for (int i = 0; i < 5; ++i)
        for (bool force : {true, false})
            Auftrag(force);
    for (int i = 0; i < 5; ++i)
        for (bool force : {true, false})
            Auftragsspiele(force);
    // weeksTrend has to be 0 by now for the first week to draw its trend.
    lS_->WochenUpdate(true);
    NeuesPersonal(true);
    CreatePlayer();

    InitLizenzen();
    RandomPublisherFanbase();
    DrawGenreRules();
    // Comes last, so that its text and picture stand whatever the steps before have put there.
    Welcome();
}

void mainScript::Welcome() {
    menuState = MenuState::event;
    eventString = Caption("Welcome to your own studio! It's small, the roof hardly leaks, and the chair in "
                          "the boss's office is yours. Make games, win fans, pay the rent. Everything else "
                          "will turn up by itself, usually on a Friday afternoon.");
    eventPic = Picture("Icons/welcome");
}

Ref<Object> mainScript::CreatePlayer() {
    // A building without a spawn point puts the boss at the origin.
    Ref<Object> spawn = world().find("SPAWNPOINT");
    Object& boss =
        prefabsPlayer.at(size_t(playerCharacter)).make(spawn ? spawn->worldPosition() : glm::vec3(0));
    characterScript& person = *boss.get<characterScript>();
    person.characterName = playerName;
    // The monthly pay goes through all characters, the boss among them.
    person.gehalt = 0;

    // The page of the boss has left its choice in the preferences.
    auto chosen = [](const char* what) { return preferences().whole("charSkill_" + std::string(what)); };
    // The page stores points, the character has ten for each: 5 points become 50. The two
    // specialities further down are taken as they are.
    person.gamedesign = float(10 * chosen("gamedesign"));
    person.programmierung = float(10 * chosen("programmierung"));
    person.grafik = float(10 * chosen("grafik"));
    person.sound = float(10 * chosen("sound"));
    person.office = float(10 * chosen("office"));
    person.speed = float(10 * chosen("speed"));
    person.ausdauer = float(10 * chosen("ausdauer"));
    person.spezialgenre = chosen("spezialgenre");
    person.spezialfeature = chosen("spezialfeature");
    return boss;
}

void mainScript::InitLizenzen() {
    for (size_t i = 0; i < Licences::count; ++i) {
        lizenz_beliebtheit[i] = Rnd(20, 99);
        lizenz_spielanzahl[i] = Rnd(1, 6);
        // Popularity is 20 to 98 and the number of games 1 to 5, as Rnd leaves out its upper end.
        // So the price lies between 20000 and 490000, and both must be drawn before it.
        lizenz_preis[i] = lizenz_beliebtheit[i] * lizenz_spielanzahl[i] * 1000;
    }
}

void mainScript::RandomPublisherFanbase() {
    for (publisherScript& publisher : world().all<publisherScript>())
        publisher.genre = Rnd(0, 3);
}

// Which genres go together and what a concept should be like, for companies that want to find it out anew.
void mainScript::DrawGenreRules() {
    const size_t genres = size_t(Genre::count);
    randomGenreKombiList.assign(genres, glm::ivec3(-1));
    for (int genre = 0; genre < Genre::count; ++genre) {
        glm::ivec3& good = randomGenreKombiList[size_t(genre)];
        for (int i = 0; i < 3; ++i) {
            const int drawn = Rnd(0, Genre::count);
            // A draw that hits the genre itself or repeats an earlier one isn't drawn again but
            // leaves -1, so a genre may have fewer than three partners: genre 2 with the draws 5,
            // 5, 2 gets 5, -1, -1. The third slot needs no check, since it is filled last.
            // Partners are drawn for each genre separately, so a match need not hold the other way
            // round.
            const bool new_ = drawn != genre && drawn != good.x && drawn != good.y;
            good[i] = new_ ? drawn : -1;
        }
    }
    // Five lists with one value from 0 to 9 for each genre.
    for (auto* ideal :
         {&randomKonzeptSettings_Gameplay, &randomKonzeptSettings_Story, &randomKonzeptSettings_Athmo,
          &randomKonzeptSettings_Spieltiefe, &randomKonzeptSettings_Core}) {
        ideal->resize(genres);
        for (int& value : *ideal)
            value = Rnd(0, 10);
    }
}
