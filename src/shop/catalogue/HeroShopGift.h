// A hero in the shop.
#pragma once

#include "shop/catalogue/ItemBase.h"
#include "ui/dialogs/GemPromptBox.h"

class ShopItemCard;
enum class QELPurchaseType : int;

// Carries the hero and the price through the prompt. Both are set on construction, so a later
// change to the gift does not alter a prompt that is already open.
struct ShopItemDatabase_HeroShopGift_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  ShopItemDatabase_HeroShopGift_CConfirmUseDiamond(QELObjectID id = QELObjectID(0), int price = 0)
      : mId(id), mPrice(price) {}
  void Confirm() override;
  int payDiamondCount() const override { return mPrice; }

 private:
  QELObjectID mId;
  int mPrice;
  DESCRIBED(ShopItemDatabase_HeroShopGift_CConfirmUseDiamond)
};

struct ShopItemDatabase_HeroShopGift : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = ShopItemDatabase_HeroShopGift_CConfirmUseDiamond;

  using ShopItemDatabase_ItemBase::ShopItemDatabase_ItemBase;
  // Read it together with mPriceType, which says what the number counts.
  int mDiamondCost = 0;  // the price, in whatever is paid
  std::string mIcon;
  QELPurchaseType mPriceType = QELPurchaseType(0);
  QELObjectID mHeroID = QELObjectID(0);

  using ShopItemDatabase_ItemBase::CreateCard;
  // The using line above keeps the base's overload with a parent and panel visible, which this
  // override would otherwise hide.
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;
  // Static, so the hero comes from the argument and not from mHeroID.
  static void buyItemShopGift(QELObjectID id);
  void OnExchargeResReceived(const Value& argument);
  DESCRIBED(ShopItemDatabase_HeroShopGift)
};
