#include "shop/rewards/DailyGiftChooser.h"

DESCRIBE(DailyGiftChooser, Component) {
  PARTS(dailyGiftRoot, tweener);
  HANDLERS(OnClick, OnRewardsReceived, OnSnsDailyDataReceived);
}

void DailyGiftChooser::onStart() { NOT_BUILT(); }

void DailyGiftChooser::onDestroy() { NOT_BUILT(); }

void DailyGiftChooser::OnClick() { NOT_BUILT(); }

void DailyGiftChooser::OnRewardsReceived() { NOT_BUILT(); }

void DailyGiftChooser::OnSnsDailyDataReceived(const std::shared_ptr<ZVSnsEvent>& /*request*/) {
  NOT_BUILT();
}
