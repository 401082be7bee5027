/*
 * Describes a reward card with a flag, an amount and an accept button, set up from shared
 * FlagRewards and a RewardDlg callback. As a Gof::IObserver it also has OnDataChanged, which,
 * unlike OnAcceptClick, is not a registered handler.
 */
#include "alliance/EWarFlagRewardCard.h"

namespace EWar {

DESCRIBE(EWarFlagRewardCard, Component, Gof::IObserver) {
  PARTS(goFlag, sprFlag, txtName, txtAmount, btnAccept, goArrow);
  HANDLERS(OnAcceptClick);
}

void EWarFlagRewardCard::Init(const std::shared_ptr<EWarData::FlagRewards>& /*data*/,
                              const RewardDlg& /*dlg*/, bool /*bShow*/, bool /*isMe*/) {
  NOT_BUILT();
}

void EWarFlagRewardCard::SetUnreached(bool /*isMe*/) { NOT_BUILT(); }

void EWarFlagRewardCard::SetFirstReward(const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

void EWarFlagRewardCard::OnAcceptClick() { NOT_BUILT(); }

void EWarFlagRewardCard::OnDataChanged(Gof::ASubject* /*dt*/) { NOT_BUILT(); }

void EWarFlagRewardCard::onDestroy() { NOT_BUILT(); }

void EWarFlagRewardCard::RefreshUI() { NOT_BUILT(); }

}  // namespace EWar
