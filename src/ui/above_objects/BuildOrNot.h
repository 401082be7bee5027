// The two buttons above a new building: put it here, or drop it.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class UIButtonEx;

class BuildOrNot : public QELObjectUI {
 public:
  void Init(float yOffset);
  void canBuild(bool can);  // the place is free
  void Confirm();
  void Cancel();
  void onFrame() override;

 private:
  bool mCanBuild = false;
  Ref<UIButtonEx> mConfirmButton;
  float minUiScale = 1;
  DESCRIBED(BuildOrNot)
};
