main { campaignScript {} }

menu "Marketing Menu" {
    states = "marketingMenu", title = "Marketing campaign",
    choice { "Icons/gameplay", "For a game", go "gameCampaigns", name = "GAMES" },
    choice { "Icons/hardware", "For a console", go "consoleCampaigns", name = "KONSOLE" },
}

local function kinds() return gallery { columns = 3, height = 330, option { size = 52, label { name = "Price" }, note { name = "Effect", oneLine = true } } } end

panel "Campaigns" {
    states = { "gameCampaigns", "consoleCampaigns" }, title = "Choose a campaign", width = 860,
    grid { columns = 2, field { "Advertise", "TARGET" },
        row { align = "middle", hint = "Hype sells games before they are out. It fades every week.", icon "Icons/hype", label "Hype", meter "Hype" } },
    kinds(),
    grid { columns = 2, repeats(), toggle { "Stop at full hype", name = "Full", hint = "The campaign repeats until the hype can't rise any more." } },
    cancel "CANCEL",
}

gamelist "Campaign Games" { states = "campaignGames", width = 900, gamecell.date(), gamecell.hype() }
consolelist "Campaign Consoles" { states = "campaignConsoles" }

panel "Fan Campaigns" { states = "fanCampaigns", title = "Fan campaign", width = 860, kinds(), repeats(), cancel "CANCEL" }
