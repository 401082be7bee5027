/*
 * Lists the fields of temple spells: levels nested in spells, spells in the asset.
 */
#include "unmade/config/TemplePreData.h"

DESCRIBE(TempleLevelPre) {
  FIELDS(continueTime, effectValue, upgradeResourceType, upgradeCost, cooldownTime);
}

DESCRIBE(TemplePre) { FIELDS(magicID, level, upgradeData); }

DESCRIBE(TemplePreData, DataAsset) { FIELDS(templeMagic); }
