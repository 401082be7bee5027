#include "shop/catalogue/NewShopItemConfig.h"

namespace Conf {

DESCRIBE(NewShopItemConfig::CConfirmUseDiamond, GemPromptBox_IConfirmUseDiamond) {
  FIELDS(mData, mOutgoCount);
}

void NewShopItemConfig_CConfirmUseDiamond::Confirm() { NOT_BUILT(); }

DESCRIBE(NewShopItemConfig, ShopItemDatabase_ItemBase) {
  FIELDS(shop_code, price_type, enable, price, category, display_order, title, background, icon,
         desc, param_1, param_2, param_3, param_4, param_5, param_6, param_7, param_8, param_9);
}

void NewShopItemConfig::ParseId() { NOT_BUILT(); }

Ref<ShopItemCard> NewShopItemConfig::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool NewShopItemConfig::OnPurchase() { NOT_BUILT(); }

bool NewShopItemConfig::BuyBuilding() { NOT_BUILT(); }

void NewShopItemConfig::BuyNewShopItem() { NOT_BUILT(); }

void NewShopItemConfig::OnExchargeResReceived(const Value& /*argument*/) { NOT_BUILT(); }

int NewShopItemConfig::MaxWingNum() const { NOT_BUILT(); }

bool NewShopItemConfig::IsPetRequired() const { NOT_BUILT(); }

std::string NewShopItemConfig::PetRequiredDesc() const { NOT_BUILT(); }

}  // namespace Conf
