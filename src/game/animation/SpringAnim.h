// A tower or trap whose attack is seen a little later than it is ordered.
#pragma once

#include "battle/defences/TowerAnim.h"

class SpringAnim : public TowerAnim {
 public:
  enum class SpringSk : int { None = 0, Waiting = 1, Normal = 2 };

  float AttackDelayTime = -1;  // seconds; none when it is not above 0

  void onStep() override;
  void SetAttack() override;

 private:
  float mElapseTime = 0;
  SpringSk mState = SpringSk::None;
  DESCRIBED(SpringAnim)
};
