/*
 * Looks for long walls on a grid of ints in two ways. BFS spreads from the start over joined wall
 * cells until it has more than crossWallWeight of them or no cell is left. DFS follows one way at
 * a time and wants a closed ring through the start of at least crossWallWeight cells. Cells become
 * new Node objects whenever they are reached, so they are compared by x and y, not by pointer. The
 * two managers hold separate maps, so a change made through one SetMapData does not reach the
 * other.
 */
#include "game/map/BFSManager.h"

#include "config/core/GameplayConfManager.h"

DESCRIBE_ENUM(Sk) { MEMBERS(None, Wall, WallWithCorner); }

DESCRIBE(CrossWallConf) { FIELDS(canTrojanCrossWall, crossWallWeight); }

namespace Algorithm {

DESCRIBE(Node) { FIELDS(x, y, corner, weight); }

// Eleven rows of fifteen cells. Inside the border stands a hollow block, x 2 to 6 and y 5 to 8,
// with 14 wall cells around it and one more at (3, 7) that touches it.
static const WallMap& SampleMap() {
  static const WallMap map = [] {
    WallMap rows(11, {1, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1});
    rows.front() = rows.back() = std::vector<int>(15, 1);
    for (const int x : {2, 6}) std::fill_n(rows[x].begin() + 5, 4, 1);
    for (const int x : {3, 4, 5}) rows[x][5] = rows[x][8] = 1;
    rows[3][7] = 1;
    return rows;
  }();
  return map;
}

// x has to be tested first, because map[x] is read for the length of the row.
static bool IsInside(const WallMap& map, int x, int y) {
  return x >= 0 && y >= 0 && x < int(map.size()) && y < int(map[x].size());
}

static std::shared_ptr<Node> NodeAt(const WallMap& map, int x, int y) {
  auto node = std::make_shared<Node>();
  node->x = x;
  node->y = y;
  node->corner = map[x][y] == int(Sk::WallWithCorner) ? 1 : 0;
  return node;
}

// The nearest cell inside the map; none while the map is empty.
static std::shared_ptr<Node> StartAt(const WallMap& map, int x, int y) {
  if (map.empty() || map[0].empty()) return nullptr;
  // On the sample map (20, -3) becomes (10, 0). The cell found may hold no wall, and both searches
  // still count it as their first.
  return NodeAt(map, std::clamp(x, 0, int(map.size()) - 1),
                std::clamp(y, 0, int(map[0].size()) - 1));
}

static Node::List Neighbours(const Node& node, const WallMap& map) {
  Node::List found;
  for (const auto& [x, y] : {std::pair(node.x - 1, node.y),
                             {node.x + 1, node.y},
                             {node.x, node.y - 1},
                             {node.x, node.y + 1}}) {
    if (IsInside(map, x, y)) found.push_back(NodeAt(map, x, y));
  }
  return found;
}

Node::List Node::Children(const List& visited, const WallMap& map) const {
  List found = Neighbours(*this, map);
  std::erase_if(found, [&](const std::shared_ptr<Node>& node) {
    return map[node->x][node->y] <= 0 || IsContains(visited, *node);
  });
  return found;
}

const Node::List& Node::Nearests(const WallMap& map) {
  // Kept from the first call on: a later call gives the same cells even if the map has changed or
  // is another one.
  if (!mNearests) mNearests = std::make_shared<List>(Neighbours(*this, map));
  return *mNearests;
}

std::shared_ptr<Node> Node::IsContains(const List& list, int x, int y) {
  const auto found =
      std::ranges::find_if(list, [&](const auto& n) { return n->x == x && n->y == y; });
  return found == list.end() ? nullptr : *found;
}

std::shared_ptr<Node> Node::IsContains(const List& list, const Node& node) {
  return IsContains(list, node.x, node.y);
}

BFSManager::BFSManager() : sMap(SampleMap()) {}

CrossWallConf* BFSManager::CrossConf() {
  if (!mCnf) mCnf = Conf::GameplayConfManager::Instance()->GetConfig<CrossWallConf>();
  return mCnf.get();
}

void BFSManager::SetMapData(int x, int y, int value) {
  if (IsInside(sMap, x, y)) sMap[x][y] = value;
}

bool BFSManager::BFS(int x, int y) { return BFS(StartAt(sMap, x, y)); }

bool BFSManager::BFS(const std::shared_ptr<Node>& start) {
  const CrossWallConf* const conf = CrossConf();
  if (!start || !conf) return false;
  Node::List visited{start};
  const auto isLong = [&] { return int(visited.size()) > conf->crossWallWeight; };
  // The list is both the queue and the record of seen cells. Children leaves out what is already
  // in it, so no cell counts twice. From (2, 5) on the sample map it grows to 15 cells: long for a
  // weight of 14, not for 15.
  for (std::size_t i = 0; i < visited.size() && !isLong(); ++i) {
    const Node::List children = visited[i]->Children(visited, sMap);
    visited.insert(visited.end(), children.begin(), children.end());
  }
  return isLong();
}

DFSManager::DFSManager() : sMap(SampleMap()) {}

CrossWallConf* DFSManager::CrossConf() {
  if (!mCnf) mCnf = Conf::GameplayConfManager::Instance()->GetConfig<CrossWallConf>();
  return mCnf.get();
}

void DFSManager::SetMapData(int x, int y, int value) {
  if (IsInside(sMap, x, y)) sMap[x][y] = value;
}

bool DFSManager::DFS(int x, int y) { return DFS(StartAt(sMap, x, y)); }

bool DFSManager::DFS(const std::shared_ptr<Node>& start) {
  if (!start || !CrossConf()) return false;
  Node::List way{start};
  // ClosesRing reads mCnf directly, so CrossConf must have succeeded before this call.
  return ClosesRing(*start, *start, way);
}

// Tries every way on from the node until one leads back to the start.
bool DFSManager::ClosesRing(Node& node, Node& start, Node::List& way) {
  // With two cells on the way the start is next to the node merely because the way came from
  // there. From (2, 5) on the sample map the ring closes at (2, 6) with 14 cells, enough for a
  // weight of 14. A ring that is too short ends this way, and the search goes back a cell.
  if (way.size() >= 3 && Node::IsContains(node.Nearests(sMap), start)) {
    start.weight = std::max(start.weight, int(way.size()));
    return start.weight >= mCnf->crossWallWeight;
  }
  for (const std::shared_ptr<Node>& child : node.Children(way, sMap)) {
    way.push_back(child);
    if (ClosesRing(*child, start, way)) return true;
    // Frees the cell for other ways, since Children skips just what is on the present one.
    way.pop_back();
  }
  return false;
}

DESCRIBE(BFSManager) {}

DESCRIBE(DFSManager) {}

}  // namespace Algorithm
