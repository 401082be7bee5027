// Confirms a cast after a time.
#pragma once

#include "battle/magic/TriggerBase.h"

class TimeTrigger : public TriggerBase {
 public:
  void Reset() override { mWait = false; }
  void onStep() override;
  float interval() const { return mInterval; }
  void interval(float seconds) { mInterval = seconds; }

 private:
  float mInterval = 0;
  float mTimer = 0;
  bool mWait = false;  // for the end of the cast
  DESCRIBED(TimeTrigger)
};
