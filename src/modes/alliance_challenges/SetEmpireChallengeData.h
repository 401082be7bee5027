// Stores the result of an alliance challenge of the dungeon table.
#pragma once

#include "modes/campaign/SetSingleMapData.h"

namespace SinglePlayEvents {

class SetEmpireChallengeData : public SetSingleMapData {
 public:
  struct EPRspServerData : SetSingleMapData_RspServerData {
    int usr_cnt = 0;  // challenges made today
    int star = 0;
    DESCRIBED(EPRspServerData)
  };

  SetEmpireChallengeData() { api_name = "union.updateNewEmpireChallenge"; }
  void SetData(int gold, int oil, int iron, int gem, int star, const std::string& challenge_id);
  void SetRes(const RspServerData& reply) override;
  void OnReceived() override;
  DESCRIBED(SetEmpireChallengeData)
};

}  // namespace SinglePlayEvents
