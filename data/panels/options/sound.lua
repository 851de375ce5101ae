panel "Sound Options" {
    states = "soundOptions", title = "Sound options",
    dial("Overall volume", "volume"), dial("Music", "volumeMusic"), dial("Interface and events", "volumeSounds"),
    dial("Furniture and machines", "volumeObjects"), dial("Rain, birds and phones", "volumeAmbience"),
    grid {
        columns = 2, gap = 0,
        switch("Music off", "musicDisabled"), switch("Work sounds off", "devPointDisabled"),
        switch("Office phones off", "telefonDisabled"), switch("Birds off", "birdDisabled"),
    },
    optionbuttons(),
}
