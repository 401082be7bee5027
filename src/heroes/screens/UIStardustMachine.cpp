#include "heroes/screens/UIStardustMachine.h"

namespace QuvUI {

DESCRIBE(UIStardustMachine, UILotteryMachine) {
  PARTS(pfbTab, sprCoinIcon);
  HANDLERS(OnSlotClick, OnCheckboxClick);
}

Ref<UIStardustMachine> UIStardustMachine::Open(const std::shared_ptr<Inv::Item>& /*coin*/) {
  NOT_BUILT();
}

void UIStardustMachine::OpenStardust(const std::shared_ptr<Inv::Item>& /*coin*/) { NOT_BUILT(); }

void UIStardustMachine::onWake() { NOT_BUILT(); }

void UIStardustMachine::onStart() { NOT_BUILT(); }

void UIStardustMachine::SendRequestEvent() { NOT_BUILT(); }

void UIStardustMachine::SendUseEvent() { NOT_BUILT(); }

std::vector<std::shared_ptr<LotteryAssets_Gift>> UIStardustMachine::LotteryGifts() { NOT_BUILT(); }

void UIStardustMachine::OnSlotClick() { NOT_BUILT(); }

void UIStardustMachine::OnCheckboxClick(UICheckboxEx* /*tab*/) { NOT_BUILT(); }

void UIStardustMachine::FillTabs() { NOT_BUILT(); }

void UIStardustMachine::SetTabDesc(const CheckDataRef& /*tab*/) { NOT_BUILT(); }

std::shared_ptr<UIStardustMachine::CheckDataRef> UIStardustMachine::GetSelectedGiftData(
    const UICheckboxEx* /*tab*/) const {
  NOT_BUILT();
}

Ref<UICheckboxEx> UIStardustMachine::SelectedTab() const { NOT_BUILT(); }

void UIStardustMachine::OnGiftsReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

void UIStardustMachine::OnUseReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(UIStardustMachine::CheckDataRef) { FIELDS(ck, data); }

}  // namespace QuvUI
