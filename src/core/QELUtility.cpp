#include "core/QELUtility.h"

DESCRIBE_ENUM(ObjectType) { MEMBERS(); }

DESCRIBE_ENUM(QELPurchaseType) { MEMBERS(Gem, Gold, Food, Iron, Cash); }

DESCRIBE(QELUtility) {}

DESCRIBE(QELUtility::AvatarStruct) {}

DESCRIBE(QELUtility::BoundsRect) {}
