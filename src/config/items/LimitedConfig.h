// How long one must wait between two global messages of a kind.
#pragma once

#include "social/broadcast/UIMsgSelector.h"

struct LimitedConfig {
  UIMsgSelector::GlobalMsgType type = IBI_COMMON_MESSAGE;
  float limitedTime = 15;  // in seconds
  DESCRIBED(LimitedConfig)
};
