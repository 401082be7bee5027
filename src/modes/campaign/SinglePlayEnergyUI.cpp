/*
 * Adds energy on the client as server time passes, writing it straight into the shared record. The
 * menu is refreshed once a second, although onFrame runs each frame.
 */
#include "modes/campaign/SinglePlayEnergyUI.h"

#include "battle_session/hud/BattleChooseUI.h"
#include "engine/object/Node.h"
#include "game/player/PlayerManager.h"
#include "modes/campaign/SinglePlayData.h"
#include "net/session/SnsGlobal.h"

DESCRIBE(SinglePlayEnergyUI, Component) {}

void SinglePlayEnergyUI::onWake() {
  mSG = SnsGlobal::instance();
  mBattleChooseUI = get<BattleChooseUI>();
}

void SinglePlayEnergyUI::onFrame() {
  const auto& campaign = PlayerManager::instance()->singleData;
  if (!campaign || !mBattleChooseUI) return;
  const int now = mSG->GetIntServerTime(), interval = campaign->mServerRecoverInterval;
  if (campaign->mCurrentEnergy >= campaign->mMaxEnergy) {
    campaign->mLastRecoverTime = now;  // the next point comes a whole interval after one is spent
    return;
  }
  const int elapsed = now - campaign->mLastRecoverTime;
  // An interval of 0 would divide by zero below. With 300 seconds, 601 elapsed give 2 points; 9 of
  // 10 energy then becomes 10, not 11.
  if (interval > 0 && elapsed > interval) {
    campaign->mCurrentEnergy =
        std::clamp(campaign->mCurrentEnergy + elapsed / interval, 0, campaign->mMaxEnergy);
    campaign->mLastRecoverTime = now;
  }
  if (std::exchange(mShownTime, now) != now) {
    mBattleChooseUI->UpdateEnergyString(campaign->mCurrentEnergy);
  }
}
