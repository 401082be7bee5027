/*
 * Describes a record of wall runes, productive data and equipped defense items. Lookups take a
 * building uid and hand back a shared record.
 */
#include "base/MapExtraData.h"

namespace QuvData {

DESCRIBE(MapExtraData) { FIELDS(wall_runes, defense_productives, equip_defense_items); }

std::shared_ptr<DefenseProductiveData> MapExtraData::GetProductiveData(int /*buildUid*/) const {
  NOT_BUILT();
}

void MapExtraData::SyncDefenseItems(const DefenseItems& /*list*/) { NOT_BUILT(); }

std::shared_ptr<EquipDefenseItem> MapExtraData::FindDefenseItemByTgtUid(int /*buildUid*/) const {
  NOT_BUILT();
}

MapExtraData::DefenseItems MapExtraData::FindMissingDefenseItems(const DefenseItems& /*list*/) {
  NOT_BUILT();
}

// Is given the list to look in, while FindDefenseItemByTgtUid is given only the uid.
std::shared_ptr<EquipDefenseItem> MapExtraData::FindDefenseItemFromList(
    const DefenseItems& /*list*/, int /*buildUid*/) {
  NOT_BUILT();
}

}  // namespace QuvData
