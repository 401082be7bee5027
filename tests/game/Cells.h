// How a failed test names a cell of the map.
#pragma once

#include <ostream>

#include "game/map/MapPos.h"

inline void PrintTo(const MapPos& cell, std::ostream* out) {
  *out << "(" << cell.x << "," << cell.y << ")";
}
