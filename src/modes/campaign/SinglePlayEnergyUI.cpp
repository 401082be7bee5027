#include "modes/campaign/SinglePlayEnergyUI.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "engine/object/Node.h"
#include "game/player/PlayerManager.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(SinglePlayEnergyUI, Component) {}

void SinglePlayEnergyUI::onWake() {
  mSpd = PlayerManager::instance()->singleData;
  mSG = SnsGlobal::instance();
  mBattleChooseUI = get<BattleChooseUI>();
}

void SinglePlayEnergyUI::onFrame() {
  if (!mSpd || !mBattleChooseUI || mSpd->mCurrentEnergy >= mSpd->mMaxEnergy) return;
  const int now = mSG->GetIntServerTime(), interval = mSpd->mServerRecoverInterval;
  const int elapsed = now - mSpd->mLastRecoverTime;
  if (interval > 0 && elapsed > interval) {
    mSpd->mCurrentEnergy =
        std::clamp(mSpd->mCurrentEnergy + elapsed / interval, 0, mSpd->mMaxEnergy);
    mSpd->mLastRecoverTime = now;
  }
  if (std::exchange(mShownTime, now) != now) {
    mBattleChooseUI->UpdateEnergyString(mSpd->mCurrentEnergy);
  }
}
