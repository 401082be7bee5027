/*
 * Adds up step time, calls Trigger once mInterval is exceeded, then waits until Reset.
 */
#include "unmade/battle/magic/TimeTrigger.h"

#include "engine/time/Clock.h"

DESCRIBE(TimeTrigger, TriggerBase) { PARTS(mInterval); }

void TimeTrigger::onStep() {
  if (mWait) return;
  mTimer += Clock::stepTime();
  if (mTimer <= mInterval) return;
  Trigger();
  mWait = true;
  mTimer = 0;
}
