// Whoever moves asks here for a way. Requests wait in a queue, of which each fixed step serves
// some; a unit hears through the message router that its way is ready, and fetches it. It also
// answers for the grid of units: where one can walk.
#pragma once

#include "engine/object/Component.h"
#include "game/map/FindPathRequest.h"
#include "game/map/MapPos.h"

class AStarPathMacro;
class AStarPathMicro;

class AStarPath : public Component {
 public:
  using Path = std::shared_ptr<std::vector<Vec3>>;

  static constexpr int PROCESS_REQUEST_PER_FRAME = 20;

  static Ref<AStarPath> instance();  // none without a log line

  void onWake() override;
  void onStep() override;
  void Clear();

  // Villagers never wait.
  void FindPath(QELAvatar* avatar, const std::vector<Ref<QELObject>>& targets,
                bool immediately = false);
  void FindPath(QELAvatar* avatar, Vec3 position, bool immediately = false);
  Path GetPath(int uid) const;  // the last one of that unit; may be none

  // Cells for units.
  void UpdateGraph(const MapRect& rect, int objectID, bool newOperate);  // false: walkable again
  bool IsWalkable(const MapPos& pos) const;
  bool CanBeArrive(const MapPos& pos) const;  // or a cell beside it
  MapPos GetWalkableSurround(const MapPos& pos) const;
  MapPos GetWalkableSurroundRight(const MapPos& pos) const;
  bool CheckBorder(const MapRect& rect) const;
  bool CheckBorder(const MapPos& pos) const;

 private:
  void Wait(FindPathRequest request);
  AStarPathMicro& Walking() const;  // the grid of units

  Ref<AStarPathMacro> mMacroPathFinder;
  std::vector<FindPathRequest> mRequestList;
  DESCRIBED(AStarPath)
};
