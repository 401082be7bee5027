/*
 * Describes the login, role and payment records of this store and the adapter that works with
 * them. The adapter keeps the last login, the role and the payment being asked about in shared
 * pointers. The answer about a payment arrives at a CheckPayHandler, which holds a Ref back to the
 * adapter.
 */
#include "channels/YsdkProxy.h"

#include "engine/time/Routine.h"

namespace QuvSP {

// Derives from SdkUserData, so a login of this store fits RequestCheckLoginResult of the base,
// which takes that type.
DESCRIBE(YsdkLoginData, SdkUserData) { FIELDS(platform, pf, pf_key, payToken); }

DESCRIBE(YsdkRoleData, SdkUserData) { FIELDS(roleId, roleName, zoneId, zoneName); }

// Carries pf, pf_key and payToken as YsdkLoginData does, so this record is as secret as the login.
DESCRIBE(YSdkPayData, SdkApiData) {
  FIELDS(platform, order, notifyUrl, player_id, pf, pf_key, payToken, realSaveNum, payChannel,
         payState, provideState, extendInfo);
}

// Code 0 is also the value of a new record, so only a record filled from an answer says that
// something is paid.
DESCRIBE(YsdkPayResult) { FIELDS(code, msg); }

DESCRIBE(YsdkProxy, ZVSdkAdapter) {}

void YsdkProxy::QuvInit(const Action& /*dlg*/) { NOT_BUILT(); }

void YsdkProxy::QuvLogin() { NOT_BUILT(); }

std::shared_ptr<SdkApiData> YsdkProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void YsdkProxy::SetPurchaseCustomParams(GetPurchaseInfoEvent& /*request*/) { NOT_BUILT(); }

void YsdkProxy::SetFormCustomParameter(OrderForm& /*form*/) { NOT_BUILT(); }

void YsdkProxy::QuvCreateRole() { NOT_BUILT(); }

void YsdkProxy::QuvEnterServer() { NOT_BUILT(); }

void YsdkProxy::QuvRoleLevelup(int /*lv*/) { NOT_BUILT(); }

void YsdkProxy::ShowPrivacyPolicy() { NOT_BUILT(); }

void YsdkProxy::OnFirstGameNoticeResult(int /*result*/) { NOT_BUILT(); }

// The base version calls DoLogout() directly; this override takes its place, so that call no
// longer follows by itself.
void YsdkProxy::OnLogoutReceived() { NOT_BUILT(); }

void YsdkProxy::SetYsdkPayResult(const std::string& /*text*/) { NOT_BUILT(); }

void YsdkProxy::SetAutoLogoutFlag(bool /*bSet*/) { NOT_BUILT(); }

void YsdkProxy::ClearAutoLogoutFlag() { NOT_BUILT(); }

void YsdkProxy::CheckAutoLogoutFlag() { NOT_BUILT(); }

void YsdkProxy::RequestPayResult(const std::shared_ptr<YSdkPayData>& /*dt*/) { NOT_BUILT(); }

Routine YsdkProxy::LaterGetPayResult(float /*delay*/) { NOT_BUILT(); }

// text and bts are optional, so test that a value is present before reading it; absent is not the
// same as empty.
void YsdkProxy::CheckPayHandler::OnFileDownloadFinished(const std::string& /*fName*/,
                                                        const std::optional<std::string>& /*text*/,
                                                        const std::optional<std::string>& /*bts*/,
                                                        const Value& /*args*/) {
  NOT_BUILT();
}

}  // namespace QuvSP
