#include "game/BFSManager.h"

DESCRIBE_ENUM(Sk) { MEMBERS(None, Wall, WallWithCorner); }

DESCRIBE(CrossWallConf) {}

namespace Algorithm {

DESCRIBE(BFSManager) {}

DESCRIBE(Node) {}

DESCRIBE(DFSManager) {}

}  // namespace Algorithm
