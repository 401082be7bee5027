/*
 * Heals in pulses by sending negative damage through the area attack set up in QELMagic.
 * InitWithPredefinedData loads the amounts for the spell's level, and onStep adds up the fixed
 * steps, heals around the spell's position and ends the spell after the last pulse.
 */
#include "battle/magic/MagicHeal.h"

#include "battle/defences/AttackValues.h"
#include "battle/effects/EffectManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/anim/Particles.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"

DESCRIBE(MagicHeal, QELMagic) {}

void MagicHeal::InitWithPredefinedData() {
  QELMagic::InitWithPredefinedData();
  constexpr float everywhere = 100;
  const auto& row = *Conf::MagicConfManager::Instance()->healMagic;
  SetHits(TARGETS_GroundAndAir, everywhere, mEffectRange, everywhere);
  const int highest = Conf::MagicConfManager::Instance()->GetMaxLevel(objectID);
  SetDamage(-row.upgradeData.level(mLevel)->perHeal, -row.upgradeData.level(highest)->perHeal);
}

void MagicHeal::onStep() {
  mWaitSecondCount += Clock::stepTime();
  if (mWaitSecondCount < mWaitSecond) return;
  // Subtracting keeps the overshoot, so the pulses don't drift: 1.02 s against a wait of 1 leaves
  // 0.02.
  mWaitSecondCount -= mWaitSecond;
  if (mEffectTimesCount++ == 0) {
    mWaitSecond = mEffectInterval;
    mHealEffect = EffectManager::instance()->HealMagicEffect(node().position());
    if (mHealEffect) mHealEffectPS = mHealEffect->get<Particles>();
  }
  mAttackComponent->Damage(node().position());
  // With mEffectTimes at 3, the third pulse ends the spell.
  if (mEffectTimes <= static_cast<float>(mEffectTimesCount)) SelfDestory();
}
