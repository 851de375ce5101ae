-- In the order of their text table.
icon("🛫", sky)      -- Airport
icon("⚗️", lilac)   -- Alchemy
icon("👽", lime)     -- Aliens
icon("🥕", sand)     -- Allotment Gardens
icon("😵", rose)     -- Amnesia
icon("🎡", mint)     -- Amusement Park
icon("🐫", peach)    -- Ancient Egypt
icon("🏛️", sky)     -- Ancient Rome
icon("🐜", lilac)    -- Ants
icon("🏺", lime)     -- Archaeology
icon("🏹", sand)     -- Archery
icon("🐧", rose)     -- Arctic Expedition
icon("🏃", mint)     -- Athletics
icon("🛩️", peach)   -- Aviation
icon("💰", sky)      -- Bank Robbery
icon("🐝", lilac)    -- Beekeeping
icon("🥊", lime)     -- Boxing
icon("🏰", sand)     -- Castles
icon("🐈", rose)     -- Cats
icon("♟️", mint)    -- Chess
icon("🐔", peach)    -- Chickens
icon("🎪", sky)      -- Circus
icon("🏙️", lilac)   -- City Planning
icon("☢️", lime)    -- Cold War
icon("👁️", sand)    -- Conspiracies
icon("🍳", rose)     -- Cooking
icon("⚖️", mint)    -- Courtroom
icon("🌐", peach)    -- Cyberspace
icon("🚴", sky)      -- Cycling
icon("💃", lilac)    -- Dancing
icon("👿", lime)     -- Demons
icon("🏝️", sand)    -- Desert Island
icon("🔍", rose)     -- Detectives
icon("🦖", mint)     -- Dinosaurs
icon("🐲", peach)    -- Dragons
icon("💤", sky)      -- Dreams
icon("🗝️", lilac)   -- Dungeons
icon("🗳️", lime)    -- Elections
icon("🧝", sand)     -- Elves
icon("🧚", rose)     -- Fairy Tales
icon("🚜", mint)     -- Farming
icon("🎥", peach)    -- Film Studio
icon("🚒", sky)      -- Fire Brigade
icon("🎣", lilac)    -- Fishing
icon("⚽", lime)     -- Football
icon("🎩", sand)     -- Gangsters
icon("👻", rose)     -- Ghosts
icon("🗡️", mint)    -- Gladiators
icon("⚡", peach)    -- Gods
icon("⛏️", sky)     -- Gold Rush
icon("⛳", lilac)    -- Golf
icon("⚓", lime)     -- Harbour
icon("🏚️", sand)    -- Haunted House
icon("🐎", rose)     -- Horses
icon("🏥", mint)     -- Hospital
icon("🛎️", peach)   -- Hotel
icon("🏒", sky)      -- Ice Hockey
icon("🐒", lilac)    -- Jungle
icon("🥋", lime)     -- Karate
icon("🛡️", sand)    -- Knights
icon("🧺", rose)     -- Laundry Day
icon("🪄", mint)     -- Magic
icon("🪐", peach)    -- Mars Colony
icon("🪖", sky)      -- Mercenaries
icon("👹", lilac)    -- Monsters
icon("🏎️", lime)    -- Motorsport
icon("🧗", sand)     -- Mountaineering
icon("🖼️", rose)    -- Museum
icon("🎸", mint)     -- Music
icon("🧬", peach)    -- Mutants
icon("📰", sky)      -- Newspapers
icon("🥷", lilac)    -- Ninjas
icon("🗂️", lime)    -- Office Life
icon("🔫", sand)     -- Paintball
icon("🏴‍☠️", rose)  -- Pirates
icon("🍕", mint)     -- Pizza Delivery
icon("🚓", peach)    -- Police
icon("🌋", sky)      -- Post-Apocalypse
icon("⛓️", lilac)   -- Prison
icon("🍻", lime)     -- Pub Brawls
icon("🚂", sand)     -- Railways
icon("🤖", rose)     -- Robots
icon("🌹", mint)     -- Romance
icon("⛵", peach)    -- Sailing
icon("⛩️", sky)     -- Samurai
icon("🏫", lilac)    -- School
icon("🕵️", lime)    -- Secret Agents
icon("🛹", sand)     -- Skateboarding
icon("⛷️", rose)    -- Skiing
icon("📺", mint)     -- Soap Operas
icon("🚀", peach)    -- Space Travel
icon("📈", sky)      -- Stock Market
icon("🫧", lilac)    -- Submarines
icon("🍙", lime)     -- Sumo
icon("🦸", sand)     -- Superheroes
icon("🏄", rose)     -- Surfing
icon("🍭", mint)     -- Sweets
icon("💣", peach)    -- Tanks
icon("🎾", sky)      -- Tennis
icon("⏳", lilac)    -- Time Travel
icon("🧸", lime)     -- Toys
icon("🗺️", sand)    -- Treasure Hunting
icon("🐠", rose)     -- Underwater World
icon("🧛", mint)     -- Vampires
icon("🪓", peach)    -- Vikings
icon("🗑️", sky)     -- Waste Collection
icon("🐺", lilac)    -- Werewolves
icon("🤠", lime)     -- Wild West
icon("🧙‍♀️", sand)  -- Witches
icon("🤼", rose)     -- Wrestling
icon("🧟", mint)     -- Zombies
icon("🦒", peach)    -- Zoo
