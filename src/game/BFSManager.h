#pragma once

enum class Sk : int { None = 0, Wall = 1, WallWithCorner = 2 };

namespace Algorithm {

struct BFSManager {
  DESCRIBED(BFSManager)
};

// A cell of the map; not a node of the scene.
struct Node {
  DESCRIBED(Node)
};

struct DFSManager {
  DESCRIBED(DFSManager)
};

}  // namespace Algorithm

struct CrossWallConf {
  DESCRIBED(CrossWallConf)
};
