-- The world that the company begins in: how fast, when, and how hard.

choicepage "Pace" {
    title = "Pace of the game", states = "pace", back = "bossSkills", step = 3,
    choices = {
        { "slow", "Slow", "LANGSAM", "A week lasts 40 seconds. Time for coffee." },
        { "normal", "Normal", "NORMAL", "A week lasts 20 seconds. A good pace for a first company." },
        { "fast", "Fast", "SCHNELL", "A week lasts 13 seconds. The coffee gets cold." },
        { "veryFast", "Very fast", "SEHR_SCHNELL", "A week lasts 10 seconds. What coffee?" },
    },
}
choicepage "Start Year" {
    title = "Start year", states = "startYear", back = "pace", step = 4,
    choices = {
        { "1980", "1980", "1980", "A garage, a beep and a big idea. Everything is still to be invented." },
        { "1990", "1990", "1990", "Colours, cartridges, competition. You can build an engine of your own." },
        { "2000", "2000", "2000", "The world goes online, and so can your games." },
        { "2010", "2010", "2010", "Big budgets, big teams, and a shop in every pocket." },
    },
}
choicepage "Difficulty" {
    title = "Difficulty", states = "difficulty", back = "startYear", step = 5,
    choices = {
        { "easy", "Easy", "LEICHT", "A rich aunt, a patient bank, kind reviews." },
        { "middle", "Normal", "NORMAL", "Enough money for a start, not for a second one." },
        { "hard", "Hard", "SCHWER", "Little money, expensive staff, strict reviews." },
        { "legend", "Legendary", "LEGEND", "Next to no money. They will write songs about you." },
    },
}
