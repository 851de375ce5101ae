-- Old Corner Shop
files { "building" }
property(1)
