#include "api/DungeonSweepEvent.h"

DESCRIBE(DungeonSweepEvent, ZVSnsEvent) {}

DESCRIBE(DungeonSweepEvent::RaidData) {}

DESCRIBE(DungeonSweepEventV2, DungeonSweepEvent) {}

DESCRIBE(RaidSweepEvent, ZVSnsEvent) {}

DESCRIBE(RaidSweepEvent::RaidData) {}

DESCRIBE(RaidSweepEventV2, RaidSweepEvent) {}
