-- A company without a building, for tests: see studio.hpp.
files { "tables", "templates", "market" }

main {
    mainScript {}, logicScript {}, monatsScript {}, textScript {}, loadTextFiles {}, interfaceScript {}, tutorialScript {},
    eventScript {}, freischaltungScript {}, gameMenuScripts {},
}
