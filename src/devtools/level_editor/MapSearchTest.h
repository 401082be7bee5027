// Searches for an empty place ring by ring, in the former and in the present order, and logs each
// ring.
#pragma once

struct MapPos;

namespace ZVTest {

class MapSearchTest {
 public:
  static void Test();
  static MapPos FindEmptyPosOld(MapPos pos, int width, int height, int searchRange);
  static MapPos FindEmptyPos(MapPos pos, int width, int height, int searchRange);
  DESCRIBED(MapSearchTest)
};

}  // namespace ZVTest
