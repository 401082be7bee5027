#pragma once

#include "net/BaseServerData.h"
#include "net/ZVSnsEvent.h"

namespace QuvData {

struct ServerFollowData : BaseServerData {
  DESCRIBED(ServerFollowData)
};

struct ZVFollowDataEvent : ZVSnsEvent {
  DESCRIBED(ZVFollowDataEvent)
};

struct ZVAddFollowEvent : ZVFollowDataEvent {
  DESCRIBED(ZVAddFollowEvent)
};

struct ZVRemoveFollowEvent : ZVFollowDataEvent {
  DESCRIBED(ZVRemoveFollowEvent)
};

}  // namespace QuvData
