// A hero is on its way: picture, bar and time left above a building.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Image;
class Label;
class Slider;

class CallBar : public QELObjectUI {
 public:
  void Init(float yOffset, int callEndTime, int callTime, int objectID);
  int leftTime() const { return mLeftTime; }
  std::string timeText() const;
  void onFrame() override;
  void Clear() override;

 private:
  Ref<Image> mIcon;
  Ref<Slider> mSlider;
  Ref<Label> mTime;
  int mLeftTime = 0, mTotalTime = 0;  // seconds
  int mEndTime = 0;                   // server time
  DESCRIBED(CallBar)
};
