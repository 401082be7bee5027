#include "config/shop/ShopItemBaseConf.h"

namespace Conf {

DESCRIBE_ENUM(ShopItemSk) {
  MEMBERS(None, Defense, Army, Resource, Decoration, Avatar, Magic, ExchangeRate, Treasure,
          TreasurePer, Shield, BugleRef, Bugle, Gift, Attachment, VipItem, Hero);
}

DESCRIBE(ShopItemBaseConf) {}

DESCRIBE(BugleGiftConf, ShopItemBaseConf) {}

DESCRIBE(BugleRefConf) {}

DESCRIBE(ExchangeRateConf, ShopItemBaseConf) {}

DESCRIBE(HeroGiftConf, ShopItemBaseConf) {}

DESCRIBE(ItemGiftConf, ShopItemBaseConf) {}

DESCRIBE(ShieldConf, ShopItemBaseConf) {}

DESCRIBE(TreasureConf, ShopItemBaseConf) {}

DESCRIBE(TreasurePerConf, ShopItemBaseConf) {}

}  // namespace Conf

DESCRIBE_ENUM(QELBugleID) { MEMBERS(GLID_Common, GLID_Empire, GLID_Colorful, GLID_Dynamic); }

DESCRIBE_ENUM(QELResType) { MEMBERS(None, Bugle, Trap, Hero, Building, Decoration); }
