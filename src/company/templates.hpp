#pragma once
#include <cstddef>

// What code makes by its position in `mainScript::prefabs`; data/templates/prefabs.lua lists them.
namespace Prefab {
enum Position : size_t { workPoint = 3, flyingMoney = 4, basicEngine = 7 };
}

// The same for `mainScript::prefabsGUI` and data/templates/interface.lua.
namespace PrefabGUI {
enum Position : size_t {
    gameOnSale = 4,
    roomButton = 5,
    costLabel = 54,
    speechBubble = 57,
    employeeIcons = 60,
    carriedEmployee = 62,
    workDone = 63,
};
}
