#include "shop/window/ShopItemCard_Other.h"

DESCRIBE(ShopItemCard_Other, ShopItemCard) {
  PARTS(m_Back, m_Icon, m_CooldownText, m_IncomeResourceIcon, m_IncomeResourceCount, m_PriceOff,
        m_RootBounds, m_BuiltCount);
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_ItemTreasure>& /*item*/,
                              bool /*isAvailable*/) {
  NOT_BUILT();
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_ItemShield>& /*item*/,
                              bool /*isAvailable*/) {
  NOT_BUILT();
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_ItemShopGift>& /*item*/,
                              bool /*isAvailable*/) {
  NOT_BUILT();
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_ItemShopAttachment>& /*item*/,
                              bool /*isAvailable*/) {
  NOT_BUILT();
}

void ShopItemCard_Other::Init(const std::shared_ptr<ShopItemDatabase_HeroShopGift>& /*item*/,
                              bool /*isAvailable*/) {
  NOT_BUILT();
}

void ShopItemCard_Other::Init(const std::shared_ptr<Conf::NewShopItemConfig>& /*item*/) {
  NOT_BUILT();
}

void ShopItemCard_Other::Init(const std::shared_ptr<Conf::VipShopItemConf>& /*item*/) {
  NOT_BUILT();
}

void ShopItemCard_Other::Init(const std::shared_ptr<Conf::ExchangeGiftConf>& /*item*/) {
  NOT_BUILT();
}

void ShopItemCard_Other::ReInitResource() { NOT_BUILT(); }

void ShopItemCard_Other::onFrame() { NOT_BUILT(); }
