-- What players can buy in free-to-play games: dollars from each purchase, and how much it puts players off. All six
-- together may put off by 12, which halves the number of new players.
main { f2pScript {
    --           costumes, lives, weapons, waiting, boxes, adverts
    f2p_umsatz = { 2, 2.5, 4.5, 3, 5, 1 },
    f2p_unbeliebtheit = { 1, 2, 3, 2, 3, 1 },
} }

-- What the parts of an add-on for a subscription game cost: quests, equipment, monsters, dungeon, class, continent.
main { newGameScript { mmoAddonDevCosts = { 20000, 40000, 60000, 100000, 150000, 200000 } } }
