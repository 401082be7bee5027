/*
 * Registers the fields of the spell tables. They come in pairs: a base record with what holds for
 * the whole spell, and an upgrade record with what changes by level. MagicPredefinedData brings
 * the five spells together, and its lookups consist of NOT_BUILT() alone.
 */
#include "battle/magic/MagicBasePredefinedData.h"

DESCRIBE(OffPosition) { FIELDS(offX, offY); }

DESCRIBE(LightingPos) { FIELDS(offPositions); }

// Common to the spells; the records derived from it list just the fields they add.
DESCRIBE(MagicBasePredefinedData) {
  FIELDS(id, name, m_TrainingTime, alchemyLevel, effectRange, effectInterval, effectTimes);
}

// Costs, times and required laboratory level, common to the upgrade records of the spells.
DESCRIBE(MagicUpgradePredefinedData) {
  FIELDS(laboratoryLevel, upgradeTimeDay, upgradeTimeHour, upgradeTimeMinute, trainingResource,
         upgradeResource, trainingCost, upgradeCost);
}

DESCRIBE(MagLightingUpgradePredefinedData, MagicUpgradePredefinedData) { FIELDS(perDamage); }

DESCRIBE(MagLightingBasePredefinedData, MagicBasePredefinedData) {
  // The field LightingPos has the same name as its type, so renaming one does not rename the
  // other.
  FIELDS(effectRandomRange, LightingPos, upgradeData);
}

DESCRIBE(MagHealUpgradePredefinedData, MagicUpgradePredefinedData) { FIELDS(perHeal); }

DESCRIBE(MagHealBasePredefinedData, MagicBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(MagRageUpgradePredefinedData, MagicUpgradePredefinedData) {
  FIELDS(attackScale, speedPlus);
}

DESCRIBE(MagRagePredefinedData, MagicBasePredefinedData) { FIELDS(upgradeData); }

// Jump and froze have the same single field, but each keeps its own type.
DESCRIBE(MagJumpUpgradePredefinedData, MagicUpgradePredefinedData) { FIELDS(lastSeconds); }

DESCRIBE(MagJumpPredefinedData, MagicBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(MagFrozeUpgradePredefinedData, MagicUpgradePredefinedData) { FIELDS(lastSeconds); }

DESCRIBE(MagFrozePredefinedData, MagicBasePredefinedData) { FIELDS(upgradeData); }

// One entry for each spell; a new spell needs a field here as well as its two records.
DESCRIBE(MagicPredefinedData, DataAsset) {
  FIELDS(lightingMagic, healMagic, rageMagic, jumpMagic, frozeMagic);
}

const MagicBasePredefinedData* MagicPredefinedData::GetData(QELObjectID /*id*/) const {
  NOT_BUILT();
}

const MagicUpgradePredefinedData* MagicPredefinedData::GetUpgradeData(QELObjectID /*id*/,
                                                                      int /*level*/) const {
  NOT_BUILT();
}

int MagicPredefinedData::GetMaxLevel(QELObjectID /*id*/) const { NOT_BUILT(); }
