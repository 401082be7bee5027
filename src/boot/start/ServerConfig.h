// Where the client's servers are and how its distribution channel is set up. There is one running
// copy, AssetsHelper::SvConfig(): it comes with the program, the gateway's and the login's replies
// change it in place, and it is never written back.
#pragma once

#include "engine/store/DataAsset.h"

class TextAsset;

enum class PlatformConfig_SITE_ID : int {
  NONE = 0,
  ND91 = 1,
  GAME_CENTER = 2,
  FACE_BOOK = 3,
  G_FAN = 4,
  CITY_UNION = 5,
  QH360 = 6,
  PPS = 7,
  EGAME = 8,
  VARNO91 = 9,
  MM = 10,
  MZ_GAME = 11,
  IOS_Market = 20,
  IOS_Pay = 21,
  IOS_Ostaro = 22,
  IOS_KeKu = 23,
  IOS_Channel_Android = 25,
  IOS_Channel_Quv = 26,
  IOS_Channel_Plova = 27,
  IOS_Keku_01 = 31,
  IOS_Keku_02 = 32,
  IOS_Keku_03 = 33,
  IOS_Keku_04 = 34,
  IOS_Keku_05 = 35,
  IOS_Keku_06 = 36,
  IOS_Keku_07 = 37,
  IOS_Keku_08 = 38,
  IOS_Keku_09 = 39,
  IOS_Keku_10 = 40,
  Yijie_Keku_01 = 41,
  IOS_Qiyou_01 = 51,
  IOS_Qiyou_02 = 52,
  IOS_Qiyou_03 = 53,
  IOS_Qiyou_04 = 54,
  IOS_Qiyou_05 = 55,
  VK_GAME = 100,
  OK_GAME = 101,
  MA_GAME = 102,
  Torvi_Qq = 200,
  Torvi_WANDOU = 201,
  IOS_Bqwc = 221,
  DEVELOP = 255,
  Torvi_Offical = 300,
  Grendo = 400,
  SNOW_FISH = 500,
  YI_JIE = 501,
  UC = 502,
  YI_JIE_BT = 504,
  YI_JIE_Offical = 505,
  IOS_EN = 601,
  IOS_Torvi_Jailbreak = 602,
  YING_YONG_BAO = 1001,
  Android_Bamen = 2001,
  Ios_Yzcoo = 3001,
  Ios_Yzcoo_02 = 3002,
  Android_Jinyaoshi = 4001,
  Ios_Jinyaoshi = 4101
};

// Requests to the backend. The HTTP layer takes these values over when it starts.
struct SnsConfig {
  std::string snsUrl;
  float snsHeartDelta = 300;  // seconds
  bool snsUseZlib = true;
  bool snsUseMD5 = true;
  bool snsUseHash = false;
  bool snsUseQueue = true;
  int snsRetryTimes = 3;
  int snsErrorTimes = 1;
  std::vector<float> snsTimeouts{5, 10, 15};  // seconds, of each attempt
  Ref<TextAsset> dynamicAssert;
  DESCRIBED(SnsConfig)
};

// The TCP link to the game server.
struct SocketConfig {
  std::string socketIp;
  int socketPort = 8888;
  bool usedPackSize = false;  // list elements carry their size in bytes
  Ref<TextAsset> dynamicAssert;
  DESCRIBED(SocketConfig)
};

// The distribution channel: where the player logs in and pays.
struct PlatformConfig {
  using SITE_ID = PlatformConfig_SITE_ID;

  std::string appKey;
  std::string order_url;
  std::string login_check_url;
  std::string yijie_pay_sync_url;
  std::string secure_code;
  int sku_unit = 1;
  std::string iosValidatingUrl;
  std::string gameDataUrl;  // ends with the name of the parameter that takes the platform
  SITE_ID site_id = SITE_ID::ND91;
  std::string channel_id = "none";
  std::string email_url;
  std::string platform_code;
  std::string bundleVersion;  // of the client
  std::string flurryAndroidKey;
  std::string flurryIosKey;
  std::string versionCheckUrl;
  std::string newestVersionUrl;
  std::string social_url;

  static std::string PlatformString(SITE_ID site_id);  // short, for logs and order forms
  DESCRIBED(PlatformConfig)
};

struct UmengConfig {
  std::string AppKey, ChannelId;
  DESCRIBED(UmengConfig)
};

struct ServerConfig : DataAsset {
  static constexpr const char* RES_NAME = "ServerConfig";
  static constexpr int StartTimeout = 10;  // seconds for each answer before the login

  std::string announceUrl;
  std::string agreementUrl;
  std::string absoluteUrl;    // where scripts upload directly
  std::string gameConfigUrl;  // the index of the configuration tables
  std::string payNotifyUrl;
  std::string gateway;           // when empty, no gateway is asked
  bool useAgentAccount = false;  // the channel's own account login comes before the game's
  int IsYijieSdk = 0;            // above 0: the channel-aggregation SDK is in use
  int autoUpdate = 0;            // above 0: the client's version is checked at the start
  std::string copyrights;        // channels whose splash screen shows copyright lines, "id|id"
  SnsConfig snsCf;
  SocketConfig socketCf;
  PlatformConfig platformCf;
  UmengConfig umengCf;
  std::string BG_Current;  // picture behind the splash and loading screens; empty for their own
  std::string title;
  std::string background;

  // The running site and channel.
  static PlatformConfig::SITE_ID SiteID();
  static int IntSiteID();
  static std::string ChannelId();
  // The site with which the client started, whatever the replies made of it.
  static inline Static<int> SrcIntSiteId;
  DESCRIBED(ServerConfig)
};

namespace Conf {

struct GatewayConfig {
  int code = 0;           // 0: the reply may change the configuration
  std::string languages;  // their numbers, "2|8"; the first is the standard one
  DESCRIBED(GatewayConfig)
};

}  // namespace Conf
