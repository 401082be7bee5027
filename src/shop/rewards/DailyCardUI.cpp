#include "shop/rewards/DailyCardUI.h"

DESCRIBE(SystemGiftBlockUI, Component) { PARTS(m_GiftIcon, m_GiftCount, giftBox); }

void SystemGiftBlockUI::Init(int /*giftId*/, int /*count*/) { NOT_BUILT(); }

void SystemGiftBlockUI::AddDepth(int /*n*/) { NOT_BUILT(); }

DESCRIBE(DailyCardUI, Component) {
  PARTS(itemGrids, spriteBg, txtDays, giftGold, giftOil, giftGem, btnAccept, txtNextAccept,
        txtReceived);
  HANDLERS(OnAcceptClick);
}

void DailyCardUI::setDailyConfig(const std::shared_ptr<DailyConfig>& /*row*/) { NOT_BUILT(); }

bool DailyCardUI::initData(const DailyLoginRewardEvent::Rewards& /*reply*/, int /*rewardDay*/,
                           int /*nextRewardDay*/) {
  NOT_BUILT();
}

int DailyCardUI::ItemNumber() const { NOT_BUILT(); }

int DailyCardUI::getGiftValue(int /*id*/) const { NOT_BUILT(); }

void DailyCardUI::OnAcceptClick() { NOT_BUILT(); }

DESCRIBE(DailyAchieveCardUI, Component) {
  PARTS(itemGrids, spriteBg, btnAccept, txtHint, txtBtn, noRewardsHintPos, normalHintPos);
  HANDLERS(OnAcceptClick);
}

void DailyAchieveCardUI::OnAcceptClick() { NOT_BUILT(); }
