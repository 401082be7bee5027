// Where usage records go, and whose and which are not sent.
#pragma once

#include "engine/device/App.h"
#include "engine/store/DataAsset.h"
#include "game/player/StatisticsLog.h"

// A kind of record that is sent, but not from these sites and servers.
struct AllowMod {
  StatisticsLog::S_L_KEY_LIST mod{};
  std::vector<int> passSiteId, passServerId;
  DESCRIBED(AllowMod)
};

struct StatisticsLogConfig : DataAsset {
  static constexpr const char* RES_NAME = "StatisticsLogConfig";

  std::string ServerUrl;  // a setting: without one nothing is sent
  std::vector<int> passSiteId, passServerId;
  std::vector<Platform> passDeviceType{Platform::WindowsEditor};
  std::vector<AllowMod> allowMod{{StatisticsLog::S_L_KEY_LIST::payDiamond, {}, {}}};
  DESCRIBED(StatisticsLogConfig)
};
