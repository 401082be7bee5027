#include "battle_session/requests/GetBattleResultEvent.h"

DESCRIBE(GetFastBattleLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool GetFastBattleLogEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetBattleIdsEvent, ZVSnsEvent) {
  FIELDS(battleIDList);
  CONSTANTS(api_name);
}

bool GetBattleIdsEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetBattleResultEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetBattleResultEvent::setData(const std::vector<std::string>& /*battleIDList*/) {
  NOT_BUILT();
}

bool GetBattleResultEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetBattleRoleVarEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetBattleRoleVarEvent::setData() { NOT_BUILT(); }

void GetBattleRoleVarEvent::getData() { NOT_BUILT(); }

DESCRIBE(CheckWorldBattleRewardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void CheckWorldBattleRewardEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetArchDailyAwardEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetArchDailyAwardEvent::getData() { NOT_BUILT(); }

DESCRIBE(GetEWarBattleMapEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetEWarBattleMapEvent::SetTargetUid(const std::string& /*uid*/) { NOT_BUILT(); }

std::shared_ptr<EWarData::EWarMapData> GetEWarBattleMapEvent::ServerMapData() { NOT_BUILT(); }
