// Collectors: how full one is, and a part that moves while it works.
#pragma once

#include "game/animation/StorageAnim.h"

class MineAnim : public StorageAnim {
 public:
  Ref<SpriteAnimator> WorkObject;  // may be none

  void SetIdle() override;
  void SetDestory() override;
  void SetInUpdate() override;
  void SetWork();
  DESCRIBED(MineAnim)
};
