/*
 * Lists the enumerators of the targeting enums by name; one that is added to the header has to be
 * added here as well.
 */
#include "battle/units/FavoriteTarget.h"

DESCRIBE_ENUM(DamageType) { MEMBERS(DAMAGE_Single, DAMAGE_Area); }

DESCRIBE_ENUM(FavoriteTarget) {
  MEMBERS(FTT_Any, FTT_Resource, FTT_Defense, FTT_Wall, FTT_Footman, FTT_Archer, FTT_Thief,
          FTT_Cavalry, FTT_BombTrojans, FTT_Griffin, FTT_Imperian, FTT_Flamen, FTT_Jakiro,
          FTT_Titan, FTT_Tauren, FTT_Centaur);
}

DESCRIBE_ENUM(Targets) { MEMBERS(TARGETS_Ground, TARGETS_Air, TARGETS_GroundAndAir); }
