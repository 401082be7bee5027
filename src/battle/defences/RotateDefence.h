// Towers with a part that turns to face the target. Their animation is a BallistaAnim.
#pragma once

#include "battle/defences/Defence.h"

class RotateDefence : public Defence {
 public:
  void StateAttack() override;
  void AttackDelegate() override;

 private:
  void FaceTarget();
  DESCRIBED(RotateDefence)
};

class BallistaTower : public RotateDefence {
 public:
  void CompleteUpgrade() override;
  DESCRIBED(BallistaTower)
};

class VulcanStatue : public RotateDefence {
 public:
  void CompleteUpgrade() override;
  DESCRIBED(VulcanStatue)
};
