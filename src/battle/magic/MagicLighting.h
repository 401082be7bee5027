// Lightning strikes one after another, in a pattern that changes with each such spell of a battle.
#pragma once

#include "battle/magic/QELMagic.h"

struct ObjectData;
namespace Conf {
struct LightingPos;
}

class MagicLighting : public QELMagic {
 public:
  static int UsedCount();   // in this battle
  static void ResetData();  // a battle begins

  void InitWithPredefinedData() override;
  using QELMagic::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void onStep() override;

 private:
  int CalculateDamage(Vec3 hitPos, QELObject* target) const;

  std::shared_ptr<Conf::LightingPos> mLightingPos;  // where it strikes
  int mEffectTimesCount = 0;                        // strikes so far
  float mWaitSecond = 2, mWaitSecondCount = 0;      // until the next one
  int mUsedCount = 0;                               // which one of the battle, from 1
  bool mHasPlayedLightingPreSE = false;
  DESCRIBED(MagicLighting)
};
