// The cells that a straight line between two cells touches.
#pragma once

#include "game/map/MapPos.h"

// Asks about one cell after the other, from the start on, until one does not fit.
template <class Fits>
bool wholeLine(const MapPos& start, const MapPos& end, const Fits& fits) {
  // Walks along the longer axis; where the line changes to the next row of cells it also touches
  // the cell before the corner, the one behind it, or both when it goes right through.
  const MapPos way = end - start;
  const bool alongX = std::abs(way.x) >= std::abs(way.y);
  const MapPos stepX{way.x < 0 ? -1 : 1, 0}, stepY{0, way.y < 0 ? -1 : 1};
  const MapPos along = alongX ? stepX : stepY, across = alongX ? stepY : stepX;
  const int length = std::max(std::abs(way.x), std::abs(way.y));
  const int rise = 2 * std::min(std::abs(way.x), std::abs(way.y)), run = 2 * length;

  if (!fits(start)) return false;
  MapPos cell = start;
  int error = length, previous = length;
  for (int i = 0; i < length; ++i) {
    cell = cell + along;
    error += rise;
    if (error > run) {
      cell = cell + across;
      error -= run;
      if (error + previous <= run && !fits(cell - across)) return false;
      if (error + previous >= run && !fits(cell - along)) return false;
    }
    if (!fits(cell)) return false;
    previous = error;
  }
  return true;
}
