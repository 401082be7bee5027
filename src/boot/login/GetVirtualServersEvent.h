// The game servers that this device may choose from, and the one it played on last.
#pragma once

#include "net/requests/ZVSnsEvent.h"

struct SenateData {
  std::string name, flag;
  DESCRIBED(SenateData)
};

struct CaesarData {
  std::string nickname, flag;
  DESCRIBED(CaesarData)
};

class GetVirtualServersEvent : public ZVSnsEvent {
 public:
  struct ServerData {
    std::string name;
    std::string number;  // as shown
    int serverID = 0;
    int playerCount = 0, onlineCount = 0;
    int wb_townLimit = 0;  // town-centre level at which the world war opens
    int server_state = 0;  // 0 normal, 1 busy, 2 crowded
    int has_ewar = 0, has_artifact = 0, has_wonder = 0, has_fight = 0;  // features, 0 for off
    int site_id = 0;                                                    // 0 keeps the running one
    int has_blessing_limit = 0, has_town_level_limit = 0;
    int open_datetime = 0;                 // server time
    std::shared_ptr<SenateData> senate;    // or none
    std::shared_ptr<CaesarData> governor;  // or none
    DESCRIBED(ServerData)
  };

  void setData();
  void getData();                             // once
  int lastPlay() const { return mLastPlay; }  // -1 for none
  const std::vector<ServerData>& dataList() const { return mDataList; }

 private:
  static constexpr const char* api_name = "api.getVirtualServers";

  int mLastPlay = 0;
  std::vector<ServerData> mDataList;
  DESCRIBED(GetVirtualServersEvent)
};
