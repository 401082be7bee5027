// Asks the server for the attacks on the player's base, for what a battle has changed, and for the
// rewards of the world war.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace EWarData {
struct EWarMapData;
}

// The short list.
class GetFastBattleLogEvent : public ZVSnsEvent {
 public:
  bool getData();

 private:
  static constexpr const char* api_name = "battle.getFastBattleLog";
  DESCRIBED(GetFastBattleLogEvent)
};

class GetBattleIdsEvent : public ZVSnsEvent {
 public:
  std::vector<std::string> battleIDList;

  bool getData();

 private:
  static constexpr const char* api_name = "battle.getBattleIds";
  DESCRIBED(GetBattleIdsEvent)
};

class GetBattleResultEvent : public ZVSnsEvent {
 public:
  void setData(const std::vector<std::string>& battleIDList);
  bool getData();

 private:
  static constexpr const char* api_name = "battle.getBattleResult";
  DESCRIBED(GetBattleResultEvent)
};

// The player's points and resources after a battle.
class GetBattleRoleVarEvent : public ZVSnsEvent {
 public:
  void setData();
  void getData();

 private:
  static constexpr const char* api_name = "api.getRoleVar";
  DESCRIBED(GetBattleRoleVarEvent)
};

class CheckWorldBattleRewardEvent : public ZVSnsEvent {
 public:
  using Refresh = Delegate<void(bool taken)>;

  CheckWorldBattleRewardEvent() = default;
  explicit CheckWorldBattleRewardEvent(const Refresh& refresh) : mRefresh(refresh) {}
  void getData();

 private:
  static constexpr const char* api_name = "api.checkWorldBattleReward";

  Refresh mRefresh;
  DESCRIBED(CheckWorldBattleRewardEvent)
};

class GetArchDailyAwardEvent : public ZVSnsEvent {
 public:
  void getData();

 private:
  static constexpr const char* api_name = "api.getWorldBattleReward";
  DESCRIBED(GetArchDailyAwardEvent)
};

// The base of a member in the alliance war.
class GetEWarBattleMapEvent : public ZVSnsEvent {
 public:
  void SetTargetUid(const std::string& uid);
  std::shared_ptr<EWarData::EWarMapData> ServerMapData();

 private:
  static constexpr const char* api_name = "map.getUnionWarMap";

  std::shared_ptr<EWarData::EWarMapData> mMapData;
  DESCRIBED(GetEWarBattleMapEvent)
};
