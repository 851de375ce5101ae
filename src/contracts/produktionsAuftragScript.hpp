#pragma once
#include "contracts/contract.hpp"
#include "rooms/roomJobs.hpp"

// An order for copies of a publisher's game: an offer, or the job of a production room.
class produktionsAuftragScript : public Contract {
public:
    static constexpr std::string_view tag = KindOf(&RoomJobs::produktionsauftragID).tag,
                                      prefix = KindOf(&RoomJobs::produktionsauftragID).prefix;
    static constexpr size_t prefab = 16;

    produktionsAuftragScript();
    void Describe(JobStatus& status) const override;

    void start() override;
    void step(float seconds) override;

private:
    void DrawTerms();
    void Complete() override;
    Contract* NextOffer() const override { return FirstOffer<produktionsAuftragScript>(); }
};
