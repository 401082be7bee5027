/*
 * Describes ten data types with empty bodies, so no fields are listed for them. The second
 * argument names the same base as the header does, and the two have to change together.
 */
#include "devtools/inert/SkillPredefinedData.h"

namespace QuvObsolete {

DESCRIBE(SkillBasePredefinedData) {}

DESCRIBE(AuroraPredefinedData, SkillBasePredefinedData) {}

DESCRIBE(QinglongaoyiPredefinedData, SkillBasePredefinedData) {}

DESCRIBE(SkillBaseUpgradeData) {}

DESCRIBE(QinglongaoyiUpgradeData, SkillBaseUpgradeData) {}

DESCRIBE(SkillPredefinedData, DataAsset) {}

DESCRIBE(SupportCallPredefinedData, SkillBasePredefinedData) {}

DESCRIBE(SupportCallUpgradePredefinedData, SkillBaseUpgradeData) {}

DESCRIBE(SupportCallUpgradeSubPreData) {}

DESCRIBE(WhirlwindPredefinedData, SkillBasePredefinedData) {}

}  // namespace QuvObsolete
