/*
 * Writes the objects of each family under tags, and checks or restores them from a file. Both ways
 * back go through `visit`, which opens the entries and hands each record to a visitor. The check
 * fills only detached components, while `read` fills those of the world and ignores what `visit`
 * complains about, so a file must pass the check first.
 */
#include "record/recordFamily.hpp"

std::map<std::string, RecordFamily, std::less<>>& RecordFamily::known() {
    static std::map<std::string, RecordFamily, std::less<>> families;
    return families;
}

const RecordFamily* RecordFamily::find(std::string_view name) {
    auto found = known().find(name);
    return found == known().end() ? nullptr : &found->second;
}

std::vector<const RecordFamily*> RecordFamily::All() {
    std::vector<const RecordFamily*> families;
    for (const auto& [name, family] : known())
        if (family.turn_ != never) families.push_back(&family);
    // The map yields the families by name and the sort is stable, so those of one turn stay in the
    // order of their names.
    std::ranges::stable_sort(families, {}, &RecordFamily::turn_);
    return families;
}

std::vector<std::string> RecordFamily::Lists() {
    std::vector<std::string> lists;
    for (const RecordFamily* family : All())
        for (const Entry& entry : family->entries_)
            if (!entry.fields.empty()) lists.push_back(entry.tag + entry.fields);
    return lists;
}

void RecordFamily::write(SaveWriter& writer) const {
    if (oldForm_) return;
    Components objects;
    if (form_ == Alone) {
        objects.push_back(alone());
        if (!objects[0]) return;
    } else
        for (Object& object : world().tagged(tag_))
            if (Component* component = object.find(*type_)) objects.push_back(component);

    if (!countTag_.empty() && countsOwn_) writer.put(countTag_, int(objects.size()));
    if (form_ == Alone || form_ == Flat) {
        for (const Entry& entry : entries_)
            entry.write(writer, entry.tag, objects);
        return;
    }
    // The number is the object's place in this list: "engine_dataI_" becomes "engine_dataI_0" for
    // the first.
    for (size_t i = 0; i < objects.size(); ++i)
        for (const Entry& entry : entries_)
            entry.write(writer, entry.tag + std::to_string(i), {objects[i]});
}

// Hands out every record of the file until somebody complains.
std::string RecordFamily::visit(const SaveReader& reader, const Visitor& visitor) const {
    // For a listed family this is only an upper limit; the loop below ends sooner, at the first
    // number whose first entry is missing.
    size_t records = form_ == Listed ? most_ : 1;
    if (!countTag_.empty()) {
        if (later_ && !reader.has(countTag_)) return {};
        // A missing count or one of another type becomes -1 and is refused like a negative one; 0
        // is a valid, empty family.
        int count = reader.holds<int>(countTag_) ? reader.get<int>(countTag_) : -1;
        if (count < 0) return countTag_ + " is missing or wrong";
        records = size_t(count);
    }

    Record record;
    auto open = [&](const std::string& number, size_t together) -> std::string {
        record.fills.clear();
        for (const Entry& entry : entries_) {
            const std::string tag = entry.tag + number;
            if (Fill fill = entry.open(reader, tag, together))
                record.fills.push_back(std::move(fill));
            else if (!entry.later || reader.has(tag))
                return tag + " is missing or wrong";
        }
        return {};
    };
    bool together = form_ == Alone || form_ == Flat;
    // Lists for all objects are opened once, and then only `at` moves. With a width of 9 and 3
    // records a list must hold 27 values, and record 2 starts at 18.
    std::string wrong = together ? open("", records) : "";
    for (size_t i = 0; i < records && wrong.empty(); ++i) {
        std::string number = std::to_string(i);
        if (form_ == Listed && !reader.has(entries_[0].tag + number)) break;
        if (together)
            record.at = i;
        else
            wrong = open(number, 1);
        if (wrong.empty() && !visitor(record))
            wrong = "a value of " + name_ + " " + number + " is out of range";
    }
    return wrong;
}

std::string RecordFamily::check(const SaveReader& reader) const {
    return visit(reader, [this](const Record& record) { return !valid_ || valid_(*stored(record)); });
}

void RecordFamily::read(const SaveReader& reader) const {
    visit(reader, [this](const Record& record) {
        // `make_` sees the values in a detached copy, since the object that shall take them may
        // not exist yet. Without an object the record is passed over, and true lets the next ones
        // follow.
        Component* component = form_ == Alone ? alone() : make_(*stored(record));
        if (!component) return true;
        record.fill(*component);
        if (finish_) finish_(*component);
        return true;
    });
}

std::unique_ptr<Component> RecordFamily::stored(const Record& record) const {
    std::unique_ptr<Component> component = type_->make();
    record.fill(*component);
    return component;
}

Component* RecordFamily::alone() const {
    Ref<Object> object = world().find(tag_);
    return object ? object->find(*type_) : nullptr;
}
