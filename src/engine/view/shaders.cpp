/*
 * Holds the GLSL of the world's passes as text, without a version line or the constants it names,
 * which have to be put in front before compiling. `model` places instanced corners by reading
 * buffers and hands position, normal and material values to `surface`, which adds pictures,
 * shadows and light. The `centroid` outputs of the one and inputs of the other must match by name
 * and type. With `onlyShadows` the first returns before it writes any colour, so that variant goes
 * with a fragment shader that reads none, such as `nothing`.
 */
#include "engine/view/shaders.hpp"

// The instance number leads through `order` to a copy, whose five texels start at five times its
// index: copy 7 has its matrix rows in 35 to 37, its dyes in 38 and its look in 39. A pose start
// of 10 plus part 2 gives pose rows 36 to 38. Normals pass through the same matrices as places,
// which fits turning and even scaling. Dye numbers run from 1 to 4, with 0 for none. The blend
// byte counts only where the second colour glows more. In the shadow pass, a copy that casts none
// has its corners put at 2, 2, 2 and is clipped away.
const char* const shaders::model = R"(
layout(location = 0) in vec3 place;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 onPicture;
layout(location = 3) in uvec4 marks; // material, part, whether it shows the picture

uniform usamplerBuffer copies; // five for each
uniform isamplerBuffer order;
uniform samplerBuffer poses;    // three for each part
uniform samplerBuffer palette;  // three for each material
uniform int first;              // in `order`, of the model that is drawn
uniform mat4 toScreen;

centroid out vec3 spot;   // in the world
centroid out vec3 facing;
centroid out vec3 color;
centroid out float glow;
centroid out float shine;
centroid out float mottle; // -1 where no shadow falls
centroid out vec3 picture; // where on it, and which one; 0 for none

vec4 unpacked(uint four) {
    return vec4(four & 255u, four >> 8 & 255u, four >> 16 & 255u, four >> 24) / 255.0;
}
vec3 asLight(vec3 shown) { return pow(shown, vec3(2.2)); }

void main() {
    int copy = texelFetch(order, first + gl_InstanceID).x * 5;
    vec4 rows[3];
    for (int i = 0; i < 3; ++i) rows[i] = uintBitsToFloat(texelFetch(copies, copy + i));
    uvec4 dyes = texelFetch(copies, copy + 3);
    uvec4 look = texelFetch(copies, copy + 4); // tint; pose; offset; blend, picture, shadow, unshaded

    int part = (int(look.y) + int(marks.y)) * 3;
    vec4 moved = vec4(0, 0, 0, 1);
    vec3 turned;
    for (int i = 0; i < 3; ++i) {
        vec4 row = texelFetch(poses, part + i);
        moved[i] = dot(row, vec4(place, 1));
        turned[i] = dot(row.xyz, normal);
    }
    for (int i = 0; i < 3; ++i) {
        spot[i] = dot(rows[i], moved);
        facing[i] = dot(rows[i].xyz, turned);
    }
    gl_Position = toScreen * vec4(spot, 1);
    if (onlyShadows) {
        if ((look.w >> 16 & 255u) == 0u) gl_Position = vec4(2, 2, 2, 1); // outside the map
        return;
    }

    int material = int(marks.x) * 3;
    vec4 one = texelFetch(palette, material), other = texelFetch(palette, material + 1);
    vec4 rest = texelFetch(palette, material + 2); // blend, dye, shine, mottle
    float lit = other.a > one.a ? float(look.w & 255u) / 255.0 : 0.0;
    float blend = max(rest.x, lit);
    color = mix(one.rgb, other.rgb, blend);
    glow = mix(one.a, other.a, blend);
    shine = rest.z;
    mottle = look.w >> 24 == 0u ? rest.w : -1.0;
    if (rest.y > 0.0) {
        vec4 dye = unpacked(dyes[int(rest.y) - 1]);
        color = mix(color, asLight(dye.rgb), dye.a);
    }
    vec4 tint = unpacked(look.x);
    color = mix(color, asLight(tint.rgb), tint.a);
    vec2 shift = vec2(look.z & 65535u, look.z >> 16) / 65536.0;
    picture = vec3(onPicture + shift, marks.z * (look.w >> 8 & 255u));
}
)";

// Depth is written without any colour output, so a framebuffer with a depth attachment alone is
// enough.
const char* const shaders::nothing = R"(
void main() {}
)";

// Red becomes 1, which the rim shader of RimPainter reads as the inside of a shape, against a
// cleared 0.
const char* const shaders::white = R"(
out vec4 pixel;
void main() { pixel = vec4(1); }
)";

const char* const shaders::surface = R"(
centroid in vec3 spot;
centroid in vec3 facing;
centroid in vec3 color;
centroid in float glow;
centroid in float shine;
centroid in float mottle; // -1 where no shadow falls
centroid in vec3 picture;

uniform sampler2DShadow sunMap, skyMap; // seen by the sun, and from straight above
uniform mat4 toSun, toSky;
uniform vec2 softness; // of the shadow's edge, on the map
uniform vec3 sunWay, sunLight, lookWay;
uniform vec3 sunScale; // of its map against the world
uniform sampler2DArray pictures;
uniform float saturation, contrast;
uniform vec3 shadeTint, lightTint;

out vec4 pixel;

// Nearly everywhere the first looks, which lie farthest outside, agree; then the rest can be saved.
const int firstLook = 3;
const vec2 disc[16] = vec2[](
    vec2(0.89, -0.23), vec2(-0.50, 0.80), vec2(-0.20, -0.96), vec2(0.31, 0.79), vec2(-0.79, -0.37),
    vec2(0.30, -0.75), vec2(-0.70, 0.32), vec2(0.68, 0.24), vec2(-0.31, -0.61), vec2(-0.17, 0.61),
    vec2(0.49, -0.31), vec2(-0.52, -0.09), vec2(0.28, 0.37), vec2(0.03, -0.39), vec2(-0.23, 0.21),
    vec2(0.18, 0.00));
// Spread through a ball.
const vec3 ball[12] = vec3[](
    vec3(0.85, 0.10, 0.20), vec3(-0.80, 0.15, 0.30), vec3(0.15, 0.10, -0.90), vec3(-0.20, 0.05, 0.85),
    vec3(0.45, -0.55, 0.50), vec3(-0.50, -0.55, -0.45), vec3(0.50, 0.60, -0.35), vec3(-0.40, 0.65, 0.30),
    vec3(-0.55, 0.10, -0.55), vec3(0.55, 0.05, 0.60), vec3(0.45, -0.60, -0.45), vec3(-0.40, -0.65, 0.40));

// Soft hills between -1 and 1.
float hills(vec2 at) {
    vec2 cell = floor(at), share = fract(at);
    share = share * share * (3.0 - 2.0 * share);
    vec4 corners = fract((vec4(0, 1, 57, 58) + dot(cell, vec2(1, 57))) * 0.1031);
    corners *= corners + 33.33;
    corners = fract(corners * corners * 2.0);
    return mix(mix(corners.x, corners.y, share.x), mix(corners.z, corners.w, share.x), share.y) * 2.0 - 1.0;
}

mat2 spin; // differs from pixel to pixel, so that few looks into a map blur into an even shade

// How much of the sun's disc can be seen from here.
float sunlit(vec3 normal) {
    if (sunTaps == 0) return 1.0;
    vec3 here = (toSun * vec4(spot + normal * 0.015, 1)).xyz * 0.5 + 0.5;
    if (sunTaps == 1) return texture(sunMap, here - vec3(0, 0, 0.02 * sunScale.z));
    // Beside this spot the surface lies nearer to the sun or farther from it; it must not shade itself.
    vec3 tilt = mat3(toSun) * normal / sunScale / sunScale;
    vec2 slope = clamp(-tilt.xy / min(tilt.z, -0.001), -2.0, 2.0);
    float lit = 0.0;
    for (int i = 0; i < sunTaps; ++i) {
        vec2 aside = spin * disc[i] * softness;
        lit += texture(sunMap, vec3(here.xy + aside, here.z + dot(slope, aside)));
        if (i == firstLook && (lit == 0.0 || lit == float(i + 1))) return lit / float(i + 1);
    }
    return lit / float(sunTaps);
}

// How much open air is around, as a map of heights tells it: corners and the space under tables get less light.
float openness(vec3 normal) {
    if (skyTaps == 0) return 1.0;
    const float reach = 0.34;
    vec3 middle = spot + normal * (reach + 0.03);
    float open = 0.0;
    for (int i = 0; i < skyTaps; ++i) {
        vec3 to = vec3(spin * ball[i].xz, ball[i].y).xzy;
        open += texture(skyMap, (toSky * vec4(middle + to * reach, 1)).xyz * 0.5 + 0.5);
    }
    return open / float(skyTaps);
}

vec3 graded(vec3 shown) {
    float grey = dot(shown, vec3(0.3, 0.59, 0.11));
    shown = mix(vec3(grey), shown, saturation) * mix(shadeTint, lightTint, smoothstep(0.2, 0.8, grey));
    return (shown - 0.5) * contrast + 0.5;
}

void main() {
    float angle = 6.2832 * fract(52.983 * fract(dot(gl_FragCoord.xy, vec2(0.06711, 0.00584))));
    spin = mat2(cos(angle), sin(angle), -sin(angle), cos(angle));
    vec3 normal = normalize(facing);
    vec3 base = color;
    if (mottle > 0.0) base *= 1.0 + mottle * (hills(spot.xz * 0.35) + 0.5 * hills(spot.xz * 1.9));
    if (withPictures && picture.z > 0.5) {
        vec4 shown = texture(pictures, vec3(picture.xy, picture.z - 1.0));
        base = base * (1.0 - shown.a) + pow(shown.rgb, vec3(2.2));
    }
    float open = openness(normal);
    float direct = max(dot(normal, -sunWay), 0.0) * max(sunlit(normal), -mottle);
    vec3 around = mix(vec3(0.37, 0.31, 0.27), vec3(0.47, 0.49, 0.51), normal.y * 0.5 + 0.5);
    vec3 light = around * mix(0.35, 1.0, open) + sunLight * direct * mix(0.8, 1.0, open);
    float mirror = max(dot(reflect(sunWay, normal), -lookWay), 0.0);
    vec3 seen = mix(base * light, base, glow) + sunLight * direct * shine * pow(mirror, 24.0);
    seen = seen / (1.0 + max(seen - 0.75, 0.0) * 0.8); // bright spots keep some colour
    pixel = vec4(graded(pow(seen, vec3(1.0 / 2.2))), 1);
}
)";
