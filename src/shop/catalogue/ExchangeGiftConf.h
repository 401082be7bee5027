// A gift that is paid with money and comes as buildings.
#pragma once

#include "shop/catalogue/ItemBase.h"

class ShopItemCard;

namespace Conf {
struct ExchangeAwardsData;
}  // namespace Conf

namespace Conf {

struct ExchangeGiftConf : ShopItemDatabase_ItemBase {
  std::string award_id;
  std::string shop_code;
  std::string category;
  int type = 0;
  int display_order = 0;
  std::string title_icon, title, icon, description;
  std::string pay, pay_str;
  int gem = 0;
  int enable = 0;
  std::string award_message;
  int mode = 0;
  std::shared_ptr<ExchangeAwardsData> awards;

  using ShopItemDatabase_ItemBase::CreateCard;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;
  DESCRIBED(ExchangeGiftConf)
};

}  // namespace Conf
