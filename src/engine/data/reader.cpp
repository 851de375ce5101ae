/*
 * Runs Lua data files and turns the tables that they make into a tree of values. Each word is a
 * Lua function that notes its table in `made`, with the word and the line of the file. After the
 * run, results() converts the noted tables that lie in no other one, in the order of the file.
 * Shared files run first and in the same Lua state, so that later files find their globals. run()
 * begins by dropping what the last file noted, so results() must follow before the next run.
 */
#include "engine/data/reader.hpp"
#include "engine/data/source.hpp"
#include "engine/store/files.hpp"
#include <SDL_filesystem.h>
#include <algorithm>
#include <lua.hpp>
#include <unordered_map>

namespace {

constexpr int longestRun = 50'000'000; // instructions: a loop that never ends is found within a second
// This also stops at a table that contains itself, which would never end.
constexpr int deepestTable = 50;
// A single high position in numbered { } would otherwise fill the memory with gaps.
constexpr int longestList = 100'000;
constexpr const char* functions[] = {"assert", "error",  "ipairs", "math",     "next",     "pairs",
                                     "select", "string", "table",  "tonumber", "tostring", "type"};

} // namespace

// The functions given to Lua carry a pointer to this object, so it must stay at its address as
// long as the state lives.
struct DataReader::Lua {
    // A table that a word made. `reached`: it went into another table.
    struct Made {
        // `word` is an index in `words`, or `numbered`.
        int word, line;
        bool reached;
    };
    static constexpr int numbered = -1; // in place of a word: { [0] = a, [7] = b }, with gaps

    lua_State* state = luaL_newstate();
    std::vector<std::string> words;
    std::vector<std::string> names; // of the shared files
    std::string name, source;       // of the file that is being read: for messages and as Lua knows it
    std::string unknown;            // complaints about words
    std::vector<Made> made;
    std::unordered_map<const void*, size_t> numberOf; // of a table, in `made`
    bool defining = true;                             // shared files may set globals, the others may not

    explicit Lua(const std::vector<std::string>& words) : words(words) {
        lua_gc(state, LUA_GCSTOP); // a reader lives for one load, and a table's address stays its own
        luaL_requiref(state, "_G", luaopen_base, 1);
        luaL_requiref(state, "string", luaopen_string, 1);
        luaL_requiref(state, "table", luaopen_table, 1);
        luaL_requiref(state, "math", luaopen_math, 1);
        lua_settop(state, 0);

        // The files see this table instead of Lua's globals. Whatever else the libraries bring,
        // such as dofile, is an unknown word to them.
        lua_newtable(state);
        for (const char* function : functions) {
            lua_getglobal(state, function);
            lua_setfield(state, -2, function);
        }
        for (size_t i = 0; i < words.size(); ++i)
            addWord(words[i].c_str(), int(i));
        addWord("numbered", numbered);
        lua_newtable(state);
        // Lua asks this only for names that the table lacks: words, the functions above and
        // globals of shared files are found without it.
        addFunction("__index", [](lua_State* L) { return self(L).meetUnknown(L); });
        addFunction("__newindex", [](lua_State* L) {
            // A raw set goes past the metatable; an ordinary one would call this function again.
            if (self(L).defining) return lua_rawset(L, 1), 0;
            return luaL_error(L, "'%s' must be local", luaL_tolstring(L, 2, nullptr));
        });
        lua_setmetatable(state, -2);
        lua_setfield(state, LUA_REGISTRYINDEX, "environment");
        luaL_newmetatable(state, "unknown");
        // Called with anything, an unknown word gives itself back, so that word "text" { ... }
        // runs through to its end.
        addFunction("__call", [](lua_State* L) { return lua_settop(L, 1), 1; });
        luaL_newmetatable(state, "title");
        addFunction("__call", [](lua_State* L) { return self(L).title(L); });
        lua_settop(state, 0);
    }
    ~Lua() { lua_close(state); }

    // ---- What the files call

    static Lua& self(lua_State* L) { return *static_cast<Lua*>(lua_touserdata(L, lua_upvalueindex(1))); }

    // Puts the function into the table on top of the stack. Its first upvalue is `this`, which
    // self() takes from there.
    void addFunction(const char* name, lua_CFunction function) {
        lua_pushlightuserdata(state, this);
        lua_pushcclosure(state, function, 1);
        lua_setfield(state, -2, name);
    }
    // The word's number is a second upvalue, so one function serves all words.
    void addWord(const char* name, int word) {
        lua_pushlightuserdata(state, this);
        lua_pushinteger(state, word);
        lua_pushcclosure(
            state, [](lua_State* L) { return self(L).make(L, int(lua_tointeger(L, lua_upvalueindex(2)))); },
            2);
        lua_setfield(state, -2, name);
    }

    // The file goes on with something that can be called, so that all unknown words are found at once.
    int meetUnknown(lua_State* L) {
        // Each complaint begins with a line break; run() cuts off the first one.
        unknown += "\n" + complaint("unknown word '" + text(L, 2) + "'", callingLine(L));
        lua_newtable(L);
        luaL_setmetatable(L, "unknown");
        return 1;
    }
    // word { ... } marks its table. word "text" and word(a, b) put their arguments into one first.
    int make(lua_State* L, int word) {
        int count = lua_gettop(L);
        // A table that has a word already is wrapped, not marked again: a(b { }) gives a table of
        // word a with b's table as its only item.
        if (count == 1 && lua_istable(L, 1) && !numberOf.contains(lua_topointer(L, 1))) return mark(L, word);
        lua_createtable(L, count, 0);
        for (int i = 1; i <= count; ++i) {
            if (lua_isnil(L, i)) return luaL_error(L, "argument %d is nothing", i);
            lua_pushvalue(L, i);
            lua_rawseti(L, -2, i);
        }
        // Lua reads word "text" { ... } as two calls, the second one on what the first returned.
        // This metatable makes that table callable.
        if (count == 1 && lua_type(L, 1) == LUA_TSTRING) luaL_setmetatable(L, "title");
        return mark(L, word);
    }
    // word "text" { ... }: the text becomes the first item.
    int title(lua_State* L) {
        if (!lua_istable(L, 2) || numberOf.contains(lua_topointer(L, 2)))
            return luaL_error(L, "{ } expected");
        Made& before = made[numberOf[lua_topointer(L, 1)]];
        // Its text moves into the other table. Unless it counts as reached, the old table would
        // show up as a result of its own.
        before.reached = true;
        // From the end, so that no item is overwritten before it has moved: { a, b } becomes { a,
        // a, b }, and then the text replaces the first.
        for (lua_Integer i = lua_Integer(lua_rawlen(L, 2)); i > 0; --i) {
            lua_rawgeti(L, 2, i);
            lua_rawseti(L, 2, i + 1);
        }
        lua_rawgeti(L, 1, 1);
        lua_rawseti(L, 2, 1);
        lua_settop(L, 2);
        // The word is passed as a copy, since mark() lets `made` grow and `before` may then refer
        // to nothing.
        return mark(L, before.word);
    }
    // Remembers the table on top of the stack as made by a word.
    int mark(lua_State* L, int word) {
        numberOf[lua_topointer(L, -1)] = made.size();
        // A numbered table counts as reached from the start, so it never becomes a result by
        // itself.
        made.push_back({word, callingLine(L), word == numbered});
        // This list keeps the table for results(): made[i] is item i + 1 here.
        lua_getfield(L, LUA_REGISTRYINDEX, "made");
        lua_pushvalue(L, -2);
        lua_rawseti(L, -2, lua_Integer(made.size()));
        lua_pop(L, 1);
        return 1;
    }

    // The line of the file itself that led here, however many shared functions lie between.
    int callingLine(lua_State* L) const {
        lua_Debug place;
        for (int level = 0; lua_getstack(L, level, &place); ++level) {
            lua_getinfo(L, "Sl", &place);
            if (place.source == source) return place.currentline;
        }
        return 1;
    }

    // ---- Running a file

    void run(const std::filesystem::path& file) {
        name = dataName(file);
        // With "=" in front, Lua shows the name as it is in its messages.
        source = "=" + name;
        unknown.clear();
        made.clear();
        numberOf.clear();
        // A run that threw may have left something on the stack, and the message handler must come
        // to lie at index 1.
        lua_settop(state, 0);
        lua_newtable(state);
        lua_setfield(state, LUA_REGISTRYINDEX, "made");
        lua_pushlightuserdata(state, this);
        // lua_pcall calls this handler before it unwinds the stack, so callingLine() can still
        // follow the calls that led to the error.
        lua_pushcclosure(
            state,
            [](lua_State* L) {
                Lua& lua = self(L);
                lua_pushstring(L, lua.complaint(luaL_tolstring(L, 1, nullptr), lua.callingLine(L)).c_str());
                return 1;
            },
            1);
        std::string text = fileText(file);
        if (luaL_loadbufferx(state, text.data(), text.size(), source.c_str(), "t"))
            throw DataError(complaint(lua_tostring(state, -1), 1));
        // Lua accepts a repeated key and silently keeps one of the values.
        for (const KeyPlace& place : keyPlaces(text))
            if (place.repeated) fail(place.line, "'" + std::string(place.key) + "' is set twice");
        lua_getfield(state, LUA_REGISTRYINDEX, "environment");
        // The first upvalue of a loaded file is its _ENV, the table in which it looks for globals.
        lua_setupvalue(state, -2, 1);
        // Setting the hook starts the count again, so each file has the full number of
        // instructions.
        lua_sethook(
            state, [](lua_State* L, lua_Debug*) { luaL_error(L, "the file runs for ever"); }, LUA_MASKCOUNT,
            longestRun);
        bool failed = lua_pcall(state, 0, 0, 1) != LUA_OK;
        if (!unknown.empty()) throw DataError(unknown.substr(1)); // other failures may just come of these
        if (failed) throw DataError(lua_tostring(state, -1));
        lua_settop(state, 0);
    }

    // Lua's message with the file's own line in front. The place in a shared file goes to the end.
    std::string complaint(std::string_view message, int line) const {
        // How long the "file:line" at the start of the message is, or 0 if this file isn't named
        // there. "data/a.lua:12: oops" gives 13.
        auto placeLength = [&](const std::string& file) -> size_t {
            std::string start = file.substr(0, LUA_IDSIZE - 1) + ":"; // Lua shortens long names
            if (!message.starts_with(start)) return 0;
            size_t end = message.find(": ", start.size());
            return end == message.npos ? 0 : end;
        };
        // A line that Lua names for the file itself is preferred to the given one. The name is
        // written anew, since Lua may have cut it.
        if (size_t own = placeLength(name)) {
            line = std::atoi(message.substr(message.rfind(':', own - 1) + 1).data());
            return name + ":" + std::to_string(line) + std::string(message.substr(own));
        }
        std::string start = name + ":" + std::to_string(line) + ": ";
        for (const std::string& other : names)
            if (size_t length = placeLength(other))
                return start.append(message.substr(length + 2)) + " (" +
                       std::string(message.substr(0, length)) + ")";
        return start.append(message);
    }

    // ---- From tables to values

    [[noreturn]] void fail(int line, const std::string& what) const { throw DataError(name, line, what); }

    // Outer tables are made after the inner ones: walking backwards meets each root before its parts.
    Value results() {
        std::vector<std::pair<size_t, Value>> roots;
        // run() has left the stack empty, so the list lies at index 1, where the loop fetches
        // from.
        lua_getfield(state, LUA_REGISTRYINDEX, "made");
        for (size_t i = made.size(); i-- > 0;) {
            if (made[i].reached) continue;
            lua_rawgeti(state, 1, lua_Integer(i + 1));
            // value() marks all noted tables inside this one as reached, and the loop then passes
            // over them.
            roots.emplace_back(i, value(made[i].line, 0));
            lua_pop(state, 1);
        }
        Value all;
        all.kind = Value::Table;
        all.line = 1;
        // A table can be put into one that was made before it, as in a.x = word { }. The loop
        // above then met it first and took it for a root, so `reached` is asked again. Going
        // backwards restores the file's order.
        for (auto root = roots.rbegin(); root != roots.rend(); ++root)
            if (!made[root->first].reached) all.items.push_back(std::move(root->second));
        return all;
    }

    // The value on top of the stack, which stays there.
    Value value(int line, int depth) {
        Value result;
        // Lua's values know no line; a plain one gets that of the table around it.
        result.line = line;
        switch (lua_type(state, -1)) {
        case LUA_TBOOLEAN:
            result.kind = Value::Bool;
            result.number = lua_toboolean(state, -1);
            break;
        case LUA_TNUMBER:
            result.kind = Value::Number;
            result.number = lua_tonumber(state, -1);
            break;
        case LUA_TSTRING:
            result.kind = Value::Text;
            result.text = text(state, -1);
            break;
        case LUA_TTABLE:
            fillTable(result, depth);
            break;
        default:
            // A word without its { } or text is a function and ends here.
            fail(line, std::string("a ") + luaL_typename(state, -1) + " stands where a value belongs");
        }
        return result;
    }

    void fillTable(Value& table, int depth) {
        if (depth > deepestTable) fail(table.line, "tables lie too deep in each other");
        // Each level keeps a key and a value on the stack while it goes deeper, and Lua promises
        // only 20 free places by itself.
        luaL_checkstack(state, 4, nullptr);
        table.kind = Value::Table;
        // The Lua position that becomes item 0.
        int first = 1;
        if (auto known = numberOf.find(lua_topointer(state, -1)); known != numberOf.end()) {
            Made& mark = made[known->second];
            // Only a root comes here with depth 0.
            mark.reached |= depth > 0;
            table.line = mark.line;
            if (mark.word == numbered)
                first = 0;
            else
                table.text = words[size_t(mark.word)];
        }
        // numbered { [0] = a, [7] = b } ends with 8 items, of which 1 to 6 are gaps.
        table.items.resize(lua_rawlen(state, -1) + size_t(1 - first));
        for (lua_pushnil(state); lua_next(state, -2); lua_pop(state, 1)) {
            // The type is asked first, because lua_tolstring would change a number key into a text
            // in place and confuse lua_next.
            if (lua_type(state, -2) == LUA_TSTRING) {
                table.keys.push_back({text(state, -2), value(table.line, depth + 1)});
                continue;
            }
            // A key such as 2.5 or true gives -1, and so does 0 in an ordinary list.
            lua_Integer at = lua_isinteger(state, -2) ? lua_tointeger(state, -2) - first : -1;
            if (at < 0 || at > longestList)
                fail(table.line, "a key must be a name, or a position from 0 in numbered { }");
            if (size_t(at) >= table.items.size()) table.items.resize(size_t(at) + 1);
            table.items[size_t(at)] = value(table.line, depth + 1);
        }
        // lua_next follows no fixed order; sorted keys make the result the same each time.
        std::ranges::sort(table.keys, {}, &Value::Key::name);
        if (first == 0) return;
        // { 1, nil, 3 } fails here with "item 2 is nothing"; lua_next never visits the nil.
        for (size_t i = 0; i < table.items.size(); ++i)
            if (table.items[i].kind == Value::Nothing)
                fail(table.line, "item " + std::to_string(i + 1) + " is nothing");
    }

    static std::string text(lua_State* L, int index) {
        size_t length;
        const char* start = lua_tolstring(L, index, &length);
        return {start, length};
    }
};

DataError::DataError(const std::filesystem::path& file, int line, const std::string& what)
    : std::runtime_error(dataName(file) + ":" + std::to_string(line) + ": " + what) {}

DataReader::DataReader(const std::vector<std::string>& words,
                       const std::vector<std::filesystem::path>& shared)
    : lua_(std::make_unique<Lua>(words)) {
    for (const auto& file : shared) {
        lua_->run(file);
        // Added after its run: while a shared file runs, it is the file itself, and its own line
        // belongs in front.
        lua_->names.push_back(dataName(file));
    }
    // From now on, a file that sets a new global fails.
    lua_->defining = false;
}

// Stands here because deleting Lua needs its full definition.
DataReader::~DataReader() = default;

Value DataReader::read(const std::filesystem::path& file) {
    lua_->run(file);
    return lua_->results();
}

Value readData(const std::filesystem::path& file, const std::vector<std::string>& words) {
    return DataReader(words).read(file);
}

const std::filesystem::path& dataFolder() {
    // Found once, at the first call. A "data" folder beside the program comes before the one set
    // at build time.
    static const std::filesystem::path folder = [] {
        char* program = SDL_GetBasePath();
        std::filesystem::path installed = std::filesystem::path(program ? program : "") / "data";
        SDL_free(program);
        return std::filesystem::is_directory(installed) ? installed : std::filesystem::path(DATA_FOLDER);
    }();
    return folder;
}

std::string dataName(const std::filesystem::path& file) {
    std::filesystem::path inside = file.lexically_relative(dataFolder());
    // A file outside the data folder keeps its path as given.
    return inside.empty() || *inside.begin() == ".." ? file.string() : ("data" / inside).string();
}

std::string fileText(const std::filesystem::path& file) {
    std::optional<std::string> text = readFile(file);
    if (!text) throw DataError(file, 1, "can't read the file");
    return std::move(*text);
}
