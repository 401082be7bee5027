/*
 * Packs four requests about building defences into JSON fields and turns the answers into typed
 * records. Each takes the same path: the caller fills the request through SetData, sends it, and
 * calls Data once the answer is there, which makes a record out of RecvData. Mounting, removing
 * and repairing share one kind of record; filling has its own.
 */
#include "base/walls_and_items/ApplyDefenseItemEvent.h"

#include "base/walls_and_items/DefenseProductiveData.h"
#include "base/walls_and_items/EquipDefenseItem.h"
#include "game/player/ServerResData.h"
#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "pets/collection/PetSoul.h"

namespace QuvData {

DESCRIBE(ServerDefenseItemData, BaseServerData) { FIELDS(used_items, equip_defense_items, res); }

DESCRIBE(ServerDefenseProductiveData, BaseServerData) { FIELDS(defense_productives, items, res); }

DESCRIBE(ApplyDefenseItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void ApplyDefenseItemEvent::SetData(int build_id, const std::string& item_code) {
  addJsonData("build_id", build_id);
  addJsonData("item_code", item_code);
}

std::shared_ptr<ServerDefenseItemData> ApplyDefenseItemEvent::Data() {
  return recordOf<ServerDefenseItemData>(RecvData());
}

DESCRIBE(RemoveDefenseItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void RemoveDefenseItemEvent::SetData(int build_id) { addJsonData("build_id", build_id); }

std::shared_ptr<ServerDefenseItemData> RemoveDefenseItemEvent::Data() {
  return recordOf<ServerDefenseItemData>(RecvData());
}

DESCRIBE(RepairDefenseItemsEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void RepairDefenseItemsEvent::SetData(const std::vector<int>& build_id_list) {
  // One request covers several buildings: ids 4 and 9 go out together as a list of two.
  addJsonData("build_id_list", JsonList(build_id_list.begin(), build_id_list.end()));
}

std::shared_ptr<ServerDefenseItemData> RepairDefenseItemsEvent::Data() {
  return recordOf<ServerDefenseItemData>(RecvData());
}

DESCRIBE(SendDefenseProductiveEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void SendDefenseProductiveEvent::SetData(
    int build_id, int fill_type, const std::vector<std::shared_ptr<Inv::Item>>& used_items) {
  addJsonData("build_id", build_id);
  addJsonData("fill_type", fill_type);
  // The items are objects, not plain numbers, so the reflector has to turn the vector into a JSON
  // array before it can be added.
  addJsonData("used_items",
              VqJson::JsonDataReflector::Instance()->getArrayFromGenericObject(used_items));
}

std::shared_ptr<ServerDefenseProductiveData> SendDefenseProductiveEvent::Data() {
  return recordOf<ServerDefenseProductiveData>(RecvData());
}

}  // namespace QuvData
