/*
 * Takes a piece of contract work from the offer to its end. start draws the terms of a job that
 * has none, Entwicklung adds work points and pays when they are complete, and step then lets
 * Settle of the base class close the job before the object is destroyed. Complete only reports the
 * result.
 */
#include "contracts/auftragScript.hpp"
#include "company/chance.hpp"
#include "company/fromPrefab.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/states/contracts.hpp"
#include "market/publisherScript.hpp"
#include "record/record.hpp"
#include "rooms/jobStatus.hpp"
#include "rooms/roomJobs.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

using A = auftragScript;
static const auto known = component<A>();

namespace {

Ref<A> Make(const A&) {
    return FromPrefab<A>();
}

// A function and not a value, because the number of kinds has to be asked of mainScript when a
// record is read. The limit keeps typ inside the text table of jobs.
constexpr auto lastKind = [] { return Main<mainScript>()->anzAuftragsarbeiten - 1; };

const auto saved = records<A>()
                       .packed("aufArray_anzahl", "auf_")
                       .later()
                       .ints<&A::ID, &A::roomID, &A::auftragspunkteMax, &A::auftragspunkte, &A::gehalt,
                             &A::strafe, Clamped{&A::typ, 0, lastKind}, &A::wochen, &A::auftraggeberID>(13)
                       .bools<&A::fertig, &A::automatic>(5)
                       .texts<&A::auftraggeber>(3)
                       .make(Make);
const auto savedOldForm =
    records<A>("Auftrag, old form", A::tag)
        .formerly()
        .listed("auftrag_", 100)
        .fields<&A::ID, &A::roomID, &A::auftragspunkteMax, &A::auftragspunkte, &A::auftraggeber, &A::gehalt,
                &A::strafe, Clamped{&A::typ, 0, lastKind}, &A::fertig, &A::wochen>()
        .fields<&A::automatic, &A::auftraggeberID>()
        .later()
        .make([](const A& stored) {
            Ref<A> job = Make(stored);
            job->auftraggeberID = 1; // the oldest files name the publisher, but not by ID
            return job;
        });

} // namespace

auftragScript::auftragScript() : Contract(&RoomJobs::auftragID, MenuState::contractPenalty) {}

void auftragScript::step(float) {
    if (Settle()) object().destroy();
}

void auftragScript::start() {
    // A job that has an ID already keeps its terms. The name is built from the ID, so it comes
    // afterwards.
    if (ID == 0) DrawTerms();
    object().rename(prefix, ID);
}

void auftragScript::Entwicklung(float speed) {
    // A finished job can wait here until an open dialog is closed; further points must not pay it
    // again.
    if (fertig) return;
    // Fractions are cut off at each call: 10 points at speed 0.5 become 11, not 11.5.
    auftragspunkte = int(float(auftragspunkte) + 3 * speed);
    if (auftragspunkte < auftragspunkteMax) return;
    fertig = true;
    mS_->AddMoney(UmsatzAuftrag, gehalt);
    LeaveRoom();
}

void auftragScript::Describe(JobStatus& status) const {
    status.Show(Picture("Icons/contract_work"), Main<textScript>()->auftragsarbeit[typ], GetFortschritt(),
                automatic);
    ShowDeadline(status);
}

void auftragScript::DrawTerms() {
    ID = FreeID(prefix, 9999999);
    typ = Rnd(0, mS_->anzAuftragsarbeiten);
    const int basePay = GetGehalt({1550, 1250, 850, 450});
    SetPay(basePay);
    // The work follows the base pay, so fame raises the pay but not the effort. A base pay of
    // 10000 at schwierigkeit 2 makes 80 * 3 = 240 points.
    auftragspunkteMax = basePay / 125 * (mS_->schwierigkeit + 1);
    // Without a publisher the offer still stands, with auftraggeberID left at -1.
    if (Ref<publisherScript> client = RndOf<publisherScript>()) {
        auftraggeberID = client->ID;
        auftraggeber = client->publisherName;
    }
    DrawWeeks();
}

// The pay came with the last work point.
void auftragScript::Complete() {
    Main<textScript> tS_;
    const std::string text = Labelled(Caption("Contract work finished"), tS_->auftragsarbeit[typ]);
    Main<logicScript>()->AddHistory(text);
    mS_->AddWorkDoneIcon(roomID, text, Picture("Icons/contract_work"), automatic);
}
