/*
 * Claims a badge, spins to the prize named in the answer and hands that answer to the caller. Open
 * creates the window and sends the claim, Spin stores the answer in mReceivedEvt, and onFrame or
 * OnCloseClick delivers it. Each delivery swaps the member for null, so the caller is told once.
 */
#include "alliance/war_results/EWarUIGetRewards.h"

#include "alliance/war_results/EWarSendBadgeRewardEvent.h"
#include "alliance/war_results/FlagRewards.h"
#include "engine/object/Node.h"
#include "net/requests/AskBackend.h"
#include "ui/windows/PrefabAssets.h"
#include "ui/windows/QuvUIUtility.h"

namespace EWar {

DESCRIBE(EWarUIGetRewards, AFortune) {}

void EWarUIGetRewards::Open(Node* tRoot, float /*z*/,
                            const std::shared_ptr<EWarData::FlagRewards>& dt,
                            const RewardDlg& dlg) {
  QuvUIUtility::CreateInstance(PrefabAssets::Instance()->ewarPfbs.pfbGetRewards.get(), tRoot)
      ->LoadEWarRewards(dt, dlg);
}

void EWarUIGetRewards::onFrame() {
  // The member is emptied before the delegate runs, so the next frame finds nothing to deliver.
  if (mStatus == FStatus::Finished && mReceivedEvt) mDlg(std::exchange(mReceivedEvt, nullptr));
  AFortune::onFrame();
}

void EWarUIGetRewards::OnCloseClick() {
  // Closing during the spin still delivers the claimed prize; closing before the answer delivers
  // nothing.
  if (mReceivedEvt) mDlg(std::exchange(mReceivedEvt, nullptr));
  AFortune::OnCloseClick();
}

void EWarUIGetRewards::LoadEWarRewards(const std::shared_ptr<EWarData::FlagRewards>& dt,
                                       const RewardDlg& dlg) {
  mDlg = dlg;
  mBadge = dt;
  const auto request = std::make_shared<EWarSendBadgeRewardEvent>();
  request->SetIndex(dt->index);
  // A refused claim removes the window without calling the delegate.
  request->WhenRefused({this, [this] { node().destroy(); }});
  askBackend(this, request, [this](const auto& claimed) { Spin(claimed); });
}

// The strip starts only now: it could stop on a wrong prize before the server has named one.
void EWarUIGetRewards::Spin(const std::shared_ptr<EWarSendBadgeRewardEvent>& claimed) {
  const int won = claimed->Data()->reward_id;
  mReceivedEvt = claimed;
  // With 3 rewards the valid numbers are 0 to 2. For 3 the answer is still delivered, but the
  // window goes without a spin.
  if (won < 0 || won >= std::ssize(mBadge->rewards)) {
    Log::warning("the server names prize {} of badge {}, which has {}", won, mBadge->index,
                 mBadge->rewards.size());
    mDlg(std::exchange(mReceivedEvt, nullptr));
    return node().destroy();
  }
  SetTargetItem(won);
  InitPrizes(mBadge->rewards);
}

}  // namespace EWar
