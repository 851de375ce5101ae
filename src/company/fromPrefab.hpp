#pragma once
#include "company/mainScript.hpp"

// A new object of a class that says which of the `prefabs` it begins as.
template <class T> T& FromPrefab() {
    return *Main<mainScript>()->prefabs.at(T::prefab).make().template get<T>();
}
