/*
 * Describes four server events about defense items, together with the two reply types they use.
 * Each event pairs a SetData, which takes the request's arguments, with a Data, which returns the
 * typed reply. Applying, removing and repairing share ServerDefenseItemData, while
 * SendDefenseProductiveEvent has ServerDefenseProductiveData.
 */
#include "base/ApplyDefenseItemEvent.h"

namespace QuvData {

// The reply shared by three events, so a change to these fields affects applying, removing and
// repairing alike.
DESCRIBE(ServerDefenseItemData, BaseServerData) { FIELDS(used_items, equip_defense_items, res); }

// Shares only the res entry with ServerDefenseItemData; the other two lists are its own.
DESCRIBE(ServerDefenseProductiveData, BaseServerData) { FIELDS(defense_productives, items, res); }

DESCRIBE(ApplyDefenseItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ApplyDefenseItemEvent::SetData(int /*build_id*/, const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<ServerDefenseItemData> ApplyDefenseItemEvent::Data() { NOT_BUILT(); }

DESCRIBE(RemoveDefenseItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void RemoveDefenseItemEvent::SetData(int /*build_id*/) { NOT_BUILT(); }

std::shared_ptr<ServerDefenseItemData> RemoveDefenseItemEvent::Data() { NOT_BUILT(); }

DESCRIBE(RepairDefenseItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void RepairDefenseItemsEvent::SetData(const std::vector<int>& /*build_id_list*/) { NOT_BUILT(); }

std::shared_ptr<ServerDefenseItemData> RepairDefenseItemsEvent::Data() { NOT_BUILT(); }

DESCRIBE(SendDefenseProductiveEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendDefenseProductiveEvent::SetData(
    int /*build_id*/, int /*fill_type*/,
    const std::vector<std::shared_ptr<Inv::Item>>& /*used_items*/) {
  NOT_BUILT();
}

std::shared_ptr<ServerDefenseProductiveData> SendDefenseProductiveEvent::Data() { NOT_BUILT(); }

}  // namespace QuvData
