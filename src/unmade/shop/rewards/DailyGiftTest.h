// For developers: feeds the window of the daily gifts, and tells by the clock whether one is due.
#pragma once

#include "engine/object/Component.h"

class DailyGiftsUI;
class ZVSnsEvent;

class DailyGiftTest : public Component {
 public:
  Ref<DailyGiftsUI> dailyGifts;

  void onStart() override;
  void onDestroy() override;
  void RequestGift();
  void Login();  // with this device

 private:
  bool snsReceived(const std::shared_ptr<ZVSnsEvent>& request);
  DESCRIBED(DailyGiftTest)
};
