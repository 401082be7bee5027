/*
 * Connects the game to a store SDK through named native calls and the JSON messages that come
 * back. QuvInit tells the native side which node and handler to answer; OnNativeMessageReceived
 * then sends each message to its handler by api_name. A login goes through OnLogin, then either
 * straight to EnterGame or first through CheckLogin, as Rules() decides. bLogined is shared by all
 * of this: it blocks repeated logins, is required for payment, and has to be cleared before a new
 * login can count.
 */
#include "channels/platform/ZVSdkAdapter.h"

#include "boot/start/AgreementManager.h"
#include "boot/start/ServerConfig.h"
#include "channels/platform/StoreSession.h"
#include "config/shop/CnfIAPManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "core/logs/ZVGdb.h"
#include "engine/device/NativeBridge.h"
#include "engine/object/Scene.h"
#include "engine/time/Routine.h"
#include "engine/web/Form.h"
#include "game/AtHand.h"
#include "game/player/PlayerManager.h"
#include "net/requests/AssetsHelper.h"
#include "net/session/SnsGlobal.h"
#include "scripting/QelCsProxy.h"

using VqJson::JsonDataReflector;
using VqJson::RuntimeJSON;
using ZVTools::ZVGdb;

namespace QuvSP {

// The handler is found by this name, which QuvInit passes on as text; both have to change
// together.
DESCRIBE(ZVSdkAdapter, IPlatform) { HANDLERS(OnNativeMessageReceived); }

// Its ways to pay stand in a table that is loaded after the start.
PaySolutionList ZVSdkAdapter::PaySolutions() {
  const auto table = Conf::CnfIAPManager::Instance()->Config();
  // The list is built once. Until the table is there the unset list is returned, and a later call
  // tries again.
  if (mSolutions || !table) return mSolutions;
  mSolutions = std::make_shared<PaySolutionList::element_type>();
  for (const auto& row : table->cnf_iap) {
    if (row->enable > 0 && row->site_id == ServerConfig::IntSiteID()) mSolutions->push_back(row);
  }
  return mSolutions;
}

const std::string& ZVSdkAdapter::Sdk() {
  // Fetched on first use and kept; an empty answer is asked for again next time.
  if (mSdk.empty())
    mSdk = NativeBridge::call("com.mostrelYijie.vendralor.ZVSdk", "Instance").text();
  return mSdk;
}

Value ZVSdkAdapter::Call(const std::string& function, const std::vector<Value>& arguments) {
  return NativeBridge::call(Sdk(), function, arguments);
}

void ZVSdkAdapter::QuvInit(const Action& dlg) {
  // The node has to have its final name before InitSdk, because the SDK is told to send its
  // messages to that name.
  node().name = "_" + std::string(type().shortName());
  const SdkConf answers{node().name, "OnNativeMessageReceived"};
  Call("InitSdk",
       {RuntimeJSON::jsonEncode(JsonDataReflector::Instance()->getJsonDataFromObject(answers))});
  IPlatform::QuvInit(dlg);
}

void ZVSdkAdapter::ZVSdkLogin() { Call("GameLogin"); }
void ZVSdkAdapter::QuvLogout() { Call("GameLogout"); }
std::string ZVSdkAdapter::ChannelId() { return Call("GetChannelId").text(); }

void ZVSdkAdapter::SetFormCustomParameter(OrderForm& form) { form["channel_id"] = ChannelId(); }

bool ZVSdkAdapter::QuvPay(const std::string& orderId, const std::string& /*package_id*/,
                          const std::string& /*productId*/, const std::string& /*productName*/,
                          double /*productOrignalPrice*/, double /*productPrice*/,
                          const std::string& /*uid*/, const std::string& desc) {
  // Payment needs a login and the order text in desc, which is all that the SDK gets. Its answer
  // comes later as a "Pay" message.
  if (!bLogined || desc.empty()) return false;
  ZVGdb::L("QuvPay=" + orderId);
  Call("Pay", {desc});
  return false;
}

void ZVSdkAdapter::ShowPrivacyPolicy() {
  AgreementManager* const agreement = AgreementManager::sInstance();
  if (Rules().privacyButton && agreement) agreement->ShowPrivacy();
}

void ZVSdkAdapter::OnFirstGameNoticeResult(int result) {
  // Only result 0 is passed on, and only for stores whose rules ask for it.
  if (Rules().tellsNotice && result == 0) Call("OnFirstGameNoticeResult", {0});
}

std::shared_ptr<SdkApiData> ZVSdkAdapter::OnNativeMessageReceived(const std::string& jstr) {
  const JsonValue json = RuntimeJSON::jsonDecode(jstr);
  JsonDataReflector& mapper = *JsonDataReflector::Instance();
  // Read first as the common base, just to learn the kind; handlers that need more read the JSON
  // again.
  const auto message = mapper.getCustomObjectFromJsonData<SdkApiData>(json);
  if (!message) return nullptr;
  const std::string& kind = message->api_name;
  ZVGdb::L("OnNativeMessageReceived=" + kind);
  if (kind == "GameLogin") PlayerManager::instance()->sdk_login_msg(message->sdk_msg);
  if (kind == "GameLogout") OnLogoutReceived();
  if (kind == "RewardAd") {
    mAdDlg(message->msg);
    showTip(message->msg);
  }
  // Scripts get the raw text of each readable message, before the login, payment and account
  // handlers below run.
  QuvLua::QelCsProxy::Instance()->OnSdkMessageReceived(kind, jstr);

  constexpr int backKey = 4;
  if (kind == "KeyClick" && json.map()->get("keyCode").as<int>() == backKey) OnBackKey();
  // Runs the delegate from QuvInit once more, for stores whose rules ask for it.
  if (kind == "Init" && Rules().initAgain) mInitDlg();
  if (kind == "LoginChange") OnAccountSwitched();
  if (kind == "Pay") OnPay(json);
  if (kind == "GameLogin") {
    // Read as the type that LoginType() names, so an adapter can have login fields of its own.
    mLoginData = mapper.getObjectFromJsonData(LoginType(), json).as<std::shared_ptr<SdkUserData>>();
    mLoginData->code == 0 ? OnLogin() : OnLoginFailed();
  }
  return message;
}

void ZVSdkAdapter::OnBackKey() { Call("GameExit"); }

// The SDK may answer more than once.
void ZVSdkAdapter::OnLogin() {
  const StoreRules rules = Rules();
  // An account the store does not know is ignored without setting bLogined: under knownOnly,
  // isauth 0 returns here and a later answer with 1 still gets in.
  if (bLogined || (rules.knownOnly && mLoginData->isauth <= 0)) return;
  // Set before the check starts, so a second answer during CheckLogin does not start another one.
  bLogined = true;
  if (rules.checked) {
    run(CheckLogin());
  } else {
    EnterGame(Account());
  }
}

void ZVSdkAdapter::OnLoginFailed() {
  bLogined = false;
  RetryLogin();
}

void ZVSdkAdapter::RetryLogin() {
  // Bounds the automatic retries; once the limit is reached a failure starts no new login.
  if (mLoginFailures >= cMaxRetryTimes) return;
  ++mLoginFailures;
  QuvLogin();
}

void ZVSdkAdapter::EnterGame(const std::string& account) {
  SnsGlobal::instance()->Get91PassPort(account);
}

// Neither the account nor its token goes into the log.
Routine ZVSdkAdapter::CheckLogin() {
  const std::string url = AssetsHelper::Instance()->SvConfig()->platformCf.login_check_url;
  // Kept in a local, since each ChannelId() is a call into native code.
  const std::string channel = ChannelId();
  const auto form = std::make_shared<Form>();
  form->add("sid", mLoginData->playerid).add("channel_id", channel);
  if (!mLoginData->token.empty()) form->add("token", mLoginData->token);
  ZVGdb::L(fmt::format("{},channel_id={}", url, channel));
  std::string reply;
  // The reply lives in this routine, which waits here, so the reference stays valid.
  co_await postToService(url, form, reply);
  SetCheckLoginResult(reply);
}

void ZVSdkAdapter::SetCheckLoginResult(const std::string& text) {
  const auto user = JsonDataReflector::Instance()->getCustomObjectFromJsonData<ZVSdkServerUser>(
      RuntimeJSON::jsonDecode(text));
  if (user && user->code == 0) return OnCheckLoginResult(*user, text);
  // Cleared before the retry button appears; otherwise OnLogin would ignore the next answer. A
  // reply that cannot be read is treated like a refusal.
  bLogined = false;
  showTip("SetCheckLoginResult..err.." + text);
  SnsGlobal::instance()->SetSdkLoginRetryButton(true);
}

void ZVSdkAdapter::OnCheckLoginResult(const ZVSdkServerUser& dt, const std::string& /*sresult*/) {
  // After a check the player enters with the account id from the reply, not with the store's
  // playerid.
  EnterGame(dt.accountId);
}

void ZVSdkAdapter::QuvSetRoleData(const std::string& jstr) { Call("SavePlayerInfo", {jstr}); }

void ZVSdkAdapter::QuvSetRoleData(const ValueMap& data) {
  QuvSetRoleData(RuntimeJSON::jsonEncode(data));
}

void ZVSdkAdapter::SendRole(const std::string& event, std::optional<int> level) {
  // The record is made on first use and reused, so a call without a level sends the previous one:
  // level 12 in one event is still 12 in the next.
  if (mRole.record.isNone()) mRole = NewRole();
  const Value::Instance* const record = mRole.record.instance();
  if (!record) return;
  const auto set = [&](const std::string& name, const Value& value) {
    // Names that the record type lacks are skipped, so record types may differ between stores.
    if (const Field* field = record->type->field(name)) field->set(record->pointer, value);
  };
  if (level) set(mRole.level, *level);
  set("type", event);
  const JsonValue role = JsonDataReflector::Instance()->getJsonDataFromObject(*record);
  QuvSetRoleData(RuntimeJSON::jsonEncode(role));
}

void ZVSdkAdapter::DoLogout() {
  tellOfClosing();
  // The game closes two seconds after the tip, and the SDK object is the target asked to restart
  // it.
  run(closeGame(2, Sdk()));
}

void ZVSdkAdapter::LeaveSession() {
  tellOfClosing();
  bLogined = false;
  leaveSession();
}

void ZVSdkAdapter::OnAccountSwitched() {
  if (!Rules().backToLogin) return;
  // Has to come before QuvLogin: it clears bLogined, without which the new account's answer would
  // be ignored.
  LeaveSession();
  QuvLogin();
  Scene::load("Login");
}

}  // namespace QuvSP
