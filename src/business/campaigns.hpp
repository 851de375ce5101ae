#pragma once
#include "engine/draw/picture.hpp"
#include "engine/scene/world.hpp"
#include <vector>

class gameScript;
class platformScript;

inline constexpr int campaignKinds = 6;

// What is advertised: a game or a console of the studio.
struct Advertised {
    Ref<gameScript> game;
    Ref<platformScript> console;

    explicit operator bool() const { return game || console; }
    const std::string& Name() const;
    float& Hype() const;
};

// Campaigns of a marketing room, which raise the hype: the dearer, the further.
class marketingScript : public Component {
public:
    std::vector<int> marketing_preis, marketing_needpoints; // by kind

    static Picture Icon(int kind);
    float Hype(int kind) const { return float(marketing_needpoints[kind]) * 10; } // what it adds
    static float HypeCap(int kind); // beyond which it adds nothing
    // Whether it is to repeat until the hype is full, and that is so already.
    static bool IsNeedless(const Advertised& target, bool repeat, bool maxHype);
    // Pays, and sets a room to work; not if it is needless.
    void SetMarketing(int roomID, Advertised target, int kind, bool repeat, bool maxHype) const;
};

// Campaigns of a support room, which win a fan with each work point.
class supportScript : public Component {
public:
    std::vector<int> fanaktion_preis, fanaktion_auswirkung; // by kind

    static Picture Icon(int kind);
    int Fans(int kind) const { return fanaktion_auswirkung[kind] * 10; }
    void SetFanAktion(int roomID, int kind, bool repeat) const; // pays, and sets a room to work
};
