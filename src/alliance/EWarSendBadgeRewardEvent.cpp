#include "alliance/EWarSendBadgeRewardEvent.h"

DESCRIBE(EWarGetBadgeListEvent, ZVSnsEvent) {}

DESCRIBE(EWarSendBadgeRewardEvent, ZVSnsEvent) {}

DESCRIBE(EWarSendBadgeRewardEvent_BadgeRewardData) {}
