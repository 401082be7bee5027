// Finds a unit's way on the grid of buildings: to the best of its targets, through a wall if there
// is no better one. Where the way passes buildings, the finer grid leads around them. The result is
// a list of places, without needless corners.
#pragma once

#include "game/map/AStarPathBase.h"

class AStarPathMicro;
class Army;
class MapManager;
class QELBuilding;
class QELObject;

struct PathInfo {  // the way to one target
  std::int64_t cost = 0;
  Ref<QELObject> target;              // may be none
  std::vector<MapPos> pathList;       // from the target back to the unit
  MapPos targetPos = MapPos::Null();  // cell for units; null: the target says where to stand
  DESCRIBED(PathInfo)
};

class AStarPathMacro : public AStarPathBase {
 public:
  using Path = std::shared_ptr<std::vector<Vec3>>;

  void onWake() override;
  void Clear() override;
  AStarPathBase::AStarResult FindPath(const MapPos& start, const MapPos& target,
                                      QELAvatar* avatar) override;

  void FindPath(QELAvatar* avatar, const std::vector<Ref<QELObject>>& targets);
  void FindPath(QELAvatar* avatar, Vec3 position);
  Path GetPath(int uid) const { return mPathBank.get(uid); }
  int CalculateObstacleCost(QELBuilding* building) const;
  void SmoothPath(std::vector<Vec3>& path) const;
  static int SortPathCompare(const PathInfo& a, const PathInfo& b);
  Ref<AStarPathMicro> microPathFinder() const { return mMicroPathFinder; }

 protected:
  bool CanEnter(int /*x*/, int /*y*/, const MapPos& /*target*/) const override { return true; }
  int ExtraCost(int x, int y) const override;

 private:
  bool AddWay(std::vector<PathInfo>& ways, QELAvatar* avatar, QELObject* target, Vec3 attackPos,
              const MapPos& targetPos);
  void StopAtWall(PathInfo& way, Army* army, Vec3 attackPos) const;
  std::vector<Vec3> Walk(QELAvatar* avatar, const PathInfo& way) const;
  Vec3 EndOfWalk(QELAvatar* avatar, const PathInfo& way, const MapPos& from, Vec3 otherwise) const;
  void Deliver(QELAvatar* avatar, const PathInfo& way);
  QELBuilding* BuildingOn(const MapPos& cell) const;
  bool IsFree(const MapPos& cell) const;  // walls count as free

  Ref<AStarPathMicro> mMicroPathFinder;
  Ref<MapManager> mMap;
  Dictionary<int, Path> mPathBank;  // by unique id of the unit
  DESCRIBED(AStarPathMacro)
};
