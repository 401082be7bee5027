// Buttons that light up while they are pressed or pointed at.
#pragma once

#include "ui/controls/UIDisabled.h"

class UIButtonEx : public UIDisabled {
 public:
  float m_Brightness = 0.5f;

  void OnPress(bool pressed);
  void OnHover(bool over);
  void onEnable() override;

 private:
  void Light(bool on);
  DESCRIBED(UIButtonEx)
};
