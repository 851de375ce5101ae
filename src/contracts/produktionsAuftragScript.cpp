/*
 * Takes an order for copies from its first terms to its pay. When it starts, a new one draws its
 * terms. In each frame the rules of the base class decide whether it is over, and they call back
 * into Complete when the copies are done. The records at the top save and restore it through the
 * same prefab.
 */
#include "contracts/produktionsAuftragScript.hpp"
#include "company/chance.hpp"
#include "company/fromPrefab.hpp"
#include "company/mainScript.hpp"
#include "company/states/contracts.hpp"
#include "market/publisherScript.hpp"
#include "record/record.hpp"
#include "rooms/jobStatus.hpp"
#include "rooms/roomJobs.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

using A = produktionsAuftragScript;
static const auto known = component<A>();

namespace {

Ref<A> Make(const A&) {
    return FromPrefab<A>();
}

const auto saved = records<A>()
                       .packed("prodAufArray_anzahl", "pauf_")
                       .later()
                       .ints<&A::ID, &A::roomID, &A::auftragspunkteMax, &A::auftragspunkte, &A::gehalt,
                             &A::strafe, &A::wochen>(10)
                       .texts<&A::auftraggeber>(3)
                       .bools<&A::fertig, &A::automatic>(5)
                       .make(Make);
// The same ten fields as in the record above, in another order and with automatic in a group of
// its own.
const auto savedOldForm = records<A>("Produktionsauftrag, old form", A::tag)
                              .formerly()
                              .listed("pauftrag_", 100)
                              .fields<&A::ID, &A::roomID, &A::auftragspunkteMax, &A::auftragspunkte,
                                      &A::auftraggeber, &A::gehalt, &A::strafe, &A::fertig, &A::wochen>()
                              .fields<&A::automatic>()
                              .later()
                              .make(Make);

} // namespace

produktionsAuftragScript::produktionsAuftragScript()
    : Contract(&RoomJobs::produktionsauftragID, MenuState::productionPenalty) {}

void produktionsAuftragScript::step(float) {
    // Settle is true for a failed order as well as for a finished one, so the object goes in both
    // cases.
    if (Settle()) object().destroy();
}

void produktionsAuftragScript::start() {
    // An ID other than 0 means that the terms are already drawn; drawing again would replace them.
    if (ID == 0) DrawTerms();
    object().rename(prefix, ID);
}

void produktionsAuftragScript::DrawTerms() {
    ID = FreeID(prefix, 9999999);
    const int basePay = GetGehalt({1000, 750, 550, 250});
    SetPay(basePay);
    // The division drops what is below a thousand: a base pay of 3000 times 7.5 is 22500, so 22
    // thousands, and at difficulty 1 that makes 44000 copies. It starts from the base pay, so a
    // good reputation raises the pay but not the work.
    const int thousands = int(float(basePay) * RndF(5, 10)) / 1000;
    auftragspunkteMax = (mS_->schwierigkeit + 1) * thousands * 1000;
    // Without a publisher in the world the order keeps an empty name.
    if (Ref<publisherScript> client = RndOf<publisherScript>()) auftraggeber = client->publisherName;
    DrawWeeks();
}

void produktionsAuftragScript::Describe(JobStatus& status) const {
    status.Show(Picture("Icons/production"), auftraggeber, 0, automatic);
    status.ShowFilling(auftragspunkte, auftragspunkteMax);
    ShowDeadline(status);
}

void produktionsAuftragScript::Complete() {
    mS_->AddMoney(UmsatzAuftrag, gehalt);
    mS_->AddWorkDoneIcon(roomID, Labelled(Caption("Production contract finished"), auftraggeber),
                         Picture("Icons/production"), automatic);
}
