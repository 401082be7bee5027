// Stores the result of a challenge of the dungeon table. The result screen waits for the reply,
// which brings the loot.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace Conf {
struct ChallengeConf;
}
namespace Inv {
struct Item;
}

namespace SinglePlayEvents {

struct SetSingleMapData_RspServerData {
  int code = 0;
  int gold = -1, oil = -1, gem = -1;  // the player's now; below 0 when they were not told
  std::vector<std::shared_ptr<Inv::Item>> items;

  virtual ~SetSingleMapData_RspServerData() = default;
  DESCRIBED(SetSingleMapData_RspServerData)
};

class SetSingleMapData : public ZVSnsEvent {
 public:
  using RspServerData = SetSingleMapData_RspServerData;

  void SetData(const std::shared_ptr<Conf::ChallengeConf>& cCfg, int g, int f, int star);
  virtual void SetRes(const RspServerData& reply);
  void OnReceived() override;

 protected:
  std::string api_name = "single.setChallengeLevelData";

 private:
  std::shared_ptr<Conf::ChallengeConf> mCachedCfg;
  int mStar = 0;
  DESCRIBED(SetSingleMapData)
};

}  // namespace SinglePlayEvents
