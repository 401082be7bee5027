#include "shop/window/ShopItemCard_Treasure.h"

DESCRIBE(ShopItemCard_Treasure, ShopItemCard) {
  PARTS(m_Icon, m_CooldownText, m_IncomeResourceIcon, m_IncomeResourceCount, m_IncomInfo,
        gpRedPacket);
}

void ShopItemCard_Treasure::Init(const std::shared_ptr<ShopItemDatabase_ItemTreasure>& /*item*/,
                                 bool /*isAvailable*/) {
  NOT_BUILT();
}

void ShopItemCard_Treasure::Init(const std::shared_ptr<Conf::AppStoreConfig>& /*item*/) {
  NOT_BUILT();
}

void ShopItemCard_Treasure::OnClick() { NOT_BUILT(); }

void ShopItemCard_Treasure::onFrame() { NOT_BUILT(); }
