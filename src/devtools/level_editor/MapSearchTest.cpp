#include "devtools/level_editor/MapSearchTest.h"

namespace ZVTest {

DESCRIBE(MapSearchTest) {}

}  // namespace ZVTest
