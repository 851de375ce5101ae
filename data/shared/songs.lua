-- What plays behind the title and in every building, in any order. Each is a file of sounds/music/.
songs = { "MusicMorning", "MusicAfternoon", "MusicEvening", "MusicFocus" }
