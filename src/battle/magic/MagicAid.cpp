/*
 * Looks up the units in range at every step and renews their aid, until the spell's time is up.
 * The subclasses say how long that is and what the aid does. Nothing is taken back when a unit
 * leaves; it just is not helped again.
 */
#include "battle/magic/MagicAid.h"

#include "battle/defences/AttackValues.h"
#include "battle/effects/EffectManager.h"
#include "battle/units/Army.h"
#include "config/units/MagicBaseConf.h"
#include "config/units/MagicConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

DESCRIBE(MagicAid, QELMagic) {}

void MagicAid::Init(const std::shared_ptr<ObjectData>& data) {
  QELMagic::Init(data);
  ScaleRange(mEffectRange);
  mHealEffect = EffectManager::instance()->MagicEffect(node().position(), objectID);
}

void MagicAid::onStep() {
  mElapsed += Clock::stepTime();
  // Tested before helping, so the step that exceeds the time gives no more aid.
  if (mElapsed > Duration()) return SelfDestory();
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  for (const auto& near : scene->GetAreaAttackTargetList(this, node().position(), mEffectRange)) {
    // The search may return other objects too; only Army units are helped.
    if (auto* unit = dynamic_cast<Army*>(near.get())) Help(*unit);
  }
}

DESCRIBE(MagicRage, MagicAid) {}

// Ten times at an interval of 0.5 make 5 seconds.
float MagicRage::Duration() const { return mEffectTimes * mEffectInterval; }

void MagicRage::Help(Army& unit) {
  // Read anew for each unit; the level must exist in the table.
  const auto& row = *Conf::MagicConfManager::Instance()->rageMagic->upgradeData.level(mLevel);
  unit.SetRage(row.attackScale, row.speedPlus);
}

DESCRIBE(MagicJump, MagicAid) {}

float MagicJump::Duration() const {
  const auto& levels = Conf::MagicConfManager::Instance()->jumpMagic->upgradeData;
  // Jump has its seconds in the table, one value per level, instead of times and interval.
  return levels.level(mLevel)->lastSeconds;
}

void MagicJump::Help(Army& unit) { unit.SetJump(); }
