// Heals the attacker's units around it, again and again.
#pragma once

#include "battle/magic/QELMagic.h"

class MagicHeal : public QELMagic {
 public:
  void InitWithPredefinedData() override;
  void onStep() override;

 private:
  int mEffectTimesCount = 0;                    // pulses so far
  float mWaitSecond = 1, mWaitSecondCount = 0;  // until the next one
  DESCRIBED(MagicHeal)
};
