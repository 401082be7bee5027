// The start screen's buttons for logins of the distribution channels, and what their SDKs answer.
#include "channels/aggregation/YiJieChannelId.h"
#include "channels/aggregation/YijieAdapter.h"
#include "channels/older_stores/GfanProxy.h"
#include "channels/older_stores/MzGameProxy.h"
#include "channels/older_stores/Nd91Proxy.h"
#include "channels/older_stores/VkGameProxy.h"
#include "channels/platform/CurrentPlatform.h"
#include "channels/platform/ZVSdkAdapter.h"
#include "channels/stores/GP3Proxy.h"
#include "channels/stores/UCProxy.h"
#include "core/logs/ZVGdb.h"
#include "devtools/level_editor/UserIDEditor.h"
#include "engine/camera/Collider.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Scene.h"
#include "engine/store/Settings.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "net/session/SnsGlobal.h"
#include "ui/windows/QuvUIUtility.h"

using QuvSP::currentPlatform;
using QuvSP::YijieAdapter;
using QuvSP::ZVSdkAdapter;

namespace {

// The buttons are optional parts of the scene, so an unset one is passed over and callers need no
// test of their own.
void show(const Ref<Node>& button, bool shown) {
  if (button) button->active(shown);
}

// Stores with two routes of login, and the one that shows an announcement first.
bool hasTwoRoutes(YijieAdapter* channel) {
  // A null channel counts as having no second route, so the result of currentPlatform can be
  // passed in untested.
  return channel && channel->IsSupportChannelId(YiJieChannelId::TenXunYouXiBi);
}
bool announces(const std::string& channelId) { return channelId == YiJieChannelId::BaiduYiDong; }

}  // namespace

// Works the state out from scratch each time: it hides the retry and Baidu buttons first and shows
// the latter again only for an announcing SDK. It can therefore run at wake-up and again once a
// platform has finished its initialisation.
void SnsGlobal::SetPlatformButtons() {
  YijieAdapter* channel = QuvSP::usesAggregation() ? currentPlatform<YijieAdapter>() : nullptr;
  const bool chooses = hasTwoRoutes(channel) ||
                       (channel && channel->IsSupportChannelId(YiJieChannelId::TenXunYingYongBao));
  show(btnSdkLoginRetry, false);
  show(btnBaiduLogin, false);
  show(btnLoginGP3, chooses || ServerConfig::IntSiteID() == 1001);
  ZVSdkAdapter* sdk = currentPlatform<ZVSdkAdapter>();
  if (!sdk || !announces(sdk->ChannelId())) return;
  show(btnBaiduLogin, true);
  sdk->ShowAnnoucement();
}

void SnsGlobal::SetSdkLoginRetryButton(bool bShow) { show(btnSdkLoginRetry, bShow); }

void SnsGlobal::setLoginBtnEnable(bool b) {
  // Switching off the collider stops the button from taking touches while it stays visible, unlike
  // show(), which removes it from view.
  if (BoxCollider* area = btnLoginGP3 ? btnLoginGP3->get<BoxCollider>() : nullptr) area->enabled(b);
}

void SnsGlobal::OnSdkLoginRetryClick() {
  if (auto sdk = currentPlatform<ZVSdkAdapter>()) sdk->ZVSdkLogin();
}

void SnsGlobal::OnBaiduLoginClick() {
  // Two kinds of adapter can stand behind this button. The cast to the kind that is not in use
  // gives null, so its line does nothing.
  if (auto channel = currentPlatform<YijieAdapter>()) channel->YijieLogin();
  if (auto sdk = currentPlatform<ZVSdkAdapter>()) sdk->ZVSdkLogin();
}

void SnsGlobal::OnYijieInitSuccess() {
  if (YijieAdapter* channel = currentPlatform<YijieAdapter>()) {
    const bool routes = hasTwoRoutes(channel), announcement = announces(channel->GetChannelid());
    // Login starts by itself only when the player has nothing to decide or read. With an
    // announcement it waits for OnBaiduLoginClick; with two routes it waits for a choice, unless
    // AutoLoginYouXiBi finds a stored one.
    if (!routes && !announcement) channel->YijieLogin();
    if (announcement) {
      channel->ShowBaiduAnnoucement();
      show(btnBaiduLogin, true);
    }
    if (routes) {
      SetPlatformButtons();
      AutoLoginYouXiBi(channel);
    }
  }
  if (currentPlatform<ZVSdkAdapter>()) SetPlatformButtons();
}

void SnsGlobal::AutoLoginYouXiBi(YijieAdapter* proxy) {
  constexpr const char* key = "YouXiBi";
  // 0 is a valid route, so a missing key has to be told apart before the number is read; otherwise
  // a first start could pass for a stored choice of QQ. A stored value other than 0 or 1 starts
  // nothing and leaves the choice to the player.
  if (!Settings::has(key)) return;
  const int route = Settings::integer(key);
  if (route == 1) proxy->LoginWX();
  if (route == 0) proxy->LoginQQ();
}

// Starts the login of the store that belongs to the site number. A site without a case starts
// nothing here, as its login comes by another way, but the retry button is hidden for it too.
void SnsGlobal::Set91Login() {
  switch (ServerConfig::IntSiteID()) {
    case 1:
    case 9:
      Nd91Proxy::instance()->login();
      break;
    case 4:
      GfanProxy::instance()->startGfanLogin();
      break;
    case 6:
      SDK360Proxy::instance()->init360SDK(true);
      break;
    case 7:
      SDKPpsProxy::instance()->initPpsSDK(1);
      break;
    case 11:
      MzGameProxy::instance()->login();
      break;
    case 100:
      VkGameProxy::instance()->login();
      break;
    case 101:
      OkGameProxy::instance()->login();
      break;
    case 102:
      MaGameProxy::instance()->login();
      break;
    case 502:
      InitUcSdkLogin();
      break;
    default:
      break;
  }
  show(btnSdkLoginRetry, false);
}

void SnsGlobal::InitUcSdkLogin() {
  UCProxy::Instance()->init();
  UCProxy::Instance()->login();
}

void SnsGlobal::InitJPushSdk() {
  if (QuvUIUtility::sUseYijieSdkForTorvi && ServerConfig::IntSiteID() == 300) {
    NativeBridge::call("JPushSdk", "init");
  }
}

void SnsGlobal::LoginGP3() {
  if (auto channel = currentPlatform<QuvSP::GP3Proxy>()) channel->LoginGP3();
}

// The text is ignored, so a cancelled login and a failed one look alike to the player: both just
// bring back the retry button that Set91Login hid.
void SnsGlobal::CancelLogin(const std::string& /*info*/) { show(btnSdkLoginRetry, true); }

// Takes the passport by value because a developer's own ID, if one is entered, replaces it before
// it is stored.
void SnsGlobal::Get91PassPort(std::string info) {
  show(btnBaiduLogin, false);
  show(btnSdkLoginRetry, false);
  ZVTools::ZVGdb::E("Get91PassPort ***");  // it is all that the login asks for
  const Ref<UserIDEditor> developer = UserIDEditor::Instance();
  if (developer && !developer->UserID().empty()) info = developer->UserID();
  // The passport has to be in the player before the login scene loads. A later ReinitPlayerData
  // keeps it, since nextPlayer copies DT_ID.
  if (PlayerManager* manager = PlayerManager::instance()) manager->Player->DT_ID = info;
  GUID91 = info;
  Scene::load("Login");
}
