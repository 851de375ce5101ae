-- The logos; also for a company that runs already.
panel "Logo" {
    states = "logos", title = "Choose a logo", width = 900,
    gallery { columns = 8, gap = 8, height = 540, tile { minWidth = 0, picture { name = "Picture", width = 72, height = 72 } } },
    cancel "CANCEL",
}
