/*
 * Describes the sweep requests for dungeons and raids, which both carry a DungeonID, and their
 * separate RaidData records.
 */
#include "api/DungeonSweepEvent.h"

DESCRIBE(DungeonSweepEvent, ZVSnsEvent) {
  FIELDS(DungeonID);
  CONSTANTS(api_name);
}

const std::shared_ptr<DungeonSweepEvent::RaidData>& DungeonSweepEvent::Data() { NOT_BUILT(); }

DungeonSweepEvent::ItemList DungeonSweepEvent::DeserializeLootItems(
    const std::vector<std::shared_ptr<Inv::Item>>& /*items*/) {
  NOT_BUILT();
}

void DungeonSweepEvent::encode() { NOT_BUILT(); }

DESCRIBE(DungeonSweepEvent::RaidData) { FIELDS(code, privilege, items, energy); }

// Lists only its own api_name; DungeonID is described with the base class.
DESCRIBE(DungeonSweepEventV2, DungeonSweepEvent) { CONSTANTS(api_name); }

DESCRIBE(RaidSweepEvent, ZVSnsEvent) {
  FIELDS(DungeonID);
  CONSTANTS(api_name);
}

const std::shared_ptr<RaidSweepEvent::RaidData>& RaidSweepEvent::Data() { NOT_BUILT(); }

void RaidSweepEvent::encode() { NOT_BUILT(); }

// Unlike the dungeon's record, this one has counts and stars but no energy.
DESCRIBE(RaidSweepEvent::RaidData) {
  FIELDS(code, privilege, items, usr_cnt, donate_cnt, star, raid_star);
}

DESCRIBE(RaidSweepEventV2, RaidSweepEvent) { CONSTANTS(api_name); }
