#pragma once
#include "record/recordFamily.hpp"
#include "record/recordPlaces.hpp"
#include <cassert>

// Describes how the objects of a class are kept in the save file: once, in the class's own .cpp, beside its
// `component`. Saving, checking and loading all follow from it.
//
//     static const auto saved =
//         records<engineScript>()                                // all objects with the class's tag
//             .packed("engine_anzahl", "engine_")                // the tag of their number, and a prefix
//             .longs<&engineScript::einnahmen>(1)                // "engine_dataL_0": a list of 1
//             .ints<&engineScript::ID,                           // "engine_dataI_0": a list of 9
//                   Within{&engineScript::genre, -1, Genre::count - 1},
//                   Clamped{&engineScript::preis, 0, 1000000}>(9)
//             .make([](const engineScript&) { return newEngine(); })
//             .finish([](engineScript& engine) { engine.FitFeatures(); });
//
// A list may also hold a Part of a field or something Through two functions. Its order is the form of the
// players' files, so the lists above are closed: a new field comes last and stands under its name,
// `.fields<&T::x>().later()`.
//
// A file may hold anything, so a number states its range where it is listed, in lists, `fields` and `tables`
// alike; the range of a list holds for each element. Limits are included, and may be functions:
// Within{&T::typ, 0, [] { return Main<mainScript>()->anzAuftragsarbeiten - 1; }}. (They also run on the
// title.)
// - Within: kinds, indices, and whatever sizes a list or a loop. Any other value refuses the whole file, so
//   the range must hold all that the game itself can write, the -1 for "none" too.
// - Clamped: amounts. Any other value becomes the nearest limit, and the company is not lost over it.
template <class T> struct records {
    records() : records(std::string(T::tag)) {}
    explicit records(const std::string& name) : records(name, name) {}
    // Some kinds have several families, which need names of their own.
    records(const std::string& name, std::string_view tag) : family(RecordFamily::known()[name]) {
        assert(!family.type_ && "two families with one name");
        family.name_ = name;
        family.type_ = &typeOf<T>();
        family.tag_ = tag;
    }

    // ---- The form of the family. Without one of these it is a single object, known by its name.

    // Per object a list of each type; its tag ends in the type's letter and the object's number.
    records&& packed(const std::string& countTag, const std::string& prefix) && {
        return form(RecordFamily::Packed, prefix, countTag);
    }
    // One list of each type for all objects together; its tag ends in the letter and `package`.
    records&& flat(const std::string& countTag, const std::string& package) && {
        package_ = package;
        return form(RecordFamily::Flat, "", countTag);
    }
    // Per object one value for each field; no more than `most` objects come back.
    records&& listed(const std::string& prefix, size_t most) && {
        family.most_ = most;
        return form(RecordFamily::Listed, prefix, "");
    }
    // Another family of the same objects writes their number.
    records&& countedElsewhere() && {
        family.countsOwn_ = false;
        return std::move(*this);
    }

    // ---- How the family stands to the others

    // Only what others refer to, or what refers to them, needs one.
    records&& turn(RecordFamily::Turn turn) && {
        family.turn_ = turn;
        return std::move(*this);
    }
    // Today's files have another form of it: it is read, but no longer written.
    records&& formerly() && {
        family.oldForm_ = true;
        return std::move(*this);
    }

    // ---- Lists of fields of one type, with their width. A second list of a type needs another letter.

    template <auto... Items> records&& ints(size_t width, const char* letter = "I") && {
        return list<int, Items...>(width, letter);
    }
    template <auto... Items> records&& longs(size_t width, const char* letter = "L") && {
        return list<long, Items...>(width, letter);
    }
    template <auto... Items> records&& floats(size_t width, const char* letter = "F") && {
        return list<float, Items...>(width, letter);
    }
    template <auto... Items> records&& bools(size_t width, const char* letter = "B") && {
        return list<bool, Items...>(width, letter);
    }
    template <auto... Items> records&& texts(size_t width, const char* letter = "S") && {
        return list<std::string, Items...>(width, letter);
    }

    // ---- Fields that stand under a tag of their own, which is their name; whole lists among them, but for
    // flat families.

    template <auto... Members> records&& fields() && {
        last_ = family.entries_.size();
        (addField<Members>(nameOf<Members>()), ...);
        return std::move(*this);
    }
    template <auto Member> records&& field(const std::string& tag) && {
        last_ = family.entries_.size();
        addField<Member>(tag);
        return std::move(*this);
    }
    // Lists with a place for each thing of a kind. An older file knows fewer: the others keep their value.
    template <auto... Members> records&& tables() && {
        last_ = family.entries_.size();
        (addField<Members, true>(nameOf<Members>()), ...);
        return std::move(*this);
    }

    // The elements of an array from `first` to before `end`, each under the prefix and its own name.
    template <auto Member, class Names>
    records&& elements(const std::string& prefix, const Names& names, size_t first, size_t end) && {
        last_ = family.entries_.size();
        for (size_t i = first; i < end; ++i) {
            using Value = std::remove_cvref_t<decltype((std::declval<T&>().*Member)[i])>;
            RecordFamily::Entry& entry = family.entries_.emplace_back();
            entry.tag = prefix + std::string(names[i]);
            entry.write = [i](SaveWriter& writer, const std::string& tag, const Components& objects) {
                writer.put(tag, (static_cast<const T&>(*objects[0]).*Member)[i]);
            };
            entry.open = [i](const SaveReader& reader, const std::string& tag, size_t) -> Fill {
                if (!reader.holds<Value>(tag)) return {};
                return [i, value = reader.get<Value>(tag)](Component& object, size_t) {
                    (static_cast<T&>(object).*Member)[i] = value;
                };
            };
        }
        return std::move(*this);
    }

    // What the last call described came in later: files without it leave those fields as they are.
    records&& later() && {
        if (family.entries_.empty()) family.later_ = true;
        for (size_t i = last_; i < family.entries_.size(); ++i)
            family.entries_[i].later = true;
        return std::move(*this);
    }

    // ---- What the records mean. `stored` holds the values of one record and is no part of the world.

    // bool test(const T& stored): false refuses the whole file. For what a range can't say.
    template <class Test> records&& valid(Test test) && {
        family.valid_ = [test](const Component& stored) -> bool {
            return test(static_cast<const T&>(stored));
        };
        return std::move(*this);
    }
    // T* make(const T& stored): makes or finds the object that takes the values; none passes them over.
    template <class Make> records&& make(Make make) && {
        family.make_ = [make](const Component& stored) -> Component* {
            return Ref<T>(make(static_cast<const T&>(stored))).get();
        };
        return std::move(*this);
    }
    // void finish(T&): once the object has all its values.
    template <class Finish> records&& finish(Finish finish) && {
        family.finish_ = [finish](Component& object) { finish(static_cast<T&>(object)); };
        return std::move(*this);
    }

private:
    using Components = RecordFamily::Components;
    using Fill = RecordFamily::Fill;

    records&& form(RecordFamily::Form form, const std::string& prefix, const std::string& countTag) {
        family.form_ = form;
        family.prefix_ = prefix;
        family.countTag_ = countTag;
        return std::move(*this);
    }

    template <class E, auto... Items> records&& list(size_t width, const std::string& letter) {
        assert(size_t((detail::placesOf<T, Items>() + ... + 0)) <= width);
        last_ = family.entries_.size();
        addList<E, Items...>(family.prefix_ + "data" + letter + "_" + package_, width);
        ((family.entries_.back().fields += " " + detail::placeName<detail::bare<Items>()>()), ...);
        return std::move(*this);
    }

    template <class E, auto... Items> void addList(const std::string& tag, size_t width) {
        RecordFamily::Entry& entry = family.entries_.emplace_back();
        entry.tag = tag;
        entry.write = [width](SaveWriter& writer, const std::string& tag, const Components& objects) {
            std::vector<E> values(width * objects.size());
            for (size_t i = 0; i < objects.size(); ++i) {
                size_t at = i * width;
                const T& object = static_cast<const T&>(*objects[i]);
                ((detail::savePlaces<detail::bare<Items>()>(object, values, at),
                  at += detail::placesOf<T, Items>()),
                 ...);
            }
            writer.put(tag, values);
        };
        entry.open = [width](const SaveReader& reader, const std::string& tag, size_t records) -> Fill {
            if (!reader.holds<std::vector<E>>(tag) || size_t(reader.count(tag)) != width * records) return {};
            std::vector<E> values = reader.get<std::vector<E>>(tag);
            for (size_t record = 0; record < records; ++record) {
                size_t at = record * width;
                if (!(detail::admitPlaces<T, Items>(values, at) && ...)) return {};
            }
            return [width, values = std::move(values)](Component& component, size_t record) {
                size_t at = record * width;
                T& object = static_cast<T&>(component);
                ((detail::loadPlaces<detail::bare<Items>()>(object, values, at),
                  at += detail::placesOf<T, Items>()),
                 ...);
            };
        };
    }

    template <auto Item> static std::string nameOf() {
        return std::string(detail::memberName<detail::bare<Item>()>());
    }

    template <auto Item, bool table = false> void addField(const std::string& name) {
        static constexpr auto Member = detail::bare<Item>();
        using Field = detail::FieldOf<T, Member>;
        using Value = typename detail::InFile<Field>::type;
        if (family.form_ == RecordFamily::Flat) {
            if constexpr (!SaveFormat::List<Field>) return addList<Value, Item>(family.name_ + "_" + name, 1);
            assert(!"one list holds the field of all objects");
        }
        RecordFamily::Entry& entry = family.entries_.emplace_back();
        entry.tag = family.form_ == RecordFamily::Alone ? name : family.prefix_ + name + "_";
        entry.write = [](SaveWriter& writer, const std::string& tag, const Components& objects) {
            const Field& field = static_cast<const T&>(*objects[0]).*Member;
            if constexpr (std::is_same_v<Field, Value> || !SaveFormat::List<Field>)
                writer.put(tag, Value(field));
            else
                writer.put(tag, Value(field.begin(), field.end()));
        };
        entry.open = [](const SaveReader& reader, const std::string& tag, size_t) -> Fill {
            if (!reader.holds<Value>(tag)) return {};
            Value value = reader.get<Value>(tag);
            if (!detail::admit<Item>(value)) return {};
            return [value = std::move(value)](Component& component, size_t) {
                Field& field = static_cast<T&>(component).*Member;
                if constexpr (!SaveFormat::List<Field>)
                    field = Field(value);
                else
                    detail::loadList<table>(field, value);
            };
        };
    }

    RecordFamily& family;
    std::string package_;
    size_t last_ = 0; // where the entries of the last call begin
};
