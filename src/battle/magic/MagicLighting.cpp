/*
 * Strikes an area again and again, each time at an offset taken from one pattern. A counter shared
 * by these spells picks the pattern, so ResetData has to run before the first cast of a battle, or
 * the count goes on from the last one. Init takes the number, InitWithPredefinedData turns it into
 * a pattern, and onStep times the strikes, their sounds and the end.
 */
#include "battle/magic/MagicLighting.h"

#include "battle/defences/AttackValues.h"
#include "battle/effects/EffectManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "config/units/MagicExtraConf.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/scenes/QELCamera.h"

DESCRIBE(MagicLighting, QELMagic) {}

static Static<int> used_;

int MagicLighting::UsedCount() { return *used_; }

void MagicLighting::ResetData() { *used_ = 0; }

void MagicLighting::InitWithPredefinedData() {
  QELMagic::InitWithPredefinedData();
  constexpr float everywhere = 100;
  const auto& row = *Conf::MagicConfManager::Instance()->lightingMagic;
  SetHits(TARGETS_GroundAndAir, everywhere, mEffectRange, everywhere);
  const int highest = Conf::MagicConfManager::Instance()->GetMaxLevel(objectID);
  SetDamage(row.upgradeData.level(mLevel)->perDamage, row.upgradeData.level(highest)->perDamage);
  mAttackComponent->shakeCamera(true);
  mAttackComponent->dlgCalculateDamage = {this, &MagicLighting::CalculateDamage};
  ScaleRange(row.effectRandomRange);
  const auto& patterns = row.LightingPoses();
  mLightingPos = std::make_shared<Conf::LightingPos>();
  // With 3 patterns the fourth cast gives (4 - 1) % 3 = 0, the first one again. Without patterns
  // the default object from the line above stays.
  if (!patterns.empty()) *mLightingPos = patterns[(mUsedCount - 1) % patterns.size()];
}

void MagicLighting::Init(const std::shared_ptr<ObjectData>& data) {
  // The number must be taken before the base Init, which calls InitWithPredefinedData, where it is
  // used.
  mUsedCount = ++*used_;
  QELMagic::Init(data);
}

// Some kinds of targets have a damage of their own.
int MagicLighting::CalculateDamage(Vec3 /*hitPos*/, QELObject* target) const {
  const int damage = mAttackComponent->damage();
  const auto extra = Conf::MagicConfManager::Instance()->GetExtraConf(objectID);
  return extra && target ? extra->GetFavorAtk(target->objectID, damage, mLevel) : damage;
}

void MagicLighting::onStep() {
  mWaitSecondCount += Clock::stepTime();
  QuvMusicManager& music = *QuvMusicManager::instance();
  // The exchange lets the sound play once. It is reached only after a full second, so the flag
  // stays false until then.
  if (mWaitSecondCount >= 1 && !std::exchange(mHasPlayedLightingPreSE, true)) {
    music.PlayLightingPreSE();
  }
  if (mWaitSecondCount < mWaitSecond) return;
  mWaitSecondCount -= mWaitSecond;
  mWaitSecond = mEffectInterval;
  const auto strike = static_cast<std::size_t>(mEffectTimesCount++);
  const auto& places = mLightingPos->offPositions;
  // Strikes beyond the end of the pattern use a default offset.
  const Conf::OffPosition off = strike < places.size() ? places[strike] : Conf::OffPosition();
  const Vec3 place = node().position() + Vec3(off.offX, 0, off.offY);
  const bool last = mEffectTimes <= static_cast<float>(mEffectTimesCount);
  mAttackComponent->Damage(place);
  QELCamera::instance()->Shake(-1);
  EffectManager::instance()->LightingMagicEffect(place);
  music.PlayLightingAttack(last);
  if (last) SelfDestory();
}
