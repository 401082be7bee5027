/*
 * Describes the role records of the two stores and their adapters, and defines the overrides
 * through which logins, native messages, role events and the privacy policy reach each store. Both
 * adapters keep one role record for the events of creating a role, entering a server and levelling
 * up.
 */
#include "channels/OppoProxy.h"

namespace QuvSP {

// roleLevel is listed among text fields but is an int, unlike the field of the same name in
// VivoRoleData.
DESCRIBE(OppoUserData) {
  FIELDS(roleId, roleUpdateTime, roleName, roleLevel, realmId, realmName, realmUnId,
         realmCreateTime, chapter);
}

DESCRIBE(VivoRoleData) { FIELDS(roleId, roleName, roleLevel, serviceAreaID, serviceAreaName); }

DESCRIBE(OppoProxy, ZVSdkAdapter) {}

void OppoProxy::QuvLogin() { NOT_BUILT(); }

std::shared_ptr<SdkApiData> OppoProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void OppoProxy::QuvCreateRole() { NOT_BUILT(); }

void OppoProxy::QuvEnterServer() { NOT_BUILT(); }

void OppoProxy::QuvRoleLevelup(int /*lv*/) { NOT_BUILT(); }

void OppoProxy::ShowPrivacyPolicy() { NOT_BUILT(); }

void OppoProxy::QuvExitGame() { NOT_BUILT(); }

DESCRIBE(VivoProxy, ZVSdkAdapter) {}

std::shared_ptr<SdkApiData> VivoProxy::OnNativeMessageReceived(const std::string& /*jstr*/) {
  NOT_BUILT();
}

void VivoProxy::QuvCreateRole() { NOT_BUILT(); }

void VivoProxy::QuvEnterServer() { NOT_BUILT(); }

void VivoProxy::QuvRoleLevelup(int /*lv*/) { NOT_BUILT(); }

void VivoProxy::ShowPrivacyPolicy() { NOT_BUILT(); }

void VivoProxy::OnFirstGameNoticeResult(int /*result*/) { NOT_BUILT(); }

}  // namespace QuvSP
