-- The title: a small studio at work, and the pages that set up a company.
files { "tables/costs", "tables/research", "always", "panels/title", "panels/options", "panels/saves", "panels/logo", "panels/error", "panels/loading", "title" }
main { mainScript {}, textScript {}, loadTextFiles {}, logicScript {}, interfaceScript {}, statistikScript {}, startmenuScript {} }
