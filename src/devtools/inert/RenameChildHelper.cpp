/*
 * Describes five components with empty bodies: Component is their base, without parts or handlers.
 */
#include "devtools/inert/RenameChildHelper.h"

namespace ZVTools {

DESCRIBE(DummyHelper, Component) {}

DESCRIBE(RenameChildHelper, Component) {}

DESCRIBE(RobotHelper, Component) {}

DESCRIBE(StickyEventHelper, Component) {}

DESCRIBE(VeskoMovieCaptureHelper, Component) {}

}  // namespace ZVTools
