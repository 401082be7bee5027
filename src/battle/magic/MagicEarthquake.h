// Takes a share of what each building around it has left, less with every earthquake of a battle;
// from walls a fixed amount.
#pragma once

#include "battle/magic/QELMagic.h"

struct ObjectData;

class MagicEarthquake : public QELMagic {
 public:
  static int UsedCount();   // in this battle
  static void ResetData();  // a battle begins

  void InitWithPredefinedData() override;
  using QELMagic::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void onStep() override;

 private:
  int CalculateDamage(Vec3 hitPos, QELObject* target) const;

  int mEffectTimesCount = 0;   // pulses so far
  float mWaitSecondCount = 0;  // since the last one
  int mUsedCount = 0;          // which one of the battle, from 0
  bool mHasPlayedLightingPreSE = false;
  Vec3 mHitPos;
  DESCRIBED(MagicEarthquake)
};
