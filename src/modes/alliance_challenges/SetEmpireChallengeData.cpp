/*
 * Sends the outcome of a table challenge and applies the answer. SetData fills the request, and
 * OnReceived parses the reply, branches on its code and finally informs the result window. SetRes
 * applies the balances, both for success and for the refusals that have a text.
 */
#include "modes/alliance_challenges/SetEmpireChallengeData.h"

#include "alliance/guild/GuildManager.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/scenes/QuvGameManager.h"
#include "inventory/items/Item.h"
#include "inventory/items/ItemDataManager.h"
#include "l10n/LangMappingKeys.h"
#include "net/session/SnsGlobal.h"

namespace SinglePlayEvents {

DESCRIBE(SetEmpireChallengeData, SetSingleMapData) {}

void SetEmpireChallengeData::SetData(int gold, int oil, int iron, int gem, int star,
                                     const std::string& challenge_id) {
  // The call's name travels among the data. The constructor must have replaced the inherited
  // api_name by then.
  addJsonData("api_name", api_name);
  addJsonData("gold", gold);
  addJsonData("oil", oil);
  addJsonData("iron", iron);
  addJsonData("gem", gem);
  addJsonData("star", star);
  addJsonData("fought", int(BattleSceneManager::HasFought()));
  addJsonData("id", challenge_id);
}

void SetEmpireChallengeData::SetRes(const RspServerData& reply) {
  SetSingleMapData::SetRes(reply);
  // A gem amount of 0 or less leaves the player's balance unchanged.
  if (reply.gem > 0) player().InitGem(reply.gem);
}

void SetEmpireChallengeData::OnReceived() {
  ZVSnsEvent::OnReceived();
  const Ref<ResultUI> result = QuvGameManager::instance()->resultUI;
  // Without a reply the window is told of a failure and the player's data stays untouched.
  if (!RecvData()) return result->ResultCome(false);
  const auto reply =
      VqJson::JsonDataReflector::Instance()->getCustomObjectFromJsonData<EPRspServerData>(
          RecvData());
  PlayerData& player = ::player();
  switch (reply->code) {
    case 0:
      SetRes(*reply);
      for (const auto& item : reply->items) ItemDataManager::Instance()->setRecvItem(item);
      player.EmpireChallengeCount = reply->usr_cnt;
      GuildManager::StarsWon(reply->star);
      break;
    // Both refusals still bring balances and the number of challenges made. Code -1 below leaves
    // that number alone, and items and stars are credited for code 0 only.
    case -2:
    case -5:
      SetRes(*reply);
      player.EmpireChallengeCount = reply->usr_cnt;
      showTip(Conf::LangMappingKeys::IET_EMPIRECHALL_NOCOUNT());
      break;
    case -1:
      SetRes(*reply);
      showTip(Conf::LangMappingKeys::HM_JOINGUILDTIP());
      break;
    default:
      SnsGlobal::instance()->MessageNeedReset(reply->code, reply->code);
  }
  result->ResultCome(reply->code == 0, reply->items.empty() ? nullptr : reply->items.front());
}

DESCRIBE(SetEmpireChallengeData::EPRspServerData, SetSingleMapData_RspServerData) {
  FIELDS(usr_cnt, star);
}

}  // namespace SinglePlayEvents
