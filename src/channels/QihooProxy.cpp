/*
 * Describes the account and role records of 360 and the adapters of three stores, and defines
 * their overrides. All three handle native messages and the login check result; QihooProxy also
 * handles role events and leaving a server, and UcProxy adds a switch of account.
 */
#include "channels/QihooProxy.h"

namespace QuvSP {

DESCRIBE(QihooUserData) { FIELDS(id, name, avatar); }

// data is a nested QihooUserData held by a shared pointer, so it can be null even when status is
// set.
DESCRIBE(QihooOpenIdData) { FIELDS(status, data); }

// Fields left unset keep the defaults of the struct: "无" for the profession, gender, party and
// friend texts, "0" for the balance, which is text, and 0 for the numbers.
DESCRIBE(QihooRoleData) {
  FIELDS(type, zoneid, zonename, roleid, rolename, professionid, profession, gender, rolelevel,
         power, vip, balance, partyid, partyname, partyroleid, partyrolename, friendlist);
}

DESCRIBE(QihooProxy, ZVSdkAdapter) {}

std::shared_ptr<SdkApiData> QihooProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void QihooProxy::QuvCreateRole() { NOT_BUILT(); }

void QihooProxy::QuvEnterServer() { NOT_BUILT(); }

void QihooProxy::QuvRoleLevelup(int /*lv*/) { NOT_BUILT(); }

void QihooProxy::QuvExitServer() { NOT_BUILT(); }

void QihooProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/, const std::string& /*sresult*/) {
  NOT_BUILT();
}

DESCRIBE(LenovoProxy, ZVSdkAdapter) {}

std::shared_ptr<SdkApiData> LenovoProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void LenovoProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/,
                                     const std::string& /*sresult*/) {
  NOT_BUILT();
}

DESCRIBE(UcProxy, ZVSdkAdapter) {}

std::shared_ptr<SdkApiData> UcProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void UcProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/, const std::string& /*sresult*/) {
  NOT_BUILT();
}

void UcProxy::GameLoginChange() { NOT_BUILT(); }

}  // namespace QuvSP
