-- Words for the pages that set up a company.

-- How far the player has come, as a row of five bars.
function steps(reached)
    local bars = { gap = 6, height = 6, width = 220 }
    for i = 1, 5 do bars[i] = bar { share = i <= reached and 1 or 0, height = 6 } end
    return row(bars)
end

-- A page with some large tiles to choose from. Each choice is { picture, title, word, description }.
function choicepage(name)
    return function(given)
        local tiles = { gap = 14 }
        for i, choice in ipairs(given.choices) do
            tiles[i] = tile {
                choice[3], grow = 1, width = 200, padding = { 16, 22 }, gap = 10,
                picture { "Setup/" .. choice[1], width = 84, height = 84 },
                label { choice[2], letters = "title" }, note { choice[4], side = "middle" },
            }
        end
        return panel(name) {
            title = given.title, states = given.states, width = 960, steps(given.step), row(tiles),
            buttons { pack = "start", quiet { "Back", go(given.back), backkey() } },
        }
    end
end
