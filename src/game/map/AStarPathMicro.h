// The grid of 132 by 132 cells on which units walk, and ways on it around buildings. Buildings
// write themselves in and out. Walls can be crossed, at a price.
#pragma once

#include "game/map/AStarPathBase.h"
#include "game/map/Direct.h"
#include "game/map/MapPos.h"
#include "game/objects/QELObjectID.h"

struct TileUnit {  // one cell
  AStarPathBase::TileState tileState = AStarPathBase::TileState::WALKABLE;
  QELObjectID objectID = ID_None;  // of the building that covers it
  DESCRIBED(TileUnit)
};

struct WalkableSurround {
  MapPos pos;
  int dis = 0;  // cells on the way to it
  DESCRIBED(WalkableSurround)
};

class AStarPathMicro : public AStarPathBase {
 public:
  static constexpr int GRID_SIZE = 132;

  void onWake() override;
  void Clear() override;
  AStarPathBase::AStarResult FindPath(const MapPos& start, const MapPos& target,
                                      QELAvatar* avatar) override;
  const std::vector<Vec3>& pathList() const { return mPathList; }  // the last one found

  void UpdateGraph(const MapRect& rect, int objectID, bool newOperate);  // false: walkable again
  static bool CheckBorder(const MapRect& rect);
  static bool CheckBorder(const MapPos& pos) {
    return pos.x >= 0 && pos.x < GRID_SIZE && pos.y >= 0 && pos.y < GRID_SIZE;
  }
  bool IsWalkable(const MapPos& pos) const {
    return CheckBorder(pos) && TileOf(pos).tileState == TileState::WALKABLE;
  }
  bool CanBeArrive(const MapPos& pos) const;  // or a cell beside it
  void SearchWalkableSurround(Direct direct, const MapPos& pos,
                              std::vector<WalkableSurround>& list) const;
  MapPos GetWalkableSurround(const MapPos& pos) const;  // the cell itself when there is none
  MapPos GetWalkableSurroundRight(const MapPos& pos) const;
  static int SortWalkableSurround(const WalkableSurround& a, const WalkableSurround& b);

 protected:
  bool CanEnter(int x, int y, const MapPos& target) const override;
  int ExtraCost(int x, int y) const override;

 private:
  const TileUnit& TileOf(const MapPos& pos) const { return mWalkAblity[pos.x + pos.y * GRID_SIZE]; }

  std::vector<TileUnit> mWalkAblity;  // by the number of the cell
  std::vector<Vec3> mPathList;
  DESCRIBED(AStarPathMicro)
};
