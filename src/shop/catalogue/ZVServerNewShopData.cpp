/*
 * Reads the replies to the hero soul and skin requests into one common record. The full row type
 * is included because the header only declares it.
 */
#include "shop/catalogue/ZVServerNewShopData.h"

#include "net/requests/Reply.h"
#include "shop/catalogue/NewShopItemConfig.h"

namespace QuvData {

DESCRIBE(ZVServerNewShopData, BaseServerData) { FIELDS(item_list); }

DESCRIBE(GetHeroSoulItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

// The record's item_list can be null, so test it before walking the rows.
std::shared_ptr<ZVServerNewShopData> GetHeroSoulItemEvent::Data() {
  return recordOf<ZVServerNewShopData>(RecvData());
}

std::shared_ptr<ZVServerNewShopData> GetSkinShopItemEvent::Data() {
  return recordOf<ZVServerNewShopData>(RecvData());
}

DESCRIBE(GetSkinShopItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

}  // namespace QuvData
