/*
 * Says which values of a troop entry are exchanged as data and how entries are copied. Kind, level
 * and number travel, mNum under the name "num"; the time and number left are ignored there and
 * stand at 0 in a copy. The observer belongs to a single record and is made when first asked for.
 */
#include "battle/units/ArmyData.h"

#include "battle_session/scenes/ReinforceArmy.h"
#include "core/json/ServerNameAttribute.h"
#include "core/patterns/QelObserverProxy.h"

DESCRIBE(ArmyData) {
  FIELDS(avatar_id, level, mNum, leftTime, leftNum);
  MARK(mNum, ServerNameAttribute{"num"});
  MARK(leftTime, IgnoreFieldAttribute{});
  MARK(leftNum, IgnoreFieldAttribute{});
}

// The observer is left out, so whoever watches the original hears nothing from the copy.
ArmyData::ArmyData(const ArmyData& other)
    : avatar_id(other.avatar_id), level(other.level), mNum(other.mNum) {}

ArmyData::ArmyData(const ReinforceArmy& army)
    : avatar_id(army.avatar_id), level(army.level), mNum(army.num) {}

// Who watches this record goes on watching it.
ArmyData& ArmyData::operator=(const ArmyData& other) {
  avatar_id = other.avatar_id;
  level = other.level;
  mNum = other.mNum;
  leftTime = leftNum = 0;
  return *this;
}

const std::shared_ptr<Gof::QelObserverProxy>& ArmyData::Observer() {
  if (!mObserver) mObserver = Gof::QelObserverProxy::NewInstance();
  return mObserver;
}

void ArmyData::Notify() { Observer()->OnDataChanged(); }

DESCRIBE(ArmyLevel) { FIELDS(avatar_id, level); }
