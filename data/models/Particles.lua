-- What flies through the air, as many copies of a small model.
--   area     where they begin, around the place
--   way      how far they go in a second; apart: and away from the middle
--   lasting  goes on and on, wherever the camera looks
particles { "Dust", "Puff", count = 9, life = 0.9, area = { 0.9, 0.4, 0.9 }, way = { 0, 0.7, 0 }, apart = 0.8, size = 0.42 }
particles { "Sparkles", "Spark", count = 14, life = 0.8, area = { 0.4, 0.9, 0.4 }, way = { 0, 1.2, 0 }, apart = 1.2, size = 0.1 }
particles { "Rain", "Drop", lasting = true, count = 1800, life = 0.9, area = { 60, 9, 60 }, way = { 0.8, -10, 0 } }
particles { "Snow", "Flake", lasting = true, count = 1400, life = 6, area = { 60, 9, 60 }, way = { 0.7, -1.5, 0.3 } }
