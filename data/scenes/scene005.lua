-- Brick Loft
files { "building" }
property(4)
