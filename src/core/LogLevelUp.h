/*
 * Declares LogLevelUp as a kind of ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct LogLevelUp : ZVSnsEvent {
  DESCRIBED(LogLevelUp)
};
