/*
 * Registers the fields of the troop records and finds a troop by object id, through a dictionary
 * that the first lookup fills from the named members.
 */
#include "unmade/config/AvatarPredefinedData.h"

#include "game/objects/QELObjectID.h"

DESCRIBE(AvatarUpgradePredefinedData) {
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

AvatarPredefinedData::Troop AvatarPredefinedData::GetData(int objectID) {
  return AvatarDict().get(objectID);
}

const Dictionary<int, AvatarPredefinedData::Troop>& AvatarPredefinedData::AvatarDict() {
  // A filled dictionary is returned as it is, so a troop member that is replaced later is not
  // picked up.
  if (!mDict.empty()) return mDict;
  // From the villagers on, by object id.
  const Troop troops[] = {farmer,  worker,   footMan, archer, thief, cavalry, trojan,
                          griffin, imperian, flamen,  jakiro, titan, centaur, tauren};
  // The ids follow this array and not the order of FIELDS: archer gets AID_Farmer + 3 and cavalry
  // AID_Farmer + 5.
  int id = AID_Farmer;
  for (const Troop& troop : troops) {
    if (troop) mDict[id] = troop;
    // Counts past a null troop too, so that those after it keep their ids.
    ++id;
  }
  return mDict;
}

int AvatarPredefinedData::GetMaxLevel(int objectID) const {
  // Reads the dictionary as it stands, so AvatarDict or GetData has to run first. Levels count
  // from 0: three records give 2.
  const Troop troop = mDict.get(objectID);
  return troop ? static_cast<int>(troop->upgradeData.size()) - 1 : 0;
}
