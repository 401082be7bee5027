/*
 * Describes the configuration types and names the values of the site enum; ServerConfig is the one
 * described as a DataAsset.
 */
#include "boot/ServerConfig.h"

// The names follow the header's order, but a position is not a value: IOS_Market is at index 12
// counted from zero and has the value 20.
DESCRIBE_ENUM(PlatformConfig_SITE_ID) {
  MEMBERS(NONE, ND91, GAME_CENTER, FACE_BOOK, G_FAN, CITY_UNION, QH360, PPS, EGAME, VARNO91, MM,
          MZ_GAME, IOS_Market, IOS_Pay, IOS_Ostaro, IOS_KeKu, IOS_Channel_Android, IOS_Channel_Quv,
          IOS_Channel_Plova, IOS_Keku_01, IOS_Keku_10, Yijie_Keku_01, IOS_Qiyou_01, IOS_Qiyou_05,
          VK_GAME, OK_GAME, MA_GAME, TORVI_Qq, TORVI_WANDOU, IOS_Bqwc, DEVELOP, TORVI_Offical,
          Grendo, SNOW_FISH, YI_JIE, UC, YI_JIE_BT, YI_JIE_Offical, IOS_EN, IOS_TORVI_Jailbreak,
          YING_YONG_BAO, Android_Bamen, Ios_Yzcoo, Ios_Yzcoo_02, Android_Jinyaoshi, Ios_Jinyaoshi);
}

DESCRIBE(PlatformConfig) {}

DESCRIBE(ServerConfig, DataAsset) {}

DESCRIBE(SnsConfig) {}

DESCRIBE(SocketConfig) {}

DESCRIBE(UmengConfig) {}

namespace Conf {

DESCRIBE(GatewayConfig) {}

}  // namespace Conf
