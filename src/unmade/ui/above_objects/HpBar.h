// A bar of sprites that stands in the scene itself; HealthBar does this now.
#pragma once

#include "engine/object/Component.h"

class Sprite2D;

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
