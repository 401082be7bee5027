// Takes a share of what each building around it has left, less with every earthquake of a battle;
// from walls a fixed amount.
#pragma once

#include "battle/magic/QELMagic.h"

class Node;
struct ObjectData;

class MagicEarthquake : public QELMagic {
 public:
  static int UsedCount();   // in this battle
  static void ResetData();  // a battle begins

  void onWake() override;
  void InitWithPredefinedData() override;
  using QELMagic::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void onStep() override;

 private:
  int CalculateDamage(Vec3 hitPos, QELObject* target) const;

  float mInnerRange = 0, mOuterRange = 0;
  int mPerDamage = 0;
  Ref<Node> attackRanageBG;
  int mEffectTimesCount = 0;                    // pulses so far
  float mWaitSecond = 2, mWaitSecondCount = 0;  // until the next one
  int mUsedCount = 0;                           // which one of the battle, from 0
  bool mHasPlayedLightingPreSE = false;
  Vec3 mHitPos;
  DESCRIBED(MagicEarthquake)
};
