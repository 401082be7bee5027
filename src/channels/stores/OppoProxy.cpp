#include "channels/stores/OppoProxy.h"

#include "engine/time/Clock.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"

namespace QuvSP {

DESCRIBE(OppoUserData) {
  FIELDS(roleId, roleUpdateTime, roleName, roleLevel, realmId, realmName, realmUnId,
         realmCreateTime, chapter);
}

DESCRIBE(VivoRoleData) { FIELDS(roleId, roleName, roleLevel, serviceAreaID, serviceAreaName); }

DESCRIBE(OppoProxy, ZVSdkAdapter) {}

static Routine loginLater(OppoProxy* store) {
  co_await seconds(0.5f);
  store->ZVSdkLogin();
}

void OppoProxy::QuvLogin() { run(loginLater(this)); }

ZVSdkAdapter::Role OppoProxy::NewRole() const {
  PlayerData& player = ::player();
  const std::string server = std::to_string(player.SERVER_ID);
  return {std::make_shared<OppoUserData>(OppoUserData{
              .roleId = player.GUID,
              .roleUpdateTime = Clock::localDate(Clock::unixSeconds(), "yyyy-MM-dd HH:mm:ss"),
              .roleName = player.GetNickName(),
              .roleLevel = player.GetLevel(),
              .realmId = server,
              .realmName = player.SERVER_NAME,
              .realmUnId = server + "-" + player.SERVER_NAME,
              .realmCreateTime = Clock::localDate(player.open_datetime),
              .chapter = player.SERVER_NAME}),
          "roleLevel"};
}

DESCRIBE(VivoProxy, ZVSdkAdapter) {}

ZVSdkAdapter::Role VivoProxy::NewRole() const {
  PlayerData& player = ::player();
  return {
      std::make_shared<VivoRoleData>(VivoRoleData{.roleId = player.GUID,
                                                  .roleName = player.GetNickName(),
                                                  .roleLevel = std::to_string(player.GetLevel()),
                                                  .serviceAreaID = std::to_string(player.SERVER_ID),
                                                  .serviceAreaName = player.SERVER_NAME}),
      "roleLevel"};
}

}  // namespace QuvSP
