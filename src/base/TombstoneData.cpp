/*
 * Describes two plain records in QuvData, RecordDeadData and TombstoneData. Both list a tsType, so
 * the field has to be read with its owner in mind.
 */
#include "base/TombstoneData.h"

namespace QuvData {

DESCRIBE(RecordDeadData) { FIELDS(releaseTime, armyUid, position, tsType); }

DESCRIBE(TombstoneData) { FIELDS(tsType, dead_army); }

int TombstoneData::MaxNum() { NOT_BUILT(); }

void TombstoneData::AddDeadArmyData(const std::shared_ptr<RecordDeadData>& /*record*/) {
  NOT_BUILT();
}

}  // namespace QuvData
