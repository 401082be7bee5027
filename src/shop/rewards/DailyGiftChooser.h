// The button of the daily gifts. It shines while one is due.
#pragma once

#include "api/DailyLoginRewardEvent.h"
#include "engine/object/Component.h"

class DailyGiftsUI;

class DailyGiftChooser : public Component {
 public:
  static constexpr int OneDay = 86400;

  Ref<Node> dailyGiftRoot;
  Ref<Component> tweener;

  void onStart() override;
  void onDestroy() override;
  void OnClick();
  void OnRewardsReceived();
  void OnSnsDailyDataReceived(const std::shared_ptr<ZVSnsEvent>& request);

 private:
  Ref<DailyGiftsUI> mDailyGiftsUI;
  std::shared_ptr<DailyLoginRewardEvent::Rewards> dailyRewards;
  int rewardDay = 0, nextRewardDay = 0;
  DESCRIBED(DailyGiftChooser)
};
