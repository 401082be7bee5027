#include "game/BFSManager.h"

DESCRIBE_ENUM(Sk) { MEMBERS(None, Wall, WallWithCorner); }

DESCRIBE(CrossWallConf) {}

DESCRIBE(Node) {}

namespace Algorithm {

DESCRIBE(BFSManager) {}

DESCRIBE(DFSManager) {}

}  // namespace Algorithm
