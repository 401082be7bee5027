// What the gateway's reply says about scripts. Numbers above 0 switch something on.
#pragma once

namespace SkrelFramework {

struct GatewayData {
  int LuaEnable = -1;      // scripts run at all
  int LuaUpdateMode = -1;  // they are brought up to date from the script server
  int LuaByteMode = -1;
  int LuaBundleMode = -1;
  int LuaIosByteMode = -1;
  std::string LuaWebUrl;     // of the script server
  int HasLuaInAppStore = 0;  // the shop for diamonds is one of the scripts
  int InReview = 0;          // a store is reviewing this client: some screens look different
  int UsePatcho = 0;         // a patch is loaded at the start
  std::string excludeAbs;
  int code = 0;
  DESCRIBED(GatewayData)
};

}  // namespace SkrelFramework
