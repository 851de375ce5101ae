#pragma once
#include "company/places.hpp"
#include <string>

class SaveReader;
class logicScript;
class mainScript;

// Writes the whole company into the file of a slot, and brings it back into a building scene that has just
// been opened. What is kept of each kind of object is described beside its class (see record.hpp).
class saveScript : public Component {
public:
    static constexpr int place = Place::controller;

    // Slots 0 to 11 stand in the lists of saves.
    static constexpr int slots = 12;
    static constexpr int autosave = 6; // also written at each new year
    // From scene to scene: for a new company, and for one that moves house.
    static constexpr int handOver = 99;

    int saveGameVersion = 8; // of the files; others are refused
    int64_t fate = 0;        // what will happen: the state of world().fate when the company was saved
    int64_t firstFate = 0;   // the same at its first save: companies may share their names, or get new ones

    // False when the disk refused: the slot holds what it held, and the player is told. Only whoever hands a
    // company over says it himself, since nobody may leave the scene then.
    bool SaveBuffer(int slot);
    // Into its own slot. What another company has there moves into a free one, if there is any.
    void Autosave();
    // Everything is back when the first stretch has run. If anything isn't, or the file can't be trusted, the
    // title scene is asked for instead, and world().loading() says so.
    Routine LoadBuffer(int slot);
    // Whether a slot can be loaded. Reads the whole file.
    bool CheckSlot(int slot) const;
    // Opens the building in which the slot was saved.
    void LoadScene(int slot) const;
    void DeleteSave(int slot) const;

    // What the lists show of a slot: "Ann / Moonbase [Y1984 M3 W2 | Normal]", or one of the three words
    // below.
    std::string LoadSlot(int slot) const;
    std::string LoadSavedate(int slot) const;
    static constexpr const char* empty = "---";
    static constexpr const char* outdated = "Savegame outdated";
    static constexpr const char* corrupted = "Corrupted";

private:
    Routine TellNotSaved();
    std::string Complaint(const SaveReader& reader, int slot) const;
    void Restore(const SaveReader& reader);

    Main<mainScript> mS_;
    Main<logicScript> lS_;
};
