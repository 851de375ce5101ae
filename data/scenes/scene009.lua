-- Glass Office Block
files { "building" }
property(8)
