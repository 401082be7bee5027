#include "shop/catalogue/AppStoreConfig.h"

namespace Conf {

DESCRIBE(AppStoreConfig, ShopItemDatabase_ItemBase) {
  FIELDS(produce_id, package_code, package_type, enable, category, sale, pay, cd_time, title,
         sale_str, icon, desc);
}

Ref<ShopItemCard> AppStoreConfig::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool AppStoreConfig::OnPurchase() { NOT_BUILT(); }

}  // namespace Conf
