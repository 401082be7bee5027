/*
 * Describes the rally point as a QELBuilding without fields of its own.
 */
#include "battle/defences/DungeonHeroRally.h"

namespace ZVTools {

DESCRIBE(DungeonHeroRally, QELBuilding) {}

}  // namespace ZVTools
