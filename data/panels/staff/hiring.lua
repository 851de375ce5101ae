main { hiringScript {} }

menu "Staff" {
    states = "staffMenu", title = "Staff",
    choice { "Icons/contract_game", "Hire staff", go "applicants", name = "EINSTELLEN" },
    choice { "Icons/staff", "Staff overview", go "staffList", name = "ANSICHT" },
    choice { "Icons/support", "Staff groups", go "staffGroups", name = "GROUPS" },
}

panel "Applicants" {
    states = "applicants", title = "Hire staff", width = 1040,
    people { empty = "Nobody is looking for a job just now." },
    buttons { align = "middle", label "Office quality", label { name = "Quality", letters = "strong", grow = 1 }, button { "Hire selected", "EINSTELLEN" } },
    cancel "CANCEL",
}

panel "Applicant" {
    states = "applicant", title = "Hire staff", width = 880,
    personpage(title { name = "Name", side = "middle" }),
    personbuttons("They want a better office. Buy more or finer furniture.", button { "Hire", "EINSTELLEN" }),
    cancel "CANCEL",
}
