#include "shop/window/ShopUI.h"

DESCRIBE_ENUM(ShopUI_CategroySk) {
  MEMBERS(Defenses, Resources, Army, Decorations, Treasure, Fight, Shield, HeroAndEquipment, Shop,
          VipShop, MoshenShop, WallRune, Wings, HeroSoul);
}

DESCRIBE(ShopUI, QuvUIBase) {}

DESCRIBE_ENUM(ShopUI::VipShopSk) { MEMBERS(Normal, Pet); }
