/*
 * Turns replies of the server into logs on PlayerManager, into ids, or into changes of the
 * player's own data. The list readers return false when the reply is absent or its ret is not
 * true, while a reply without rows counts as success with an empty list. The ids that
 * GetBattleIdsEvent collects have the form that GetBattleResultEvent takes to ask for the full
 * entries. GetBattleRoleVarEvent also handles a flag in ResultUI that spans request and reply.
 */
#include "battle_session/requests/GetBattleResultEvent.h"

#include "alliance/war/EWarMapData.h"
#include "battle_session/hud/ResultUI.h"
#include "battle_session/replay/BattleLogData.h"
#include "config/core/GameplayConfManager.h"
#include "core/json/JsonDataReflector.h"
#include "game/AtHand.h"
#include "game/player/PlayerData.h"
#include "game/player/PlayerManager.h"
#include "game/player/ServerResData.h"
#include "l10n/LangMappingKeys.h"

using VqJson::JsonDataReflector;

namespace {

template <class T>
std::shared_ptr<T> read(const JsonValue& map) {
  return JsonDataReflector::Instance()->getCustomObjectFromJsonData<T>(map);
}

// The pointer is tested first, because without a reply there is nothing to ask for ret.
bool succeeded(const std::shared_ptr<JsonMap>& reply) {
  return reply && ZVSnsEvent::GetJsonBool(reply->get("ret"));
}

}  // namespace

DESCRIBE(GetFastBattleLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool GetFastBattleLogEvent::getData() {
  // Leaves before the clear, so a failed request keeps the log that was there.
  if (!succeeded(RecvData())) return false;
  auto& log = PlayerManager::instance()->fastBattleLog;
  log.clear();
  const JsonValue rows = RecvData()->get("data");
  if (!rows.list()) return true;
  for (const JsonValue& row : *rows.list()) {
    if (row.map()) log.push_back(read<FastBattleLogData>(row));
  }
  return true;
}

DESCRIBE(GetBattleIdsEvent, ZVSnsEvent) {
  FIELDS(battleIDList);
  CONSTANTS(api_name);
}

bool GetBattleIdsEvent::getData() {
  if (!succeeded(RecvData())) return false;
  battleIDList.clear();
  const JsonValue rows = RecvData()->get("ids");
  if (!rows.list()) return true;
  for (const JsonValue& row : *rows.list()) {
    // Kept as text, which is how GetBattleResultEvent sends the ids back.
    if (row.map()) battleIDList.push_back(row.map()->get("id").text());
  }
  return true;
}

DESCRIBE(GetBattleResultEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetBattleResultEvent::setData(const std::vector<std::string>& battleIDList) {
  addJsonData("api_name", api_name);
  addJsonData("battle_ids", JsonList(battleIDList.begin(), battleIDList.end()));
}

bool GetBattleResultEvent::getData() {
  auto& log = PlayerManager::instance()->battleLog;
  // Cleared before the reply is checked, so after a failure the log is empty, whereas the short
  // list keeps its old entries.
  log.clear();
  if (!succeeded(RecvData())) return false;
  const JsonValue rows = RecvData()->get("data");
  if (!rows.map()) return true;
  // The rows come as a map here, not as a list. Its keys are not used, and a row without battle_id
  // is passed over.
  for (const auto& [key, row] : *rows.map()) {
    if (!row.map() || !row.map()->find("battle_id")) continue;
    auto battle = read<BattleLogData>(row);
    // The text "-1" means no alliance. Resetting it lets readers test for a value instead of
    // comparing with that text.
    if (battle->EnemyGuildId == "-1") battle->EnemyGuildId.reset();
    log.push_back(std::move(battle));
  }
  return true;
}

DESCRIBE(GetBattleRoleVarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetBattleRoleVarEvent::setData() {
  addJsonData("api_name", api_name);
  addJsonData("var_name", "achieve_point,w_achieve_point,w_honor,w_level,gold,oil,iron,gem");
  const int async = Conf::GameplayConfManager::Instance()->GetConfField(ResultUI::cAsyncResAtEnd);
  // Raised here only if the setting is below 1. Both ways through getData lower it, so a reply
  // with an error does not leave it standing.
  if (async < 1) ResultUI::SetAsyncRes(true);
}

void GetBattleRoleVarEvent::getData() {
  if (CodeErr() != 0) return ResultUI::SetAsyncRes(false);  // the player has what he had
  const JsonMap& reply = *RecvData();
  PlayerData& player = ::player();
  player.InitAcheivePoint(jsToInt(reply.get("achieve_point")));
  player.InitWAcheivePoint(jsToInt(reply.get("w_achieve_point")));
  player.InitWarPoints(jsToInt(reply.get("w_honor")));
  player.InitWLevel(jsToInt(reply.get("w_level")));
  player.SyncServerData(*read<ServerResData>(RecvData()));
  ResultUI::SetAsyncRes(false);
}

DESCRIBE(CheckWorldBattleRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void CheckWorldBattleRewardEvent::getData() {
  // A code other than 0 is told as taken. The delegate is empty after the default constructor,
  // hence the check.
  if (mRefresh) mRefresh(jsToInt(RecvData()->get("code")) != 0);
}

DESCRIBE(GetArchDailyAwardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetArchDailyAwardEvent::getData() {
  // On an error the points stay as they were and no tip appears.
  if (CodeErr() != 0) return;
  const int points = jsToInt(RecvData()->get("achieve_point"));
  player().InitAcheivePoint(points);
  showGreenTip(Conf::LangMappingKeys::WM_INVITE_GET_AWARD_SUC());
}

DESCRIBE(GetEWarBattleMapEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetEWarBattleMapEvent::SetTargetUid(const std::string& uid) {
  addJsonData("api_name", api_name);
  addJsonData("uid", uid);
}

std::shared_ptr<EWarData::EWarMapData> GetEWarBattleMapEvent::ServerMapData() {
  // Read at the first call that finds a reply and then kept, so later callers share one object.
  // Before that the result is null, and the next call tries again.
  if (!mMapData && RecvData()) mMapData = read<EWarData::EWarMapData>(RecvData());
  return mMapData;
}
