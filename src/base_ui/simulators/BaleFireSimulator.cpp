/*
 * Times the waves of fire and hands each one to a manager component on the active scene's node.
 * Update runs each frame; once the start delay is over and a scene is active, it loads the
 * settings a single time and then starts a wave whenever the interval has passed.
 */
#include "base_ui/simulators/BaleFireSimulator.h"

#include "base/scene/HomeBase.h"
#include "base_ui/simulators/BalefireOfWallManager.h"
#include "config/core/GameSettingsConfManager.h"
#include "engine/object/Node.h"
#include "engine/time/Clock.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"

namespace ZVTools {

DESCRIBE(BaleFireSimulator::BaleFireOfWallConf) {
  FIELDS(hasBaleFire, required_lv, balefire_duration, balefire_last_scale, balefire_interval);
}

DESCRIBE(BaleFireSimulator, ASimulator) {}

void BaleFireSimulator::Update() {
  mElapseTime += Clock::frameTime();
  if (mElapseTime < CheckTime || !QELCamera::ActiveScene()) return;
  // Comes before the Active check because the settings may switch this simulator off.
  SetConf();
  const float now = float(Clock::realNow());
  // The last time starts at 0, so with an interval of 30 the clock must pass 30 before the first
  // wave. One at 31 is followed by the next after 61.
  if (!Active() || now - mLastBalefireTime <= mBalefireInterval) return;
  mLastBalefireTime = now;
  if (!sBalefireMgr) {
    Node& scene = QELCamera::ActiveScene()->node();
    sBalefireMgr = scene.get<QuvUI::BalefireOfWallManager>();
    if (!sBalefireMgr) sBalefireMgr = scene.add<QuvUI::BalefireOfWallManager>();
  }
  sBalefireMgr->RunBalefires(mRequiredLv, mDuration, mLastScale);
}

void BaleFireSimulator::SetConf() {
  if (mCnf) return;
  // Without settings the defaults apply, and their hasBaleFire of -1 means no fire at all.
  mCnf = Conf::GameSettingsConfManager::Instance()->GetConfig<BaleFireOfWallConf>();
  if (!mCnf) mCnf = std::make_shared<BaleFireOfWallConf>();
  mRequiredLv = mCnf->required_lv;
  // Hundredths to seconds: 30 becomes 0.3.
  mDuration = float(mCnf->balefire_duration) / 100;
  mLastScale = float(mCnf->balefire_last_scale) / 100;
  mBalefireInterval = float(mCnf->balefire_interval) / 100;
  if (mCnf->hasBaleFire < 0) Active(false);
}

}  // namespace ZVTools
