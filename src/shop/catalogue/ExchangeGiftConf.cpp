#include "shop/catalogue/ExchangeGiftConf.h"

namespace Conf {

DESCRIBE(ExchangeGiftConf, ShopItemDatabase_ItemBase) {
  FIELDS(award_id, shop_code, category, type, display_order, title_icon, title, icon, description,
         pay, pay_str, gem, enable, award_message, mode, awards);
}

Ref<ShopItemCard> ExchangeGiftConf::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool ExchangeGiftConf::OnPurchase() { NOT_BUILT(); }

}  // namespace Conf
