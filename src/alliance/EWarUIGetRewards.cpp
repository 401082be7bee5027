#include "alliance/EWarUIGetRewards.h"

namespace EWar {

DESCRIBE(EWarUIGetRewards, AFortune) {}

void EWarUIGetRewards::Open(Node* /*tRoot*/, float /*z*/,
                            const std::shared_ptr<EWarData::FlagRewards>& /*dt*/,
                            const RewardDlg& /*dlg*/) {
  NOT_BUILT();
}

void EWarUIGetRewards::onFrame() { NOT_BUILT(); }

void EWarUIGetRewards::LoadEWarRewards(const std::shared_ptr<EWarData::FlagRewards>& /*dt*/,
                                       const RewardDlg& /*dlg*/) {
  NOT_BUILT();
}

void EWarUIGetRewards::OnSnsRewardsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {
  NOT_BUILT();
}

}  // namespace EWar
