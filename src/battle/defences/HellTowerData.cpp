/*
 * Describes the two attack modes and the tower's saved mode and shots.
 */
#include "battle/defences/HellTowerData.h"

DESCRIBE_ENUM(HellTowerMode) { MEMBERS(SingleAttack, MultiAttack); }

DESCRIBE(HellTowerData, BuildingData) { FIELDS(attackMode, activeTimesLeft); }
