/*
 * Describes the fixed data of avatars in layers. AvatarPredefinedData is the asset, with a field
 * for each troop it names; the base type describes a troop, and its upgradeData field leads on to
 * the values that come with an upgrade.
 */
#include "game/AvatarPredefinedData.h"

DESCRIBE_ENUM(QELBarrackType) { MEMBERS(Normal, BlackIron); }

DESCRIBE(AvatarUpgradePredefinedData) {
  // The upgrade time is split over a day, an hour and a minute field, so none of them alone is the
  // whole length.
  FIELDS(laboratoryLevel, m_AttackValue, m_ArmorValue, movementSpeed, m_UpgradeTimeDay,
         m_UpgradeTimeHour, m_UpgradeTimeMinute, trainingResource, upgradeResource, hitPoints,
         upgradeCost, trainingCost);
}

DESCRIBE(AvatarBasePredefinedData) {
  FIELDS(id, name, uiYOffset, m_HousingSpace, m_TrainingTime, barrackType, barrackLevel,
         attackRange, attackInterval, favoriteTarget, additionalEffect, armyType, targets,
         damageType, areaAttackRange, flightHeight, shakeCamera, upgradeData);
}

DESCRIBE(AvatarPredefinedData, DataAsset) {
  FIELDS(farmer, worker, footMan, archer, thief, trojan, griffin, cavalry, imperian, flamen, jakiro,
         titan, centaur, tauren);
}

AvatarPredefinedData::Troop AvatarPredefinedData::GetData(int /*objectID*/) { NOT_BUILT(); }

const Dictionary<int, AvatarPredefinedData::Troop>& AvatarPredefinedData::AvatarDict() {
  NOT_BUILT();
}

int AvatarPredefinedData::GetMaxLevel(int /*objectID*/) const { NOT_BUILT(); }
