/*
 * Shows a money pack as a shop card and starts its purchase by wrapping the pack in a request for
 * the diamond purchase.
 */
#include "shop/catalogue/AppStoreConfig.h"

#include "shop/catalogue/ItemTreasure.h"
#include "shop/window/ShopItemCard.h"

namespace Conf {

DESCRIBE(AppStoreConfig, ShopItemDatabase_ItemBase) {
  FIELDS(produce_id, package_code, package_type, enable, category, sale, pay, cd_time, title,
         sale_str, icon, desc);
}

// Init gives the card its entry before OnInited runs.
Ref<ShopItemCard> AppStoreConfig::CreateCard(ShopItemCard* card) {
  card->Init(Shared(this));
  card->OnInited(shared_from_this());
  return card;
}

bool AppStoreConfig::OnPurchase() {
  ShopItemDatabase_ItemTreasure::CPurchaseRedPacket request;
  request.mTreasure = Shared(this);
  QELIABOperate::PurchaseDiamond(request);
  return true;
}

}  // namespace Conf
