/*
 * Writes a company to the file of a slot, checks such files and brings a company back from them.
 * Saving and loading go through the same RecordFamily::All(): each family writes its records,
 * checks them and reads them. LoadBuffer lets nothing into the world until the whole file has
 * passed Complaint; if something still goes wrong, it returns to the title, where a refusedSave
 * tells the player. The captions of the lists come from the shorter look that SaveSlot takes.
 */
#include "savegame/saveScript.hpp"
#include "company/logicScript.hpp"
#include "company/mainScript.hpp"
#include "company/properties.hpp"
#include "company/states/refusals.hpp"
#include "engine/log.hpp"
#include "engine/store/files.hpp"
#include "record/record.hpp"
#include "savegame/saveSlot.hpp"
#include "text/textScript.hpp"
#include <chrono>
#include <clocale>
#include <ctime>

static const auto known = component<saveScript>();

// Left by a building that turns its file down. It goes along to the title and tells the player there.
class refusedSave : public Component {
public:
    void made() override { object().staysOnLoad = true; }
    void step(float) override {
        // Waits out the change of scene, so that the message is set in the title, and then removes
        // itself.
        if (world().loading()) return;
        Main<mainScript>()->menuState = MenuState::saveCorrupted;
        object().destroy();
    }
};
static const auto refusal = component<refusedSave>();

static const auto chance = records<saveScript>("Chance", "Main")
                               .fields<&saveScript::fate>()
                               .later()
                               .fields<&saveScript::firstFate>()
                               .later();

namespace {

// "5 Mar 2024 / 9:05", the month as the player's system calls it.
std::string Now() {
    std::time_t now = std::time(nullptr);
    std::tm local{};
    ::localtime_r(&now, &local);
    // An empty name takes the locale from the environment, and the result is null if that locale
    // isn't installed. LC_TIME_MASK limits the choice to dates.
    locale_t locale = ::newlocale(LC_TIME_MASK, "", nullptr);
    if (!locale)
        locale = ::newlocale(LC_TIME_MASK, "C", nullptr); // the system names one that isn't installed
    char text[80];
    ::strftime_l(text, sizeof text, "%-d %b %Y / %-H:%M", &local, locale);
    ::freelocale(locale);
    return text;
}

} // namespace

bool saveScript::SaveBuffer(int slot) {
    fate = int64_t(world().fate.state);
    // Set at a company's first save and kept from then on, so it marks all later saves as the same
    // company's. 0 means that there is none yet.
    if (firstFate == 0) firstFate = fate;
    SaveWriter writer;
    writer.put("saveGameVersion", saveGameVersion);
    writer.put("saveDate", Now());
    writer.put("scene", world().scene());
    for (const RecordFamily* family : RecordFamily::All())
        family->write(writer);

    if (replaceFile(SaveSlot::File(slot), writer.finish())) {
        logLine("Save Complete");
        mS_->Show_SpielGespeichert();
        return true;
    }
    // An autosave can fail while another dialog is open, so its message waits its turn. A failed
    // hand-over shows nothing here and is known only by the false that is returned.
    if (slot == autosave)
        run(TellNotSaved());
    else if (slot != handOver)
        mS_->menuState = MenuState::notSaved;
    return false;
}

// If there is none, or the disk refuses, it stays.
static void MoveToFreeSlot(int slot) {
    // With slots 0 and 1 taken and 2 free, the file becomes slot 2. The slot being moved exists
    // itself, so it is passed over. The error_code keeps both file calls from throwing.
    for (int free = 0; free < saveScript::slots; ++free) {
        std::error_code failed;
        if (std::filesystem::exists(SaveSlot::File(free), failed)) continue;
        return std::filesystem::rename(SaveSlot::File(slot), SaveSlot::File(free), failed);
    }
}

void saveScript::Autosave() {
    // The marks decide if both sides have one; otherwise the names of player and company must both
    // match. This has to happen before SaveBuffer, which replaces the file. A damaged autosave
    // isn't moved away but overwritten.
    const SaveSlot& there = SaveSlot::Look(autosave);
    const bool ours = firstFate != 0 && there.firstFate != 0
                          ? there.firstFate == firstFate
                          : there.playerName == mS_->playerName && there.companyName == mS_->companyName;
    if (there.exists && !there.damaged && !ours) MoveToFreeSlot(autosave);
    SaveBuffer(autosave);
}

// The end of the year may have opened a dialog of its own.
Routine saveScript::TellNotSaved() {
    while (mS_->menuState != MenuState::none)
        co_await NextFrame{};
    mS_->menuState = MenuState::notSaved;
}

// What is wrong with the file of a slot, or nothing.
std::string saveScript::Complaint(const SaveReader& reader, int slot) const {
    // The order matters: `holds` comes before each `get`, and the families see only a file of the
    // right version. The hand-over file may do without a known scene.
    if (!reader.damage().empty()) return reader.damage();
    if (!reader.holds<int>("saveGameVersion") || reader.get<int>("saveGameVersion") != saveGameVersion)
        return "it is of another version";
    if (slot != handOver &&
        (!reader.holds<std::string>("scene") || !PropertyOf(reader.get<std::string>("scene"))))
        return "there is no such scene";
    for (const RecordFamily* family : RecordFamily::All())
        if (std::string wrong = family->check(reader); !wrong.empty()) return wrong;
    return {};
}

bool saveScript::CheckSlot(int slot) const {
    // A file that can't be read counts as empty text, which holds no version and so gets a
    // complaint like any other bad file.
    SaveReader reader(readFile(SaveSlot::File(slot)).value_or(""));
    std::string complaint = Complaint(reader, slot);
    if (!complaint.empty()) logLine("slot " + std::to_string(slot) + " can't be loaded: " + complaint);
    return complaint.empty();
}

Routine saveScript::LoadBuffer(int slot) {
    SaveReader reader(readFile(SaveSlot::File(slot)).value_or(""));
    std::string complaint = Complaint(reader, slot);
    try {
        // Complaint has found nothing by now, but a family may still throw while it reads, with
        // part of the world already changed. The catch turns that into a complaint, so it ends in
        // the title as well.
        if (complaint.empty()) Restore(reader);
    } catch (const std::exception& error) {
        complaint = std::string("it comes back only in part: ") + error.what();
    }
    if (complaint.empty()) co_return;
    // Half a company would take the place of the whole one at the next new year.
    logProblem("slot " + std::to_string(slot) + " can't be loaded: " + complaint);
    // Made before the scene changes, since it has to outlast this one.
    world().make("Refused Save").add<refusedSave>();
    world().loadScene("sceneMain");
}

void saveScript::Restore(const SaveReader& reader) {
    auto start = std::chrono::steady_clock::now();
    auto passed = [start] {
        return std::to_string(
            std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count());
    };
    for (const RecordFamily* family : RecordFamily::All()) {
        family->read(reader);
        logLine("LB-" + family->name() + ": " + passed());
    }
    // A company that comes back meets the years that it would have met without a break.
    if (fate != 0) world().fate.state = uint64_t(fate);
    if (!reader.has("dataB_2")) logLine("Savegame: Missing P2");
    logLine("LB-Time: " + passed());

    // Last, when all families have been read.
    lS_->CountAnew();
}

void saveScript::LoadScene(int slot) const {
    const std::string& scene = SaveSlot::Look(slot).scene;
    if (PropertyOf(scene))
        world().loadScene(scene);
    else
        logProblem("slot " + std::to_string(slot) + " names no building");
}

void saveScript::DeleteSave(int slot) const {
    // With the error_code, deleting a slot that has no file does nothing and doesn't throw.
    std::error_code missing;
    std::filesystem::remove(SaveSlot::File(slot), missing);
}

std::string saveScript::LoadSlot(int slot) const {
    const SaveSlot& save = SaveSlot::Look(slot);
    // The rows compare the caption with these constants, so they must go out unchanged. The
    // version is looked at before the damage, so a file with both faults is called outdated.
    if (!save.exists) return empty;
    if (save.version != saveGameVersion) return outdated;
    if (save.damaged) return corrupted;

    constexpr const char* words[] = {"Easy", "Normal", "Hard", "Legendary"};
    // A difficulty outside 0 to 3 leaves its place blank, as in "Name / Company [date | ]", and
    // never reaches the array.
    bool known = save.schwierigkeit >= 0 && save.schwierigkeit < int(std::size(words));
    return save.playerName + " / " + save.companyName + " [" +
           mS_->GetDatum(save.jahr, save.monat, save.woche) + " | " +
           (known ? Caption(words[save.schwierigkeit]) : "") + "]";
}

std::string saveScript::LoadSavedate(int slot) const {
    const SaveSlot& save = SaveSlot::Look(slot);
    return save.saveDate.empty() ? empty : save.saveDate;
}
