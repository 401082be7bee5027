// Requests of a challenge between two players: the challenge itself, and the uploads of its battle.
#pragma once

#include "battle_session/requests/ChangeStatusEvent.h"
#include "battle_session/requests/SearchOpponentEvent.h"
#include "game/player/ServerResData.h"

struct ChallengeInfo;
struct PrivilegeData;

namespace Pvp {

struct ChallengeEvent_BattleData {
  std::string opponent_id, battle_id;
  std::vector<int> attack, beattack, attack_honor;  // points by stars
  std::shared_ptr<SearchOpponentEvent_MedalAward> extra_awards;
  DESCRIBED(ChallengeEvent_BattleData)
};

struct ChallengeEvent_PvpData {
  int code = 0;  // a ChallengeErr
  int times = 0;
  std::shared_ptr<ChallengeEvent_BattleData> info;
  std::shared_ptr<ServerResData> svRes;
  std::shared_ptr<PrivilegeData> privilege;
  int challenge_times = 0;  // made so far
  DESCRIBED(ChallengeEvent_PvpData)
};

class ChallengeEvent : public ZVSnsEvent {
 public:
  using BattleData = ChallengeEvent_BattleData;
  using PvpData = ChallengeEvent_PvpData;
  // Their names are also the keys of the texts that tell of them.
  enum class ChallengeErr : int {
    Pvp_None = 0,
    Pvp_PlayerBeAttack = -1,
    Pvp_OppInBattle = -2,
    Pvp_OppBeAttacked = -3,
    Pvp_NoMoney = -4,
    Pvp_MoreDefeateds = -5,
    Pvp_InSheild = -6,
    Pvp_OutOfChallenge = -7
  };

  void setData(const std::string& opponent) { addJsonData("challenge_uid", opponent); }
  const std::shared_ptr<PvpData>& Data();

 private:
  static constexpr const char* api_name = "challenge.challenge";

  std::shared_ptr<PvpData> mDcData;
  DESCRIBED(ChallengeEvent)
};

class PvpBattleLogEvent : public ZVSnsEvent {
 public:
  void SetBattleData(int star, int score);

 private:
  static constexpr const char* api_name = "challenge.cmdCalls";
  DESCRIBED(PvpBattleLogEvent)
};

class PvpEndBattleEvent : public ZVSnsEvent {
 public:
  void SetStatusData(UserStatus status);
  std::shared_ptr<ChallengeEvent_PvpData> Data();  // what is given back for one that never began

 private:
  std::string api_name = "challenge.endBattle";
  DESCRIBED(PvpEndBattleEvent)
};

class PvpSaveBattleMapEvent : public ZVSnsEvent {
 public:
  void setData();

 private:
  static constexpr const char* api_name = "challenge.saveBattleMap";
  DESCRIBED(PvpSaveBattleMapEvent)
};

class PvpInfoEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<ChallengeInfo>& Data();

 private:
  static constexpr const char* api_name = "challenge.info";

  std::shared_ptr<ChallengeInfo> mPvpData;
  DESCRIBED(PvpInfoEvent)
};

}  // namespace Pvp
