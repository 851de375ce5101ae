-- Pictures that the game takes by number. Many dialogs know the numbers: append, never reorder.
local pictures = {
    [1] = "TargetGroups/0", [2] = "TargetGroups/1", [3] = "TargetGroups/2", [4] = "TargetGroups/3", [8] = "TargetGroups/4",
    [21] = "Sizes/0", [22] = "Sizes/1", [23] = "Sizes/2", [24] = "Sizes/3", [25] = "Sizes/4",
}
for number, name in pairs {
    [0] = "hardware", [5] = "devkit", [6] = "cancelled", [7] = "empty", [9] = "more", [10] = "game_crash", [11] = "empty",
    [12] = "game_boom", [13] = "power", [14] = "contract_lull", [15] = "console_costs", [16] = "hype", [17] = "staff_shortage",
    [18] = "topic", [19] = "engine", [20] = "legends", [26] = "fits", [27] = "fits_not", [28] = "free_to_play",
    [29] = "contract_game", [30] = "bank_crisis", [31] = "support", [32] = "empty", [33] = "empty", [34] = "copy_protection",
    [35] = "coordination", [43] = "gameplay", [44] = "graphics", [45] = "sound", [48] = "bug", [50] = "no_room",
    [54] = "technique", [62] = "research", [80] = "contract_work", [101] = "fans", [102] = "studio_open", [120] = "welcome",
    [122] = "fans_unhappy", [138] = "office", [153] = "production", [163] = "patch", [169] = "feature_graphics",
    [171] = "addon", [185] = "male", [186] = "female", [195] = "feature_sound", [203] = "studio_closed", [206] = "film",
    [207] = "book", [208] = "sport", [209] = "esport", [219] = "game_report", [221] = "localisation", [222] = "empty",
} do pictures[number] = "Icons/" .. name end
main { mainScript { bmpSprites = numbered(pictures) } }
