/*
 * Declares the GameDataLoader asset and its nested event derived from CommonSnsEvent.
 */
#pragma once

#include "engine/store/DataAsset.h"
#include "net/CommonSnsEvent.h"

struct GameDataLoader : DataAsset {
  struct RequestGameDataVersionEvent : CommonSnsEvent {
    DESCRIBED(RequestGameDataVersionEvent)
  };
  DESCRIBED(GameDataLoader)
};
