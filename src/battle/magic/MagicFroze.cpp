/*
 * Freezes the targets in range once, after a short delay, and thaws the same ones when its time is
 * up. onStep() goes from Falling through Blast to Done; whoever comes near after the blast is not
 * caught. The list frozen_ is shared by all these spells and counts how many hold each target, so
 * every freeze() needs exactly one thaw().
 */
#include "battle/magic/MagicFroze.h"

#include "battle/defences/AttackValues.h"
#include "battle/defences/Defence.h"
#include "battle/effects/EffectManager.h"
#include "config/core/GameplayConfManager.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/objects/QELAvatar.h"

DESCRIBE(MagicFroze_FrozeSettings) { FIELDS(IsArmyFroze); }

DESCRIBE_ENUM(MagicFroze::FrozeSk) { MEMBERS(None, Falling, Blast, Done); }

DESCRIBE(MagicFroze, QELMagic) { PARTS(materials); }

namespace {

// Several spells may hold the same target: it thaws when the last one ends.
struct Frozen {
  Ref<QELObject> target;
  int spells = 0;
  float speed = -1;  // of a unit that stands still, before that
};
Static<std::vector<Frozen>> frozen_;

// Clears out entries whose target is gone, then finds the target's entry or adds one. The
// reference holds only until the list changes next.
Frozen& entryOf(const Ref<QELObject>& target) {
  std::erase_if(*frozen_, [](const Frozen& one) { return !one.target; });
  const auto known = std::ranges::find(*frozen_, target, &Frozen::target);
  return known != frozen_->end() ? *known : frozen_->emplace_back(Frozen{target});
}

void refresh(QELObject& target, bool frozen) {
  auto* tower = dynamic_cast<Defence*>(&target);
  if (!tower) return;
  if (frozen) {
    tower->SetFrozeAnim();
  } else {
    tower->StopFrozeAnim();
  }
  // Has to come after the attack components were slowed or released, so both callers do that
  // first.
  tower->CalculateAttackCoolDownTime();
}

void freeze(const Ref<QELObject>& target, int rate, bool standsStill) {
  Frozen& entry = entryOf(target);
  ++entry.spells;
  auto* unit = dynamic_cast<QELAvatar*>(target.get());
  // A speed below 0 means that no spell has stopped the unit yet. Say it walks at 3: the first
  // spell stores 3, and the second must not store the 0 it finds now, or the unit would never walk
  // again.
  if (unit && standsStill && entry.speed < 0) {
    entry.speed = unit->MoveSpeed();
    unit->MoveSpeed(0);
    unit->StateFroze();
  }
  for (AttackComponent* attack : target->node().all<AttackComponent>()) attack->StartFroze(rate);
  refresh(*target, true);
}

// Whoever fell meanwhile stays where he lies.
void thaw(const Ref<QELObject>& target) {
  Frozen& entry = entryOf(target);
  // With two spells on a target, the first to end brings the count from 2 to 1 and stops here; the
  // second reaches 0 and thaws.
  if (--entry.spells > 0) return;
  // Copied because the next line removes the entry it comes from.
  const float speed = entry.speed;
  std::erase_if(*frozen_, [&](const Frozen& one) { return one.target == target; });
  for (AttackComponent* attack : target->node().all<AttackComponent>()) attack->StopFroze();
  if (auto* unit = dynamic_cast<QELAvatar*>(target.get()); unit && speed >= 0) {
    unit->MoveSpeed(speed);
    if (unit->IsAlive()) unit->StateSeek();
  }
  refresh(*target, false);
}

}  // namespace

const MagicFroze::FrozeSettings& MagicFroze::sFrozeSetting() {
  static Static<FrozeSettings> settings;
  const auto table = Conf::GameplayConfManager::Instance()->GetConfig<FrozeSettings>();
  // Read again at each call; if the table is missing, the last known values stay.
  if (table) *settings = *table;
  return *settings;
}

void MagicFroze::InitWithPredefinedData() {
  QELMagic::InitWithPredefinedData();
  SetHits(TARGETS_Ground, mEffectRange, mEffectRange, mEffectInterval);
  // No damage is done: the attack component serves to find the targets.
  SetDamage(0, 0);
  // The row must be a froze row, as a failed cast gives null and the next line reads from it.
  mFrozeUpCnf = std::dynamic_pointer_cast<Conf::MagFrozeUpgradeConf>(
      Conf::MagicConfManager::Instance()->GetUpgradeData(objectID, mLevel));
  mLastSeconds = mFrozeUpCnf->lastSeconds;
  ScaleRange(mEffectRange);
}

void MagicFroze::Init(const std::shared_ptr<ObjectData>& data) {
  QELMagic::Init(data);
  mHitPos = node().position();
  mState = FrozeSk::Falling;
}

void MagicFroze::onStep() {
  if (mState == FrozeSk::Falling) {
    mWaitSecondCount += Clock::stepTime();
    if (mWaitSecondCount < mEffectInterval) return;
    // Sound, frost and change of state happen in the same step, so the freezing runs just once.
    QuvMusicManager::instance()->PlayLightingPreSE();
    FrozeTargets();
    mState = FrozeSk::Blast;
  } else if (mState == FrozeSk::Blast) {
    mStartHitTime += Clock::stepTime();
    if (mStartHitTime <= mLastSeconds) return;
    // In this state further steps do nothing, so the targets are not released twice.
    mState = FrozeSk::Done;
    UnfrozeTargets();
    SelfDestory();
  }
}

void MagicFroze::FrozeTargets() {
  mStartHitTime = 0;
  for (const Ref<QELObject>& target : mAttackComponent->GetAttackTargets(mHitPos)) {
    // What cannot attack is left out, units included.
    if (!target || !target->attackComponent()) continue;
    freeze(target, num::toInt(mFrozeUpCnf->speedPlus), sFrozeSetting().IsArmyFroze > 0);
    // Remembered because units can be pushed or walk out of range; a new search at the end could
    // miss some or find others.
    mAtkTargets.push_back(target);
  }
  mGoCfx = EffectManager::instance()->MagicEffect(mHitPos, objectID, materials);
}

void MagicFroze::UnfrozeTargets() {
  for (const Ref<QELObject>& target : mAtkTargets) {
    // A target destroyed in the meantime is skipped; its entry in frozen_ goes with the next
    // entryOf().
    if (target) thaw(target);
  }
  mAtkTargets.clear();
}

// The frost lasts as long as the spell, which also ends when the battle is left.
void MagicFroze::onDestroy() {
  QELMagic::onDestroy();
  // Empty if the spell ended before its blast.
  if (mGoCfx) mGoCfx->destroy();
}
