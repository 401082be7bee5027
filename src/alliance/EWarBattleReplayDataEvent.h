/*
 * Declares the replay data event with its result type nested inside.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct EWarBattleReplayDataEvent : ZVSnsEvent {
  struct ResultData {
    DESCRIBED(ResultData)
  };
  DESCRIBED(EWarBattleReplayDataEvent)
};
