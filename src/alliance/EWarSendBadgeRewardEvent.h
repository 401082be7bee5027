/*
 * Declares the two badge events and the reward result struct.
 */
#pragma once

#include "net/ZVSnsEvent.h"

/* Lets the event alias the struct as BadgeRewardData before it is defined. */
struct EWarSendBadgeRewardEvent_BadgeRewardData;

struct EWarGetBadgeListEvent : ZVSnsEvent {
  DESCRIBED(EWarGetBadgeListEvent)
};

struct EWarSendBadgeRewardEvent : ZVSnsEvent {
  using BadgeRewardData = EWarSendBadgeRewardEvent_BadgeRewardData;
  DESCRIBED(EWarSendBadgeRewardEvent)
};

struct EWarSendBadgeRewardEvent_BadgeRewardData {
  DESCRIBED(EWarSendBadgeRewardEvent_BadgeRewardData)
};
