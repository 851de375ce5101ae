#pragma once
#include "engine/scene/world.hpp"
#include <string>

class textScript;

// Shows an entry of the texts on its label, in the player's language. Data files write its English words, or
// they name a table and the entry's place. What no table has stays as it is written.
class setTextScript : public Component {
public:
    std::string english;
    std::string textArray;
    int textID = -1;

    void Fill();
    // After the player chose another language.
    static void FillAll();

    void start() override { Fill(); }

protected:
    virtual void Show(const std::string& text);

private:
    Main<textScript> tS_;
};
