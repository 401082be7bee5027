/*
 * Declares two sibling events, both derived directly from ZVSnsEvent.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct CmdCallEvent : ZVSnsEvent {
  DESCRIBED(CmdCallEvent)
};

struct NpcCmdCallEvent : ZVSnsEvent {
  DESCRIBED(NpcCmdCallEvent)
};
