/*
 * Registers the hero field that each rally point record adds to BuildingData; the two spell it
 * differently, heroID and heroId.
 */
#include "battle/hero_posts/RallyPointData.h"

DESCRIBE(RallyPointData, BuildingData) { FIELDS(heroID); }

DESCRIBE(RallyData, BuildingData) { FIELDS(heroId); }
