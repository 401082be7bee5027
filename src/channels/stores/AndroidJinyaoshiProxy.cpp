/*
 * Handles login, registration and password reset for accounts of our own service, and remembers
 * the last one accepted. QuvLogin fetches the kept account and gives it to the view together with
 * this object, whose OnXxx methods do the rest. Each checks its inputs, fills a request and passes
 * it to send, which reduces the reply to one code for the callback, 0 being success. Where an
 * account goes along, success also hands the device id to the session and stores the account.
 */
#include "channels/stores/AndroidJinyaoshiProxy.h"

#include "boot/accounts/SocialLoginEvent.h"
#include "channels/stores/JinyaoshiAccountView.h"
#include "core/json/RuntimeJSON.h"
#include "engine/store/Codecs.h"
#include "engine/store/SecretStore.h"
#include "engine/store/Settings.h"
#include "game/AtHand.h"
#include "l10n/LangMappingKeys.h"
#include "net/requests/AskBackend.h"
#include "net/requests/Reply.h"
#include "net/requests/ZVSnsProxy.h"
#include "net/session/SnsGlobal.h"

namespace QuvSP {

DESCRIBE(AndroidJinyaoshiProxy, AndroidActivityPlatform, ICustomAccount) {}

// Older versions kept the account readable among the settings.
static std::string keptAccount(const char* key) {
  // An entry in the settings takes precedence; the SecretStore is read only when there is none.
  const std::string old = Settings::text(key);
  if (old.empty()) return SecretStore::read(key);
  std::string account;
  try {
    account = ZVSnsProxy::DecompressBytes(codec::fromBase64(old));
  } catch (const std::exception& error) {
    Log::error("The remembered account cannot be read: {}", error.what());
  }
  // The old entry goes once it has been moved, or when nothing could be read from it. If the write
  // fails it stays, so the next call tries again, and this login still gets the account.
  if (account.empty() || SecretStore::write(key, account)) {
    Settings::remove(key);
    Settings::save();
  }
  return account;
}

void AndroidJinyaoshiProxy::QuvLogin() {
  const std::string kept = keptAccount(cAccountKey);
  // With nothing kept, mData goes to the view as it stands, which is null at first.
  if (!kept.empty()) mData = recordOf<LocalUserData>(VqJson::RuntimeJSON::jsonDecode(kept));
  if (JinyaoshiAccountView* const view = JinyaoshiAccountView::sInstance()) {
    view->SetAccountLister(this, mData);
  } else {
    Log::error("QuvLogin... no view!");
  }
}

void AndroidJinyaoshiProxy::QuvLogout() {
  // Both places have to be cleared: an entry left in the settings would be moved back into the
  // SecretStore by keptAccount.
  SecretStore::remove(cAccountKey);
  Settings::remove(cAccountKey);
}

// One empty input is enough to show the tip, report -1 and send nothing. The caller must then
// return, since the callback has already been told.
static bool complete(std::initializer_list<std::string> inputs,
                     const ICustomAccount::ResultDlg& callback) {
  if (std::find(inputs.begin(), inputs.end(), "") == inputs.end()) return true;
  showTip(Conf::LangMappingKeys::IET_LOGIN_FAILD());
  callback(-1);
  return false;
}

// The callback and the account, which is kept after success, belong to this request alone.
template <class Request>
static void send(const std::shared_ptr<Request>& request, AndroidJinyaoshiProxy* store,
                 const ICustomAccount::ResultDlg& callback, const char* key = "",
                 const std::shared_ptr<LocalUserData>& account = nullptr) {
  // The lambda copies what it needs, as the answer comes later. The key is copied as a bare
  // pointer and so has to be a constant that lives on.
  askBackendForAnyAnswer(store, request, [=](const auto& answered) {
    const auto reply = answered->Data();
    const bool lacksCity = account && reply && reply->device_id.empty();
    // No reply counts as -1, and so does a code of 0 without a device id when an account is to be
    // kept. Without an account, as for a register code, the same reply stays 0. Other codes pass
    // unchanged.
    const int code = !reply || (reply->code == 0 && lacksCity) ? -1 : reply->code;
    if (code == 0 && account) {
      SnsGlobal::instance()->Get91PassPort(reply->device_id);
      const auto json = VqJson::JsonDataReflector::Instance()->getJsonDataFromObject(account);
      SecretStore::write(key, VqJson::RuntimeJSON::jsonEncode(json));
    }
    // Without a reply there is no message to show here, and the callback alone hears of it.
    if (reply && code != 0) tellRefusal(reply->msg, code);
    callback(code);
  });
}

// Makes a new record each time, so a request still under way keeps the account it was sent with.
static std::shared_ptr<LocalUserData> typed(const std::string& user, const std::string& pass) {
  const auto account = std::make_shared<LocalUserData>();
  account->user = user;
  account->password = pass;
  return account;
}

void AndroidJinyaoshiProxy::OnLogin(const std::string& user, const std::string& pass,
                                    const ResultDlg& callback) {
  if (!complete({user, pass}, callback)) return;
  // mData changes at once, whereas the SecretStore gets the account only after success.
  mData = typed(user, pass);
  const auto request = std::make_shared<SocialLoginEvent>();
  request->SetJsonData(user, pass);
  send(request, this, callback, cAccountKey, mData);
}

void AndroidJinyaoshiProxy::OnSendRegisterCode(const std::string& user, const ResultDlg& callback) {
  if (!complete({user}, callback)) return;
  const auto request = std::make_shared<SocialRequestRegisterCodeEvent>();
  request->SetData(user);
  // No account goes along, so nothing is stored and the reply needs no device id.
  send(request, this, callback);
}

void AndroidJinyaoshiProxy::OnRegister(const std::string& user, const std::string& pass,
                                       const std::string& code, const std::string& referee,
                                       const ResultDlg& callback) {
  // The referee is not checked and may be empty.
  if (!complete({user, pass, code}, callback)) return;
  mData = typed(user, pass);
  const auto request = std::make_shared<SocialRegisterEvent>();
  request->SetData(user, pass, code, referee);
  send(request, this, callback, cAccountKey, mData);
}

void AndroidJinyaoshiProxy::OnSendResetCode(const std::string& user, const ResultDlg& callback) {
  if (!complete({user}, callback)) return;
  const auto request = std::make_shared<SocialRequestResetCodeEvent>();
  request->SetData(user);
  send(request, this, callback);
}

void AndroidJinyaoshiProxy::OnReset(const std::string& user, const std::string& pass,
                                    const std::string& code, const ResultDlg& callback) {
  if (!complete({user, pass, code}, callback)) return;
  mData = typed(user, pass);
  const auto request = std::make_shared<SocialResetEvent>();
  request->SetData(user, pass, code);
  // The account is kept with its new password, so the next QuvLogin offers that one.
  send(request, this, callback, cAccountKey, mData);
}

}  // namespace QuvSP
