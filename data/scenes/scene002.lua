-- Backyard Garage
files { "building" }
property(0)
