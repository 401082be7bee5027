/*
 * Lists the fields of the configuration types by name for the engine's descriptions and answers
 * which site and channel the game runs as. The answers are read afresh from the configuration that
 * AssetsHelper holds, so they follow a gateway reply that changes it. Before there is a
 * configuration they fall back to NONE and an empty channel.
 */
#include "boot/start/ServerConfig.h"

#include "net/requests/AssetsHelper.h"

// The names matter beyond this list: PlatformString returns them for sites without a short name,
// so renaming one changes that text.
DESCRIBE_ENUM(PlatformConfig_SITE_ID) {
  MEMBERS(NONE, ND91, GAME_CENTER, FACE_BOOK, G_FAN, CITY_UNION, QH360, PPS, EGAME, VARNO91, MM,
          MZ_GAME, IOS_Market, IOS_Pay, IOS_Ostaro, IOS_KeKu, IOS_Channel_Android, IOS_Channel_Quv,
          IOS_Channel_Plova, IOS_Keku_01, IOS_Keku_02, IOS_Keku_03, IOS_Keku_04, IOS_Keku_05,
          IOS_Keku_06, IOS_Keku_07, IOS_Keku_08, IOS_Keku_09, IOS_Keku_10, Yijie_Keku_01,
          IOS_Qiyou_01, IOS_Qiyou_02, IOS_Qiyou_03, IOS_Qiyou_04, IOS_Qiyou_05, VK_GAME, OK_GAME,
          MA_GAME, Torvi_Qq, Torvi_WANDOU, IOS_Bqwc, DEVELOP, Torvi_Offical, Grendo, SNOW_FISH,
          YI_JIE, UC, YI_JIE_BT, YI_JIE_Offical, IOS_EN, IOS_Torvi_Jailbreak, YING_YONG_BAO,
          Android_Bamen, Ios_Yzcoo, Ios_Yzcoo_02, Android_Jinyaoshi, Ios_Jinyaoshi);
}

DESCRIBE(SnsConfig) {
  FIELDS(snsUrl, snsHeartDelta, snsUseZlib, snsUseMD5, snsUseHash, snsUseQueue, snsRetryTimes,
         snsErrorTimes, snsTimeouts, dynamicAssert);
}

DESCRIBE(SocketConfig) { FIELDS(socketIp, socketPort, usedPackSize, dynamicAssert); }

DESCRIBE(PlatformConfig) {
  FIELDS(appKey, order_url, login_check_url, yijie_pay_sync_url, secure_code, sku_unit,
         iosValidatingUrl, gameDataUrl, site_id, channel_id, email_url, platform_code,
         bundleVersion, flurryAndroidKey, flurryIosKey, versionCheckUrl, newestVersionUrl,
         social_url);
}

// Gives the short name where the table has one and the enumerator's own name otherwise: ND91
// becomes "91", YI_JIE becomes "501", and UC, which is not listed, stays "UC". The table is built
// once, on the first call.
std::string PlatformConfig::PlatformString(SITE_ID site_id) {
  static const std::map<SITE_ID, std::string> shortNames = {{SITE_ID::ND91, "91"},
                                                            {SITE_ID::GAME_CENTER, "IOS"},
                                                            {SITE_ID::FACE_BOOK, "FB"},
                                                            {SITE_ID::G_FAN, "GFAN"},
                                                            {SITE_ID::CITY_UNION, "K919"},
                                                            {SITE_ID::QH360, "360"},
                                                            {SITE_ID::VARNO91, "91Varno"},
                                                            {SITE_ID::IOS_Pay, "IOSPay"},
                                                            {SITE_ID::DEVELOP, "DEV"},
                                                            {SITE_ID::IOS_Channel_Android, "25"},
                                                            {SITE_ID::IOS_Channel_Quv, "26"},
                                                            {SITE_ID::IOS_Channel_Plova, "27"},
                                                            {SITE_ID::YI_JIE, "501"}};
  const auto known = shortNames.find(site_id);
  return known != shortNames.end() ? known->second : enumText(site_id);
}

DESCRIBE(UmengConfig) { FIELDS(AppKey, ChannelId); }

DESCRIBE(ServerConfig, DataAsset) {
  FIELDS(announceUrl, agreementUrl, absoluteUrl, gameConfigUrl, payNotifyUrl, gateway,
         useAgentAccount, IsYijieSdk, autoUpdate, copyrights, snsCf, socketCf, platformCf, umengCf,
         BG_Current, title, background);
  // Set by LuaGateway when it starts, before the gateway is asked. It therefore keeps the site id
  // the game started with, while IntSiteID follows the running configuration.
  STATICS(SrcIntSiteId);
}

// May be called before a configuration is loaded, and then gives NONE. Callers that must tell "not
// loaded" from a configured NONE have to ask AssetsHelper themselves.
PlatformConfig::SITE_ID ServerConfig::SiteID() {
  const ServerConfig* running = AssetsHelper::Instance()->SvConfig();
  return running ? running->platformCf.site_id : PlatformConfig::SITE_ID::NONE;
}

// The number form is what goes to the gateway as "site_id" and what announcements are matched
// against, so the enumerators' values have to agree with the ids the servers use.
int ServerConfig::IntSiteID() { return static_cast<int>(SiteID()); }

// Returns a copy, so the text stays valid when the configuration is replaced later.
std::string ServerConfig::ChannelId() {
  const ServerConfig* running = AssetsHelper::Instance()->SvConfig();
  return running ? running->platformCf.channel_id : "";
}

namespace Conf {

DESCRIBE(GatewayConfig) { FIELDS(code, languages); }

}  // namespace Conf
