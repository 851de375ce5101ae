main { licenceScript {} }

menu "Licence Menu" {
    states = "licenceMenu", title = "Licences",
    choice { "Icons/licence", "Buy licences", go "licenceOffers", name = "BUY", about = "Other ones are on offer every month." },
    choice { "Icons/money", "Sell licences", go "ownLicences", name = "SELL", about = "You get a fifth of the price." },
}

panel "Licences" { states = { "licenceOffers", "licenceOffersFromWizard", "ownLicences" }, title = "", width = 940, licencelist(), cancel "CANCEL" }

question "Licence Deal" {
    states = { "buyLicence", "buyLicenceFromWizard", "sellLicence" }, title = "", width = 640,
    subject { icon { name = "Picture", width = 72, height = 72 }, entry "Sum" },
}
