-- Closed Cinema
files { "building" }
property(6)
