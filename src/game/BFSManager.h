#pragma once

enum class Sk : int { None = 0, Wall = 1, WallWithCorner = 2 };

namespace Algorithm {

struct BFSManager {
  DESCRIBED(BFSManager)
};

struct DFSManager {
  DESCRIBED(DFSManager)
};

}  // namespace Algorithm

struct CrossWallConf {
  DESCRIBED(CrossWallConf)
};

struct Node {
  DESCRIBED(Node)
};
