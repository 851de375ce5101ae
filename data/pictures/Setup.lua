-- For the pages of the title and the options.
for _, one in ipairs {
    { "slow", "🐌", mint }, { "normal", "🚲", lime }, { "fast", "🚗", sand }, { "veryFast", "🚀", rose },
    { "1980", "📼", peach }, { "1990", "💾", lilac }, { "2000", "💿", sky }, { "2010", "📱", mint },
    { "easy", "🌱", lime }, { "middle", "🌳", mint }, { "hard", "🌵", peach }, { "legend", "🌋", rose },
    { "kettle", "🫖", sand }, { "no", "🙅", rose },
    { "gameplay", "🎲", lime }, { "graphics", "🎨", lilac }, { "sound", "🎵", rose }, { "language", "🗣️", sky },
    { "load", "📂", sand }, { "save", "💾", mint }, { "credits", "👏", peach }, { "title", "🏠", sand }, { "quit", "🚪", silver },
} do
    local made = icon(table.unpack(one, 2))
    made.name = one[1]
end
