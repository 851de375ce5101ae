/*
 * Registers the grading values as data and returns a copy of those in force, or the neutral
 * defaults if no grading is active.
 */
#include "engine/view/colorGrading.hpp"
#include "engine/scene/type.hpp"

static const auto known = component<ColorGrading>()
                              .data<&ColorGrading::saturation, &ColorGrading::contrast, &ColorGrading::shade,
                                    &ColorGrading::light>();

Grade ColorGrading::now() {
    const Grade* grade = oldest([](const ColorGrading&) { return true; });
    return grade ? *grade : Grade();
}
