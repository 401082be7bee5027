/*
 * Describes HutData as BuildingData plus one field, upgradeBuildingID.
 */
#include "game/HutData.h"

DESCRIBE(HutData, BuildingData) { FIELDS(upgradeBuildingID); }
