/*
 * Fits two stores into the login of ZVSdkAdapter: each class enters the game with Account() once
 * the login check has answered, and builds the record of the player for its store. For Xiaomi, the
 * answer to the user agreement is passed on before the login starts, and the answer of the check
 * can lead to a certification after entry. The DESCRIBE lists name the fields of the records, so a
 * renamed field must change in both places.
 */
#include "channels/stores/XiaomiProxy.h"

#include "boot/start/AgreementManager.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "shop/vip/VipData.h"

namespace QuvSP {

DESCRIBE(MeizuRoleData) {
  FIELDS(roleId, roleName, roleZone, roleLevel, roleTmTotal, userTmTotal, roleVip, gangsFlag,
         rechargeTimes, rechargeFlag, rolePower);
}

DESCRIBE(XiaomiRoleData) { FIELDS(level, uid, nickName, serverId, serverName, zone, zoneName); }

DESCRIBE(XiaoMiSessionData) { FIELDS(errcode, errMsg, adult, age); }

DESCRIBE(MeizuProxy, ZVSdkAdapter) {}

void MeizuProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/, const std::string& /*sresult*/) {
  EnterGame(Account());
}

// Fields that are not set here keep their 0. The text beside the record names the field with the
// level and must be spelled as in FIELDS.
ZVSdkAdapter::Role MeizuProxy::NewRole() const {
  PlayerData& player = ::player();
  const auto role = std::make_shared<MeizuRoleData>();
  role->roleId = player.GUID;
  role->roleName = player.GetNickName();
  role->roleZone = std::to_string(player.SERVER_ID);
  role->roleLevel = player.GetLevel();
  role->roleVip = VipData::PlayerLevel();
  return {role, "roleLevel"};
}

DESCRIBE(XiaomiProxy, ZVSdkAdapter) {}

void XiaomiProxy::QuvLogin() {
  Call("OnUserAgreementResult", {*AgreementManager::sResult});
  ZVSdkLogin();
}

void XiaomiProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/, const std::string& sresult) {
  constexpr int ageUnknown = 409;
  // Entry doesn't wait for the age: with adult at 409 the player enters first and
  // GameCertification is called next, while with 0 nothing more follows.
  EnterGame(Account());
  const auto player =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<XiaoMiSessionData>(
          VqJson::RuntimeJSON::jsonDecode(sresult));
  if (player->adult == ageUnknown) Call("GameCertification");
}

ZVSdkAdapter::Role XiaomiProxy::NewRole() const {
  PlayerData& player = ::player();
  // Server and zone are the same here, so one id and one name fill both pairs.
  const std::string server = std::to_string(player.SERVER_ID);
  return {
      std::make_shared<XiaomiRoleData>(XiaomiRoleData{.level = std::to_string(player.GetLevel()),
                                                      .uid = player.GUID,
                                                      .nickName = player.GetNickName(),
                                                      .serverId = server,
                                                      .serverName = player.SERVER_NAME,
                                                      .zone = server,
                                                      .zoneName = player.SERVER_NAME}),
      "level"};
}

}  // namespace QuvSP
