// Requests for the badges of an alliance.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace EWarData {
struct BadgeData;
}

// Asks for the badges of the alliance named by SetUnionId.
class EWarGetBadgeListEvent : public ZVSnsEvent {
 public:
  void SetUnionId(const std::string& union_id);
  // Returns a reference, so copy the pointer to keep the record longer than the request.
  const std::shared_ptr<EWarData::BadgeData>& Data();

 private:
  // Listed by this member name under CONSTANTS in the description, so renaming it means changing
  // both.
  static constexpr const char* api_name = "unionwar.getBadgeList";

  std::shared_ptr<EWarData::BadgeData> mData;
  DESCRIBED(EWarGetBadgeListEvent)
};

struct EWarSendBadgeRewardEvent_BadgeRewardData {
  int code = 0;
  int index = 0;  // of the badge
  int gold = 0;
  int reward_id = 0;  // which of its rewards was won, from 0
  DESCRIBED(EWarSendBadgeRewardEvent_BadgeRewardData)
};

// Claims the reward of the badge chosen by SetIndex. The reply tells which reward was won.
class EWarSendBadgeRewardEvent : public ZVSnsEvent {
 public:
  using BadgeRewardData = EWarSendBadgeRewardEvent_BadgeRewardData;

  void SetIndex(int idx);
  const std::shared_ptr<BadgeRewardData>& Data();

 private:
  static constexpr const char* api_name = "unionwar.sendBadgeReward";

  std::shared_ptr<BadgeRewardData> mData;
  DESCRIBED(EWarSendBadgeRewardEvent)
};
