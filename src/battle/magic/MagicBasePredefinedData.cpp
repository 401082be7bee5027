#include "battle/magic/MagicBasePredefinedData.h"

DESCRIBE(LightingPos) {}

DESCRIBE(MagicBasePredefinedData, DataAsset) {}

DESCRIBE(MagFrozePredefinedData, MagicBasePredefinedData) {}

DESCRIBE(MagicUpgradePredefinedData, DataAsset) {}

DESCRIBE(MagFrozeUpgradePredefinedData, MagicUpgradePredefinedData) {}

DESCRIBE(MagHealBasePredefinedData, MagicBasePredefinedData) {}

DESCRIBE(MagHealUpgradePredefinedData, MagicUpgradePredefinedData) {}

DESCRIBE(MagJumpPredefinedData, MagicBasePredefinedData) {}

DESCRIBE(MagJumpUpgradePredefinedData, MagicUpgradePredefinedData) {}

DESCRIBE(MagLightingBasePredefinedData, MagicBasePredefinedData) {}

DESCRIBE(MagLightingUpgradePredefinedData, MagicUpgradePredefinedData) {}

DESCRIBE(MagRagePredefinedData, MagicBasePredefinedData) {}

DESCRIBE(MagRageUpgradePredefinedData, MagicUpgradePredefinedData) {}

DESCRIBE(MagicPredefinedData, DataAsset) {}

DESCRIBE(OffPosition) {}
