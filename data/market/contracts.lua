-- What publishers offer month by month; each draws its terms when it is made.
template "Contract Work" { object "Contract Work" { tag = "Auftrag", auftragScript {} } }
template "Contract Game" { object "Contract Game" { tag = "Auftragsspiel", auftragsspielScript {} } }
template "Order for Copies" { object "Order for Copies" { tag = "Produktionsauftrag", produktionsAuftragScript {} } }
