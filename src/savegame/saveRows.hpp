#pragma once
#include "engine/scene/world.hpp"
#include "engine/ui/widget.hpp"

class logicScript;
class mainScript;
class saveScript;
class startmenuScript;
class statistikScript;

// The rows of the lists of saves, one of each kind for each slot.

// Shows a slot in the list for saving; a click saves, and asks first if the slot is taken.
class savegameButton : public Component {
public:
    int slot = 0;
    void Action();
    void start() override;
    void step(float seconds) override;

private:
    Main<mainScript> mS_;
    Main<statistikScript> sS_;
    Main<saveScript> saveS_;
};

// The same in the list for loading; a click loads, if the file can be trusted.
class loadgameButton : public Component {
public:
    int slot = 0;
    void Action();
    void start() override;
    void step(float seconds) override;

private:
    void Refuse(int errorState);

    Main<mainScript> mS_;
    Main<statistikScript> sS_;
    Main<saveScript> saveS_;
    Main<logicScript> lS_;
    Main<startmenuScript> startmenuScript_;
};

// Beside either: deletes the slot, after a question.
class deleteSaveButton : public Component {
public:
    int slot = 0;
    void Action();
    void start() override;
    void step(float seconds) override;

private:
    Main<mainScript> mS_;
    Main<statistikScript> sS_;
};
