/*
 * Keeps the extra records of a base in plain lists and finds them by build_id, the uID of the
 * building they belong to. New defence items are merged into the records already held, while those
 * absent from a list can be taken out and handed back.
 */
#include "base/scene/MapExtraData.h"

#include "base/walls_and_items/DefenseProductiveData.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "base/walls_and_items/WallRuneData.h"
#include "config/core/Rows.h"
#include "game/QELUtility.h"

namespace QuvData {

DESCRIBE(MapExtraData) { FIELDS(wall_runes, defense_productives, equip_defense_items); }

std::shared_ptr<DefenseProductiveData> MapExtraData::GetProductiveData(int buildUid) const {
  return Conf::FirstRow(defense_productives, &DefenseProductiveData::build_id, buildUid);
}

void MapExtraData::SyncDefenseItems(const DefenseItems& list) {
  // Walks a copy, so that adding to equip_defense_items can't upset the loop even if the caller
  // passes that same list. A known item is changed in place and whoever shares it sees the new
  // values; a new one is shared with the caller.
  for (const std::shared_ptr<EquipDefenseItem>& item : DefenseItems(list)) {
    if (const auto held = FindDefenseItemByTgtUid(item->build_id)) {
      QELUtility::CloneSameProperties(held, item);
    } else {
      equip_defense_items.push_back(item);
    }
  }
}

std::shared_ptr<EquipDefenseItem> MapExtraData::FindDefenseItemByTgtUid(int buildUid) const {
  return FindDefenseItemFromList(equip_defense_items, buildUid);
}

MapExtraData::DefenseItems MapExtraData::FindMissingDefenseItems(const DefenseItems& list) {
  const auto isListed = [&](const std::shared_ptr<EquipDefenseItem>& item) {
    return FindDefenseItemFromList(list, item->build_id) != nullptr;
  };
  // Moves the listed items to the front and keeps the order in both groups; missing is the rear
  // group. With items for 1, 2 and 3 and a list of 1 and 3, item 2 is returned. An empty list
  // takes out everything.
  const auto missing = std::ranges::stable_partition(equip_defense_items, isListed);
  // Copied before the erase, which ends the range that missing points into.
  const DefenseItems taken(missing.begin(), missing.end());
  equip_defense_items.erase(missing.begin(), missing.end());
  return taken;
}

std::shared_ptr<EquipDefenseItem> MapExtraData::FindDefenseItemFromList(const DefenseItems& list,
                                                                        int buildUid) {
  return Conf::FirstRow(list, &EquipDefenseItem::build_id, buildUid);
}

}  // namespace QuvData
