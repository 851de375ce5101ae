#pragma once

// How often this program has asked for memory until now.
long allocations();
