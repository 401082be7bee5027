#include "channels/stores/QihooProxy.h"

#include "channels/platform/StoreSession.h"
#include "core/json/JsonDataReflector.h"
#include "core/json/RuntimeJSON.h"
#include "engine/object/Scene.h"
#include "engine/time/Routine.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "shop/vip/VipData.h"

namespace QuvSP {

DESCRIBE(QihooUserData) { FIELDS(id, name, avatar); }

DESCRIBE(QihooOpenIdData) { FIELDS(status, data); }

DESCRIBE(QihooRoleData) {
  FIELDS(type, zoneid, zonename, roleid, rolename, professionid, profession, gender, rolelevel,
         power, vip, balance, partyid, partyname, partyroleid, partyrolename, friendlist);
}

DESCRIBE(QihooProxy, ZVSdkAdapter) {}

ZVSdkAdapter::Role QihooProxy::NewRole() const {
  PlayerData& player = ::player();
  const auto role = std::make_shared<QihooRoleData>();
  role->zoneid = player.SERVER_ID;
  role->zonename = player.SERVER_NAME;
  role->roleid = player.GUID;
  role->rolename = player.GetNickName();
  role->rolelevel = player.GetLevel();
  role->vip = VipData::PlayerLevel();
  return {role, "rolelevel"};
}

void QihooProxy::OnCheckLoginResult(const ZVSdkServerUser& /*dt*/, const std::string& sresult) {
  const auto account =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<QihooOpenIdData>(
          VqJson::RuntimeJSON::jsonDecode(sresult));
  if (account->data) EnterGame(account->data->id);
}

DESCRIBE(LenovoProxy, ZVSdkAdapter) {}

DESCRIBE(UcProxy, ZVSdkAdapter) {}

static Routine loginLater(UcProxy* store) {
  co_await seconds(1);
  store->QuvLogin();
}

void UcProxy::OnAccountSwitched() {
  LeaveSession();
  if (Scene::name() == "Login") {
    QuvLogin();
  } else {
    run(loginLater(this));
  }
}

}  // namespace QuvSP
