// The bar over the laboratory that counts a research down and completes it.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Image;
class Label;
class Slider;

class ResearchBar : public QELObjectUI {
 public:
  void Init(float yOffset, int researchEndTime, int researchTime, int objectID);
  void onFrame() override;
  void Clear() override;
  int leftTime() const { return mLeftTime; }  // seconds
  std::string timeText() const;

 private:
  Ref<Image> mIcon;
  Ref<Slider> mSlider;
  Ref<Label> mTime;
  int mLeftTime = 0, mTotalTime = 0;
  int mEndTime = 0;  // server time
  DESCRIBED(ResearchBar)
};
