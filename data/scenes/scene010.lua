-- Old Department Store
files { "building" }
property(9)
