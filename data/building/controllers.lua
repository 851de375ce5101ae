-- The controllers of a running company. Tables and panels add their values to them.
main {
    mainScript {}, textScript {}, loadTextFiles {}, logicScript {}, monatsScript {}, saveScript {}, interfaceScript {},
    eventScript {}, freischaltungScript {}, forschungScript {}, trainingScript {}, neuesPersonalScript {}, gameMenuScripts {},
    f2pScript {}, newGameScript {}, statistikScript {}, startmenuScript {}, awardsScript {}, messeScript {}, immobilienScript {},
    tutorialScript {}, produktionScript {}, bueroScript {},
}
