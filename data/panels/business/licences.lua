main { licenceScript {} }

menu "Licence Menu" {
    states = "licenceMenu", title = "Licences",
    choice { "Icons/licence", "Buy licences", go "licenceOffers", name = "BUY", about = "The offers change every month." },
    choice { "Icons/money", "Sell licences", go "ownLicences", name = "SELL", about = "You get a fifth of the price." },
}

panel "Licence Offers" {
    states = { "licenceOffers", "licenceOffersFromWizard" }, title = "Buy licences", width = 940,
    licencelist "No offers just now", cancel "CANCEL",
}
panel "Own Licences" { states = "ownLicences", title = "Sell licences", width = 940, licencelist "You don't own a licence", cancel "CANCEL" }

local function licence(more)
    return column { name = "Licence", subject { icon { name = "Picture", width = 72, height = 72 },
        row { align = "middle", label { "Popularity", minWidth = 180 }, meter "Popularity" }, figure("Games", "Games"), figure("Price", "Price"), more } }
end

question "Buy Licence" { states = { "buyLicence", "buyLicenceFromWizard" }, title = "Buy this licence?", width = 640, licence() }
question "Sell Licence" { states = "sellLicence", title = "Sell this licence?", width = 640, licence(figure("You get back", "Refund")) }
