// What a building trains, above it: icon, bar and time left, faster while the building is sped up.
// When the time is over it lets the building finish the unit.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Image;
class Label;
class QELBuilding;
class Slider;

class TrainingBar : public QELObjectUI {
 public:
  void Init(float yOffset, int leftTime, int trainTime, int objectID);
  void Init(float yOffset, int leftTime, int trainTime, const std::string& icon);
  void ReinitEndTime(int leftTime);
  float sliderValue() const;
  std::string timeText() const;
  int trainedTime() const { return mTotalTime - mLeftTime; }
  void onFrame() override;
  void Clear() override;

 private:
  Ref<Image> mIcon;
  Ref<Slider> mSlider;
  Ref<Label> mTime;
  int mLeftTime = 0, mTotalTime = 0;  // seconds
  int mEndTime = 0, mStartTime = 0;   // server time; the end as if it were not sped up
  Ref<QELBuilding> mBuilding;
  DESCRIBED(TrainingBar)
};
