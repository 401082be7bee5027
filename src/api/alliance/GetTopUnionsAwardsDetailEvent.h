// The gems that members of the best alliances are awarded. The table is asked for once in a run.
#pragma once

#include "net/requests/ZVSnsEvent.h"

class GetTopUnionsAwardsDetailEvent : public ZVSnsEvent {
 public:
  static constexpr int kJobCount = 5;  // awards of a rank: caesar, praetor, goddess, elder, knight

  // None before the reply, empty when that has told nothing.
  static inline Static<std::shared_ptr<std::vector<int>>> mTopEmpiresAwardsDetail;
  static inline Static<int> mTotalCount;  // for all members together; -1 without a table

  static void Request();  // unless the table is there or on its way

  void decode() override;

 private:
  static constexpr const char* api_name = "event.getUnionRewardV2";
  static constexpr const char* kApiName = "event.getUnionRewardV2";  // the server expects both
  DESCRIBED(GetTopUnionsAwardsDetailEvent)
};
