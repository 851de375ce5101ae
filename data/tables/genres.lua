-- What suits each genre, in the order of its text table.
--   weights    what the press looks at: gameplay, graphics, sound, technology; together 1
--   ideal      where the five sliders of a concept should stand, 0 to 10
--   goodWith   sub-genres that go well with it
--   unfit      target groups that buy less of it: 0 children, 1 teens, 2 adults, 3 seniors
--   reported   the same as game reports tell it, where they are wrong
main { gameRules { genres = {
    { -- 0 skill
        weights = { 0.5, 0.1, 0.1, 0.3 }, ideal = { 1, 10, 10, 10, 10 },
        goodWith = { 1, 2, 3 }, unfit = { 1, 3 },
    },
    { -- 1 arcade
        weights = { 0.4, 0.2, 0.2, 0.2 }, ideal = { 7, 8, 3, 7, 8 },
        goodWith = { 0, 2, 3, 7, 8, 13, 14 }, unfit = { 0, 3 }, reported = { 2, 3 },
    },
    { -- 2 puzzle
        weights = { 0.5, 0.15, 0.15, 0.2 }, ideal = { 0, 10, 10, 0, 7 },
        goodWith = { 0, 1, 3, 15 }, unfit = { 0, 1 },
    },
    { -- 3 jump-and-run
        weights = { 0.25, 0.25, 0.25, 0.25 }, ideal = { 5, 5, 4, 6, 5 },
        goodWith = { 0, 1, 2, 4, 13, 14 }, unfit = { 2, 3 },
    },
    { -- 4 role-playing
        weights = { 0.4, 0.25, 0.15, 0.2 }, ideal = { 4, 2, 0, 3, 0 },
        goodWith = { 3, 5, 13, 14 }, unfit = { 0, 1 },
    },
    { -- 5 adventure
        weights = { 0.4, 0.2, 0.1, 0.3 }, ideal = { 4, 0, 0, 7, 2 },
        goodWith = { 2, 4, 14, 15 }, unfit = { 0, 1 },
    },
    { -- 6 strategy
        weights = { 0.5, 0.15, 0.05, 0.3 }, ideal = { 3, 10, 10, 0, 3 },
        goodWith = { 4, 11, 12 }, unfit = { 0, 1 },
    },
    { -- 7 sports
        weights = { 0.2, 0.3, 0.2, 0.3 }, ideal = { 8, 10, 9, 8, 5 },
        goodWith = { 0, 1, 8, 14 }, unfit = { 0, 3 },
    },
    { -- 8 fighting
        weights = { 0.2, 0.3, 0.2, 0.3 }, ideal = { 7, 9, 9, 9, 5 },
        goodWith = { 1, 3, 7 }, unfit = { 0, 3 }, reported = { 2, 3 },
    },
    { -- 9 simulation
        weights = { 0.1, 0.4, 0.25, 0.25 }, ideal = { 10, 10, 8, 3, 0 },
        goodWith = { 1, 7, 8, 13, 14 }, unfit = { 0, 1 },
    },
    { -- 10 economic simulation
        weights = { 0.5, 0.1, 0.05, 0.35 }, ideal = { 4, 10, 10, 0, 0 },
        goodWith = { 6, 7, 11, 12 }, unfit = { 0, 1 },
    },
    { -- 11 building
        weights = { 0.3, 0.3, 0.1, 0.3 }, ideal = { 3, 10, 10, 0, 1 },
        goodWith = { 6, 10, 12 }, unfit = { 0, 1 },
    },
    { -- 12 real-time strategy
        weights = { 0.3, 0.25, 0.15, 0.3 }, ideal = { 5, 5, 5, 4, 3 },
        goodWith = { 1, 6, 10, 11 }, unfit = { 0, 1 },
    },
    { -- 13 first-person shooter
        weights = { 0.05, 0.5, 0.25, 0.2 }, ideal = { 10, 7, 2, 8, 2 },
        goodWith = { 1, 3, 4, 7, 8, 9, 14 }, unfit = { 0, 3 },
    },
    { -- 14 third-person shooter
        weights = { 0.15, 0.4, 0.25, 0.2 }, ideal = { 9, 7, 2, 9, 2 },
        goodWith = { 0, 1, 3, 4, 7, 8, 9, 13 }, unfit = { 0, 3 },
    },
    { -- 15 interactive movie
        weights = { 0.25, 0.3, 0.25, 0.2 }, ideal = { 10, 0, 0, 10, 8 },
        goodWith = { 0, 2, 5 }, unfit = { 0, 1 },
    },
} } }
