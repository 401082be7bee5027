/*
 * Declares the dungeon and raid sweep events as two separate families, in each of which the V2
 * event derives from the first form.
 */
#pragma once

#include "net/ZVSnsEvent.h"

struct DungeonSweepEvent : ZVSnsEvent {
  /* A different type from RaidSweepEvent::RaidData despite the shared name; DungeonSweepEventV2
     inherits this one. */
  struct RaidData {
    DESCRIBED(RaidData)
  };
  DESCRIBED(DungeonSweepEvent)
};

struct DungeonSweepEventV2 : DungeonSweepEvent {
  DESCRIBED(DungeonSweepEventV2)
};

struct RaidSweepEvent : ZVSnsEvent {
  struct RaidData {
    DESCRIBED(RaidData)
  };
  DESCRIBED(RaidSweepEvent)
};

struct RaidSweepEventV2 : RaidSweepEvent {
  DESCRIBED(RaidSweepEventV2)
};
