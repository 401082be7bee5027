#include "shop/catalogue/ZVServerNewShopData.h"

namespace QuvData {

DESCRIBE(ZVServerNewShopData, BaseServerData) { FIELDS(item_list); }

DESCRIBE(GetHeroSoulItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ZVServerNewShopData> GetHeroSoulItemEvent::Data() { NOT_BUILT(); }

DESCRIBE(GetSkinShopItemEvent, ZVSnsEvent) { CONSTANTS(api_name); }

std::shared_ptr<ZVServerNewShopData> GetSkinShopItemEvent::Data() { NOT_BUILT(); }

}  // namespace QuvData
