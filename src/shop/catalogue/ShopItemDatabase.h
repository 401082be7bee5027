#pragma once

struct ShopItemDatabase_CExchangeConfirmUsedGem;
struct ShopItemDatabase_HeroShopGift;
struct ShopItemDatabase_ItemBase;
struct ShopItemDatabase_ItemBuilding;
struct ShopItemDatabase_ItemShield;
struct ShopItemDatabase_ItemShopAttachment;
struct ShopItemDatabase_ItemShopGift;
struct ShopItemDatabase_ItemTreasure;
struct ShopItemDatabase_ItemTreasureCooldown;
struct ShopItemDatabase_ItemTreasureFill;
struct ShopItemDatabase_ItemTreasureOnce;
struct ShopItemDatabase_ItemTreasurePer;

struct ShopItemDatabase {
  using CExchangeConfirmUsedGem = ShopItemDatabase_CExchangeConfirmUsedGem;
  using ItemBase = ShopItemDatabase_ItemBase;
  using HeroShopGift = ShopItemDatabase_HeroShopGift;
  using ItemBuilding = ShopItemDatabase_ItemBuilding;
  using ItemShield = ShopItemDatabase_ItemShield;
  using ItemShopGift = ShopItemDatabase_ItemShopGift;
  using ItemShopAttachment = ShopItemDatabase_ItemShopAttachment;
  using ItemTreasure = ShopItemDatabase_ItemTreasure;
  using ItemTreasureCooldown = ShopItemDatabase_ItemTreasureCooldown;
  using ItemTreasureFill = ShopItemDatabase_ItemTreasureFill;
  using ItemTreasureOnce = ShopItemDatabase_ItemTreasureOnce;
  using ItemTreasurePer = ShopItemDatabase_ItemTreasurePer;
  DESCRIBED(ShopItemDatabase)
};
