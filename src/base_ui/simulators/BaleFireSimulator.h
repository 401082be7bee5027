// Sends a wave of fire over the high walls from time to time.
#pragma once

#include "base_ui/simulators/ASimulator.h"

namespace QuvUI {
class BalefireOfWallManager;
}

namespace ZVTools {

// Settings of the game. Times and the scale are hundredths.
struct BaleFireSimulator_BaleFireOfWallConf {
  int hasBaleFire = -1;  // below 0 there is none
  int required_lv = 1;   // of the walls
  int balefire_duration = 30;
  int balefire_last_scale = 300;
  int balefire_interval = 3000;
  DESCRIBED(BaleFireSimulator_BaleFireOfWallConf)
};

class BaleFireSimulator : public ASimulator {
 public:
  using BaleFireOfWallConf = BaleFireSimulator_BaleFireOfWallConf;

  static constexpr float CheckTime = 2;  // seconds before the first wave

  void Update() override;
  void SetConf();

 private:
  float mElapseTime = 0;
  float mLastBalefireTime = 0;  // since the start of the program
  int mRequiredLv = 1;
  float mDuration = 0.3f;
  float mLastScale = 3;
  float mBalefireInterval = 30;
  std::shared_ptr<BaleFireOfWallConf> mCnf;
  Ref<QuvUI::BalefireOfWallManager> sBalefireMgr;  // of the active scene
  DESCRIBED(BaleFireSimulator)
};

}  // namespace ZVTools
