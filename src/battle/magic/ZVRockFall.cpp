/*
 * Decides when rocks fall and picks a random building for them. Init loads the number of casts and
 * the pause between them. Each TriggerCheck that finds the pause over spends a cast, draws a
 * target into mHitTgt and confirms the trigger.
 */
#include "battle/magic/ZVRockFall.h"

#include "base/walls_and_items/Wall.h"
#include "battle/effects/EffectManager.h"
#include "battle/magic/SkillHits.h"
#include "battle/units/Hero.h"
#include "config/units/HeroSkillConfManager.h"
#include "config/units/SkillConf.h"
#include "engine/time/Clock.h"
#include "game/buildings/QELBuilding.h"
#include "game/objects/QELRandom.h"
#include "game/objects/RandomManager.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "heroes/data/HeroData.h"

namespace QuvUI {

DESCRIBE(ZVRockFall, QELSkill) { PARTS(rockRange, pfbShoot); }

void ZVRockFall::Init(Hero* hero) {
  mHero = hero;
  mSkCfg = Conf::HeroSkillConfManager::Instance()->rockFall;
  if (mSkCfg) mUpCfg = mSkCfg->upgradeData.find(SkillLevel());
  pfbShoot = EffectManager::instance()->rockFallShoot;
  mLastSkillTime = -std::numeric_limits<double>::infinity();  // the first one comes at once
  // A missing configuration or level row gives no casts, which leaves the skill unavailable from
  // the start.
  mMagTimes = mUpCfg ? mUpCfg->attackTimes : 0;
  mAvailable = mMagTimes > 0;
}

// By the clock of the steps and the hero's own chance, so that replays agree.
void ZVRockFall::TriggerCheck() {
  const double now = Clock::now();
  if (!mAvailable || !mSkCfg) return;
  // The pause must be exceeded, not just reached.
  if (static_cast<float>(now - mLastSkillTime) <= static_cast<float>(mSkCfg->interval)) return;
  // The cast is spent before a target is sought, so it counts even if no building qualifies.
  --mMagTimes;
  mLastSkillTime = now;
  const Ref<SceneManager> scene = QELCamera::ActiveScene();
  auto buildings = scene->GetBattleBuildingList();
  // This filters a copy, so the scene's own list keeps its walls.
  std::erase_if(buildings, [](const Ref<QELBuilding>& one) {
    return !one->CanBeAttack() || dynamic_cast<const Wall*>(one.get());
  });
  if (!buildings.empty()) {
    // The generator is touched only when there is something to choose from; an extra draw would
    // shift the hero's later results in a replay.
    QELRandom& chance = RandomManager::instance()->Get(mHero->uID);
    mHitTgt = buildings[chance.Rand(static_cast<int>(buildings.size()))];
  }
  if (mHitTgt) ConfirmTrigger();
  if (mMagTimes < 1) SetAvailable(false);
}

}  // namespace QuvUI
