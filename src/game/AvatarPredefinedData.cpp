#include "game/AvatarPredefinedData.h"

DESCRIBE_ENUM(QELBarrackType) { MEMBERS(Normal, BlackIron); }

DESCRIBE(AvatarBasePredefinedData) {}

DESCRIBE(AvatarPredefinedData, DataAsset) {}

DESCRIBE(AvatarUpgradePredefinedData) {}
