#include "shop/catalogue/ZVServerNewShopData.h"

namespace QuvData {

DESCRIBE(GetHeroSoulItemEvent, ZVSnsEvent) {}

DESCRIBE(GetSkinShopItemEvent, ZVSnsEvent) {}

DESCRIBE(ZVServerNewShopData, BaseServerData) {}

}  // namespace QuvData
