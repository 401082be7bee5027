// Lets the player attack a chosen player of the leaderboard, for gems. It sends the challenge,
// leads into the battle and reports it.
#pragma once

#include "net/requests/AbstractManager.h"

struct PlayerRankData;

namespace Pvp {

class PvpEndBattleEvent;
struct ChallengeEvent_BattleData;

class ChallengeManager : public AbstractManager {
 public:
  static Ref<ChallengeManager> Instance();

  void ChallengePlayer(const std::shared_ptr<PlayerRankData>& opponent);
  void StartPvpBattle(const ChallengeEvent_BattleData& told);
  void GetOpponentRoleData();
  void SaveChallengeLog(int star, int score);
  void EndBattle();
  void PvpBattleLogHandler(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {}
  void PvpInfoHandler(const std::shared_ptr<ZVSnsEvent>& /*evt*/) {}

  void Clear() override;
  void Process(const std::shared_ptr<ZVSnsEvent>& evt) override;

 private:
  void ChallengeHandler(const std::shared_ptr<ZVSnsEvent>& evt);
  void OpponentHandler(const std::shared_ptr<ZVSnsEvent>& evt);
  void EndBattleHandler(PvpEndBattleEvent& evt);
  DESCRIBED(ChallengeManager)
};

}  // namespace Pvp
