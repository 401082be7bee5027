/*
 * Shakes an area in pulses two seconds apart and ends itself with the last one. The attack
 * component finds the targets and asks CalculateDamage() for the damage to each. A counter shared
 * by all earthquakes tells each spell its place in the battle, so ResetData() has to run before a
 * new battle.
 */
#include "battle/magic/MagicEarthquake.h"

#include "base/walls_and_items/Wall.h"
#include "battle/defences/AttackValues.h"
#include "battle/effects/EffectManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/QELUtility.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(MagicEarthquake, QELMagic) {}

static Static<int> earthquakes_;

int MagicEarthquake::UsedCount() { return *earthquakes_; }

void MagicEarthquake::ResetData() { *earthquakes_ = 0; }

void MagicEarthquake::InitWithPredefinedData() {
  QELMagic::InitWithPredefinedData();
  const auto& row = *Conf::MagicConfManager::Instance()->earthquakeMagic;
  // The search reaches to the outer circle; CalculateDamage() separates the inner one from it.
  SetHits(TARGETS_Ground, mEffectRange, row.outerCycle, mEffectInterval);
  const int highest = Conf::MagicConfManager::Instance()->GetMaxLevel(objectID);
  SetDamage(num::toInt(row.upgradeData.level(mLevel)->innerDamage),
            num::toInt(row.upgradeData.level(highest)->innerWallDamage));
  mAttackComponent->shakeCamera(true);
  mAttackComponent->ImmunityID(row.immunityID());
  // The damage differs from target to target, so the component has to ask for it each time.
  mAttackComponent->dlgCalculateDamage = {this, &MagicEarthquake::CalculateDamage};
  ScaleRange(row.outerCycle);
}

void MagicEarthquake::Init(const std::shared_ptr<ObjectData>& data) {
  // Takes the count before raising it: the first earthquake gets 0, the second 1.
  mUsedCount = (*earthquakes_)++;
  QELMagic::Init(data);
  mHitPos = node().position();
}

int MagicEarthquake::CalculateDamage(Vec3 hitPos, QELObject* target) const {
  const auto& row = *Conf::MagicConfManager::Instance()->earthquakeMagic;
  const auto& level = *row.upgradeData.level(mLevel);
  const bool inner = QELUtility::InAttackRange(target->node().position(), hitPos, row.innerCycle);
  if (dynamic_cast<const Wall*>(target)) {
    return num::toInt(inner ? level.innerWallDamage : level.outerWallDamage);
  }
  const float share = inner ? level.innerDamage : level.outerDamage;
  // With 1000 points left, a share of 0.1 and a factor of 0.5, this is 50. The share is of the
  // current points, so the next pulse takes less.
  return num::toInt(row.DamageReduceByTime(mUsedCount) *
                    (share * static_cast<float>(target->curHP())));
}

void MagicEarthquake::onStep() {
  constexpr float pause = 2;
  mWaitSecondCount += Clock::stepTime();
  QuvMusicManager& music = *QuvMusicManager::instance();
  // Heard once in the spell's life, one second before the first pulse, as the flag is not cleared
  // again.
  if (mWaitSecondCount >= 1 && !std::exchange(mHasPlayedLightingPreSE, true)) {
    music.PlayLightingPreSE();
  }
  if (mWaitSecondCount < pause) return;
  // Subtracts instead of setting to 0, so that late steps do not delay the following pulses.
  mWaitSecondCount -= pause;
  // Counts this pulse first: with 3 effect times, the third pulse finds 3 <= 3 and is the last,
  // after about 6 seconds.
  const bool last = mEffectTimes <= static_cast<float>(++mEffectTimesCount);
  mAttackComponent->Damage(mHitPos);
  QELCamera::instance()->Shake(9);
  EffectManager::instance()->MagicEffect(mHitPos, objectID);
  music.PlayLightingAttack(last);
  if (last) SelfDestory();
}
