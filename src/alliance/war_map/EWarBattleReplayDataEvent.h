// Asks which battle and which opponent the id of a war battle stands for.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct EWarBattleReplayDataEvent_ResultData {
  std::string battle_id, nickname;
  DESCRIBED(EWarBattleReplayDataEvent_ResultData)
};

class EWarBattleReplayDataEvent : public ZVSnsEvent {
 public:
  using ResultData = EWarBattleReplayDataEvent_ResultData;

  void SetBattleId(const std::string& battle_id);
  std::shared_ptr<ResultData> Data();  // none when the server has no such battle

 private:
  static constexpr const char* api_name = "setting.getBattleReplay";
  DESCRIBED(EWarBattleReplayDataEvent)
};
