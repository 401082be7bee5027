/*
 * Shows one badge of an alliance and passes a claim on to the delegate. The card observes its
 * FlagRewards, so a change in them comes back through OnDataChanged and redraws it. Without data
 * it shows the unreached state.
 */
#include "alliance/war_results/EWarFlagRewardCard.h"

#include "alliance/war/EWarTexts.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"
#include "engine/widgets/Label.h"
#include "inventory/items/Item.h"
#include "ui/controls/UIButtonEx.h"

namespace EWar {

DESCRIBE(EWarFlagRewardCard, Component, Gof::IObserver) {
  PARTS(goFlag, sprFlag, txtName, txtAmount, btnAccept, goArrow);
  HANDLERS(OnAcceptClick);
}

void EWarFlagRewardCard::Init(const std::shared_ptr<EWarData::FlagRewards>& data,
                              const RewardDlg& dlg, bool bShow, bool isMe) {
  // Leaves the old badge first; otherwise its changes would still redraw this card, and the same
  // badge given twice would be attached twice.
  if (mData) mData->Detach(this);
  mData = data;
  mDlg = dlg;
  mShowArrow = bShow;
  mIsMe = isMe;
  if (mData) mData->Attach(this, this);
  RefreshUI();
}

void EWarFlagRewardCard::SetUnreached(bool isMe) {
  if (mData) mData->Detach(this);
  mData = nullptr;
  goFlag->active(false);
  goArrow->active(false);
  if (txtAmount) txtAmount->node().active(false);
  // The player's own alliance sees a disabled button for a badge still to be reached, other
  // alliances see none.
  btnAccept->node().active(isMe);
  btnAccept->Disable();
}

void EWarFlagRewardCard::SetFirstReward(const std::vector<std::shared_ptr<Inv::Item>>& items) {
  if (items.empty() || !txtAmount) return;
  txtAmount->text(std::to_string(items[0]->stack));
  txtAmount->node().active(true);
}

void EWarFlagRewardCard::OnAcceptClick() {
  if (mData && mData->can_reward > 0) mDlg(mData);
}

void EWarFlagRewardCard::OnDataChanged(Gof::ASubject* /*dt*/) { RefreshUI(); }

void EWarFlagRewardCard::onDestroy() {
  // The badge is shared and may outlive the card, so it must not keep a pointer to it.
  if (mData) mData->Detach(this);
}

void EWarFlagRewardCard::RefreshUI() {
  if (!mData) return SetUnreached(mIsMe);
  goFlag->active(true);
  EWarTexts::ShowFlag(*sprFlag, mData->flag);
  txtName->text(mData->name);
  SetFirstReward(mData->rewards);
  // Below 0 the button is hidden, at 0 it is shown but disabled, above 0 it can be clicked.
  btnAccept->node().active(mData->can_reward >= 0);
  mData->can_reward > 0 ? btnAccept->Enable() : btnAccept->Disable();
  goArrow->active(mShowArrow);
}

}  // namespace EWar
