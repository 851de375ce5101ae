#pragma once
#include "engine/scene/world.hpp"
#include "engine/store/saveReader.hpp"
#include "engine/store/saveWriter.hpp"
#include <functional>
#include <map>
#include <string>
#include <vector>

// All objects of one kind as a save file holds them. Built by `records` (record.hpp), from one description
// that writes, checks and reads.
class RecordFamily {
public:
    // What refers to something comes back after it: employees need their rooms.
    enum Turn { company, things, rooms, furniture, staff, applicants, never };
    // All that a company consists of, by their turns and names: the order of the file.
    static std::vector<const RecordFamily*> All();

    const std::string& name() const { return name_; }
    void write(SaveWriter& writer) const;
    // What is wrong with the family in this file, or nothing. Touches no object of the world.
    std::string check(const SaveReader& reader) const;
    // Brings the objects back. Only for a file that passed the check.
    void read(const SaveReader& reader) const;

    // Where each field stands in the lists of the files: "char_dataI_ ID slot roomID ...".
    static std::vector<std::string> Lists();

    // The family of a name, for whoever wants no other.
    static const RecordFamily* find(std::string_view name);

private:
    template <class T> friend struct records;

    using Components = std::vector<const Component*>;
    // Copies the values of one record into a component.
    using Fill = std::function<void(Component&, size_t record)>;

    // What stands under one tag: a single value, or a list of the fields of one type.
    struct Entry {
        std::string tag;
        std::string fields; // of a list: their names, in their order
        std::function<void(SaveWriter&, const std::string& tag, const Components&)> write;
        // Gives none if what the file holds doesn't fit.
        std::function<Fill(const SaveReader&, const std::string& tag, size_t records)> open;
        bool later = false; // came in after the first release: older files lack it
    };
    enum Form {
        Alone,  // one object, its tags are as they stand
        Listed, // tags end in the record's number; the first missing one ends the family
        Packed, // the same, but the number of records stands in the file
        Flat,   // each tag holds the values of all records together
    };
    struct Record {
        std::vector<Fill> fills;
        size_t at = 0;
        void fill(Component& component) const {
            for (const Fill& fill : fills)
                fill(component, at);
        }
    };
    using Visitor = std::function<bool(const Record&)>; // false: the record makes no sense

    static std::map<std::string, RecordFamily, std::less<>>& known();
    std::string visit(const SaveReader& reader, const Visitor& visitor) const;
    std::unique_ptr<Component> stored(const Record& record) const;
    Component* alone() const; // none where the scene doesn't have it

    std::string name_;
    const Type* type_ = nullptr;
    Name tag_; // of the objects; or the name of the one object
    Form form_ = Alone;
    std::string prefix_, countTag_;
    bool countsOwn_ = true; // false: another family writes the count
    bool later_ = false;    // the whole family came in after the first release
    bool oldForm_ = false;  // still read, but no longer written
    Turn turn_ = things;
    size_t most_ = 0;
    std::vector<Entry> entries_;

    std::function<bool(const Component& stored)> valid_;
    std::function<Component*(const Component& stored)> make_;
    std::function<void(Component&)> finish_;
};
