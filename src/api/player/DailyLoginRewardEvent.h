// Rewards for coming back, codes that the player types in, and the times of the next awards of the
// leaderboards.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace Inv {
struct Item;
}
namespace QuvData {
struct BaseServerData;
}

class DailyLoginRewardEvent : public ZVSnsEvent {
 public:
  struct Rewards {
    int code = 0;
    int day = 0;  // rewarded last; below 0 for none yet
    int time = 0;
    int interval = 0;  // 1 or more: the next day's reward is due
    int achieve = 0;   // state of the reward for achievements
    DESCRIBED(Rewards)
  };

  std::shared_ptr<Rewards> RecvReward();

 private:
  static constexpr const char* api_name = "event.getLoginReward";
  DESCRIBED(DailyLoginRewardEvent)
};

class DailyReceiveRewardEvent : public ZVSnsEvent {
 public:
  struct Rewards {
    int code = 0;
    int gold = -1, oil = -1, gem = -1;  // that the player has now; below 0: not told
    std::vector<std::shared_ptr<Inv::Item>> items;
    DESCRIBED(Rewards)
  };

  std::shared_ptr<Rewards> RecvReward();

 private:
  static constexpr const char* api_name = "event.receiveLoginRewardV2";
  DESCRIBED(DailyReceiveRewardEvent)
};

class RewardCodeEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& code);
  void getData();
  std::shared_ptr<QuvData::BaseServerData> Data();
  int getResult();

 private:
  static constexpr const char* api_name = "invite.useCDKey";
  DESCRIBED(RewardCodeEvent)
};

class GetNextAwardTimeEvent : public ZVSnsEvent {
 public:
  void setData() {}  // no parameters
  void getData();

 private:
  static constexpr const char* api_name = "event.getNextAwardTime";
  DESCRIBED(GetNextAwardTimeEvent)
};
