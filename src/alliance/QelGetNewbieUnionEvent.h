/*
 * Declares the event that QelJoinUnionManager queues to offer an alliance.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct NewbieUnionData {
  DESCRIBED(NewbieUnionData)
};

namespace QelTut {

struct QelGetNewbieUnionEvent : ZVSnsEvent {
  DESCRIBED(QelGetNewbieUnionEvent)
};

}  // namespace QelTut
