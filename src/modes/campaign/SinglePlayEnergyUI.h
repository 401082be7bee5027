// Lets the energy on the attack menu grow between two answers of the server, and counts down to the
// next point. It stands beside that menu.
#pragma once

#include "engine/object/Component.h"

class BattleChooseUI;
class SnsGlobal;

class SinglePlayEnergyUI : public Component {
 public:
  void onWake() override;
  void onFrame() override;

 private:
  Ref<SnsGlobal> mSG;
  int mShownTime = -1;  // server time; the countdown changes with each second
  Ref<BattleChooseUI> mBattleChooseUI;
  DESCRIBED(SinglePlayEnergyUI)
};
