/*
 * Describes the building count record with three fields and the town center asset with one.
 */
#include "game/TownCenterLevelPreData.h"

DESCRIBE(BuildingCountPreData) { FIELDS(objectID, id, allowCounts); }

int BuildingCountPreData::count() const { NOT_BUILT(); }

bool BuildingCountPreData::isMax() const { NOT_BUILT(); }

int BuildingCountPreData::requirement() const { NOT_BUILT(); }

DESCRIBE(TownCenterLevelPreData, DataAsset) { FIELDS(buildingCountPreData); }

TownCenterLevelPreData::Entry TownCenterLevelPreData::GetData(int /*objectID*/) { NOT_BUILT(); }

// Handed out by const reference: readers can't change the dictionary, and it has to outlive the
// call.
const Dictionary<int, TownCenterLevelPreData::Entry>& TownCenterLevelPreData::CenterDict() {
  NOT_BUILT();
}
