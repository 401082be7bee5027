#pragma once

#include "net/ZVSnsEvent.h"

namespace QelTut {

struct QelGetTutorialDataEvent : ZVSnsEvent {
  DESCRIBED(QelGetTutorialDataEvent)
};

struct QelPickMissionEvent : ZVSnsEvent {
  struct ServerMissionData {
    DESCRIBED(ServerMissionData)
  };
  DESCRIBED(QelPickMissionEvent)
};

}  // namespace QelTut
