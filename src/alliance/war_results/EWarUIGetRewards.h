// Claims a badge that has several rewards, and spins to the one that the server has drawn.
#pragma once

#include "shop/rewards/AFortune.h"

class EWarSendBadgeRewardEvent;
class Node;
class ZVSnsEvent;
namespace EWarData {
struct FlagRewards;
}

namespace EWar {

class EWarUIGetRewards : public AFortune {
 public:
  using RewardDlg = Delegate<void(const std::shared_ptr<ZVSnsEvent>&)>;

  static void Open(Node* tRoot, float z, const std::shared_ptr<EWarData::FlagRewards>& dt,
                   const RewardDlg& dlg);  // once it stands still or closes

  void onFrame() override;
  void OnCloseClick() override;

 private:
  void LoadEWarRewards(const std::shared_ptr<EWarData::FlagRewards>& dt, const RewardDlg& dlg);
  void Spin(const std::shared_ptr<EWarSendBadgeRewardEvent>& claimed);

  RewardDlg mDlg;
  std::shared_ptr<EWarData::FlagRewards> mBadge;
  std::shared_ptr<EWarSendBadgeRewardEvent> mReceivedEvt;
  DESCRIBED(EWarUIGetRewards)
};

}  // namespace EWar
