#include "shop/rewards/DailyAssets.h"

DESCRIBE(AchieveConfig) {}

DESCRIBE(DailyAssets, DataAsset) {}

DESCRIBE(DailyConfig) {}
