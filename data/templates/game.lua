-- Every game begins as this one, with the basic engine.
template "Game" { object "Game" { tag = "Game", gameScript { engine = 0 } } }
