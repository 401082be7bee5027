/*
 * Describes BuildingData and BuildingLimited, neither of which lists fields here.
 */
#include "game/BuildingData.h"

DESCRIBE(BuildingData, ObjectData) {}

DESCRIBE(BuildingLimited) {}
