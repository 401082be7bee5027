// The stores of Oppo and Vivo.
#pragma once

#include "channels/ZVSdkAdapter.h"

namespace QuvSP {

// The role as Oppo gets it. The level is the one number here; both times are kept as text.
struct OppoUserData {
  std::string roleId, roleUpdateTime, roleName;
  int roleLevel = 0;
  std::string realmId, realmName, realmUnId, realmCreateTime, chapter;
  DESCRIBED(OppoUserData)
};

// Every value is text, the level too, so the int given to QuvRoleLevelup has to be converted
// before it fits roleLevel.
struct VivoRoleData {
  std::string roleId, roleName, roleLevel, serviceAreaID, serviceAreaName;
  DESCRIBED(VivoRoleData)
};

class OppoProxy : public ZVSdkAdapter, public PlatformInstance<OppoProxy> {
 public:
  // VivoProxy has the same site id, so 501 alone does not tell the two apart; the channel id has
  // to be compared as well.
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::OPPO;

  void QuvLogin() override;  // half a second later
  // A logout takes the private exit path of this store instead of calling OnLogoutReceived
  // directly, as VivoProxy does.
  void QuvLogout() override { QuvExitGame(); }
  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void QuvCreateRole() override;
  void QuvEnterServer() override;
  void QuvRoleLevelup(int lv) override;
  void ShowPrivacyPolicy() override;

 private:
  void QuvExitGame();

  // Null until the first role event, so code that reads it earlier has to check.
  std::shared_ptr<OppoUserData> mRoleData;  // made when it is first sent
  DESCRIBED(OppoProxy)
};

class VivoProxy : public ZVSdkAdapter, public PlatformInstance<VivoProxy> {
 public:
  static constexpr int SiteId = 501;
  static constexpr const char* channelId = YiJieChannelId::Vivo;

  // The logout is passed on within the same call, so OnLogoutReceived has already run when this
  // returns.
  void QuvLogout() override { OnLogoutReceived(); }
  std::shared_ptr<SdkApiData> OnNativeMessageReceived(const std::string& jstr) override;
  void QuvCreateRole() override;
  void QuvEnterServer() override;
  void QuvRoleLevelup(int lv) override;
  void ShowPrivacyPolicy() override;
  void OnFirstGameNoticeResult(int result) override;

 private:
  std::shared_ptr<VivoRoleData> mRoleData;  // made when it is first sent
  DESCRIBED(VivoProxy)
};

}  // namespace QuvSP
