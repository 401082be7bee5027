#include "shop/window/ShopItemCard_Building.h"

DESCRIBE(ShopItemCard_Building::DecorationLimitedConf) { FIELDS(letterTotalCount); }

DESCRIBE(ShopItemCard_Building, ShopItemCard) {
  PARTS(m_TimeIcon, m_BuiltCount, m_BuildingIconRoot, m_RootBounds, m_BuildingIconEffects);
}

void ShopItemCard_Building::Init(const std::shared_ptr<ShopItemDatabase_ItemBuilding>& /*item*/,
                                 bool /*isAvailable*/) {
  NOT_BUILT();
}

void ShopItemCard_Building::Init(const std::shared_ptr<Conf::NewShopItemConfig>& /*item*/) {
  NOT_BUILT();
}
