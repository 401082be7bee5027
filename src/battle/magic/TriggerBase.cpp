/*
 * Turns a draw from the generator kept under mUID into a confirmed cast of the skill.
 */
#include "battle/magic/TriggerBase.h"

#include "battle/magic/QELSkill.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"

DESCRIBE(TriggerBase, Component) {}

void TriggerBase::Trigger() { mSkill->ConfirmTrigger(); }

DESCRIBE(ProbTrigger, TriggerBase) { PARTS(mProbability); }

void ProbTrigger::TriggerCheck() {
  const int drawn = RandomManager::instance()->Get(mUID).Rand();
  // Equality counts: at a probability of 25, a draw of 25 confirms and 26 does not.
  if (mProbability >= static_cast<float>(drawn)) Trigger();
}
