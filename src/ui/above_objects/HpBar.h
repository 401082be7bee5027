// A bar of sprites that stands in the scene itself, and what turns things towards the camera.
#pragma once

#include "engine/object/Component.h"

class Sprite2D;

// Nothing makes one here; see HealthBar.
class HpBar : public Component {
 public:
  Ref<Sprite2D> HP_Cover;

  void SetValue(float persent);  // 0 to 100
  void onStart() override;
  void onFrame() override;

 private:
  float dissaperTime = 0;  // seconds since the last value
  DESCRIBED(HpBar)
};

class LookAtCamera : public Component {
 public:
  void onStep() override;

 private:
  Vec3 mPrePos;  // it turns only when it has moved
  DESCRIBED(LookAtCamera)
};
