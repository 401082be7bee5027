/*
 * Declares the position and the area as plain structs without a base class.
 */
#pragma once

struct MapPos {
  DESCRIBED(MapPos)
};

struct MapRect {
  DESCRIBED(MapRect)
};
