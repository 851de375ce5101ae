-- Flyers, magazines, radio, posters, television, worldwide. A work point is ten points of hype, of which 40,000
-- are all there is.
main { marketingScript {
    marketing_preis = { 5000, 18000, 50000, 100000, 225000, 450000 },
    marketing_needpoints = { 100, 250, 500, 800, 1500, 2500 },
} }

-- Mail, newsletter, autographs, club evening, open day, festival. The effect counts in tens of fans.
main { supportScript {
    fanaktion_preis = { 100, 300, 700, 1600, 3500, 7500 },
    fanaktion_auswirkung = { 4, 10, 20, 40, 80, 150 },
} }

-- The three stands of the trade fair.
main { messeScript { preisMesse = { 100000, 1750000, 3500000 } } }
