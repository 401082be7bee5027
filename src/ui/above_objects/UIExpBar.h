// A bar above a scene object with a picture and a text, such as the experience of a wonder.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Image;
class Label;
class Slider;

class UIExpBar : public QELObjectUI {
 public:
  void Clear() override;
  void Init(float yOffset, int curExp, int totalExp, const std::string& spriteName,
            const std::string& desc);  // Show makes it appear

 private:
  Ref<Image> mIcon;
  Ref<Slider> mSlider;
  Ref<Label> mTxtDesc;
  DESCRIBED(UIExpBar)
};
