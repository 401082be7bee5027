// The two grids of a base, the search on them, and where troops would cross a wall.
#include <gtest/gtest.h>

#include "config/core/GameplayConfManager.h"
#include "engine/object/Node.h"
#include "game/QELUtility.h"
#include "game/buildings/QELBuilding.h"
#include "game/map/AStarPathMacro.h"
#include "game/map/AStarPathMicro.h"
#include "game/map/BFSManager.h"
#include "game/map/MapManager.h"
#include "net/requests/ZVSnsProxy.h"
#include "tests/game/Cells.h"

namespace paths {

// A building that is in the way.
struct Block : QELBuilding {
  // Makes the cells it is entered on count as taken for both a search for a free place and a path
  // on the coarse grid.
  bool NotWalkable() const override { return true; }
  int ObstacleCost() const override { return 100; }
  DESCRIBED(Block)
};

struct Paths : testing::Test {
  Node* scene = Node::create("paths");
  MapManager* map = scene->add<MapManager>();
  AStarPathMicro* micro = scene->add<AStarPathMicro>();
  AStarPathMacro* macro = scene->add<AStarPathMacro>();
  // The managers are raw pointers to components of scene, so they must not be used once it is
  // destroyed.
  ~Paths() override { scene->destroyNow(); }
};

}  // namespace paths

DESCRIBE(paths::Block, QELBuilding) {}

using paths::Paths;
using Result = AStarPathBase::AStarResult;

TEST_F(Paths, ABuildingFindsTheNearestFreePlace) {
  // Nothing stands on {0, 0}, yet it is not offered and the answer is {1, 1}.
  EXPECT_EQ(map->FindEmptyPos({0, 0}, 1, 1), (MapPos{1, 1}));
  EXPECT_EQ(map->FindEmptyPos({20, 20}, 3, 3), (MapPos{20, 20}));
  EXPECT_TRUE(map->IsOccupancy({{41, 5}, 3, 3}));
  auto* block = Node::create("block", scene)->add<paths::Block>();
  map->UpdateGraph(block, {{20, 20}, 3, 3}, true);
  // The block holds 20 to 22 both ways. A 3x3 place has to begin at 17 to end on 19, while a
  // single cell fits on 19 itself.
  EXPECT_EQ(map->FindEmptyPos({20, 20}, 3, 3), (MapPos{17, 17}));
  EXPECT_EQ(map->FindEmptyPos({20, 20}, 1, 1), (MapPos{19, 19}));
  map->UpdateGraph(block, {{0, 0}, 44, 44}, true);
  // With all 44 by 44 cells held, {-100, -100} stands for no place at all.
  EXPECT_EQ(map->FindEmptyPos({20, 20}, 1, 1), (MapPos{-100, -100}));
}

TEST_F(Paths, UnitsFindTheNearestCellBesideABuilding) {
  micro->UpdateGraph({{10, 10}, 4, 5}, BID_ArcherTower, true);
  // The building covers columns 10 to 13, so its neighbours in row 12 are column 9 on the left and
  // 14 on the right.
  EXPECT_EQ(micro->GetWalkableSurround({11, 12}), (MapPos{9, 12}));
  EXPECT_EQ(micro->GetWalkableSurroundRight({11, 12}), (MapPos{14, 12}));
  EXPECT_FALSE(micro->CanBeArrive({11, 12}));
  // Column 10 is the building's outer edge and can be arrived at; {11, 12} lies further in and
  // cannot.
  EXPECT_TRUE(micro->CanBeArrive({10, 12}));
  EXPECT_FALSE(micro->IsWalkable({-1, 5}));
}

// A wall from edge to edge with one gap: worth the way around only when the gap is near.
TEST_F(Paths, AWallIsCrossedWhenTheWayAroundIsLonger) {
  micro->UpdateGraph({{0, 50}, 132, 1}, BID_Wall, true);
  micro->UpdateGraph({{40, 50}, 1, 1}, BID_Wall, false);
  // Gives the column in which the last found path passes the wall's row 50, or -1 if no point lies
  // on it. The path holds world places, so each is first turned back into a cell.
  const auto crossesAt = [&](int x) {
    EXPECT_EQ(micro->FindPath({x, 45}, {x, 55}, nullptr), Result::FOUND);
    for (const Vec3& place : micro->pathList()) {
      const MapPos cell = QELUtility::WorldPosToMapPos(place, OT_Avatar);
      if (cell.y == 50) return cell.x;
    }
    return -1;
  };
  // From column 44 the gap at 40 is four cells aside and is taken. From 100 it is sixty cells off,
  // and the path goes straight through the wall.
  EXPECT_EQ(crossesAt(44), 40);
  EXPECT_EQ(crossesAt(100), 100);
  // The list still holds the last search: rows 45 to 55, both ends included, make 11.
  EXPECT_EQ(micro->pathList().size(), 11u);
  EXPECT_EQ(micro->FindPath({5, 5}, {5, 5}, nullptr), Result::NONEXISTENT);
}

TEST_F(Paths, TheCoarseGridGoesAroundWhatIsInTheWay) {
  auto* block = Node::create("block", scene)->add<paths::Block>();
  // Column 10 is shut from row 0 to 19, so a way that starts in row 18 has to go down to row 20 to
  // pass.
  map->UpdateGraph(block, {{10, 0}, 1, 20}, true);
  EXPECT_EQ(macro->FindPath({5, 18}, {15, 18}, nullptr), Result::FOUND);
  EXPECT_EQ(macro->CalculateObstacleCost(block), 100);
  EXPECT_EQ(macro->FindPath({5, 18}, {44, 18}, nullptr), Result::NONEXISTENT);
  std::vector<Vec3> walk;
  for (int x = 0; x < 9; ++x) walk.push_back(QELUtility::MapPosToWorldPos({x, 3}, OT_Building));
  macro->SmoothPath(walk);
  EXPECT_EQ(walk.size(), 2u);
}

TEST(LongWalls, AreJoinedCellsOrClosedRings) {
  Conf::GameplayConfManager::Instance()->ParseServerConf(
      ZVSnsProxy::CompressString(R"([{"key":"crossWallWeight","data":"1"}])"));
  auto* walls = Algorithm::BFSManager::Instance();
  auto* rings = Algorithm::DFSManager::Instance();
  Algorithm::WallMap line(44, std::vector<int>(44));
  for (int x = 3; x < 8; ++x) line[x][7] = 1;
  const auto weigh = [](int cells) {
    Algorithm::BFSManager::Instance()->CrossConf()->crossWallWeight = cells;
    Algorithm::DFSManager::Instance()->CrossConf()->crossWallWeight = cells;
  };
  // A wall must have more cells than the weight: the ring of 15 passes at 14 and fails at 15.
  for (const int cells : {14, 15}) {  // the small ring of the sample map has 15
    weigh(cells);
    EXPECT_EQ(walls->BFS(2, 5), cells < 15);
    EXPECT_EQ(rings->DFS(2, 5), cells < 15);
  }
  walls->InitMap(line);
  rings->InitMap(line);
  // The line has five cells, 3 to 7, so BFS accepts it at 4 but not at 5. DFS rejects it at both,
  // as its ends do not meet.
  for (const int cells : {4, 5}) {
    weigh(cells);
    EXPECT_EQ(walls->BFS(5, 7), cells < 5);
    EXPECT_FALSE(rings->DFS(5, 7));
  }
  EXPECT_FALSE(walls->BFS(50, -3));  // held to the map
}
