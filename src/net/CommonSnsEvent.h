/*
 * Declares the general event as a direct child of ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct CommonSnsEvent : ZVSnsEvent {
  DESCRIBED(CommonSnsEvent)
};
