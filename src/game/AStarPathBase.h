// The search that both path finders run on their grids. They say which cells can be entered and
// what that costs beside the way itself.
#pragma once

#include "engine/object/Component.h"

class QELAvatar;
struct MapPos;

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

  static Ref<QELAvatar>& mAvatar();  // whose request is being served

  int width = 0, height = 0;
  // A heap of items, and what belongs to an item.
  std::vector<int> mOpenList, mOpenX, mOpenY;
  std::vector<std::int64_t> mFCost, mHCost;
  // Of each cell: the list that it is on, where it was reached from, what that cost.
  std::vector<int> mWhichList, mParentX, mParentY;
  std::vector<std::int64_t> mGCost;
  int onClosedList = 10;  // marks the closed cells of the present search
  DESCRIBED(AStarPathBase)
};
