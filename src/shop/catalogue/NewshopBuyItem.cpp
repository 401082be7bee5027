#include "shop/catalogue/NewshopBuyItem.h"

namespace Conf {

DESCRIBE(NewshopBuyItem, ZVSnsEvent) {}

DESCRIBE(NewshopBuyItem_ServerNewShopData, QuvData::BaseServerData) {}

DESCRIBE(NewshopBuyVipItem, ZVSnsEvent) {}

DESCRIBE(NewshopBuyVipPet, NewshopBuyVipItem) {}

}  // namespace Conf
