/*
 * Reads the keys of each frame and, inside a building, shows the queues of news and advice. Other
 * code fills the queues through AddNachricht and the hint methods; ShowMessages lets their time
 * pass and writes the first entry of each into its panel. The key flags are set anew in each step,
 * so they hold for one frame unless somebody clears them sooner.
 */
#include "interface/interfaceScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"
#include "games/gameScript.hpp"
#include "text/placeholders.hpp"
#include "text/textScript.hpp"

using I = interfaceScript;
static const auto known =
    component<I>()
        .data<&I::interface_Objects, &I::personal_Objects, &I::RenderNachricht_Objects,
              &I::RenderGameHinweis_Objects>()
        .calls<&I::GUI_RenderBars, &I::GUI_MainButtons, &I::ButtonUnlocks, &I::RemoveAllWorkIcons>();

namespace {
// Shows or hides the panel of a message, if the scene has it. Each message comes in with the same small
// motion.
bool Appear(const WidgetList& widgets, size_t panel, bool shown, bool next) {
    if (!widgets.has(panel)) return false;
    // Asked before show() below changes the answer. With next, the motion also plays when one
    // message follows another in a panel that is already open.
    if (shown && (next || !widgets[panel].shown())) widgets[panel].play("open");
    widgets[panel].show(shown);
    return shown;
}
} // namespace

void interfaceScript::step(float seconds) {
    seconds_ = seconds;
    key_esc = Pressed(SDLK_ESCAPE);
    // Escape sets both flags, so whoever uses up one of them leaves the other set.
    key_back = key_esc || input().mousePressed(2);
    if (input().held(SDLK_LALT) && Pressed(SDLK_i)) invisInterface = !invisInterface;
    if (!ui().tooltip().empty()) mS_->Tooltip(ui().tooltip());
    if (!mS_->InBuilding()) return;

    if (mS_->myCanvas_) mS_->myCanvas_->alpha(invisInterface ? 0 : 1);
    ShowMessages(seconds);
}

bool interfaceScript::Pressed(SDL_Keycode key) const {
    // While a text field has the focus, keys belong to it.
    return !ui().focused() && input().pressed(key);
}

bool interfaceScript::ShowsOverlays() const {
    return !invisInterface && mS_->menuState == MenuState::none && mS_->gameSpeed == mS_->gameSpeedOrg &&
           !mS_->showRoomOptions;
}

// ---- News and advice

void interfaceScript::AddNachricht(std::string_view title, std::string_view text, const Picture& picture) {
    news_.add({std::string(title), std::string(text), picture}, mS_->messageTime);
    mS_->PlaySound("SoundNachricht");
}

void interfaceScript::AddGuy(std::string text) {
    // Asked before the add, while an empty queue can still be told. Advice that has to wait sounds
    // in ShowMessages when its turn comes.
    if (!advice_.first()) mS_->PlaySound("SoundMitarbeiterHinweis");
    advice_.add({"", std::move(text), {}}, mS_->messageTime);
}

void interfaceScript::SetGameHinweis(int hint, std::string_view name, gameScript* game) {
    // The note is left even if the player gets no advice. The hint is an index into the notes and,
    // further on, into the texts, so it must fit both.
    if (game) game->gameNotes[size_t(hint)] = true;
    SetHinweisMarketing(hint, name);
}

void interfaceScript::SetHinweisMarketing(int hint, std::string_view name) {
    SetHinweisNewNpcGame(hint, name, "");
}

void interfaceScript::SetHinweisNewNpcGame(int hint, std::string_view name, std::string_view studio) {
    // The other two hint methods for games end up here, so this one test silences all three.
    if (mS_->beraterHinweise) return;
    AddGuy(Filled(Filled(tS_->gameHinweis[hint], "<name>", name), "<firma>", studio));
}

void interfaceScript::SetMitarbeiterHinweis(int complaint) {
    // Recorded even when the advice itself is switched off.
    mS_->mitarbeiterBeschwerdeID = complaint;
    if (!mS_->beraterHinweise) AddGuy(tS_->mitarbeiterHinweis[complaint]);
}

// Both wait while a dialog is open. Advice also makes room for the options of a room, though its time runs
// on.
void interfaceScript::ShowMessages(float seconds) {
    const bool inView = !invisInterface && mS_->menuState == MenuState::none;
    // Out of view, pass isn't called at all, so the time of a message stands still until it can be
    // seen again.
    const bool nextNews = inView && news_.pass(seconds, mS_->messageTime);
    const bool nextAdvice = inView && advice_.pass(seconds, mS_->messageTime);
    if (nextNews) mS_->PlaySound("SoundNachricht");
    if (nextAdvice) mS_->PlaySound("SoundMitarbeiterHinweis");

    // Positions 0 to 2 are title, text and picture, 3 is the panel around them. Appear returns
    // true only for a shown panel, so first() has an entry inside.
    if (const WidgetList& news = RenderNachricht_Objects;
        Appear(news, 3, inView && news_.first(), nextNews)) {
        news[0].text(news_.first()->title);
        news[1].text(news_.first()->text);
        news[2].picture(news_.first()->picture);
    }
    const bool advised = inView && advice_.first() && !mS_->showRoomOptions;
    if (const WidgetList& advice = RenderGameHinweis_Objects; Appear(advice, 1, advised, nextAdvice))
        advice[0].text(advice_.first()->text);
}
