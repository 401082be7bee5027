#include "battle/magic/TriggerBase.h"

DESCRIBE(TriggerBase, Component) {}

void TriggerBase::Trigger() { NOT_BUILT(); }

DESCRIBE(ProbTrigger, TriggerBase) { PARTS(mProbability); }

void ProbTrigger::TriggerCheck() { NOT_BUILT(); }

DESCRIBE(TimeTrigger, TriggerBase) { PARTS(mInterval); }

void TimeTrigger::onStep() { NOT_BUILT(); }
