-- Tram Depot
files { "building" }
property(7)
