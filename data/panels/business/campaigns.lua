main { campaignScript {} }

menu "Marketing Menu" {
    states = "marketingMenu", title = "Marketing campaign",
    choice { "Icons/gameplay", "For a game", go "gameCampaigns", name = "GAMES" },
    choice { "Icons/hardware", "For a console", go "consoleCampaigns", name = "KONSOLE" },
}

local function kinds() return gallery { columns = 3, height = 330, option { size = 52, label { name = "Price" }, note { name = "Effect", oneLine = true } } } end

-- Games and consoles have a panel each, so that each keeps its own switch "Full".
local function campaigns(name, state)
    panel(name) {
        states = state, title = "Choose a campaign", width = 860,
        grid { columns = 2, field { "Campaign for", "TARGET" },
            row { align = "middle", hint = "Hype raises sales. It fades with every week in the shops.", icon "Icons/hype", label "Hype", meter "Hype" } },
        kinds(),
        grid { columns = 2, repeats(), toggle { "Stop at full hype", name = "Full", hint = "The campaign repeats until the hype can't rise any more." } },
        cancel "CANCEL",
    }
end
campaigns("Game Campaigns", "gameCampaigns")
campaigns("Console Campaigns", "consoleCampaigns")

gamelist "Campaign Games" { states = "campaignGames", width = 900, empty = "You have no game to advertise", gamecell.date(), gamecell.hype() }
consolelist "Campaign Consoles" { states = "campaignConsoles" }

panel "Fan Campaigns" { states = "fanCampaigns", title = "Fan campaign", width = 860, kinds(), repeats(), cancel "CANCEL" }
