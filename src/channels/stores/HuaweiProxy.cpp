#include "channels/stores/HuaweiProxy.h"

#include "boot/start/ServerConfig.h"
#include "channels/platform/StoreSession.h"
#include "core/json/JsonDataReflector.h"
#include "core/logs/ZVGdb.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"

namespace QuvSP {

DESCRIBE(HuaweiProductData, SdkProductData) { FIELDS(inAppPurchaseData, in_app_sign); }

DESCRIBE(HuaweiProxy, ZVSdkAdapter) {}

void HuaweiProxy::OnLoginFailed() { SnsGlobal::instance()->SetSdkLoginRetryButton(true); }

void HuaweiProxy::OnBackKey() { askToQuit({this, &HuaweiProxy::OnHuaweiGameExit}); }

void HuaweiProxy::OnHuaweiGameExit(bool ok) {
  if (!ok) return;
  Call("GameExit");
  run(Quit());
}

Routine HuaweiProxy::Quit() {
  co_await seconds(1);
  SnsGlobal::GameQuit(true);
}

void HuaweiProxy::QuvEnterServer() {
  const std::vector<std::string>& products = QuvLua::QelCsProxy::Instance()->AppstoreIds();
  if (!products.empty()) Call("SetCustomProducts", {text::join(products, ",")});
}

void HuaweiProxy::OnPay(const JsonValue& message) {
  const std::string& url = AssetsHelper::Instance()->SvConfig()->payNotifyUrl;
  if (url.empty()) return;
  const auto paid =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<HuaweiProductData>(
          message);
  const PlayerData& player = ::player();
  const auto form = std::make_shared<Form>();
  form->add("channel_id", ChannelId())
      .add("site_id", ServerConfig::IntSiteID())
      .add("device_id", player.DT_ID)
      .add("uid", player.GUID)
      .add("server_id", player.SERVER_ID)
      .add("inAppPurchaseData", paid->inAppPurchaseData)
      .add("in_app_sign", paid->in_app_sign);
  ZVTools::FileDownloadManager::Instance()->AddFile(url, form, this);
}

void HuaweiProxy::OnFileDownloadFinished(const std::string& fName,
                                         const std::optional<std::string>& text,
                                         const std::optional<std::string>& bts, const Value& args) {
  const ServerConfig& config = *AssetsHelper::Instance()->SvConfig();
  if (fName == config.platformCf.order_url) {
    IPlatform::OnFileDownloadFinished(fName, text, bts, args);
  } else if (fName == config.payNotifyUrl) {
    ZVTools::ZVGdb::L("OnPayNotifyUrlReceieved=" + text.value_or(""));
  }
}

}  // namespace QuvSP
