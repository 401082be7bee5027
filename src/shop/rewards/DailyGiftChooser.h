// The button of the daily gifts. It shines while one is due.
#pragma once

#include "api/player/DailyLoginRewardEvent.h"
#include "engine/object/Component.h"

class DailyGiftsUI;

class DailyGiftChooser : public Component {
 public:
  Ref<Node> dailyGiftRoot;  // of the window; by default that of all others
  Ref<Component> tweener;

  // The server's day. It begins a minute late here, because clocks differ.
  static int Today();

  void onStart() override;
  void onFrame() override;
  void onDestroy() override;
  void OnClick();
  void OnRewardsReceived();
  void OnSnsDailyDataReceived(const std::shared_ptr<ZVSnsEvent>& request);
  // Which day of the cycle can be claimed now, -1 for none, and which one comes behind.
  static void Count(DailyLoginRewardEvent::Rewards& reply, int& due, int& next);

 private:
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& request);
  void Shine();

  std::shared_ptr<DailyLoginRewardEvent::Rewards> dailyRewards;
  int rewardDay = 0, nextRewardDay = 0;
  int mAskedOn = 0;
  DESCRIBED(DailyGiftChooser)
};
