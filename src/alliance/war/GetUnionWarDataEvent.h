// Requests of the alliance war that goes by its calendar. Each reads its reply once.
#pragma once

#include "net/requests/ZVSnsEvent.h"

namespace EWarData {
struct BattleResultDetailData;
struct EWarBattleData;
struct EWarBattleMember;
struct EWarNewMapData;
struct UnionBattleFreeData;
struct UnionBattleHistoryData;
struct UnionWarData;
}  // namespace EWarData

class GetUnionWarDataEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<EWarData::UnionWarData>& Data();  // its calendar in server time

 private:
  static constexpr const char* api_name = "unionwar.getUnionWarData";

  std::shared_ptr<EWarData::UnionWarData> mData;
  DESCRIBED(GetUnionWarDataEvent)
};

// The base of a member.
class EWarGetMapDataEvent : public ZVSnsEvent {
 public:
  void SetTargetUid(const std::string& uid);
  const std::shared_ptr<EWarData::EWarNewMapData>& Data();

 private:
  static constexpr const char* api_name = "unionwar.getMapData";

  std::shared_ptr<EWarData::EWarNewMapData> mData;
  DESCRIBED(EWarGetMapDataEvent)
};

// Begins an attack on a member.
class UnionBattleChallengeEvent : public ZVSnsEvent {
 public:
  void SetChallengeUid(const std::string& uid, const std::string& var_name);  // keys of his record
  const std::shared_ptr<EWarData::EWarBattleData>& Data();

 private:
  static constexpr const char* api_name = "unionbattle.challenge";

  std::shared_ptr<EWarData::EWarBattleData> mData;
  DESCRIBED(UnionBattleChallengeEvent)
};

class UnionGetJoinMembersEvent : public ZVSnsEvent {
 public:
  void SetUnionId(const std::string& union_id, bool is_update);  // only what has changed
  const std::string& UnionId() const { return mUnionId; }
  const std::shared_ptr<EWarData::EWarBattleMember>& Data();

 private:
  static constexpr const char* api_name = "unionwar.getMembers";

  std::string mUnionId;
  std::shared_ptr<EWarData::EWarBattleMember> mData;
  DESCRIBED(UnionGetJoinMembersEvent)
};

class UnionWarSignupEvent : public ZVSnsEvent {
  static constexpr const char* api_name = "unionwar.signUp";
  DESCRIBED(UnionWarSignupEvent)
};

namespace EWar {

// The past wars of an alliance.
class EWarBattleHistoryEvent : public ZVSnsEvent {
 public:
  void SetCustomArgs(const std::string& /*uid*/) {}
  const std::shared_ptr<EWarData::UnionBattleHistoryData>& Data();

 private:
  static constexpr const char* api_name = "unionwar.getHistory";

  std::shared_ptr<EWarData::UnionBattleHistoryData> mData;
  DESCRIBED(EWarBattleHistoryEvent)
};

// The record of one war.
class EWarGetWarRecordEvent : public ZVSnsEvent {
 public:
  void SetPage(const std::string& page, int index);  // -1: the running war
  const std::shared_ptr<EWarData::BattleResultDetailData>& Data();

 private:
  static constexpr const char* api_name = "unionwar.getWarRecord";

  std::shared_ptr<EWarData::BattleResultDetailData> mData;
  DESCRIBED(EWarGetWarRecordEvent)
};

// How the last war ended.
class EWarGetFreeDataEvent : public ZVSnsEvent {
 public:
  const std::shared_ptr<EWarData::UnionBattleFreeData>& Data();

 private:
  static constexpr const char* api_name = "unionwar.getWarSettlement";

  std::shared_ptr<EWarData::UnionBattleFreeData> mData;
  DESCRIBED(EWarGetFreeDataEvent)
};

}  // namespace EWar
