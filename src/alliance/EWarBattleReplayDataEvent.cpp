/*
 * Describes a ZVSnsEvent that is given a battle id and answers with ResultData, which lists
 * battle_id and nickname.
 */
#include "alliance/EWarBattleReplayDataEvent.h"

DESCRIBE(EWarBattleReplayDataEvent::ResultData) { FIELDS(battle_id, nickname); }

DESCRIBE(EWarBattleReplayDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void EWarBattleReplayDataEvent::SetBattleId(const std::string& /*battle_id*/) { NOT_BUILT(); }

std::shared_ptr<EWarBattleReplayDataEvent::ResultData> EWarBattleReplayDataEvent::Data() {
  NOT_BUILT();
}
