#include "battle/units/ArmyData.h"

#include "core/ServerNameAttribute.h"

DESCRIBE(ArmyData) {
  FIELDS(avatar_id, level, mNum, leftTime, leftNum);
  MARK(mNum, ServerNameAttribute{"num"});
  MARK(leftTime, IgnoreFieldAttribute{});
  MARK(leftNum, IgnoreFieldAttribute{});
}

ArmyData::ArmyData(const ArmyData& /*other*/) { NOT_BUILT(); }

ArmyData::ArmyData(const ReinforceArmy& /*army*/) { NOT_BUILT(); }

ArmyData& ArmyData::operator=(const ArmyData& /*other*/) { NOT_BUILT(); }

const std::shared_ptr<Gof::QelObserverProxy>& ArmyData::Observer() { NOT_BUILT(); }

void ArmyData::Notify() { NOT_BUILT(); }

DESCRIBE(ArmyLevel) { FIELDS(avatar_id, level); }
