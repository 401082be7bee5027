/*
 * Shows the prize draw for one war badge, with the server choosing the prize. Open creates the
 * window and LoadEWarRewards sends the request; the reply sets the target and starts the strip of
 * AFortune, and onFrame hands the reply to the caller's callback once the strip has finished. An
 * error reply closes the window without calling the callback.
 */
#include "alliance/EWarUIGetRewards.h"

#include "alliance/EWarSendBadgeRewardEvent.h"
#include "alliance/FlagRewards.h"
#include "engine/object/Node.h"
#include "net/SnsGameManager.h"
#include "net/SnsGlobal.h"
#include "net/ZVSnsProxy.h"
#include "ui/PrefabAssets.h"
#include "ui/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarUIGetRewards, AFortune) {}

void EWarUIGetRewards::Open(Node* tRoot, float /*z*/,
                            const std::shared_ptr<EWarData::FlagRewards>& dt,
                            const RewardDlg& dlg) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbGetRewards.get(), tRoot)
      ->LoadEWarRewards(dt, dlg);
}

void EWarUIGetRewards::onFrame() {
  // The exchange empties mReceivedEvt before mDlg runs, so the callback fires once although the
  // status can stay Finished for many frames. The test comes before the base step, so a finish
  // reached in that step is reported on the next frame.
  if (mStatus == FStatus::Finished && mReceivedEvt) mDlg(std::exchange(mReceivedEvt, nullptr));
  AFortune::onFrame();
}

void EWarUIGetRewards::LoadEWarRewards(const std::shared_ptr<EWarData::FlagRewards>& dt,
                                       const RewardDlg& dlg) {
  // Callback and badge are stored before the request is queued, because the reply handler reads
  // both. dt must not be null, as its index goes into the request.
  mDlg = dlg;
  mBadge = dt;
  SnsGameManager::instance()->BindAllSendData();
  const auto request = std::make_shared<EWarSendBadgeRewardEvent>();
  request->SetIndex(dt->index);
  request->SetSnsDlg({this, &EWarUIGetRewards::OnSnsRewardsReceived});
  ZVSnsProxy::Instance()->addToSendQueue(request);
}

// The strip starts only now: it could stop on a wrong prize before the server has named one.
void EWarUIGetRewards::OnSnsRewardsReceived(const std::shared_ptr<ZVSnsEvent>& evt) {
  const auto request = std::dynamic_pointer_cast<EWarSendBadgeRewardEvent>(evt);
  // A null event or one of another type gives a null cast and is ignored; the window stays open.
  if (!request) return;
  if (request->CodeErr() != 0) {
    SnsGlobal::instance()->PopupUnkowError(request->CodeErr());
    return node().destroy();
  }
  const int won = request->Data()->reward_id;
  // Stored before the range check, since both outcomes deliver it: the branch below at once,
  // onFrame after the strip has stopped.
  mReceivedEvt = request;
  // With 5 rewards, 0 to 4 are valid, while -1 and 5 take this branch. std::ssize is signed, which
  // keeps the comparison free of unsigned conversion.
  if (won < 0 || won >= std::ssize(mBadge->rewards)) {
    Log::warning("the server names prize {} of badge {}, which has {}", won, mBadge->index,
                 mBadge->rewards.size());
    // The player still gets the reply, just without the strip. The exchange leaves null behind, so
    // onFrame cannot deliver it a second time.
    mDlg(std::exchange(mReceivedEvt, nullptr));
    return node().destroy();
  }
  SetTargetItem(won);
  InitPrizes(mBadge->rewards);
}

}  // namespace EWar
