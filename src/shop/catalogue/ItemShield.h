// Protection from attacks for a while.
#pragma once

#include "shop/catalogue/ItemBase.h"
#include "ui/dialogs/GemPromptBox.h"

class ShopItemCard;

// Keeps its own copies of the values, so Confirm does not need the shop item that made it.
struct ShopItemDatabase_ItemShield_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  ShopItemDatabase_ItemShield_CConfirmUseDiamond(QELObjectID id = QELObjectID(0), int price = 0,
                                                 int seconds = 0)
      : mId(id), mPrice(price), mRemainTime(seconds) {}
  void Confirm() override;
  int payDiamondCount() const override { return mPrice; }

 private:
  QELObjectID mId;
  int mPrice;
  // In seconds; goes unchanged to SetPlayerShield.
  int mRemainTime;
  DESCRIBED(ShopItemDatabase_ItemShield_CConfirmUseDiamond)
};

// Buying only opens the gem prompt; the shield itself is set in CConfirmUseDiamond::Confirm.
struct ShopItemDatabase_ItemShield : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = ShopItemDatabase_ItemShield_CConfirmUseDiamond;

  std::string mIcon;

  ShopItemDatabase_ItemShield() = default;
  ShopItemDatabase_ItemShield(QELObjectID id, int price, int seconds, std::string icon)
      : ShopItemDatabase_ItemBase(id),
        mIcon(std::move(icon)),
        mDiamondCost(price),
        mRemainTime(seconds) {}
  int DiamondCost() const { return mDiamondCost; }
  int RemainTime() const { return mRemainTime; }
  using ShopItemDatabase_ItemBase::CreateCard;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;

 private:
  // In gems, since OnPurchase checks it against RESOURCE_Diamond.
  int mDiamondCost = 0;
  // In seconds, copied into the confirm step when the purchase begins.
  int mRemainTime = 0;
  DESCRIBED(ShopItemDatabase_ItemShield)
};
