-- Company Campus
files { "building" }
property(11)
