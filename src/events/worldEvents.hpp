#pragma once

// A month of the world's events: a bank crisis, a boom and the like.
void UpdateZufall();
