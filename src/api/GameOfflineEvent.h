/*
 * Declares three sibling events that have only the ZVSnsEvent base in common.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct ClientLogEvent : ZVSnsEvent {
  DESCRIBED(ClientLogEvent)
};

struct GameOfflineEvent : ZVSnsEvent {
  DESCRIBED(GameOfflineEvent)
};

struct UpdateSoldierVolEvent : ZVSnsEvent {
  DESCRIBED(UpdateSoldierVolEvent)
};
