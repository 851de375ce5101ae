main { seriesScript {} }

menu "Sequel Or Remaster" {
    states = "sequelMenu", title = "Sequel or remaster?",
    choice { "Icons/more", "Sequel", go "pickPredecessor", name = "NACHFOLGER", about = "The next part of a series. Its fans are waiting." },
    choice { "Icons/update", "Remaster", go "pickRemaster", name = "REMASTER", about = "An old game made anew, in half the time." },
}

local function hype() return cell { "Hype", width = 110, meter "Start" } end

gamelist "Predecessors" { states = "pickPredecessor", title = "Choose the predecessor", gamecell.date(), gamecell.score(), gamecell.sold(), hype() }
gamelist "Originals" { states = "pickRemaster", title = "Choose the original", gamecell.date(), gamecell.score(), gamecell.sold(), hype(), gamecell.wait() }
