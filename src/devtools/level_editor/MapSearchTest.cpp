/*
 * Logs the cells that a ring search would look at, so that two loops can be compared. No map is
 * consulted: both searches ignore position and size and return notFound.
 */
#include "devtools/level_editor/MapSearchTest.h"

#include "core/logs/ZVGdb.h"
#include "game/map/MapPos.h"

namespace ZVTest {

DESCRIBE(MapSearchTest) { FUNCTIONS(Test, FindEmptyPosOld, FindEmptyPos); }

static constexpr MapPos notFound{-100, -100};

// 1 stands for the cells that the search would look at.
static void logRing(int distance) {
  std::string text = "offset=" + std::to_string(distance) + "\n";
  for (int x = -distance; x <= distance; ++x) {
    for (int y = -distance; y <= distance; ++y) {
      // The larger of the two offsets is the ring number: distance 1 gives the rows "1,1,1,",
      // "1,0,1," and "1,1,1,".
      text += std::max(std::abs(x), std::abs(y)) == distance ? "1," : "0,";
    }
    text += "\n";
  }
  ZVTools::ZVGdb::E(text);
}

void MapSearchTest::Test() {
  FindEmptyPosOld({5, 5}, 2, 2, 5);
  FindEmptyPos({5, 5}, 2, 2, 5);
}

MapPos MapSearchTest::FindEmptyPosOld(MapPos /*pos*/, int /*width*/, int /*height*/,
                                      int searchRange) {
  int ring = 0;
  // Range 5 logs rings 0 to 5; the loop in FindEmptyPos stops at 4.
  do {
    logRing(ring);
  } while (++ring <= searchRange);
  return notFound;
}

MapPos MapSearchTest::FindEmptyPos(MapPos /*pos*/, int /*width*/, int /*height*/, int searchRange) {
  for (int ring = 0; ring < searchRange; ++ring) logRing(ring);
  return notFound;
}

}  // namespace ZVTest
