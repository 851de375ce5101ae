-- Words for the pages that set up a company.

-- All five have one size, so that their buttons stay in place. A row of bars shows the `step` that has been reached.
function setuppage(name)
    return function(given)
        local reached, bars = take(given, "step"), { gap = 6, height = 6, width = 220 }
        for i = 1, 5 do bars[i] = bar { share = i <= reached and 1 or 0, height = 6 } end
        table.insert(given, 1, row(bars))
        given.width, given.height = 960, 540
        return panel(name)(given)
    end
end

-- A page with some large tiles to choose from. Each choice is { picture, title, word, description }.
function choicepage(name)
    return function(given)
        local tiles = { gap = 14 }
        for i, choice in ipairs(given.choices) do
            tiles[i] = tile {
                choice[3], grow = 1, width = 200, minHeight = 330, padding = { 16, 64, 16, 22 }, gap = 10,
                picture { "Setup/" .. choice[1], width = 84, height = 84 },
                label { choice[2], letters = "title" }, note { choice[4], side = "middle" },
            }
        end
        return setuppage(name) {
            title = given.title, states = given.states, step = given.step, row(tiles),
            buttons { pack = "start", quiet { "Back", go(given.back), backkey() } },
        }
    end
end
