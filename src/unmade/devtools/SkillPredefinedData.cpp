/*
 * Describes the skill records and finds one by its kind. The first GetData builds an index over
 * the five record fields and later calls read just that, so a record that is swapped or given
 * another type afterwards is not noticed.
 */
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

std::shared_ptr<SkillBasePredefinedData> SkillPredefinedData::GetData(QELSkillID skillID) {
  if (!mDict) {
    // Made before the loop, so that even an asset without records counts as indexed and is not
    // gone through again.
    mDict.emplace();
    using Records = std::initializer_list<std::shared_ptr<SkillBasePredefinedData>>;
    for (const auto& one : Records{whirlwind, aurora, supportCall, footCall, qinglongaoyi}) {
      // The key is the type stored in the record, not the field it sits in. If supportCall and
      // footCall both had type 7, footCall would win, as it comes later.
      if (one) (*mDict)[one->type] = one;
    }
  }
  return mDict->get(skillID);
}

}  // namespace QuvObsolete
