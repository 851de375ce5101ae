#pragma once
#include "building/objectScript.hpp"
#include <cstdint>

// ---- Furniture without the pointer. Whoever changes any has the paths searched anew afterwards.

// Stands a piece of a kind on a cell, for free and without asking whether it fits. Room 0 is the hall.
objectScript& PutFurniture(int kind, int x, int z, int rot, int roomID);
// The same at the catalogue's price; none, and nothing booked, if the money is short.
Ref<objectScript> BuyFurniture(int kind, int x, int z, int rot, int roomID);

// Buys a newly built room what its kind of work needs, as far as the money goes. Quality is 0, 1 or 2.
void CreateGrundausstattung(roomScript& room, int quality);

// What a piece brings when it is sold: half its price.
int ResaleValue(const objectScript& piece);
// Removes the furniture of a room and returns what it brings. The caller books that.
int64_t SellFurniture(const roomScript& room);

// ---- While a room is resized

// From now on the room's pieces turn red where the outline in `mapVorschau` cuts through them or leaves them
// out. Once the dialogs are closed, the red ones come back on the pointer, one after the other.
void GuardFurniture(const roomScript& room);
// The outline is accepted: the red pieces go out of sight.
void HideMarkedFurniture(const roomScript& room);
// Back to drawing the outline: all stand where and as they stood.
void RestoreFurniture(const roomScript& room);
// The resize is given up: they do, and are no longer watched.
void UnguardFurniture(const roomScript& room);
