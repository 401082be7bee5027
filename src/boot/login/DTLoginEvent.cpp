#include "boot/login/DTLoginEvent.h"

#include "boot/login/LocalStorageUtility.h"
#include "boot/start/ServerConfig.h"
#include "channels/platform/CurrentPlatform.h"
#include "channels/stores/AndroidJinyaoshiProxy.h"
#include "core/files/ZVCryptographyHelper.h"
#include "core/json/JsonDataReflector.h"
#include "engine/store/Settings.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/link/RefDefs.h"
#include "net/link/ZVChatProxy.h"
#include "net/requests/AssetsHelper.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"

DESCRIBE_ENUM(DTLoginEvent_DT_RET) {
  MEMBERS(UNDER_ATTACK, VERSION_ERROR, SERVER_ERROR, LOGION_SUCCESS, Notice_Error, Other_Error,
          Apilink_Error);
}

DESCRIBE(DTLoginEvent::ServerNoticeData) { FIELDS(msg, type, left_time); }

DESCRIBE(DTLoginEvent, ZVSnsEvent) {
  FIELDS(u, t, server_ts, site_id, device_token_id, OnAttackLeftTime);
  STATICS(IsLogined);
  CONSTANTS(api_name);
}

void DTLoginEvent::setData() { setData(player().DT_ID); }

void DTLoginEvent::setData(const std::string& dtId) { setData(dtId, player().SITE_ID); }

void DTLoginEvent::setData(const std::string& dtId, int st_id) {
  setData(dtId, st_id, player().SERVER_ID);
}

void DTLoginEvent::setData(const std::string& dtId, int st_id, int server_id) {
  IsLogin(true);
  device_token_id = dtId;
  site_id = st_id;
  const ServerConfig* const config = AssetsHelper::Instance()->SvConfig();
  addJsonData("site_id", st_id);
  addJsonData("install_id", ZVTools::LocalStorageUtility::Instance()->InstalledDeviceID());
  addJsonData("device_id", dtId);
  addJsonData("server_id", server_id);
  addJsonData("version", config ? config->platformCf.bundleVersion : "");
  addJsonData("lua_ver", QuvLua::QelCsProxy::Instance()->LuaVer());
  if (const auto portal = QuvSP::portalChannelId()) addJsonData("channel_id", *portal);
  if (const auto channel = QuvSP::IPlatform::Current()) {
    addJsonData("channel_id", channel->ChannelId());
  }
  addJsonData("src_site_id", *ServerConfig::SrcIntSiteId);
  addJsonData("plat", "android");
  const std::string& sdkLogin = PlayerManager::instance()->sdk_login_msg();
  if (!sdkLogin.empty()) addJsonData("sdk_login_msg", sdkLogin);
}

void DTLoginEvent::decode() {
  ZVSnsEvent::decode();
  if (CodeErr() == 0) QuvLua::QelCsProxy::Instance()->SetLoginData(RecvData());
}

DTLoginEvent::DT_RET DTLoginEvent::getData() {
  constexpr int noSuchServer = 9007;
  const std::shared_ptr<JsonMap> reply = RecvData();
  if (!reply) return DT_RET::Other_Error;
  const auto read = [&](const char* key) {
    const JsonValue* const value = reply->find(key);
    return value ? *value : JsonValue();
  };
  t = jsEmptyToInt(read("t"));
  u = jsEmptyToString(read("u"));
  if (const JsonValue time = read("server_ts"); !time.isNone()) {
    server_ts = time.as<double>();
    if (!SnsGlobal::instance()->SetServerTime(server_ts)) return DT_RET::Other_Error;
  }
  switch (jsEmptyToInt(read("login"))) {
    case -1:
      OnAttackLeftTime = read("left_time").as<float>();
      return DT_RET::UNDER_ATTACK;
    case -2:
      return DT_RET::VERSION_ERROR;
    case 0:
      break;
    default:
      return DT_RET::Notice_Error;
  }
  if (CodeErr() != 0) {
    return CodeErr() == noSuchServer ? DT_RET::SERVER_ERROR : DT_RET::Other_Error;
  }
  PlayerData& player = ::player();
  player.GUID = jsToString(read("uid"));
  player.InitNickName(jsEmptyToString(read("nickname")));
  if (const JsonValue email = read("email"); !email.isNone()) {
    Settings::set("EnrollEmail", jsToString(email));
  }
  if (const JsonValue products = read("package_list"); products.list()) {
    QuvLua::QelCsProxy::Instance()->AppstoreIds(products.as<std::vector<std::string>>());
  }
  SetAccountId();
  SetAesConf();
  return SetApiLinkData() ? DT_RET::LOGION_SUCCESS : DT_RET::Apilink_Error;
}

void DTLoginEvent::SetAccountId() {
  auto* const channel =
      dynamic_cast<QuvSP::AndroidJinyaoshiProxy*>(QuvSP::IPlatform::Current().get());
  const JsonValue* const account = RecvData()->find("account_id");
  if (channel && account && !account->isNone()) channel->AccountId(jsToString(*account));
}

void DTLoginEvent::SetAesConf() {
  using ZVTools::ZVCryptographyHelper;
  const auto secrets =
      VqJson::JsonDataReflector::Instance()
          ->getCustomObjectFromJsonData<ZVCryptographyHelper::AesDataCnf>(RecvData());
  if (secrets) ZVCryptographyHelper::Instance()->SetAesKey(secrets->key);
}

// An empty address does not cut the running links.
bool DTLoginEvent::SetApiLinkData() {
  const JsonValue* const link = RecvData()->find("apilink");
  ServerConfig* const config = AssetsHelper::Instance()->SvConfig();
  if (!link || !link->map() || !config) return false;
  auto* const reflector = VqJson::JsonDataReflector::Instance();
  const auto data = reflector->getCustomObjectFromJsonData<ApiLinkData>(*link);
  if (!data || data->code != 0) return false;
  reflector->CopySamePropertyValue(*data, *config);
  reflector->CopySamePropertyValue(*data, config->snsCf);
  reflector->CopySamePropertyValue(*data, config->socketCf);
  reflector->CopySamePropertyValue(*data, config->platformCf);
  if (!data->snsUrl.empty()) ZVSnsProxy::Instance()->setSnsConfig("serverUrl", data->snsUrl);
  if (!data->socketIp.empty()) {
    ZVChatProxy::Instance()->setChatConfig(RefDefs::F_GAME_SERVER, data->socketIp);
  }
  return true;
}

DESCRIBE(DTLoginEvent::ApiLinkData) {
  FIELDS(code, announceUrl, agreementUrl, absoluteUrl, gameConfigUrl, payNotifyUrl, snsUrl,
         socketIp, order_url, iosValidatingUrl, yijie_pay_sync_url, gameDataUrl, versionCheckUrl,
         newestVersionUrl);
}
