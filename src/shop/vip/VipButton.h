// The VIP level in the HUD.
#pragma once

#include "engine/object/Component.h"

class Label;
class ZVSnsEvent;

class VipButton : public Component {
 public:
  Ref<Label> txtLv;
  Action evtVipChanged;  // it was clicked

  void onStart() override;
  void onFrame() override;
  void onDestroy() override;
  void RefreshUI();
  void OnVipDataChanged(const std::shared_ptr<ZVSnsEvent>& request);
  void OnClick();

 private:
  int mReadOn = 0;  // the day of the present data
  DESCRIBED(VipButton)
};
