// Makes a drawn attacker swell for a moment at each hit.
#pragma once

#include "engine/object/Component.h"

class SpriteAnimator;

class AttackAnim : public Component {
 public:
  void Attack();
  void onWake() override;

 private:
  Ref<SpriteAnimator> sprite;
  Vec3 baseScale;
  DESCRIBED(AttackAnim)
};
