/*
 * Describes the events that get, set and delete building data, and a config record that holds the
 * stable buildings. Most of the setData methods return bool and take isPlayer.
 */
#include "api/SetAndDeleteBuildDatas.h"

DESCRIBE(SetAndDeleteBuildDatas::StableBuildsConf) { FIELDS(stableDefenseBuilds); }

// Returns a reference to the vector, so callers must not use it after its owner is gone or has
// changed it.
const std::vector<QELObjectID>& SetAndDeleteBuildDatas_StableBuildsConf::StableIds() {
  NOT_BUILT();
}

bool SetAndDeleteBuildDatas_StableBuildsConf::IsStable(QELObjectID /*id*/) { NOT_BUILT(); }

DESCRIBE(GetAllBuildDataEvent, ZVSnsEvent) {
  FIELDS(build_data);
  CONSTANTS(api_name);
}

void GetAllBuildDataEvent::setData(bool /*isPlayer*/) { NOT_BUILT(); }

void GetAllBuildDataEvent::getData() { NOT_BUILT(); }

DESCRIBE(SetAndDeleteBuildDatas, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetAndDeleteBuildDatas::setData(bool /*isPlayer*/) { NOT_BUILT(); }

// Takes the map by non-const reference, so entries can go into a map the caller already owns; the
// next method returns a shared map instead.
bool SetAndDeleteBuildDatas::SetSetAndDeleteBuildData(JsonMap& /*map*/, bool /*isPlayer*/) {
  NOT_BUILT();
}

std::shared_ptr<JsonMap> SetAndDeleteBuildDatas::NewSetAndDeleteBuildData(bool /*isPlayer*/) {
  NOT_BUILT();
}

DESCRIBE(SetBuildDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool SetBuildDataEvent::setData(bool /*isPlayer*/) { NOT_BUILT(); }

DESCRIBE(DeleteBuildingEvent, ZVSnsEvent) { CONSTANTS(api_name); }

bool DeleteBuildingEvent::setData(bool /*isPlayer*/) { NOT_BUILT(); }
