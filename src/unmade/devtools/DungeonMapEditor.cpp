/*
 * Describes six components without parts; the two text constants in the header are not listed
 * here.
 */
#include "unmade/devtools/DungeonMapEditor.h"

DESCRIBE(BuildMode, Component) {}

DESCRIBE(DragDropContainer, Component) {}

DESCRIBE(ForwardCamera, Component) {}

DESCRIBE(UpgradeAllWallsTest, Component) {}

namespace ZVTools {

DESCRIBE(CustomMapHelper, Component) {}

DESCRIBE(DungeonMapEditor, Component) {}

}  // namespace ZVTools
