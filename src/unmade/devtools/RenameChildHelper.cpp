/*
 * Describes five scene helpers, of which only RenameChildHelper has parts: the three values that
 * it holds.
 */
#include "unmade/devtools/RenameChildHelper.h"

namespace ZVTools {

DESCRIBE(DummyHelper, Component) {}

DESCRIBE(RenameChildHelper, Component) { PARTS(preName, startIdx, bits); }

DESCRIBE(RobotHelper, Component) {}

DESCRIBE(StickyEventHelper, Component) {}

DESCRIBE(VeskoMovieCaptureHelper, Component) {}

}  // namespace ZVTools
