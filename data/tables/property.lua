-- What the buildings of data/shared/properties.lua cost.
local prices, rents = {}, {}
for number, property in pairs(properties) do prices[number], rents[number] = property.price, property.rent end
main { immobilienScript { preisImmobilie = numbered(prices), monatskostenImmobilie = numbered(rents) } }
