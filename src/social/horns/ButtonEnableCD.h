// How soon the player may speak again in each channel.
#pragma once

#include "engine/object/Component.h"

class ButtonEnableCD : public Component {
 public:
  void init();
  void onFrame() override;
  // True: he may, and the time begins anew.
  bool ClickEmpireCD();
  bool ClickWorldCD();
  bool ClickRecruitCD();
  bool EmpireCanSend() const { return !gCount; }
  bool WorldCanSend() const { return !wCount; }
  bool RecruitCanSend() const { return !rCount; }
  std::string getTip(int channel);

 private:
  int gDefaultCD = 0, wDefaultCD = 0, rDefaultCD = 0;  // seconds
  float gCurrCD = 0, wCurrCD = 0, rCurrCD = 0;         // passed
  bool gCount = false, wCount = false, rCount = false;
  DESCRIBED(ButtonEnableCD)
};
