#pragma once
#include "contracts/contract.hpp"
#include "rooms/roomJobs.hpp"

// Contract work: an offer, or the job of a development room.
class auftragScript : public Contract {
public:
    static constexpr std::string_view tag = KindOf(&RoomJobs::auftragID).tag,
                                      prefix = KindOf(&RoomJobs::auftragID).prefix;
    static constexpr size_t prefab = 5;

    auftragScript();

    int typ = 0;             // what is to be done, by the text table of jobs
    int auftraggeberID = -1; // the publisher who pays

    void Entwicklung(float speed); // a work point
    void Work(int, float amount) override { Entwicklung(amount); }
    void Describe(JobStatus& status) const override;

    void start() override;
    void step(float seconds) override;

private:
    void DrawTerms();
    void Complete() override;
    Contract* NextOffer() const override { return FirstOffer<auftragScript>(); }
};
