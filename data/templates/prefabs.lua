-- What the game makes by number. Code and stored companies know the numbers: append, never reorder.
main { mainScript { prefabs = numbered {
    [1] = "Engine",
    [7] = "Basic Engine",
} } }
