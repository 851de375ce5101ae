/*
 * Each frame reads the keys for closing and going back, handles the shortcut that hides the
 * interface, and hands the tooltip of the explained widget to mainScript. Inside a building it
 * then sets the opacity of the canvas and shows the news and the advice. Their entries live in
 * newsScript; this code passes their time and copies the first one into the widgets.
 */
#include "hud/interfaceScript.hpp"
#include "company/mainScript.hpp"
#include "engine/input/input.hpp"
#include "engine/ui/ui.hpp"
#include "interface/newsScript.hpp"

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
    // Has to come before show, which would make every opening panel look open already. A following
    // message restarts the motion on an open panel.
    if (shown && (next || !widgets[panel].shown())) widgets[panel].play("open");
    widgets[panel].show(shown);
    return shown;
}
} // namespace

void interfaceScript::step(float seconds) {
    seconds_ = seconds;
    ReadBackKey();
    if (input().held(SDLK_LALT) && Pressed(SDLK_i)) mS_->invisInterface = !mS_->invisInterface;
    if (const Widget* explained = ui().explained()) mS_->Tooltip(explained->tooltip());
    if (!mS_->InBuilding()) return;

    if (mS_->myCanvas_) mS_->myCanvas_->alpha(mS_->invisInterface ? 0 : 1);
    ShowMessages(seconds);
}

void interfaceScript::ReadBackKey() {
    key_esc = Pressed(SDLK_ESCAPE);
    // The mouse button counts even while a text has the focus; Escape doesn't, because Pressed
    // ignores it then.
    key_back = key_esc || input().mousePressed(2);
}

bool interfaceScript::Pressed(SDL_Keycode key) const {
    return !ui().focused() && input().pressed(key);
}

// Both wait while a dialog is open. Advice also makes room for the options of a room, though its time runs
// on.
void interfaceScript::ShowMessages(float seconds) {
    const bool inView = !mS_->invisInterface && mS_->menuState == MenuState::none;
    // Out of view, pass isn't even called, so the time of a message stands still.
    const bool nextNews = inView && newsS_->news.pass(seconds, mS_->messageTime);
    const bool nextAdvice = inView && newsS_->advice.pass(seconds, mS_->messageTime);
    if (nextNews) mS_->PlaySound("SoundNachricht");
    if (nextAdvice) mS_->PlaySound("SoundMitarbeiterHinweis");

    // Appear is true only if first() gave an entry, so it can be dereferenced below.
    if (const WidgetList& news = RenderNachricht_Objects;
        Appear(news, 3, inView && newsS_->news.first(), nextNews)) {
        news[0].text(newsS_->news.first()->title);
        news[1].text(newsS_->news.first()->text);
        news[2].picture(newsS_->news.first()->picture);
    }
    const bool advised = inView && newsS_->advice.first() && !mS_->showRoomOptions;
    if (const WidgetList& advice = RenderGameHinweis_Objects; Appear(advice, 1, advised, nextAdvice))
        advice[0].text(newsS_->advice.first()->text);
}
