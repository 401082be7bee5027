#include "shop/rewards/DailyGiftsUI.h"

DESCRIBE(DailyGiftsUI, QuvUIBase) {
  PARTS(dailyGiftsGrid, pfbCard, animDuration, giftGold, giftOil, giftGem, contextRoots, moveStamp,
        acceptClr, mAchieveCard);
  HANDLERS(OnDailyCardUIClick, OnAchieveClick, OnClickClose, OnSnsDailyDataReceived);
}

Ref<DailyGiftsUI> DailyGiftsUI::Open(Node* /*root*/, const Action& /*onRewards*/) { NOT_BUILT(); }

void DailyGiftsUI::onStart() { NOT_BUILT(); }

void DailyGiftsUI::Init(const Action& /*onRewards*/) { NOT_BUILT(); }

void DailyGiftsUI::OnDailyCardUIClick(DailyCardUI* /*card*/) { NOT_BUILT(); }

void DailyGiftsUI::OnAchieveClick(DailyAchieveCardUI* /*card*/) { NOT_BUILT(); }

void DailyGiftsUI::OnClickClose() { NOT_BUILT(); }

void DailyGiftsUI::OnSnsDailyDataReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) {
  NOT_BUILT();
}

void DailyGiftsUI::InitGiftDatas(const std::shared_ptr<DailyLoginRewardEvent::Rewards>& /*reply*/) {
  NOT_BUILT();
}

void DailyGiftsUI::RefreshUI() { NOT_BUILT(); }

void DailyGiftsUI::acceptRewards() { NOT_BUILT(); }
