// Heals the attacker's units around it, again and again.
#pragma once

#include "battle/magic/QELMagic.h"

struct ObjectData;

class MagicHeal : public QELMagic {
 public:
  void onWake() override;
  void InitWithPredefinedData() override;
  using QELMagic::Init;
  void Init(const std::shared_ptr<ObjectData>& data) override;
  void onStep() override;

 private:
  int mPerHeal = 0;
  int mEffectTimesCount = 0;                    // pulses so far
  float mWaitSecond = 1, mWaitSecondCount = 0;  // until the next one
  DESCRIBED(MagicHeal)
};
