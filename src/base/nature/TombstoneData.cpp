/*
 * Registers the fields of the death records and reads the setting that the list's length is
 * measured against.
 */
#include "base/nature/TombstoneData.h"

#include "config/core/GameplayConfManager.h"

namespace QuvData {

DESCRIBE(RecordDeadData) { FIELDS(releaseTime, armyUid, position, tsType); }

DESCRIBE(TombstoneData) { FIELDS(tsType, dead_army); }

int TombstoneData::MaxNum() {
  // A negative value means "not read yet"; afterwards the stored number is used.
  if (mMaxNum < 0) {
    using Conf::GameplayConfManager;
    mMaxNum = GameplayConfManager::Instance()->GetConfField(GameplayConfManager::cMaxTombstonesKey);
  }
  return mMaxNum;
}

void TombstoneData::AddDeadArmyData(const std::shared_ptr<RecordDeadData>& record) {
  if (static_cast<int>(dead_army.size()) <= MaxNum()) dead_army.push_back(record);
}

}  // namespace QuvData
