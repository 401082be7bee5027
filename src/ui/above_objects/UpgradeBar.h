// Counts down a build or an upgrade above the building, against server time, and completes it.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Label;
class Slider;

class UpgradeBar : public QELObjectUI {
 public:
  void Init(float yOffset, int endTime, int totalTime);
  int leftTime() const { return mLeftTime; }
  void onFrame() override;
  void Clear() override;

 private:
  Ref<Slider> mSlider;
  Ref<Label> mTime;
  int mLeftTime = 0, mTotalTime = 0;  // seconds
  int mEndTime = 0;                   // server time
  DESCRIBED(UpgradeBar)
};
