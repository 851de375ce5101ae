#pragma once
#include "business/contract.hpp"

// An order for copies of a publisher's game: an offer, or the job of a production room. Found as "PAUFTRAG_"
// + ID with the tag "Produktionsauftrag".
class produktionsAuftragScript : public Component, public Contract {
public:
    static constexpr size_t prefab = 16;

    void start() override;

private:
    void DrawTerms();
};
