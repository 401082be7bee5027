/*
 * Describes ten types for skill settings by their bases, with nothing listed inside. SkillConfig
 * alone has no base; the others lead back to DataAsset.
 */
#include "battle/magic/SkillPredefinedData.h"

DESCRIBE(SkillBasePredefinedData, DataAsset) {}

DESCRIBE(AuroraPredefinedData, SkillBasePredefinedData) {}

DESCRIBE(AuroraUpgradePredefinedData, DataAsset) {}

DESCRIBE(SkillConfig) {}

DESCRIBE(SkillPredefinedData, DataAsset) {}

DESCRIBE(SupportCallPredefinedData, SkillBasePredefinedData) {}

DESCRIBE(SupportCallUpgradePredefinedData, DataAsset) {}

DESCRIBE(SupportCallUpgradeSubPreData, DataAsset) {}

DESCRIBE(WhirlwindPredefinedData, SkillBasePredefinedData) {}

DESCRIBE(WhirlwindUpgradePredefinedData, DataAsset) {}
