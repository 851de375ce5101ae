-- Signal Box
files { "building" }
property(3)
