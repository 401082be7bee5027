// The wall breaker: it looks for a wall that opens a way, walks there and blows itself up.
#pragma once

#include "battle/units/Army.h"
#include "game/map/Direct.h"
#include "game/map/MapPos.h"

struct ObjectData;
class Wall;

class Trojan : public Army {
 public:
  using Army::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void FindTarget() override;
  void StateDestory(int senderID) override;
  void StateReplayDestroy(QELMessage* message) override;
  void AttackDelegate() override;

 private:
  static constexpr int SEARCH_DEPTH = 5, SEARCH_RANGE = 1;  // cells

  // Along the four straight lines from a cell for buildings.
  Ref<Wall> GetOptimizedClosestWallOnLine(const MapPos& startPos);
  Ref<Wall> GetClosestWallOnLine(const MapPos& startPos);  // simply the nearest one
  // Behind a wall, one cell to the side i: replaces the target when there is another wall.
  bool SearchSurround(Direct direct, const MapPos& targetPos, int i, Ref<QELObject>& target) const;
  DESCRIBED(Trojan)
};
