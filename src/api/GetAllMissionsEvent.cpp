/*
 * Describes four mission events in two parallel pairs: a get and a set event for missions, and the
 * same again for newer missions.
 */
#include "api/GetAllMissionsEvent.h"

DESCRIBE(GetAllMissionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetAllMissionsEvent::getData() { NOT_BUILT(); }

// The pointer comes in by const reference, so the call itself adds no owner, yet the JsonMap
// behind it stays mutable.
void GetAllMissionsEvent::SetMissionDatas(const std::shared_ptr<JsonMap>& /*map*/) { NOT_BUILT(); }

DESCRIBE(GetAllNewerMissionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void GetAllNewerMissionsEvent::getData() { NOT_BUILT(); }

void GetAllNewerMissionsEvent::SetNewerMissionDatas(const std::shared_ptr<JsonMap>& /*map*/) {
  NOT_BUILT();
}

DESCRIBE(SetMissionEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetMissionEvent::setData() { NOT_BUILT(); }

DESCRIBE(SetNewerMissionsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetNewerMissionsEvent::setData() { NOT_BUILT(); }
