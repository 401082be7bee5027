// The animation of towers with a part that faces the target.
#pragma once

#include "battle/defences/TowerAnim.h"

class AnimControl;
enum class AnimationType : int;

class BallistaAnim : public TowerAnim {
 public:
  Ref<AnimControl> attackAnimControl;

  void onStart() override;
  void SetLevel(int level) override;
  void SetIdle() override;
  void SetDestory() override;
  void SetInUpdate() override;
  void SetAttack() override;
  void SetDirect(Vec3 direction);

 private:
  void Turn(AnimationType action);
  DESCRIBED(BallistaAnim)
};
