// Opens a red packet that somebody gave to the alliance, or looks at what is left of it.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct GetUnionRedPacketEvent_RecvPeopleData {
  std::string uid;
  int num = 0;  // gems
  std::string nickname;
  DESCRIBED(GetUnionRedPacketEvent_RecvPeopleData)
};

struct GetUnionRedPacketEvent_RedPacketServerData {
  std::string redpack_splic;
  std::string owner_uid;
  std::string redpack_id;
  std::string union_id;
  int max_gem = 0;
  std::string desc;     // what the giver wrote
  int max_num = 0;      // shares
  int current_num = 0;  // shares taken
  std::string owner_nickname;
  int send_ts = 0;  // server time
  DESCRIBED(GetUnionRedPacketEvent_RedPacketServerData)
};

struct GetUnionRedPacketEvent_UnionRedPacketRecvData {
  int code = 0;
  int gem = -1;  // that the player has now; below 0: not told
  GetUnionRedPacketEvent_RedPacketServerData redpack;
  std::vector<GetUnionRedPacketEvent_RecvPeopleData> history;
  DESCRIBED(GetUnionRedPacketEvent_UnionRedPacketRecvData)
};

class GetUnionRedPacketEvent : public ZVSnsEvent {
 public:
  using RecvPeopleData = GetUnionRedPacketEvent_RecvPeopleData;
  using RedPacketServerData = GetUnionRedPacketEvent_RedPacketServerData;
  using UnionRedPacketRecvData = GetUnionRedPacketEvent_UnionRedPacketRecvData;

  bool IsDone = false;  // a screen has shown the result

  void SetData(const std::string& redpack_id);
  std::shared_ptr<UnionRedPacketRecvData> Data();
  static std::string GetError(int code);  // for the player

 private:
  static constexpr const char* api_name = "redpack.getUnionPack";
  DESCRIBED(GetUnionRedPacketEvent)
};

class GetUnionRedPacketStateEvent : public ZVSnsEvent {
 public:
  void SetData(const std::string& redpack_id);
  std::shared_ptr<GetUnionRedPacketEvent::UnionRedPacketRecvData> Data();

 private:
  static constexpr const char* api_name = "redpack.getUnionPackState";
  DESCRIBED(GetUnionRedPacketStateEvent)
};
