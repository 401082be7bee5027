/*
 * Describes two server events in QuvData, one for upgrading a wall rune and one for the data of
 * the rune shop. Both build on ZVSnsEvent, list an api_name constant and give out their reply
 * through Data as a shared pointer.
 */
#include "base/UpgradeWallRuneEvent.h"

namespace QuvData {

// The reply type is nested in the event, so it has to be named with the event's name in front.
DESCRIBE(UpgradeWallRuneEvent::ServerData) { FIELDS(item, wallRune, res, code, msg); }

DESCRIBE(UpgradeWallRuneEvent, ZVSnsEvent) { CONSTANTS(api_name); }

void UpgradeWallRuneEvent::SetData(int /*build_id*/, const std::string& /*item_guid*/) {
  NOT_BUILT();
}

std::shared_ptr<UpgradeWallRuneEvent::ServerData> UpgradeWallRuneEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetWallRuneShopDataEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ZVServerNewShopData> GetWallRuneShopDataEvent::Data() { NOT_BUILT(); }

}  // namespace QuvData
