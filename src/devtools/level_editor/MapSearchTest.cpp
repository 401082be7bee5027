#include "devtools/level_editor/MapSearchTest.h"

#include "game/MapPos.h"

namespace ZVTest {

DESCRIBE(MapSearchTest) {}

void MapSearchTest::Test() { NOT_BUILT(); }

MapPos MapSearchTest::FindEmptyPosOld(MapPos /*pos*/, int /*width*/, int /*height*/,
                                      int /*searchRange*/) {
  NOT_BUILT();
}

MapPos MapSearchTest::FindEmptyPos(MapPos /*pos*/, int /*width*/, int /*height*/,
                                   int /*searchRange*/) {
  NOT_BUILT();
}

}  // namespace ZVTest
