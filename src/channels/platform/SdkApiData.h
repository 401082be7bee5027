// Messages between the adapters and the native code that wraps the SDK of a store. Each is a JSON
// text; a missing field keeps its default.
#pragma once

namespace QuvSP {

struct SdkApiData {
  std::string api_name;  // what it is about
  int code = 0;          // 0 for success
  std::string msg;
  std::string sdk_msg;  // the SDK's own words
  virtual ~SdkApiData() = default;
  DESCRIBED(SdkApiData)
};

struct SdkKeyClickData : SdkApiData {
  int keyCode = 0;  // 4 is the back key
  DESCRIBED(SdkKeyClickData)
};

// A login. The token is a secret: it goes to the login check and nowhere else, no log line has it.
struct SdkUserData : SdkApiData {
  std::string nickname;
  std::string playerid;  // the account in the store
  int isauth = 0;        // above 0: the store knows the account
  std::string gameauthsign, ts;
  int playerlevel = 0;
  std::string token;
  DESCRIBED(SdkUserData)
};

struct SdkProductData : SdkApiData {
  std::string requestid, merchantid, orderid, productno, sign, errmsg;
  DESCRIBED(SdkProductData)
};

// The node and the handler that get the messages.
struct SdkConf {
  std::string go_name, go_method;
  DESCRIBED(SdkConf)
};

// The reply to the login check.
struct ZVSdkServerUser {
  std::string accountId;  // in the game
  std::string creator;
  int code = 0;  // 0: the login is accepted
  DESCRIBED(ZVSdkServerUser)
};

}  // namespace QuvSP
