// Logs this device in to the chosen game server. The reply brings the session, the server's time,
// the player's identity and the addresses of the services from then on.
#pragma once

#include "net/requests/ZVSnsEvent.h"

enum class DTLoginEvent_DT_RET : int {
  UNDER_ATTACK = 0,
  VERSION_ERROR = 1,
  SERVER_ERROR = 3,
  LOGION_SUCCESS = 4,
  Notice_Error = 5,
  Other_Error = 6,
  Apilink_Error = 7
};

// What the server says to a player whom it does not let in.
struct DTLoginEvent_ServerNoticeData {
  std::string msg;
  int type = 0;       // 1: the text has a place {0} for the time that is left
  int left_time = 0;  // seconds
  DESCRIBED(DTLoginEvent_ServerNoticeData)
};

class DTLoginEvent : public ZVSnsEvent {
 public:
  using DT_RET = DTLoginEvent_DT_RET;
  using ServerNoticeData = DTLoginEvent_ServerNoticeData;

  struct ApiLinkData {
    int code = 0;
    std::string announceUrl, agreementUrl, absoluteUrl, gameConfigUrl, payNotifyUrl;
    std::string snsUrl;
    std::string socketIp;
    std::string order_url, iosValidatingUrl, yijie_pay_sync_url, gameDataUrl;
    std::string versionCheckUrl, newestVersionUrl;
    DESCRIBED(ApiLinkData)
  };

  std::string u;         // the session's user
  int t = 0;             // the session's token
  double server_ts = 0;  // seconds
  int site_id = 0;
  std::string device_token_id;
  float OnAttackLeftTime = 0;  // seconds to wait while the base is under attack

  static inline Static<bool> IsLogined;  // a device login was sent in this run

  // What is not given comes from the player.
  void setData();
  void setData(const std::string& dtId);
  void setData(const std::string& dtId, int st_id);
  void setData(const std::string& dtId, int st_id, int server_id);

  void decode() override;
  const std::shared_ptr<JsonMap>& Data() { return RecvData(); }
  DT_RET getData();  // applies the reply, so once

 private:
  static constexpr const char* api_name = "api.loginDevice";

  void SetAccountId();
  void SetAesConf();
  bool SetApiLinkData();
  DESCRIBED(DTLoginEvent)
};
