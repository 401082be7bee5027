// Whether a wall belongs to a long one, which troops that break walls would rather cross. The
// breadth-first search counts joined wall cells; the depth-first one looks for a closed ring.
#pragma once

#include "core/patterns/Singleton.h"

enum class Sk : int { None = 0, Wall = 1, WallWithCorner = 2 };  // what a cell holds

// From the gameplay settings.
struct CrossWallConf {
  int canTrojanCrossWall = 0;  // above 0 the rule is on
  int crossWallWeight = 0;     // a wall of more cells is a long one
  DESCRIBED(CrossWallConf)
};

namespace Algorithm {

using WallMap = std::vector<std::vector<int>>;  // [x][y]

// A cell of the map; not a node of the scene.
struct Node {
  int x = 0, y = 0;
  int corner = 0;  // 1 for a cell with corners
  int weight = 0;  // the longest ring through it that was found

  using List = std::vector<std::shared_ptr<Node>>;
  List Children(const List& visited, const WallMap& map) const;  // new ones, on walls only
  const List& Nearests(const WallMap& map);                      // all inside the map
  static std::shared_ptr<Node> IsContains(const List& list, int x, int y);
  static std::shared_ptr<Node> IsContains(const List& list, const Node& node);

 private:
  std::shared_ptr<List> mNearests;  // none until they are asked for
  DESCRIBED(Node)
};

class BFSManager : public Gof::Singleton<BFSManager> {
 public:
  BFSManager();  // with a small sample map
  CrossWallConf* CrossConf();
  void InitMap(const WallMap& map) { sMap = map; }
  void SetMapData(int x, int y, int value);  // outside the map nothing happens
  bool BFS(int x, int y);
  bool BFS(const std::shared_ptr<Node>& start);

 private:
  WallMap sMap;
  std::shared_ptr<CrossWallConf> mCnf;  // read at the first question
  DESCRIBED(BFSManager)
};

class DFSManager : public Gof::Singleton<DFSManager> {
 public:
  DFSManager();  // with a small sample map
  CrossWallConf* CrossConf();
  void InitMap(const WallMap& map) { sMap = map; }
  void SetMapData(int x, int y, int value);  // outside the map nothing happens
  bool DFS(int x, int y);
  bool DFS(const std::shared_ptr<Node>& start);

 private:
  bool ClosesRing(Node& node, Node& start, Node::List& way);

  WallMap sMap;
  std::shared_ptr<CrossWallConf> mCnf;
  DESCRIBED(DFSManager)
};

}  // namespace Algorithm
