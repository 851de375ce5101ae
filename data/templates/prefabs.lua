-- What the game makes by number. Code knows the numbers: append, never reorder.
main { mainScript { prefabs = numbered {
    [0] = "Game",
    [1] = "Engine",
    [3] = "Work Point",
    [4] = "Flying Money",
    [5] = "Contract Work",
    [7] = "Basic Engine",
    [16] = "Order for Copies",
    [19] = "Applicant",
    [24] = "Contract Game",
} } }
