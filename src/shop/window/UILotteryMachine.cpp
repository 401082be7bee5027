#include "shop/window/UILotteryMachine.h"

#include "core/EnumExAttribute.h"

DESCRIBE_ENUM(UILotteryMachine_CoinType) {
  MEMBERS(bronze, sliver, gold);
  MARK(bronze, EnumExAttribute{"2040001"});
  MARK(sliver, EnumExAttribute{"2040002"});
  MARK(gold, EnumExAttribute{"2040003"});
}

DESCRIBE_ENUM(UILotteryMachine_LottterySk) {
  MEMBERS(None, Init, RequestGifts, Waiting, Ready, Sloting, Lottery, Done);
}

DESCRIBE(UILotteryMachine, Component) {
  PARTS(rootDisplayGo, rootPrompt, rootGifts, slotVernier, speed, txtNextRenewalTime, txtCoins,
        ptAnimator, renewCounter, LotteryInfoView);
  HANDLERS(OnSlotClick, OnMultiSlotClick, OnPromptClose, OnEnterShop, OnCloseClick, OnReturnClick,
           OnLotteryInfoClick, OnLotterInfoClose);
}

Ref<UILotteryMachine> UILotteryMachine::Instance() { NOT_BUILT(); }

void UILotteryMachine::onWake() { NOT_BUILT(); }

void UILotteryMachine::onStart() { NOT_BUILT(); }

void UILotteryMachine::onFrame() { NOT_BUILT(); }

void UILotteryMachine::onDestroy() { NOT_BUILT(); }

void UILotteryMachine::FillTargetItems() { NOT_BUILT(); }

void UILotteryMachine::SendRequestEvent() { NOT_BUILT(); }

void UILotteryMachine::SendUseEvent() { NOT_BUILT(); }

std::vector<UILotteryMachine::Gift> UILotteryMachine::LotteryGifts() const { NOT_BUILT(); }

void UILotteryMachine::OnSlotClick() { NOT_BUILT(); }

void UILotteryMachine::OpenBronzeSlot() { NOT_BUILT(); }

void UILotteryMachine::OpenSliverSlot() { NOT_BUILT(); }

void UILotteryMachine::OpenGoldSlot() { NOT_BUILT(); }

void UILotteryMachine::OpenSlot(const std::shared_ptr<Inv::Item>& /*coin*/) { NOT_BUILT(); }

void UILotteryMachine::OnMultiSlotClick() { NOT_BUILT(); }

void UILotteryMachine::OnPromptClose() { NOT_BUILT(); }

void UILotteryMachine::OnEnterShop() { NOT_BUILT(); }

void UILotteryMachine::OnCloseClick() { NOT_BUILT(); }

void UILotteryMachine::OnReturnClick() { NOT_BUILT(); }

void UILotteryMachine::OnLotteryInfoClick() { NOT_BUILT(); }

void UILotteryMachine::OnLotterInfoClose() { NOT_BUILT(); }

bool UILotteryMachine::snsReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) { NOT_BUILT(); }

void UILotteryMachine::CheckNextCoin() { NOT_BUILT(); }

void UILotteryMachine::StartSlot() { NOT_BUILT(); }

void UILotteryMachine::SetPartices(bool /*play*/) { NOT_BUILT(); }

UILotteryMachine::Gift UILotteryMachine::SearchLotteryGift(int /*uid*/) const { NOT_BUILT(); }

void UILotteryMachine::ClearUILotteryRefs() { NOT_BUILT(); }
