-- A company without a building, for tests: see studio.hpp.
files { "tables", "templates" }

main {
    mainScript {}, logicScript {}, monatsScript {}, textScript {}, loadTextFiles {}, interfaceScript {}, tutorialScript {},
    eventScript {}, freischaltungScript {},
}
