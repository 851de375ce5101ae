/*
 * Builds an ObjectTree from the values of data files. Each object becomes a part, then gets its
 * keys, its components, its places in lists and finally the objects within it. References by name
 * are only noted as wishes, and finish resolves them when all objects are known. notes_ runs
 * parallel to the tree's parts and written_ to its pieces, so they have to grow together. What is
 * wrong goes to problems_ with its place, and building goes on with the rest.
 */
#include "engine/data/treeBuilder.hpp"
#include <algorithm>
#include <sstream>

namespace {

using Part = ObjectTree::Part;

bool readName(const Value& value, Name& to) {
    to = value.text;
    return value.kind == Value::Text;
}

// What an object says of itself.
const struct {
    std::string_view name;
    // Completes the message in setKeys: layer wants a whole number, not "top".
    const char* wants;
    bool (*read)(const Value&, Part&);
} partKeys[] = {
    {"name", "a text", [](const Value& v, Part& p) { return readName(v, p.name); }},
    {"tag", "a text", [](const Value& v, Part& p) { return readName(v, p.tag); }},
    {"layer", "a whole number", [](const Value& v, Part& p) { return readValue(v, p.layer); }},
    {"active", "true or false", [](const Value& v, Part& p) { return readValue(v, p.active); }},
    {"position", "{ x, y, z }", [](const Value& v, Part& p) { return readValue(v, p.position); }},
    {"angles", "{ x, y, z } in degrees", [](const Value& v, Part& p) { return readValue(v, p.angles); }},
    {"scale", "a number or { x, y, z }",
     [](const Value& v, Part& p) {
         // One number counts for all three axes: scale = 2 gives { 2, 2, 2 }.
         if (v.kind == Value::Number) p.scale = glm::vec3(float(v.number));
         return v.kind == Value::Number || readValue(v, p.scale);
     }},
};
// And where it belongs.
constexpr std::string_view placeKeys[] = {"parent", "widgets", "at", "into"};

std::string inQuotes(std::string_view text) {
    return "\"" + std::string(text) + "\"";
}

// A value as messages show it. Tables give just their word, as in object { }, so that a message
// stays on one line however much they hold.
std::string shortly(const Value& value) {
    if (value.kind == Value::Text) return inQuotes(value.text);
    if (value.kind == Value::Bool) return value.number ? "true" : "false";
    if (value.kind == Value::Table) return value.text.empty() ? "{ }" : value.text + " { }";
    // A stream writes 3 as "3", where std::to_string would give "3.000000".
    std::ostringstream number;
    number << value.number;
    return number.str();
}

// The text in front of the braces: object "Desk" { ... }
std::string_view title(const Value& value) {
    bool there = !value.items.empty() && value.items[0].kind == Value::Text;
    return there ? std::string_view(value.items[0].text) : std::string_view();
}

bool isObject(const Value& value) {
    return value.kind == Value::Table && (value.text == "object" || value.text == "use");
}

struct Cell {
    std::string sign;
    glm::vec3 position;
};

// The signs of a plan. The last row lies at z = 0, rows above it farther along z.
std::vector<Cell> cellsOf(std::string_view rows) {
    // Line breaks at the end would count as rows and push the last real row away from z = 0.
    while (rows.ends_with('\n'))
        rows.remove_suffix(1);
    std::vector<Cell> cells;
    // Three rows have two line breaks, so the first row lies at z = 2, the next at 1 and the last
    // at 0.
    glm::vec3 here(0, 0, std::count(rows.begin(), rows.end(), '\n'));
    for (char c : rows) {
        if (c == '\n') {
            here = {0, 0, here.z - 1};
        } else if ((c & 0xC0) == 0x80 && !cells.empty()) {
            cells.back().sign += c; // a sign may have several bytes
        } else {
            // A space makes no cell but takes up its place: "A B" puts A at x = 0 and B at x = 2.
            if (c != ' ') cells.push_back({std::string(1, c), here});
            ++here.x;
        }
    }
    return cells;
}

// The position in a list, by its number or its name.
std::optional<size_t> positionIn(const Field& list, const Value& position) {
    if (position.kind == Value::Text) return list.named ? list.named(position.text) : std::nullopt;
    int number = -1;
    // A negative number or one above 9999 is refused just like a value that is no whole number.
    if (!readValue(position, number) || number < 0 || number > 9999) return std::nullopt;
    return size_t(number);
}

const Type* componentOf(const Value& value) {
    return value.kind == Value::Table ? Type::find(value.text) : nullptr;
}

} // namespace

TreeBuilder::TreeBuilder(Purpose purpose, Templates& templates, Problems& problems)
    : purpose_(purpose), templates_(templates), problems_(problems) {
    // A template's tree starts empty, so that its one object becomes part 0. In a scene part 0 is
    // "Main", on which addToMain and holder rely.
    if (purpose == OneObject) return;
    tree_.parts[size_t(addPart(-1))].name = "Main";
    named_["Main"] = {0};
}

// ---- Objects

void TreeBuilder::addToMain(const Value& components, const DataFile& file, bool override) {
    // Places in messages are made with the current file, so it is set before any value is looked
    // at.
    file_ = &file;
    for (const Value& component : components.items) {
        if (componentOf(component))
            addComponent(component, 0, override);
        else
            problems_.add(at(component), "only components belong here; an object says parent = \"Main\"");
    }
}

// Goes over the objects until all have found their parents. If B names A as its parent but stands
// before it, the first round adds A and the second one B.
void TreeBuilder::addObjects(std::vector<Written> objects) {
    while (!objects.empty()) {
        std::vector<Written> orphans;
        for (auto [object, file] : objects) {
            file_ = file;
            const Value* parent = (*object)["parent"];
            if (!isObject(*object))
                problems_.add(at(*object), shortly(*object) + " is no object");
            else if (parent && !named_.contains(parent->text))
                orphans.push_back({object, file});
            else
                addTree(*object, parent ? named(parent->text, -1, at(*object, "parent")) : -1, "");
        }
        // A whole round without progress means that these parents don't exist. named is called for
        // its message alone.
        if (orphans.size() == objects.size()) {
            for (auto [object, file] : orphans)
                named(object->textOf("parent"), -1, {file, object->line, "parent"});
            return;
        }
        objects = std::move(orphans);
    }
}

int TreeBuilder::addPart(int parent) {
    tree_.parts.emplace_back().parent = parent;
    notes_.emplace_back();
    return int(tree_.parts.size()) - 1;
}

// A template becomes part of this tree, so that everything in it can be changed here.
int TreeBuilder::addCopy(const Value& use, int parent) {
    TemplateEntry* entry = templates_.find(title(use));
    if (!entry) problems_.add(at(use), "no template is named " + inQuotes(title(use)));
    const ObjectTree* original = entry ? templates_.treeOf(*entry, problems_) : nullptr;
    if (!original) return -1;
    // Numbers in the template count from its own first part and piece. If this tree has 10 parts
    // already, the template's part 2 becomes 12.
    int firstPart = int(tree_.parts.size()), firstPiece = int(tree_.pieces.size());
    for (const Part& part : original->parts) {
        tree_.parts.push_back(part);
        tree_.parts.back().parent = part.parent < 0 ? parent : part.parent + firstPart;
        // Marks all parts but the copy's first one; changeInside finds the end of the copy by
        // this.
        notes_.push_back({{}, part.parent >= 0});
    }
    for (const auto& piece : original->pieces) {
        notes_[size_t(piece.part + firstPart)].pieces.push_back(int(tree_.pieces.size()));
        tree_.pieces.push_back({piece.part + firstPart, piece.type, piece.type->copy(*piece.model)});
        // Starts empty, so values set here replace the template's without a message that they are
        // set twice.
        written_.emplace_back();
    }
    // These links aren't entered in taken_, so an object can fill the same place again; its link
    // comes later in the list and therefore counts.
    for (const auto& link : original->links)
        tree_.links.push_back({link.piece + firstPiece, link.field, link.at, link.part + firstPart});
    return firstPart;
}

// `widgets` names the list for the positions that objects state: at = 3.
void TreeBuilder::addTree(const Value& object, int parent, std::string_view widgets) {
    int part = object.text == "use" ? addCopy(object, parent) : addPart(parent);
    if (part < 0) return;
    // The text after use names the template, so a copy keeps the name that the template gives it,
    // unless a name key changes it.
    if (object.text == "object") tree_.parts[size_t(part)].name = title(object);
    setKeys(object, part);
    const std::string& name = tree_.parts[size_t(part)].name.text();
    // Entered after setKeys, which may still change the name. Parts inside a copied template
    // aren't entered, so they can't be found by name from outside.
    if (!name.empty()) named_[name].push_back(part);
    fill(object, part, widgets);
}

void TreeBuilder::setKeys(const Value& object, int part) {
    for (const auto& [key, value] : object.keys) {
        auto known = std::find_if(std::begin(partKeys), std::end(partKeys),
                                  [&key = key](auto& k) { return k.name == key; });
        if (known != std::end(partKeys)) {
            if (!known->read(value, tree_.parts[size_t(part)]))
                problems_.add(at(object, key), key + " wants " + known->wants + ", not " + shortly(value));
        } else if (std::find(std::begin(placeKeys), std::end(placeKeys), key) == std::end(placeKeys)) {
            problems_.add(at(object, key), "an object has no " + inQuotes(key));
        }
    }
}

void TreeBuilder::fill(const Value& object, int part, std::string_view widgets) {
    // Components come first: a list may want an object with a certain component, and may itself
    // belong to a component of this very object.
    for (const Value& item : object.items)
        if (componentOf(item)) addComponent(item, part);
    // The object's own at belongs to the list named above it, so this comes before its widgets key
    // takes over for the objects within.
    enterLists(object, part, widgets);
    widgets = object.textOf("widgets", widgets);
    for (const Value& item : object.items) {
        // Components are done already, and a text in first place is the title.
        if (componentOf(item) || (&item == &object.items[0] && item.kind == Value::Text)) continue;
        if (item.text == "part" && object.text == "use")
            changeInside(item, part, widgets);
        else if (!isObject(item))
            problems_.add(at(item), shortly(item) + " can't stand in an object");
        else if (item["parent"])
            problems_.add(at(item, "parent"), "only an object at the top of a file names its parent");
        else
            addTree(item, part, widgets);
    }
}

// part "Name" { ... } within a used template changes what the template says of that part.
void TreeBuilder::changeInside(const Value& change, int part, std::string_view widgets) {
    int found = -1, count = 0;
    // addCopy appends a template's parts in one piece, so they follow its first part without a
    // gap. The next part that isn't inner belongs to something else and ends the search.
    for (size_t i = size_t(part) + 1; i < tree_.parts.size() && notes_[i].inner; ++i)
        if (tree_.parts[i].name.text() == title(change)) found = int(i), ++count;
    if (count != 1)
        return problems_.add(at(change),
                             (count ? "the template has several parts named " : "the template has no part ") +
                                 inQuotes(title(change)));
    setKeys(change, found);
    fill(change, found, widgets);
}

// ---- Components

void TreeBuilder::addComponent(const Value& component, int part, bool override) {
    const Type& type = *componentOf(component);
    // An object has at most one component of a type; writing the same word again goes on filling
    // the first, also one that came with a template.
    int piece = pieceOf(part, type);
    if (piece < 0) {
        piece = int(tree_.pieces.size());
        tree_.pieces.push_back({part, &type, type.make()});
        notes_[size_t(part)].pieces.push_back(piece);
        written_.emplace_back();
    }
    if (!component.items.empty()) problems_.add(at(component), component.text + " takes name = value only");
    for (const auto& [key, value] : component.keys) {
        // Only what data wrote directly to this component is compared. The message names the
        // earlier place and doesn't keep setField from running.
        for (const Written& earlier : written_[size_t(piece)])
            if (!override && (*earlier.value)[key])
                problems_.add(at(component, key),
                              component.text + "." + key + " is set at " +
                                  DataPlace{earlier.file, earlier.value->line, key}.text() + " too");
        setField(component, key, value, piece);
    }
    written_[size_t(piece)].push_back({&component, file_});
}

void TreeBuilder::setField(const Value& component, std::string_view key, const Value& value, int piece) {
    const std::string name = component.text + "." + std::string(key);
    const Field* field = tree_.pieces[size_t(piece)].type->field(key);
    // This works for every component, whether or not its type lists such a field. A value that
    // isn't true or false goes on to the usual look-up.
    if (bool on = true; key == "enabled" && readValue(value, on))
        return tree_.pieces[size_t(piece)].model->enable(on);
    if (!field) return problems_.add(at(component, key), component.text + " has no field " + inQuotes(key));
    // The object that is named may not be in the tree yet, so the name waits as a wish until
    // finish.
    if (field->link) return setReference(value, piece, *field, at(component, key));
    void* place = field->in(*tree_.pieces[size_t(piece)].model);
    if (field->read(value, place)) return;
    std::string wrong = shortly(value);
    // In a long list it helps to know which entry it is.
    for (size_t i = 0; value.kind == Value::Table && i < value.items.size(); ++i) {
        Value one;
        one.kind = Value::Table;
        one.items = {value.items[i]};
        // Each entry is tried in a table of its own, and the first that fails is named, counted
        // from 0: { 1, 2, "x" } in a list of numbers gives "x" at position 2. If all fit alone,
        // the message shows the whole table.
        if (field->read(one, place)) continue;
        wrong = shortly(value.items[i]) + " at position " + std::to_string(i);
        break;
    }
    problems_.add(at(component, key), name + " wants " + field->wants + ", not " + wrong);
}

void TreeBuilder::setReference(const Value& names, int piece, const Field& field, const DataPlace& place) {
    auto add = [&](const Value& name, size_t position) {
        if (name.kind == Value::Text)
            wishes_.push_back({{piece, &field, position}, name.text, place});
        else if (name.kind != Value::Nothing)
            problems_.add(place,
                          std::string(field.name) + " wants " + field.wants + ", not " + shortly(name));
    };
    // A single name given to a list goes to position 0.
    if (!field.list || names.kind != Value::Table) return add(names, 0);
    for (size_t i = 0; i < names.items.size(); ++i)
        add(names.items[i], i);
}

// ---- Lists that widgets enter themselves

// at = 3 means the list that an object above names, into = { "bankScript.objects", 3 } this very list.
void TreeBuilder::enterLists(const Value& object, int part, std::string_view widgets) {
    if (const Value* position = object["at"]) {
        if (widgets.empty())
            problems_.add(at(object, "at"), "no object above says widgets = \"component.list\"");
        else
            enterList(widgets, *position, part, at(object, "at"));
    }
    const Value* into = object["into"];
    if (!into) return;
    auto enter = [&](const Value& one) {
        if (one.items.size() == 2)
            enterList(one.items[0].text, one.items[1], part, at(object, "into"));
        else
            problems_.add(at(object, "into"), "into wants { \"component.list\", position }");
    };
    // If the first item is a table, these are several pairs, as in into = { { "a.b", 0 }, { "c.d",
    // 1 } }; otherwise it is one pair.
    if (into->items.empty() || into->items[0].kind != Value::Table) return enter(*into);
    for (const Value& one : into->items)
        enter(one);
}

void TreeBuilder::enterList(std::string_view list, const Value& position, int part, const DataPlace& place) {
    // In "bankScript.objects" the dot is at 10, so the type is the first 10 signs and the field
    // begins at 11. Without a dot the type is the whole text and the field's name is empty.
    size_t dot = std::min(list.find('.'), list.size());
    const Type* type = Type::find(list.substr(0, dot));
    const Field* field = type ? type->field(list.substr(std::min(dot + 1, list.size()))) : nullptr;
    if (!field || !field->list) return problems_.add(place, "no component has a list " + inQuotes(list));
    const std::optional<size_t> number = positionIn(*field, position);
    if (!number)
        return problems_.add(place, std::string("a position is a whole number from 0") +
                                        (field->named ? " or its name" : "") + ", not " + shortly(position));
    int piece = holder(part, *type);
    if (piece < 0) return problems_.add(place, "no object above has a " + std::string(type->name));
    link({piece, field, *number}, part, place);
}

void TreeBuilder::link(const Spot& spot, int part, const DataPlace& place) {
    auto [piece, field, position] = spot;
    std::string name = std::string(tree_.pieces[size_t(piece)].type->name) + "." + std::string(field->name);
    if (field->list) name += "[" + std::to_string(position) + "]";
    // Checked before the place is taken, so an object that is refused doesn't block it for the
    // next.
    if (field->target && pieceOf(part, *field->target()) < 0)
        return problems_.add(place, name + " wants an object with a " + std::string(field->target()->name));
    // The first to come keeps the place. Objects with at or into are linked while the tree is
    // built, so they come before the names that finish resolves.
    auto [earlier, free] = taken_.try_emplace(spot, place);
    if (!free) return problems_.add(place, name + " is taken by " + earlier->second.text());
    tree_.links.push_back({piece, field, position, part});
}

// ---- Looking up

int TreeBuilder::pieceOf(int part, const Type& type) const {
    for (int piece : notes_[size_t(part)].pieces)
        if (tree_.pieces[size_t(piece)].type == &type) return piece;
    return -1;
}

// The component on the object itself or the nearest one above, else on "Main".
int TreeBuilder::holder(int part, const Type& type) const {
    for (; part >= 0; part = tree_.parts[size_t(part)].parent)
        if (int piece = pieceOf(part, type); piece >= 0) return piece;
    // Objects at the top have no parent and so don't lie below "Main", hence the extra look. In a
    // template part 0 is the object itself, and there is nothing more to ask.
    return purpose_ == WholeScene ? pieceOf(0, type) : -1;
}

// The object of this name that shares the nearest object above with `near`; there must be one and only one.
int TreeBuilder::named(std::string_view name, int near, const DataPlace& place) {
    std::vector<int> above;
    for (; near >= 0; near = tree_.parts[size_t(near)].parent)
        above.push_back(near);
    // The -1 stands for the top, where all parts end up; it makes sure that the climb in distance
    // comes to an end.
    above.push_back(-1);
    // How many steps `near` has to climb to reach an object that also holds the candidate. With
    // near = 5 below 2 below 0, `above` is { 5, 2, 0, -1 }: a candidate below 2 is 1 away, one
    // directly below 0 is 2 away, so the first wins.
    auto distance = [&](int part) {
        auto shared = std::find(above.begin(), above.end(), part);
        for (; shared == above.end(); shared = std::find(above.begin(), above.end(), part))
            part = tree_.parts[size_t(part)].parent;
        return shared - above.begin();
    };
    auto candidates = named_.find(name);
    if (candidates == named_.end()) {
        problems_.add(place, "no object is named " + inQuotes(name));
        return -1;
    }
    int found = -1, count = 0;
    // Larger than any distance, so the first candidate is taken in any case.
    auto nearest = long(above.size());
    for (int candidate : candidates->second) {
        long away = distance(candidate);
        // A nearer candidate starts the count anew, and the next line counts it. Two at the same
        // distance give 2, which is an error below.
        if (away < nearest) nearest = away, found = candidate, count = 0;
        count += away == nearest;
    }
    if (count == 1) return found;
    problems_.add(place, "several objects are named " + inQuotes(name));
    return -1;
}

ObjectTree TreeBuilder::finish() {
    for (const Wish& wish : wishes_) {
        // Names are looked up from the object that carries the component, so several copies of a
        // group can each refer to their own "Button".
        int part = named(wish.name, tree_.pieces[size_t(std::get<0>(wish.spot))].part, wish.place);
        if (part >= 0) link(wish.spot, part, wish.place);
    }
    // The tree moves out, so the builder can't be used after this.
    return std::move(tree_);
}

// ---- Plans

void TreeBuilder::addPlan(const Value& plan, const DataFile& file) {
    file_ = &file;
    glm::vec3 corner{0};
    if (const Value* given = plan["at"]; given && !readValue(*given, corner))
        problems_.add(at(plan, "at"), "at wants { x, y, z }, not " + shortly(*given));
    int parent = plan["parent"] ? named(plan.textOf("parent"), -1, at(plan, "parent")) : -1;
    std::map<std::string, std::vector<ObjectTree::Stamp>, std::less<>> legend;
    if (const Value* given = plan["legend"])
        for (const auto& [sign, entry] : given->keys)
            readLegend(plan, entry, {nullptr, parent, {}, {}}, legend[sign]);

    for (const Cell& cell : cellsOf(plan.textOf("rows"))) {
        // An unknown sign is entered with an empty list, so it is reported once, however often the
        // rows use it.
        auto [known, missing] = legend.try_emplace(cell.sign);
        if (missing) problems_.add(at(plan, "rows"), "the legend has no " + inQuotes(cell.sign));
        for (ObjectTree::Stamp stamp : known->second) {
            // With the template at { 0, 1, 0 }, the corner at { 10, 0, 0 } and the cell at { 2, 0,
            // 3 }, the copy stands at { 12, 1, 3 }.
            stamp.position += corner + cell.position;
            tree_.stamps.push_back(stamp);
        }
    }
}

// A template's name, or a table of such, with turn = degrees and parent = "Name" for all that stand in it.
void TreeBuilder::readLegend(const Value& plan, const Value& entry, ObjectTree::Stamp stamp,
                             std::vector<ObjectTree::Stamp>& to) {
    if (entry.kind == Value::Table) {
        // `stamp` is a copy, so turn and parent hold for this table and those within it, but not
        // for its neighbours. Turns add up: 45 inside of 90 gives 135.
        stamp.angles.y += float(entry.numberOf("turn"));
        if (entry["parent"]) stamp.parent = named(entry.textOf("parent"), -1, at(plan, "legend"));
        for (const Value& one : entry.items)
            readLegend(plan, one, stamp, to);
        return;
    }
    TemplateEntry* known = templates_.find(entry.text);
    if (!known) return problems_.add(at(plan, "legend"), "no template is named " + inQuotes(entry.text));
    stamp.tree = templates_.treeOf(*known, problems_);
    if (!stamp.tree) return;
    // ObjectTree::make puts the place it is given instead of the first part's own, so the
    // template's position and angles have to be added here.
    stamp.position += stamp.tree->parts[0].position;
    stamp.angles += stamp.tree->parts[0].angles;
    to.push_back(stamp);
}
