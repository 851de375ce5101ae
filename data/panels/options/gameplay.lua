local function part(...) return column { grow = 1, width = 200, gap = 0, ... } end

panel "Gameplay Options" {
    states = "gameplayOptions", title = "Gameplay options", width = 1040,
    row {
        gap = 24, align = "start",
        part(switch("Hide rival releases", "releaseMessages"), switch("Hide platform news", "plattformMessages"),
            switch("Hide research news", "researchMessages"), switch("Hide protection news", "copyprotectMessages"),
            switch("Hide engine news", "engineMessages")),
        part(switch("Hide advisor hints", "beraterHinweise"), switch("Hide speech bubbles", "mitarbeiterSprechblasen"),
            switch("Hide work points", "mitarbeiterIcons"), switch("Hide finished-work icons", "workDoneIcons"),
            switch("Hide floating costs", "disableFlyingMoney")),
        part(switch("Awards without a show", "quarvelAwards"), switch("No trade fair", "quarvelConvention"),
            switch("Skip experience page", "xpVerbergen"), switch("Skip royalty page", "engineUmsatzbeteiligung"),
            switch("Keep my games on sale", "autoRemove")),
    },
    column { gap = 0, dial("Interface size", "guiSize", true), dial("Scroll speed", "scrollSpeed"), dial("Message time", "messageTime") },
    optionbuttons(),
}
