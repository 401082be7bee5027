// The search that both path finders run on their grids. They say which cells can be entered and
// what that costs beside the way itself.
#pragma once

#include "engine/object/Component.h"
#include "game/map/MapPos.h"

class QELAvatar;

class AStarPathBase : public Component {
 public:
  enum class AStarResult : int { FOUND = 0, NONEXISTENT = 1 };
  enum class TileState : int { WALKABLE = 0, UNWALKABLE = 1 };

  static constexpr int NON_DIAGONAL_COST = 10, DIAGONAL_COST = 14;  // of a step
  static constexpr int WALL_COST = 100;
  static constexpr int INFINITY_MAX = 99999999;  // of cells to keep away from

  void onWake() override;  // by then the size of the grid must be set
  virtual AStarResult FindPath(const MapPos& start, const MapPos& target, QELAvatar* avatar) = 0;
  virtual void Clear();

 protected:
  AStarResult Search(const MapPos& start, const MapPos& target);
  virtual bool CanEnter(int x, int y, const MapPos& target) const = 0;
  virtual int ExtraCost(int x, int y) const = 0;
  // Of the last search, for cells that it has reached.
  MapPos Parent(const MapPos& cell) const;
  std::int64_t Cost(const MapPos& cell) const { return mTiles[Index(cell.x, cell.y)].g; }

  static Ref<QELAvatar>& mAvatar();   // whose request is being served
  static int WallCost(int ordinary);  // what that unit makes of a cell with that cost

  int width = 0, height = 0;

 private:
  struct Tile {
    int list = 0;  // the last search that opened or closed it: onClosedList, less one while open
    int parent = 0;
    int place = 0;  // in the heap
    int h = 0;
    std::int64_t g = 0, f = 0;  // several cells of INFINITY_MAX must not wrap
  };

  int Index(int x, int y) const { return x + y * width; }
  void Open(const MapPos& cell, int parent, std::int64_t cost, const MapPos& target);
  int TakeCheapest();
  void SiftUp(int place);
  void SiftDown(int place);
  void Put(int place, int tile);

  std::vector<Tile> mTiles;    // by the number of the cell
  std::vector<int> mOpenList;  // a heap of cells, the cheapest at 1
  int onClosedList = 10;       // marks the closed cells of the present search
  DESCRIBED(AStarPathBase)
};
