-- Pictures that the game takes by number. Code knows the numbers: append, never reorder.
local pictures = {
    [1] = "TargetGroups/0", [2] = "TargetGroups/1", [3] = "TargetGroups/2", [4] = "TargetGroups/3", [8] = "TargetGroups/4",
}
for number, name in pairs {
    [0] = "hardware", [5] = "devkit", [6] = "cancelled", [7] = "empty", [9] = "more", [10] = "game_crash", [12] = "game_boom",
    [13] = "power", [14] = "contract_lull", [15] = "console_costs", [16] = "hype", [17] = "staff_shortage", [18] = "topic",
    [19] = "engine", [20] = "legends", [26] = "fits", [27] = "fits_not", [30] = "bank_crisis", [31] = "support",
    [34] = "copy_protection", [35] = "coordination", [43] = "gameplay", [44] = "graphics", [45] = "sound", [48] = "bug",
    [50] = "no_room", [54] = "technique", [62] = "research", [80] = "contract_work", [101] = "fans", [102] = "studio_open",
    [120] = "welcome", [122] = "fans_unhappy", [138] = "office", [153] = "production", [163] = "patch", [171] = "addon",
    [203] = "studio_closed", [206] = "film", [207] = "book", [208] = "sport", [209] = "esport", [219] = "game_report",
    [221] = "localisation",
} do pictures[number] = "Icons/" .. name end
main { mainScript { bmpSprites = numbered(pictures) } }
