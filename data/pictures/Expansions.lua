-- The parts of an add-on for a subscription game.
icon("📜", sand) -- quests
icon("🛡️", silver) -- equipment
icon("👹", rose) -- monsters
icon("🏰", lilac) -- dungeon
icon("🧙", sky) -- class
icon("🌍", lime) -- continent
