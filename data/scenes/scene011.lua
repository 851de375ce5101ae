-- Airfield Hangar
files { "building" }
property(10)
