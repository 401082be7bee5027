/*
 * Copies avatar id, level and count out of an ArmyData and describes these fields by name.
 */
#include "battle_session/scenes/ReinforceArmy.h"

#include "battle/units/ArmyData.h"

DESCRIBE(ReinforceArmy) { FIELDS(avatar_id, level, num); }

ReinforceArmy::ReinforceArmy(const ArmyData& army)
    : avatar_id(army.avatar_id), level(army.level), num(army.num()) {}
