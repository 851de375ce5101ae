template "Applicant" { object "Applicant" { tag = "freePersonal", freePersonalScript {} } }
