// A wave of fire over the walls of the base, diagonal by diagonal from the top corner to the
// bottom.
#pragma once

#include "engine/object/Component.h"

class Routine;
class Wall;

namespace QuvUI {

class BalefireOfWallManager : public Component {
 public:
  float duration = 0.3f;
  float lastScale = 3;
  float torchDuration = 2;

  void RunBalefires(int requiredLv, float dt, float scale);  // both in seconds
  void SetWalls(int requiredLv);
  void ShowWallTorches(float duration);

 private:
  Routine RunDiagonals(float delay, float lastScale);

  std::vector<Ref<Wall>> mWalls;
  DESCRIBED(BalefireOfWallManager)
};

}  // namespace QuvUI
