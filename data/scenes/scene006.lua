-- Canal Warehouse
files { "building" }
property(5)
