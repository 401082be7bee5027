/*
 * Sends a battle id to the server and reads the battle_result part of the reply; without that part
 * Data returns null, which the caller has to check.
 */
#include "alliance/war_map/EWarBattleReplayDataEvent.h"

#include "net/requests/Reply.h"

DESCRIBE(EWarBattleReplayDataEvent::ResultData) { FIELDS(battle_id, nickname); }

DESCRIBE(EWarBattleReplayDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarBattleReplayDataEvent::SetBattleId(const std::string& battle_id) {
  addJsonData("battle_id", battle_id);
}

std::shared_ptr<EWarBattleReplayDataEvent::ResultData> EWarBattleReplayDataEvent::Data() {
  const JsonValue battle = partOf(RecvData(), "battle_result");
  return battle.isNone() ? nullptr : recordOf<ResultData>(battle);
}
