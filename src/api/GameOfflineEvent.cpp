/*
 * Describes the offline, client-log and soldier-volume events as ZVSnsEvent types, each with an
 * api_name constant and no listed fields.
 */
#include "api/GameOfflineEvent.h"

DESCRIBE(GameOfflineEvent, ZVSnsEvent) { CONSTANTS(api_name); }

DESCRIBE(ClientLogEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ClientLogEvent::setData(const std::string& /*logString*/, const std::string& /*stackTrace*/) {
  NOT_BUILT();
}

DESCRIBE(UpdateSoldierVolEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UpdateSoldierVolEvent::setData(int /*curVol*/, int /*totalVol*/) { NOT_BUILT(); }
