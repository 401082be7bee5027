#include "base/RobResourceLimitPreData.h"

DESCRIBE(RobResourceLimitPreData, DataAsset) {}

DESCRIBE(RobResourceLimitPreData::WorldBattleLimitPreData) {}
