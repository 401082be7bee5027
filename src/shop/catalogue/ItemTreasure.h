#pragma once

#include "channels/QELIABOperate.h"
#include "shop/catalogue/ItemBase.h"
#include "ui/GemPromptBox.h"

struct ShopItemDatabase_ItemTreasure_CConfirmUseDiamond;
struct ShopItemDatabase_ItemTreasure_CPurchaseDiamond;
struct ShopItemDatabase_ItemTreasure_CPurchaseRedPacket;

struct ShopItemDatabase_CExchangeConfirmUsedGem : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(ShopItemDatabase_CExchangeConfirmUsedGem)
};

struct ShopItemDatabase_ItemTreasure : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = ShopItemDatabase_ItemTreasure_CConfirmUseDiamond;
  using CPurchaseDiamond = ShopItemDatabase_ItemTreasure_CPurchaseDiamond;
  using CPurchaseRedPacket = ShopItemDatabase_ItemTreasure_CPurchaseRedPacket;
  DESCRIBED(ShopItemDatabase_ItemTreasure)
};

struct ShopItemDatabase_ItemTreasure_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  DESCRIBED(ShopItemDatabase_ItemTreasure_CConfirmUseDiamond)
};

struct ShopItemDatabase_ItemTreasure_CPurchaseDiamond : QELIABOperate_IRequest {
  DESCRIBED(ShopItemDatabase_ItemTreasure_CPurchaseDiamond)
};

struct ShopItemDatabase_ItemTreasure_CPurchaseRedPacket : QELIABOperate_IRequest {
  DESCRIBED(ShopItemDatabase_ItemTreasure_CPurchaseRedPacket)
};

struct ShopItemDatabase_ItemTreasureCooldown : ShopItemDatabase_ItemTreasure {
  DESCRIBED(ShopItemDatabase_ItemTreasureCooldown)
};

struct ShopItemDatabase_ItemTreasureFill : ShopItemDatabase_ItemTreasure {
  DESCRIBED(ShopItemDatabase_ItemTreasureFill)
};

struct ShopItemDatabase_ItemTreasureOnce : ShopItemDatabase_ItemTreasure {
  DESCRIBED(ShopItemDatabase_ItemTreasureOnce)
};

struct ShopItemDatabase_ItemTreasurePer : ShopItemDatabase_ItemTreasure {
  DESCRIBED(ShopItemDatabase_ItemTreasurePer)
};
