/*
 * Runs login, logout and payment for a store whose login may outlive the program. A saved setting
 * carries the state: 1 means that a login was started and not answered, 0 that the start has made
 * its check, and no entry that a login or logout was answered since. QuvInit reads it before
 * anything else, QuvLogin raises it, and the answers remove it. Payments are separate: OnPay
 * filters the message, and ConfirmPay then asks the address named in it until the payment is
 * confirmed or the tries are used up.
 */
#include "channels/stores/YsdkProxy.h"

#include "boot/start/ServerConfig.h"
#include "channels/payment/GetPurchaseInfoEvent.h"
#include "channels/platform/StoreSession.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Settings.h"
#include "engine/time/Routine.h"
#include "engine/web/Browser.h"
#include "engine/web/Form.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"

namespace QuvSP {

DESCRIBE(YsdkLoginData, SdkUserData) { FIELDS(platform, pf, pf_key, payToken); }

DESCRIBE(YsdkRoleData, SdkUserData) { FIELDS(roleId, roleName, zoneId, zoneName); }

DESCRIBE(YSdkPayData, SdkApiData) {
  FIELDS(platform, order, notifyUrl, player_id, pf, pf_key, payToken, realSaveNum, payChannel,
         payState, provideState, extendInfo);
}

DESCRIBE(YsdkPayResult) { FIELDS(code, msg); }

DESCRIBE(YsdkProxy, ZVSdkAdapter) {}

namespace {

// "https://host:port"
std::string_view origin(std::string_view url) {
  const std::size_t host = url.find("://");
  // After "https" the find gives 5, so the search for the end starts at 8, behind both slashes;
  // from an earlier place it would cut there. Without a "/", "?" or "#" the whole text is the
  // origin.
  return host == std::string_view::npos ? "" : url.substr(0, url.find_first_of("/?#", host + 3));
}

// Tokens go where the SDK says, but never where others could read them.
bool isSafe(const std::string& url) {
  if (Browser::isSafeAddress(url)) return true;
  Log::error("no payment is confirmed at {}: others could read what is sent there", origin(url));
  return false;
}

}  // namespace

void YsdkProxy::QuvInit(const Action& dlg) {
  // This must come before the base class starts, since QuvLogin would overwrite what the last run
  // has left.
  CheckAutoLogoutFlag();
  ZVSdkAdapter::QuvInit(dlg);
}

void YsdkProxy::QuvLogin() {
  SetAutoLogoutFlag(true);
  ZVSdkLogin();
}

void YsdkProxy::SetAutoLogoutFlag(bool bSet) {
  Settings::set(cYsdkLogoutKey, bSet ? 1 : 0);
  // Saved at once, as the flag has to survive a program that ends during the login.
  Settings::save();
}

void YsdkProxy::ClearAutoLogoutFlag() {
  if (!Settings::has(cYsdkLogoutKey)) return;
  Settings::remove(cYsdkLogoutKey);
  Settings::save();
}

void YsdkProxy::CheckAutoLogoutFlag() {
  if (Settings::integer(cYsdkLogoutKey) > 0) QuvLogout();
  // The entry is set to 0 and not removed, because its mere presence tells OnLogoutReceived that a
  // logout is no wish of the player.
  SetAutoLogoutFlag(false);
}

// The answer to a logout that the start has asked for does not end the game.
void YsdkProxy::OnLogoutReceived() {
  Settings::has(cYsdkLogoutKey) ? ClearAutoLogoutFlag() : DoLogout();
}

void YsdkProxy::OnLogin() {
  ClearAutoLogoutFlag();
  ZVSdkAdapter::OnLogin();
}

void YsdkProxy::OnLoginFailed() {
  ClearAutoLogoutFlag();
  // A failed attempt while somebody is logged in needs no retry button.
  if (!bLogined) SnsGlobal::instance()->SetSdkLoginRetryButton(true);
}

void YsdkProxy::OnBackKey() {
  ZVSdkAdapter::OnBackKey();
  askToQuit({Owner::always(), &SnsGlobal::GameQuit});
}

std::shared_ptr<YsdkLoginData> YsdkProxy::Login() const {
  // The cast holds because LoginType() names YsdkLoginData; the two must change together. Without
  // a login the result is null.
  return std::static_pointer_cast<YsdkLoginData>(mLoginData);
}

void YsdkProxy::SetPurchaseCustomParams(GetPurchaseInfoEvent& request) {
  request.SetYsdkParams(Login());
}

void YsdkProxy::SetFormCustomParameter(OrderForm& form) {
  ZVSdkAdapter::SetFormCustomParameter(form);
  const std::shared_ptr<YsdkLoginData> login = Login();
  if (!login) return;
  form["player_id"] = login->playerid;
  form["platform"] = std::to_string(login->platform);
  form["pf"] = login->pf;
  form["pf_key"] = login->pf_key;
  form["payToken"] = login->payToken;
}

ZVSdkAdapter::Role YsdkProxy::NewRole() const {
  PlayerData& player = ::player();
  const auto role = std::make_shared<YsdkRoleData>();
  role->roleId = player.GUID;
  role->roleName = player.GetNickName();
  role->zoneId = std::to_string(player.SERVER_ID);
  role->zoneName = player.SERVER_NAME;
  // The name of the level's field is empty because this record has none.
  return {role, ""};
}

void YsdkProxy::OnPay(const JsonValue& message) {
  const auto pay =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<YSdkPayData>(message);
  // The address is checked here, before ConfirmPay sends payToken to it.
  if (pay->code == 0 && isSafe(pay->notifyUrl)) run(ConfirmPay(pay));
}

// The store tells our service a little later than the player.
Routine YsdkProxy::ConfirmPay(std::shared_ptr<YSdkPayData> pay) {
  const auto form = std::make_shared<Form>();
  form->add("platform", pay->platform)
      .add("order", pay->order)
      .add("player_id", pay->player_id)
      .add("pf", pay->pf)
      .add("pf_key", pay->pf_key)
      .add("payToken", pay->payToken);
  // With a limit of 3, the first request goes out at once, the second 1 second after the first
  // reply and the third 2 seconds after the next. A third reply without code 0 ends the routine
  // silently.
  for (int asked = 1;; ++asked) {
    std::string reply;
    co_await postToService(pay->notifyUrl, form, reply);
    const auto result =
        VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<YsdkPayResult>(
            VqJson::RuntimeJSON::jsonDecode(reply));
    if (!result && !reply.empty()) showTip("The payment's confirmation cannot be read");
    if (!result || result->code == 0 || asked == cYsdkMaxPayRetrys) co_return;
    co_await seconds(static_cast<float>(asked));
  }
}

}  // namespace QuvSP
