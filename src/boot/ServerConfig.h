/*
 * Declares the site enum and the configuration types. The enum stands outside PlatformConfig,
 * which offers it again under the name SITE_ID.
 */
#pragma once

#include "engine/store/DataAsset.h"

// The fixed underlying type lets the enum be used before its members are known. It must match in
// both declarations, and a byte would be too small, as the values go up to 4101.
enum class PlatformConfig_SITE_ID : int;

// The numbers are written out and have gaps, so a loop from the first to the last would meet
// values without a name: 23 is followed by 25, and 24 is nobody's. Give a new site a free number
// and leave the existing ones as they are.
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
  IOS_Keku_10 = 40,
  Yijie_Keku_01 = 41,
  IOS_Qiyou_01 = 51,
  IOS_Qiyou_05 = 55,
  VK_GAME = 100,
  OK_GAME = 101,
  MA_GAME = 102,
  TORVI_Qq = 200,
  TORVI_WANDOU = 201,
  IOS_Bqwc = 221,
  DEVELOP = 255,
  TORVI_Offical = 300,
  Grendo = 400,
  SNOW_FISH = 500,
  YI_JIE = 501,
  UC = 502,
  YI_JIE_BT = 504,
  YI_JIE_Offical = 505,
  IOS_EN = 601,
  IOS_TORVI_Jailbreak = 602,
  YING_YONG_BAO = 1001,
  Android_Bamen = 2001,
  Ios_Yzcoo = 3001,
  Ios_Yzcoo_02 = 3002,
  Android_Jinyaoshi = 4001,
  Ios_Jinyaoshi = 4101
};

namespace Conf {

struct GatewayConfig {
  DESCRIBED(GatewayConfig)
};

}  // namespace Conf

// Through the alias a site can be written as PlatformConfig::SITE_ID::NONE; it is the same type,
// so no cast is needed.
struct PlatformConfig {
  using SITE_ID = PlatformConfig_SITE_ID;
  DESCRIBED(PlatformConfig)
};

struct ServerConfig : DataAsset {
  DESCRIBED(ServerConfig)
};

struct SnsConfig {
  DESCRIBED(SnsConfig)
};

struct SocketConfig {
  DESCRIBED(SocketConfig)
};

struct UmengConfig {
  DESCRIBED(UmengConfig)
};
