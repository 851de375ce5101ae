/*
 * Turns one parsed `model` table into a Model by walking it twice. buildModel hands the table to a
 * Reader, which first goes down through groups and parts, passing along the matrix they add up to,
 * and then looks for clips. Before a shape's own method runs, readItem puts material, place and
 * closedness into the common `shapes`, while readPart keeps the current part there. Whatever
 * doesn't fit leaves as a DataError with the file and line, so no half-built model gets out.
 */
#include "engine/view/modelReader.hpp"
#include "engine/data/readValue.hpp"
#include "engine/data/reader.hpp"
#include "engine/scene/turn.hpp"
#include "engine/view/shapes.hpp"
#include <algorithm>
#include <glm/gtc/matrix_transform.hpp>

namespace {

constexpr float softest = 0.035f; // from here on a bevel no longer passes for a round edge

class Reader {
public:
    // Keeps only references, so the model and the file name must outlive the reader. buildModel
    // uses it as a temporary within one statement.
    Reader(Model& model, const std::string& file) : model(model), file(file), shapes(model.mesh) {}

    void readModel(const Value& source) {
        if (source.text != "model") fail(source, "a model must stand here");
        model.name = item<std::string>(source, 0, "name", "a text");
        readAll(source, 1, glm::mat4(1));
        readClips(source);
        model.mesh.sortShapes();
        // Only the corners at rest count. A clip that moves a part outwards doesn't widen the box,
        // which ModelView::seen relies on.
        for (const Vertex& vertex : model.mesh.vertices)
            model.box.add(vertex.place);
    }

private:
    using Shape = void (Reader::*)(const Value&);
    struct Word {
        std::string_view name;
        Shape read;
    };
    static constexpr size_t first = 2; // where a shape's own items begin, after its material and place

    [[noreturn]] void fail(const Value& at, const std::string& what) const {
        throw DataError(file, at.line, what);
    }

    // The error carries the line of `in`, the table that wants the value, since a missing value
    // has no line of its own. A tube without its third item gives "the tube wants a number as its
    // radius".
    template <class T> T read(const Value& in, const Value* value, const char* what, const char* kind) const {
        T result{};
        if (!value || !readValue(*value, result))
            fail(in, "the " + in.text + " wants " + kind + " as its " + what);
        return result;
    }
    template <class T> T item(const Value& in, size_t at, const char* what, const char* kind) const {
        return read<T>(in, at < in.items.size() ? &in.items[at] : nullptr, what, kind);
    }
    // A missing key gives `otherwise`, but one that is there and can't be read is an error.
    glm::vec3 point(const Value& in, std::string_view key, const glm::vec3& otherwise) const {
        const Value* value = in[key];
        return value ? read<glm::vec3>(in, value, std::string(key).c_str(), "{ x, y, z }") : otherwise;
    }
    float number(const Value& in, size_t at, const char* what) const {
        return item<float>(in, at, what, "a number");
    }
    // Takes everything from `from` to the end of the list, so an outline has to come last among a
    // shape's items.
    std::vector<glm::vec2> outline(const Value& in, size_t from, size_t least) const {
        std::vector<glm::vec2> points;
        for (size_t i = from; i < in.items.size(); ++i) {
            auto point = item<std::vector<float>>(in, i, "outline", "pairs of numbers");
            if (point.size() != 2) fail(in, "the " + in.text + " wants pairs of numbers as its outline");
            points.emplace_back(point[0], point[1]);
        }
        if (points.size() < least) fail(in, "the " + in.text + " has too few points");
        return points;
    }

    void readAll(const Value& list, size_t from, const glm::mat4& place) {
        for (size_t i = from; i < list.items.size(); ++i)
            readItem(list.items[i], place);
    }

    // Clips are passed over here because readClips collects them later. Parts and groups only
    // change what holds for the shapes inside, so they branch off before the table of shapes is
    // searched.
    void readItem(const Value& item, const glm::mat4& place) {
        static constexpr Word words[] = {
            {"box", &Reader::readBox},       {"tube", &Reader::readTube}, {"ball", &Reader::readBall},
            {"turned", &Reader::readTurned}, {"slab", &Reader::readSlab}, {"picture", &Reader::readPicture},
        };
        if (item.kind != Value::Table) fail(item, "a shape must stand here");
        if (item.text == "clip") return;
        if (item.text == "part") return readPart(item, place);
        if (item.text.empty() || item.text == "group") return readGroup(item, place);
        auto word = std::ranges::find(words, item.text, &Word::name);
        if (word == std::end(words)) fail(item, "a " + item.text + " is no shape");

        bool pictured = word->read == &Reader::readPicture;
        // A picture names its material with `on`, if at all, so its place is item 0, where other
        // shapes have their material.
        if (!pictured)
            shapes.material = this->item<Material>(item, 0, "material", "a name of the palette").number();
        glm::vec3 at = this->item<glm::vec3>(item, pictured ? 0 : 1, "place", "{ x, y, z }");
        // Read from right to left: the shape turns around its own place, is moved there, and then
        // goes through all groups around it.
        shapes.place = glm::translate(place, at) * turnBy(point(item, "turn", {}));
        shapes.closed = shapes.part > 0 || item.numberOf("closed") > 0;
        size_t begin = model.mesh.triangles.size();
        (this->*word->read)(item);
        model.mesh.endShape(begin);
        // Checked after each shape, so that the error names the one that crossed the limit.
        if (model.mesh.vertices.size() > 65535) fail(item, "the model has too many corners");
    }

    void readGroup(const Value& group, const glm::mat4& place) {
        // The scale works first, then the turn, then the shift, so it also stretches the places of
        // the shapes inside. With at = { 1, 0, 0 } and a scale of 2, a shape at x = 1 lands at 1 +
        // 2 * 1 = 3.
        glm::mat4 inner = glm::translate(place, point(group, "at", {})) * turnBy(point(group, "turn", {}));
        readAll(group, 0, glm::scale(inner, point(group, "scale", glm::vec3(1))));
    }

    // A part's pivot and shapes are given in the space of what it stands in.
    void readPart(const Value& part, const glm::mat4& place) {
        // Kept for two uses: as the parent of the new part, and to go back to at the end, so that
        // shapes that follow this part don't end up in it.
        int outer = shapes.part;
        if (model.parts.size() == Model::mostParts) fail(part, "the model has too many parts");
        model.parts.push_back({item<std::string>(part, 0, "name", "a text"), outer,
                               glm::vec3(place * glm::vec4(point(part, "pivot", {}), 1))});
        shapes.part = int(model.parts.size()) - 1;
        readAll(part, 1, place);
        shapes.part = outer;
    }

    // The default is a fifth of the smallest measure, up to 0.025. The cap of 0.49 keeps bevels
    // from opposite sides from meeting: for a measure of 0.1 the default is 0.02, and round = 0.2
    // is cut to 0.049.
    float roundOf(const Value& shape, float smallest) const {
        return std::min(float(shape.numberOf("round", std::min(0.025, smallest * 0.2))), smallest * 0.49f);
    }
    // Larger circles get more sides: a radius of 0.2 gives 8 + 7.2, cut to 15, and one of 1.2
    // would give 51 but stops at 48. A number from the data is held within 3 and 48 as well.
    static int sidesOf(const Value& shape, float radius) {
        return std::clamp(int(shape.numberOf("sides", 8 + radius * 36)), 3, 48);
    }

    void readBox(const Value& box) {
        glm::vec3 size = item<glm::vec3>(box, first, "size", "{ width, height, depth }");
        float round = roundOf(box, std::min({size.x, size.y, size.z}));
        // The default never reaches `softest`, so only a box that asks for a large `round` becomes
        // a pillow, and only if its smallest side is above about 0.071, because of the cap in
        // roundOf.
        round < softest ? shapes.box(size, round) : shapes.pillow(size, round);
    }
    void readTube(const Value& tube) {
        float radius = number(tube, first, "radius"), height = number(tube, first + 1, "height");
        float top = float(tube.numberOf("top", radius));
        shapes.tube(radius, top, height, roundOf(tube, std::min(std::max(radius, top), height)),
                    sidesOf(tube, std::max(radius, top)));
    }
    void readBall(const Value& ball) {
        float radius = number(ball, first, "radius");
        // The squash gives each axis its own radius, while the sides follow from the radius before
        // it.
        shapes.ball(radius * point(ball, "squash", glm::vec3(1)), sidesOf(ball, radius));
    }
    void readTurned(const Value& shape) {
        std::vector<glm::vec2> profile = outline(shape, first, 2);
        float widest = 0;
        for (glm::vec2 point : profile)
            widest = std::max(widest, point.x);
        shapes.turned(profile, sidesOf(shape, widest));
    }
    // An upright outline in x and y, as thick as asked along z.
    void readSlab(const Value& slab) {
        float thickness = number(slab, first, "thickness");
        std::vector<glm::vec2> points = outline(slab, first + 1, 3);
        // The turn takes (x, y, z) to (x, z, -y), so an outline lying flat stands upright and the
        // height becomes depth. The shift then centres it: with a thickness of 0.2, heights 0 and
        // 0.2 come to z = 0.1 and -0.1. Being multiplied on the right, both happen before the
        // slab's own turn and place.
        shapes.place = shapes.place * glm::translate(glm::mat4(1), {0, 0, thickness / 2}) *
                       glm::rotate(glm::mat4(1), glm::radians(-90.f), {1, 0, 0});
        shapes.prism(points, thickness, roundOf(slab, thickness));
    }
    void readPicture(const Value& picture) {
        auto size = item<std::vector<float>>(picture, 1, "size", "{ width, height }");
        if (size.size() != 2) fail(picture, "the picture wants { width, height } as its size");
        shapes.material = picture["on"]
                              ? read<Material>(picture, picture["on"], "on", "a name of the palette").number()
                              : 0;
        shapes.picture({size[0], size[1]});
    }

    // After all shapes, since clips may move parts that are described below them.
    void readClips(const Value& list) {
        // Clips are found at any depth, also within groups and parts, but where they stand has no
        // effect on them: readTrack searches the parts of the whole model.
        for (const Value& item : list.items) {
            if (item.text == "clip" && item.kind == Value::Table)
                readClip(item);
            else
                readClips(item);
        }
    }

    void readClip(const Value& source) {
        Clip clip;
        clip.name = item<std::string>(source, 0, "name", "a text");
        clip.loops = source.numberOf("loops") > 0;
        for (size_t i = 1; i < source.items.size(); ++i)
            readTrack(source.items[i], clip);
        // Must follow the tracks, as each of them raises the length to its latest key. That is the
        // default here, and a `length` in the data replaces it, be it longer or shorter.
        clip.length = float(source.numberOf("length", clip.length));
        if (clip.length <= 0) fail(source, "the clip has no length");
        model.clips.push_back(std::move(clip));
    }

    void readTrack(const Value& source, Clip& clip) {
        Clip::Track track;
        auto name = item<std::string>(source, 0, "part", "a text");
        // If several parts share a name, the first one read is moved.
        auto part = std::ranges::find(model.parts, name, &Model::Part::name);
        if (source.text != "move" || part == model.parts.end())
            fail(source, "there is no part '" + name + "' to move");
        track.part = int(part - model.parts.begin());
        track.soft = source.numberOf("evenly") == 0;
        for (size_t i = 1; i < source.items.size(); ++i) {
            const Value& key = source.items[i];
            // What a key leaves out means the pose at rest, not the value of the key before. In {
            // 0 }, { 1, turn = { 0, 0, 8 } }, { 2 } the part swings out and is back at 2.
            track.keys.push_back({number(key, 0, "time"), point(key, "turn", {}), point(key, "shift", {}),
                                  float(key.numberOf("size", 1))});
            clip.length = std::max(clip.length, track.keys.back().time);
        }
        if (track.keys.empty()) fail(source, "the part is not moved");
        clip.tracks.push_back(std::move(track));
    }

    Model& model;
    const std::string& file;
    Shapes shapes;
};

} // namespace

// Has to keep up with the words that Reader tests for: a new shape needs an entry here and in
// readItem.
const std::vector<std::string>& modelWords() {
    static const std::vector<std::string> words = {"model",  "part", "group",   "box",  "tube", "ball",
                                                   "turned", "slab", "picture", "clip", "move"};
    return words;
}

Model buildModel(const Value& source, const std::string& file) {
    Model model;
    Reader(model, file).readModel(source);
    return model;
}
