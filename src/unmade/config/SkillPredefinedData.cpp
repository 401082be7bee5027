/*
 * Lists the fields of the hero skills and finds one by the type stored in it. The entries have
 * different classes, so the lookup compares and returns them through their common base.
 */
#include "unmade/config/SkillPredefinedData.h"

DESCRIBE(SkillBasePredefinedData) { FIELDS(type, triggerTime); }

DESCRIBE(WhirlwindUpgradePredefinedData) { FIELDS(attackValue, attackRange, probability); }

DESCRIBE(WhirlwindPredefinedData, SkillBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(AuroraUpgradePredefinedData) { FIELDS(attackValue, attackRange, probability); }

DESCRIBE(AuroraPredefinedData, SkillBasePredefinedData) { FIELDS(speed, upgradeData); }

DESCRIBE(SupportCallUpgradeSubPreData) { FIELDS(objectID, level, count, probability); }

DESCRIBE(SupportCallUpgradePredefinedData) { FIELDS(intervalTime, subData); }

DESCRIBE(SupportCallPredefinedData, SkillBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(SkillPredefinedData, DataAsset) { FIELDS(whirlwind, aurora, supportCall, footCall); }

const SkillBasePredefinedData* SkillPredefinedData::GetData(QELSkillID id) const {
  const SkillBasePredefinedData* found = nullptr;
  // The list type is spelled out because the addresses are of different classes, from which no
  // common type would be deduced.
  for (const SkillBasePredefinedData* one : std::initializer_list<const SkillBasePredefinedData*>{
           &whirlwind, &aurora, &supportCall, &footCall}) {
    // The search runs on after a match, so if two entries have the same type, the later one is
    // returned.
    if (one->type == id) found = one;
  }
  return found;
}

DESCRIBE(SkillConfig) { FIELDS(name, id, desc); }
