#pragma once

namespace Conf {

enum class ShopItemSk : int {
  None = 0,
  Defense = 1,
  Army = 2,
  Resource = 3,
  Decoration = 4,
  Avatar = 5,
  Magic = 6,
  ExchangeRate = 7,
  Treasure = 8,
  TreasurePer = 9,
  Shield = 10,
  BugleRef = 11,
  Bugle = 12,
  Gift = 13,
  Attachment = 14,
  VipItem = 15,
  Hero = 16
};

}  // namespace Conf

enum QELBugleID : int {
  GLID_Common = 1000,
  GLID_Empire = 1001,
  GLID_Colorful = 1002,
  GLID_Dynamic = 1003
};

enum class QELResType : int {
  None = 0,
  Bugle = 1,
  Trap = 2,
  Hero = 3,
  Building = 4,
  Decoration = 5
};

namespace Conf {

struct ShopItemBaseConf {
  virtual ~ShopItemBaseConf() = default;
  DESCRIBED(ShopItemBaseConf)
};

struct BugleGiftConf : ShopItemBaseConf {
  DESCRIBED(BugleGiftConf)
};

struct BugleRefConf {
  DESCRIBED(BugleRefConf)
};

struct ExchangeRateConf : ShopItemBaseConf {
  DESCRIBED(ExchangeRateConf)
};

struct HeroGiftConf : ShopItemBaseConf {
  DESCRIBED(HeroGiftConf)
};

struct ItemGiftConf : ShopItemBaseConf {
  DESCRIBED(ItemGiftConf)
};

struct ShieldConf : ShopItemBaseConf {
  DESCRIBED(ShieldConf)
};

struct TreasureConf : ShopItemBaseConf {
  DESCRIBED(TreasureConf)
};

struct TreasurePerConf : ShopItemBaseConf {
  DESCRIBED(TreasurePerConf)
};

}  // namespace Conf
