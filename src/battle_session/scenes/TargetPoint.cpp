/*
 * Describes the position, weight and unit count of a TargetPoint.
 */
#include "battle_session/scenes/TargetPoint.h"

DESCRIBE(TargetPoint) { FIELDS(pos, weight, num); }
