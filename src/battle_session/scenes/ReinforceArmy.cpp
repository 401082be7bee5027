#include "battle_session/scenes/ReinforceArmy.h"

DESCRIBE(ReinforceArmy) { FIELDS(avatar_id, level, num); }

ReinforceArmy::ReinforceArmy(const ArmyData& /*army*/) { NOT_BUILT(); }
