#pragma once

#include "ui/QuvUIBase.h"

enum class ShopUI_CategroySk : int;
struct ShopUI_GetVipShopItemsEvent;
struct ShopUI_GetVipShopPetRefreshEvent;
struct ShopUI_GetVipShopPetsEvent;
struct ShopUI_GetVipShopRefreshEvent;
struct ShopUI_RefreshStatus;
struct ShopUI_ServerVipItemData;
struct ShopUI_VipItemList;

enum class ShopUI_CategroySk : int {
  Defenses = 0,
  Resources = 1,
  Army = 2,
  Decorations = 3,
  Treasure = 4,
  Fight = 5,
  Shield = 6,
  HeroAndEquipment = 7,
  Shop = 8,
  VipShop = 9,
  MoshenShop = 10,
  WallRune = 11,
  Wings = 12,
  HeroSoul = 13
};

class ShopUI : public QuvUIBase {
 public:
  using CategroySk = ShopUI_CategroySk;
  enum class VipShopSk : int { Normal = 0, Pet = 1 };
  using GetVipShopItemsEvent = ShopUI_GetVipShopItemsEvent;
  using GetVipShopRefreshEvent = ShopUI_GetVipShopRefreshEvent;
  using GetVipShopPetRefreshEvent = ShopUI_GetVipShopPetRefreshEvent;
  using GetVipShopPetsEvent = ShopUI_GetVipShopPetsEvent;
  using RefreshStatus = ShopUI_RefreshStatus;
  using ServerVipItemData = ShopUI_ServerVipItemData;
  using VipItemList = ShopUI_VipItemList;
  DESCRIBED(ShopUI)
};
