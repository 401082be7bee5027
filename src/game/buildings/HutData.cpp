/*
 * Describes upgradeBuildingID as a field of the hut's record, while mIsWrong is left out.
 */
#include "game/buildings/HutData.h"

DESCRIBE(HutData, BuildingData) { FIELDS(upgradeBuildingID); }
