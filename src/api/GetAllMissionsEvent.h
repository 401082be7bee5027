/*
 * Declares the two get and two set mission events; the newer-mission types do not derive from the
 * plain ones, so a change to one pair leaves the other alone.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct GetAllMissionsEvent : ZVSnsEvent {
  DESCRIBED(GetAllMissionsEvent)
};

struct GetAllNewerMissionsEvent : ZVSnsEvent {
  DESCRIBED(GetAllNewerMissionsEvent)
};

struct SetMissionEvent : ZVSnsEvent {
  DESCRIBED(SetMissionEvent)
};

struct SetNewerMissionsEvent : ZVSnsEvent {
  DESCRIBED(SetNewerMissionsEvent)
};
