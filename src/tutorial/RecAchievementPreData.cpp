/*
 * Describes two data types, both without fields of their own.
 */
#include "tutorial/RecAchievementPreData.h"

DESCRIBE(RecAchievementBasePreData) {}

DESCRIBE(RecAchievementPreData, DataAsset) {}
