/*
 * Asks the server to raise the rune of a wall with an item from the bag, and to list the runes the
 * shop offers. SetData names the wall and the item; Data turns the answer into a record.
 */
#include "base/walls_and_items/UpgradeWallRuneEvent.h"

#include "base/walls_and_items/WallRuneData.h"
#include "game/player/ServerResData.h"
#include "inventory/items/Item.h"
#include "net/requests/Reply.h"
#include "shop/catalogue/ZVServerNewShopData.h"

namespace QuvData {

DESCRIBE(UpgradeWallRuneEvent::ServerData) { FIELDS(item, wallRune, res, code, msg); }

DESCRIBE(UpgradeWallRuneEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UpgradeWallRuneEvent::SetData(int build_id, const std::string& item_guid) {
  addJsonData("build_id", build_id);
  addJsonData("item_guid", item_guid);
}

std::shared_ptr<UpgradeWallRuneEvent::ServerData> UpgradeWallRuneEvent::Data() {
  return recordOf<ServerData>(RecvData());
}

DESCRIBE(GetWallRuneShopDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// There is no SetData to call before sending, as this class adds no fields of its own to the
// request.
std::shared_ptr<ZVServerNewShopData> GetWallRuneShopDataEvent::Data() {
  return recordOf<ZVServerNewShopData>(RecvData());
}

}  // namespace QuvData
