/*
 * Lists the fields of an achievement entry and of the asset holding them.
 */
#include "unmade/config/RecAchievementPreData.h"

DESCRIBE(RecAchievementBasePreData) {
  FIELDS(id, description, completeValue, rewardGem, rewardResource, rewardCount, showTips,
         showCompleteTips);
}

DESCRIBE(RecAchievementPreData, DataAsset) { FIELDS(data); }
