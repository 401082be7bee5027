// Leads from the home base into the replay of a war battle. The replay scene loads and plays it.
#pragma once

#include "core/patterns/Singleton.h"

struct EWarBattleReplayDataEvent_ResultData;

namespace EWar {

class EWarReplayManager : public Gof::Singleton<EWarReplayManager> {
 public:
  void StartReplay(const std::string& battle_id, const Action& callback);  // once it has begun

 private:
  void OnFadeInEnd();

  Action mActDlg;
  std::shared_ptr<EWarBattleReplayDataEvent_ResultData> mResult;
  DESCRIBED(EWarReplayManager)
};

}  // namespace EWar
