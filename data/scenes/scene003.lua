-- Former Bakery
files { "building" }
property(2)
