// Items for the bag.
#pragma once

#include "shop/catalogue/ItemBase.h"
#include "ui/dialogs/GemPromptBox.h"

class ShopItemCard;
enum class QELPurchaseType : int;

// Holds only the id and the price, so it can finish the purchase without the item.
struct ShopItemDatabase_ItemShopGift_CConfirmUseDiamond : GemPromptBox_IConfirmUseDiamond {
  ShopItemDatabase_ItemShopGift_CConfirmUseDiamond(QELObjectID id = QELObjectID(0), int price = 0)
      : mId(id), mPrice(price) {}
  void Confirm() override;
  int payDiamondCount() const override { return mPrice; }

 private:
  QELObjectID mId;
  // Counted in the resource that is paid, as pay also uses this step for iron.
  int mPrice;
  DESCRIBED(ShopItemDatabase_ItemShopGift_CConfirmUseDiamond)
};

struct ShopItemDatabase_ItemShopGift : ShopItemDatabase_ItemBase {
  using CConfirmUseDiamond = ShopItemDatabase_ItemShopGift_CConfirmUseDiamond;

  std::string mIcon;
  // Decides which resource is checked and whether the player is asked first.
  QELPurchaseType mPriceType = QELPurchaseType(0);

  ShopItemDatabase_ItemShopGift() = default;
  ShopItemDatabase_ItemShopGift(QELObjectID id, int price, std::string icon, QELPurchaseType type)
      : ShopItemDatabase_ItemBase(id),
        mIcon(std::move(icon)),
        mPriceType(type),
        mDiamondCost(price) {}
  int DiamondCost() const { return mDiamondCost; }  // the price, in whatever is paid
  using ShopItemDatabase_ItemBase::CreateCard;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;
  // Static, so that the confirm step can call it with nothing but an id.
  static void buyItemShopGift(QELObjectID id);
  // Bound as a delegate in OnPurchase; the argument is ignored.
  void OnExchargeResReceived(const Value& argument);

 private:
  int mDiamondCost = 0;
  DESCRIBED(ShopItemDatabase_ItemShopGift)
};

// Bought exactly like its parent; only the type that its card receives differs.
struct ShopItemDatabase_ItemShopAttachment : ShopItemDatabase_ItemShopGift {
  using ShopItemDatabase_ItemBase::CreateCard;
  using ShopItemDatabase_ItemShopGift::ShopItemDatabase_ItemShopGift;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  DESCRIBED(ShopItemDatabase_ItemShopAttachment)
};
