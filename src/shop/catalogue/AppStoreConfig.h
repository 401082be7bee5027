// A pack that is paid with money, from the list of the backend.
#pragma once
#include "game/player/Resource.h"

#include "shop/catalogue/ItemBase.h"

class ShopItemCard;
enum Resource : int;

namespace Conf {

struct AppStoreConfig : ShopItemDatabase_ItemBase {
  std::string produce_id;
  std::string package_code;
  Resource package_type = RESOURCE_Cash;
  int enable = -1;
  std::string category;
  int sale = 0, pay = 0;  // present and full price
  int cd_time = 0;
  std::string title;
  std::string sale_str;
  std::string icon;
  std::string desc;

  using ShopItemDatabase_ItemBase::CreateCard;
  Ref<ShopItemCard> CreateCard(ShopItemCard* card) override;
  bool OnPurchase() override;
  DESCRIBED(AppStoreConfig)
};

}  // namespace Conf
