// Membership in an alliance: joining, leaving, throwing out, founding one and changing it.
#pragma once

#include "net/requests/ZVSnsEvent.h"

enum class UnionActType : int { Add = 0, Quit = 1, Kick = 2, Get = 3 };

// Whether the player may found or join an alliance now.
struct GetUnionStatusEvent_UnionStatus {
  int code = 0;
  int allow = 0;         // above 0: yes
  int next_time = 0;     // seconds until it is allowed again
  int join_count = 0;    // in each period
  int remain_count = 0;  // in this one
  DESCRIBED(GetUnionStatusEvent_UnionStatus)
};

class GetUnionStatusEvent : public ZVSnsEvent {
 public:
  using UnionStatus = GetUnionStatusEvent_UnionStatus;

  // Part of the reply to a refused join.
  struct UnionCheckData {
    std::shared_ptr<UnionStatus> union_check;
    DESCRIBED(UnionCheckData)
  };

  std::shared_ptr<UnionStatus> Data();

 private:
  static constexpr const char* api_name = "union.beforeCreate";
  DESCRIBED(GetUnionStatusEvent)
};

class UnionOpEvent : public ZVSnsEvent {
 public:
  struct ServerUnionOpData {
    bool ret = false;
    std::string msg;
    DESCRIBED(ServerUnionOpData)
  };

  UnionActType ActType = UnionActType::Add;
  std::string GuildId;

  // One of these.
  void setDataAdd(const std::string& guild_id);
  void setDataKick(const std::string& kick_uid);
  void setDataQuit();
  void setDataGetNumbers(const std::string& guild_id);

  bool getData();  // takes over the list of members, unless it was refused
  std::shared_ptr<GetUnionStatusEvent::UnionCheckData> Data();
  std::shared_ptr<ServerUnionOpData> OpData();
  const std::shared_ptr<JsonMap>& GetReveivedData() { return RecvData(); }

 private:
  static constexpr const char* api_name = "union.unionOp";
  DESCRIBED(UnionOpEvent)
};

class CreateUnionEvent : public ZVSnsEvent {
 public:
  std::string Description;
  int BannerId = 0;
  int RequirementId = 0;

  void setData(const std::string& unionName, const std::string& description, int bannerId,
               int requirementId);
  bool IsCreated();
  const std::shared_ptr<JsonMap>& GetReveivedData() { return RecvData(); }

 private:
  static constexpr const char* api_name = "union.createUnionV2";
  DESCRIBED(CreateUnionEvent)
};

class UpdateUnionDataEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& description, int requirementId, int bannerId);
  void getData();  // takes over what was sent

 private:
  static constexpr const char* api_name = "union.updateUnionData";

  std::string mDescription;
  int mRequirementId = 0;
  int mBannerId = 0;
  DESCRIBED(UpdateUnionDataEvent)
};

class UpdateMemberResponsibilityEvent : public ZVSnsEvent {
 public:
  void setData(const std::string& uid, int job);

 private:
  static constexpr const char* api_name = "union.updateMemberResponsibility";
  DESCRIBED(UpdateMemberResponsibilityEvent)
};
