#include "unmade/devtools/SkillPredefinedData.h"

namespace QuvObsolete {

DESCRIBE(SkillBasePredefinedData) { FIELDS(type, triggerTime); }

DESCRIBE(SkillBaseUpgradeData) { FIELDS(attackValue, attackRange, probability); }

DESCRIBE(WhirlwindPredefinedData, SkillBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(AuroraPredefinedData, SkillBasePredefinedData) { FIELDS(speed, upgradeData); }

DESCRIBE(SupportCallUpgradeSubPreData) { FIELDS(objectID, level, count, probability); }

DESCRIBE(SupportCallUpgradePredefinedData, SkillBaseUpgradeData) { FIELDS(intervalTime, subData); }

DESCRIBE(SupportCallPredefinedData, SkillBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(QinglongaoyiUpgradeData, SkillBaseUpgradeData) { FIELDS(duration, interval); }

DESCRIBE(QinglongaoyiPredefinedData, SkillBasePredefinedData) { FIELDS(upgradeData); }

DESCRIBE(SkillPredefinedData, DataAsset) {
  FIELDS(whirlwind, aurora, supportCall, footCall, qinglongaoyi);
}

const SkillBasePredefinedData* SkillPredefinedData::GetData(QELSkillID skillID) const {
  for (const SkillBasePredefinedData* one : std::initializer_list<const SkillBasePredefinedData*>{
           whirlwind.get(), aurora.get(), supportCall.get(), footCall.get(), qinglongaoyi.get()}) {
    if (one && one->type == skillID) return one;
  }
  return nullptr;
}

}  // namespace QuvObsolete
