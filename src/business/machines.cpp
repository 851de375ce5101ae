#include "business/machines.hpp"
#include "building/objectScript.hpp"
#include "business/warehouse.hpp"
#include "company/mainScript.hpp"
#include "company/numbers.hpp"
#include "contracts/produktionsAuftragScript.hpp"
#include "engine/view/modelView.hpp"
#include "games/gameScript.hpp"
#include "interface/overWorld.hpp"
#include "rooms/roomScript.hpp"

static constexpr float percentASecond = 35; // of a batch, at normal speed

int CopiesAWeek(const roomScript& room) {
    double copies = 0;
    for (const Ref<objectScript>& piece : room.objectScripts)
        if (piece && piece->isProduktion) copies += piece->capacity;
    return Whole(copies * percentASecond / 100 * Main<mainScript>()->SecondsAWeek());
}

// The few pieces of furniture that do something by themselves. All others take no steps.

// Makes copies, batch by batch, for whatever its room has been ordered to produce.
class pressScript : public Component {
public:
    static constexpr int place = 3; // after all that may open a dialog, in whatever order loading has made it

    Template overlay; // its progress bar

    void start() override {
        oS_ = object().get<objectScript>();
        bar_ = overlay.make(&mS_->CanvasOverlays->object()).get<Widget>();
        bar_->object().add<Owner>().press = *this;
    }

    void step(float seconds) override {
        const Ref<roomScript> room = oS_->rS_;
        const bool hasJob = room && room->typ == RoomType::production && room->job;
        oS_->playAnim = false;
        if (room && !room->pause && mS_->menuState == MenuState::none) {
            if (!hasJob)
                oS_->arbeitsfortschritt = 0;
            else if (const auto game = room->JobAs<gameScript>())
                Produziere_Games(*game, *room, seconds);
            else
                WorkOnProduktionsAuftrag(*room->JobAs<produktionsAuftragScript>(), seconds);
        }
        Animate(oS_->playAnim && mS_->gameSpeed > 0 && !mS_->disableObjectAnimation);
        const bool shown =
            hasJob && mS_->ShowsOverlays() && PlaceOver(*bar_, object().position() + glm::vec3(0, 1.8f, 0));
        bar_->scale(shown);
        if (shown) bar_->fill(oS_->arbeitsfortschritt / 100);
    }

private:
    // Takes the bar away with its press.
    struct Owner : Component {
        Ref<pressScript> press;
        void step(float) override {
            if (!press) object().destroy();
        }
    };

    // True when a batch is ready.
    bool Run(float seconds) {
        oS_->playAnim = true;
        oS_->arbeitsfortschritt += seconds * float(mS_->gameSpeed) * percentASecond;
        if (oS_->arbeitsfortschritt <= 100) return false;
        oS_->arbeitsfortschritt = 0;
        return true;
    }

    void Produziere_Games(gameScript& game, roomScript& room, float seconds) {
        const bool free = game.typ == GameType::f2p; // since it stopped being a subscription game
        if (game.verkaufEnde || free) return room.EndProduction();
        if (room.nachproduzieren && room.produziert >= room.produktionsMenge && game.lagerbestand > 0) return;
        if (GetRestlicherLagerplatz() < oS_->capacity) {
            mS_->keinLagerplatz = true;
            return;
        }
        if (!Run(seconds)) return;
        MakeCopies(game, std::clamp(room.produktionsMenge - room.produziert, 0, oS_->capacity), room);
        if (room.produziert < room.produktionsMenge) return;
        if (!room.nachproduzieren) return room.EndProduction();
        if (game.lagerbestand <= 0) room.produziert = 0;
    }

    void MakeCopies(gameScript& game, int copies, roomScript& room) {
        if (copies == 0) return;
        const int cost = copies * game.produktionskosten;
        game.lagerbestand += copies;
        game.ausgaben_produktion = Whole(double(game.ausgaben_produktion) + cost);
        room.produziert += copies;
        mS_->AddMoney(AusgabenProduktion, cost);
        PutOnShelves(copies); // the next press must see that this room is taken
        if (PixelOf(object().position())) mS_->CreateFlyingMoney(object().position(), cost);
    }

    void WorkOnProduktionsAuftrag(produktionsAuftragScript& order, float seconds) {
        if (!Run(seconds)) return;
        order.auftragspunkte += oS_->capacity;
        if (order.auftragspunkte >= order.auftragspunkteMax) order.fertig = true;
    }

    void Animate(bool works) {
        if (std::exchange(animated_, works) == works) return;
        ModelView& view = *object().child("GFX")->get<ModelView>();
        works ? view.play("work") : view.stop();
    }

    Ref<objectScript> oS_;
    Ref<Widget> bar_;
    bool animated_ = false;
    Main<mainScript> mS_;
};

// Shows by its ten parcels how full the whole warehouse is.
class shelfScript : public Component {
public:
    void start() override { RenderLagerplatzKisten(); }

    void step(float seconds) override {
        kistenTimer += seconds;
        if (kistenTimer >= 0.1f) RenderLagerplatzKisten();
    }

private:
    void RenderLagerplatzKisten() {
        constexpr int parcels = 10;
        kistenTimer = 0;
        const Ref<roomScript> room = object().get<objectScript>()->rS_;
        const int percent =
            room && room->lagerplatz > 0 ? int(100.0 * room->lagerplatzVerbraucht / room->lagerplatz) : 0;
        const int shown = percent < 1 ? 0 : percent / parcels + 1;
        if (std::exchange(shown_, shown) == shown) return;
        ModelView& view = *object().child("GFX")->get<ModelView>();
        for (int parcel = 1; parcel <= parcels; ++parcel)
            view.showPart("Paket" + std::to_string(parcel), parcel <= shown);
    }

    float kistenTimer = 0;
    int shown_ = -1;
};

// A desk's monitor, which gives way to a flat one in the year 2000.
class monitorScript : public Component {
public:
    std::string monitorNew; // its model

    void start() override { run(AktualisiereMonitore()); }

private:
    Routine AktualisiereMonitore() {
        constexpr int lastOldYear = 20;
        while (Main<mainScript>()->jahr <= lastOldYear)
            co_await Seconds{1};
        object().get<ModelView>()->show(monitorNew);
    }
};

static const auto press = component<pressScript>().data<&pressScript::overlay>();
static const auto shelf = component<shelfScript>();
static const auto monitor = component<monitorScript>().data<&monitorScript::monitorNew>();
