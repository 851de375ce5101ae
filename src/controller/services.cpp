/*
 * Carries out small requests for the company: badges and tooltips, sounds, language and scenery
 * settings, dust, and the history of recent releases. A badge takes two steps: a Show method sets
 * a countdown, and HideBadges has to be called with the elapsed seconds to run it down. The
 * history is a pair of parallel lists, lastGenres and lastThema, which share an index, so a change
 * to one has to be made to the other as well. SetNewGenre and RemoveLastGenre edit them, and
 * GetGenreAbzug turns them into a factor.
 */
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/templates.hpp"
#include "engine/draw/fonts.hpp"
#include "engine/sound/sounds.hpp"
#include "engine/store/preferences.hpp"
#include "engine/view/modelView.hpp"
#include "engine/view/particles.hpp"
#include "hud/hud.hpp"
#include "hud/interfaceScript.hpp"
#include "hud/workIcon.hpp"
#include "interface/flyingMoneyScript.hpp"
#include "interface/setTextScript.hpp"
#include "rooms/roomScript.hpp"
#include "text/textScript.hpp"

// ---- Badges and tooltip

namespace {
// Does nothing while there is no interfaceScript or the badge isn't among its objects, so callers
// needn't check.
void ShowBadge(size_t badge, bool on) {
    if (Main<interfaceScript> hud; hud && hud->interface_Objects.has(badge))
        hud->interface_Objects[badge].show(on);
}
} // namespace

void mainScript::Show_NGG() {
    // Seconds left. Calling again while the badge is up starts the two seconds anew.
    showNichtGenugGeld = 2;
    ShowBadge(Hud::moneyShort, true);
}

void mainScript::Show_SpielGespeichert() {
    showSpielGespeichert = 2;
    ShowBadge(Hud::gameSaved, true);
}

void mainScript::HideBadges(float seconds) {
    // With steps of 0.5 the fourth call reaches 0 and still shows the badge; the fifth hides it.
    // The counters go on falling after that, which does no harm because the Show methods assign 2
    // instead of adding it.
    showNichtGenugGeld -= seconds;
    showSpielGespeichert -= seconds;
    if (showSpielGespeichert < 0) ShowBadge(Hud::gameSaved, false);
    if (showNichtGenugGeld < 0) ShowBadge(Hud::moneyShort, false);
}

void mainScript::Tooltip(std::string_view text) {
    tooltipOn = true;
    // The pointer has to rest on a widget before it explains itself.
    if (tooltipTimer > 0.5f) Main<logicScript>()->Tooltip(text);
}

void mainScript::AddWorkDoneIcon(int roomID, std::string_view tooltip, const Picture& picture, bool repeats) {
    // The same flag silences the fanfare in PlaySound. The size check guards the index into
    // prefabsGUI below.
    if (workDoneIcons || prefabsGUI.size() <= PrefabGUI::workDone) return;
    Object& strip = Main<interfaceScript>()->interface_Objects[Hud::workIcons].object();
    workIcon* next =
        workIcon::Next(strip, prefabsGUI[PrefabGUI::workDone], world().find<roomScript>(roomID), repeats);
    if (!next) return;
    Widget& shown = *next->object().get<Widget>();
    shown.tooltip(tooltip);
    shown.part("Image_Icon").picture(picture);
}

// ---- Sounds

void mainScript::PlaySound(std::string_view name) {
    if (name == "SoundFanfare" && workDoneIcons) return;
    sounds().play(name, volumeSounds);
}

void mainScript::PlaySoundDrink() {
    sounds().play("SoundDrink", volumeObjects);
}

void mainScript::PlaySoundWC() {
    sounds().play("SoundWC", volumeObjects);
}

// Many employees deliver at once: a sound that still plays isn't started again.
void mainScript::PlayOnce(std::string_view name, int& channel) {
    // The channel remembers the last start, so each sound needs a variable of its own. A negative
    // one counts as silent and isn't looked up.
    if (channel < 0 || !sounds().playing(channel)) channel = sounds().play(name, volumeSounds);
}

void mainScript::PlaySoundSoundGamePoint() {
    if (!devPointDisabled) PlayOnce("SoundGamePoint", soundGamePoint);
}

void mainScript::PlaySoundSoundBug() {
    if (!devPointDisabled) PlayOnce("SoundBug", soundBug);
}

void mainScript::SoundKlick() {
    PlayOnce("Blob", soundKlick);
}

// ---- Texts

void mainScript::SetFontLanguage() {
    fonts().language(languages[size_t(sprache)].locale);
    setTextScript::FillAll();
}

void mainScript::Achieve(const std::string& key) {
    // insert tells whether the key is new, so reaching it again doesn't write the preferences
    // again.
    if (achieved_.insert(key).second) preferences().set(key, 1);
}

Picture mainScript::LoadPNG(std::string_view name) const {
    // Cuts at the first dot: "logo.png" becomes "logo". A name without a dot stays whole, because
    // substr accepts npos as its length.
    Picture picture(name.substr(0, name.find('.')));
    return picture.exists() ? picture : Picture();
}

// ---- The building

void mainScript::CreateFlyingMoney(const glm::vec3& place, int amount) const {
    if (!disableFlyingMoney)
        prefabs[Prefab::flyingMoney].make(place).get<flyingMoneyScript>()->amount = amount;
}

// The sign over the entrance.
void mainScript::SetLogoOutside() {
    for (Object& sign : world().tagged("LogoOutside"))
        if (Ref<ModelView> view = sign.get<ModelView>()) view->showPicture(spriteFirmenLogo[firmenLogo]);
}

void mainScript::SetBackground() {
    // The flag works in reverse: with background set, the landscape is switched off.
    if (Ref<Object> landscape = world().find("Background_QVL"))
        landscape->get<ModelView>()->enable(!background);
}

// In a building the effects stay off, whatever was stored.
void mainScript::SetPostProcess() {
    if (InBuilding() && world().find("Camera")) postProcess = true;
}

// Dust rises from the cells of a room that is built or torn down, a few in each frame.
Routine mainScript::CO_CreateAbreissePartikel(int sizeX, int sizeZ, int posX, int posZ) {
    co_await NextFrame{};
    const int stepX = sizeX < 0 ? -1 : 1, stepZ = sizeZ < 0 ? -1 : 1;
    int made = 0;
    if (sizeX == 0 || sizeZ == 0) co_return;
    // Both ends are included: size 3 from 5 visits 5, 6, 7 and 8, size -3 visits 5, 4, 3 and 2.
    // The loops end on !=, so the step has to carry the sign of the size or they would run past
    // the end.
    for (int x = posX; x != posX + sizeX + stepX; x += stepX)
        for (int z = posZ; z != posZ + sizeZ + stepZ; z += stepZ) {
            Object& dust = world().make("Dust");
            dust.place({x, 1, z});
            dust.add<Particles>().show("Dust");
            if (++made % 10 == 0) co_await NextFrame{};
        }
}

// ---- What was released lately

void mainScript::SetNewGenre(int genre, int thema) {
    for (auto [list, newest] : {std::pair{&lastGenres, genre}, std::pair{&lastThema, thema}}) {
        list->insert(list->begin(), newest);
        // Drops the oldest of six entries, or fills a shorter list up with -1, the mark of an
        // empty place.
        list->resize(5, -1);
    }
}

// Clears the oldest release that is still listed: the newest stands in front and the search runs
// from the back. {3, 7, -1, -1, -1} becomes {3, -1, -1, -1, -1}.
void mainScript::RemoveLastGenre() {
    for (size_t i = lastGenres.size(); i > 0; --i) {
        if (lastGenres[i - 1] == -1) continue;
        lastGenres[i - 1] = lastThema[i - 1] = -1;
        return;
    }
}

float mainScript::GetGenreAbzug(int genre, int thema) const {
    constexpr float loss[] = {0.3f, 0.2f, 0.15f, 0.1f, 0.05f}; // newest first
    float factor = 1;
    // Only entries where both values match count. A match at places 0 and 2 gives 1 - 0.3 - 0.15 =
    // 0.55; matches at all five leave 0.2, so the factor stays above zero.
    for (size_t i = 0; i < lastGenres.size() && i < std::size(loss); ++i)
        if (lastGenres[i] == genre && lastThema[i] == thema) factor -= loss[i];
    return factor;
}
