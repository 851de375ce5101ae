-- The logos; also for a company that runs already.
panel "Logo" {
    states = "logos", title = "Choose a logo", width = 900,
    list { name = "Logos", columns = 8, gap = 8, usualHeight = 540 },
    cancel "CANCEL",
}
template "Logo Row" { tile { minWidth = 0, picture { name = "Image", width = 72, height = 72 } } }

main { startmenuScript { logoContenPanel = "Logos", rowLogo = "Logo Row" } }
