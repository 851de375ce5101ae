-- The title: a small studio at work, and the pages that set up a company.
files { "always", "title", "tables/costs", "tables/history", "tables/research", "templates/people" }
files { "panels/title", "panels/options", "panels/savegame", "panels/interface" }
stack { name = "Dialogs", parent = "CanvasUI" }
main { mainScript {}, textScript {}, loadTextFiles {}, logicScript {}, interfaceScript {}, saveScript {}, startmenuScript {} }
