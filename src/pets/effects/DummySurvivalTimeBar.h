// The bar over a decoy that tells how long it will still be there.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Slider;

namespace QelPet {

class DummySurvivalTimeBar : public QELObjectUI {
 public:
  void onFrame() override;
  void Clear() override;

  void Init(float yOffset, float duration);

 private:
  float mDuration = 0, mElpaseTime = 0;
  Ref<Slider> mSlider;
  DESCRIBED(DummySurvivalTimeBar)
};

}  // namespace QelPet
