// Makes a drawn attacker swell for a moment at each hit.
#pragma once

#include "engine/object/Component.h"

class Routine;
class SpriteAnimator;

class AttackAnim : public Component {
 public:
  void Attack();
  void onWake() override;

 private:
  Routine Shrink();

  Ref<SpriteAnimator> sprite;
  Vec3 baseScale;
  DESCRIBED(AttackAnim)
};
