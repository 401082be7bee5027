/*
 * Describes two store adapters, MeizuProxy and XiaomiProxy, both built on ZVSdkAdapter, and three
 * plain records of roles and sessions. Both adapters have their own versions of the base's hooks
 * for native messages, role events and the result of a login check. XiaomiProxy also has its own
 * login, user agreement, privacy policy and first notice.
 */
#include "channels/XiaomiProxy.h"

namespace QuvSP {

DESCRIBE(MeizuRoleData) {
  FIELDS(roleId, roleName, roleZone, roleLevel, roleTmTotal, userTmTotal, roleVip, gangsFlag,
         rechargeTimes, rechargeFlag, rolePower);
}

DESCRIBE(XiaomiRoleData) { FIELDS(level, uid, nickName, serverId, serverName, zone, zoneName); }

DESCRIBE(XiaoMiSessionData) { FIELDS(errcode, errMsg, adult, age); }

// The list adds nothing because ZVSdkAdapter already names OnNativeMessageReceived as a handler.
// That method is virtual, so a call through the base arrives at the version below.
DESCRIBE(MeizuProxy, ZVSdkAdapter) {}

std::shared_ptr<SdkApiData> MeizuProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void MeizuProxy::QuvCreateRole() { NOT_BUILT(); }

void MeizuProxy::QuvEnterServer() { NOT_BUILT(); }

void MeizuProxy::QuvRoleLevelup(int /*lv*/) { NOT_BUILT(); }

void MeizuProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/, const std::string& /*sresult*/) {
  NOT_BUILT();
}

DESCRIBE(XiaomiProxy, ZVSdkAdapter) {}

void XiaomiProxy::QuvLogin() { NOT_BUILT(); }

std::shared_ptr<SdkApiData> XiaomiProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void XiaomiProxy::QuvCreateRole() { NOT_BUILT(); }

void XiaomiProxy::QuvEnterServer() { NOT_BUILT(); }

void XiaomiProxy::QuvRoleLevelup(int /*lv*/) { NOT_BUILT(); }

void XiaomiProxy::OnUserAgreementResult(bool /*agree*/) { NOT_BUILT(); }

void XiaomiProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/,
                                     const std::string& /*sresult*/) {
  NOT_BUILT();
}

void XiaomiProxy::ShowPrivacyPolicy() { NOT_BUILT(); }

void XiaomiProxy::OnFirstGameNoticeResult(int /*result*/) { NOT_BUILT(); }

}  // namespace QuvSP
