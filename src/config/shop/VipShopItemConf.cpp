#include "config/shop/VipShopItemConf.h"

namespace Conf {

DESCRIBE(VipShopItemConf, NewShopItemConfig) { FIELDS(available_stack); }

Ref<ShopItemCard> VipShopItemConf::CreateCard(ShopItemCard* /*card*/) { NOT_BUILT(); }

bool VipShopItemConf::OnPurchase() { NOT_BUILT(); }

void VipShopItemConf::BuyNewShopVipItem() { NOT_BUILT(); }

void VipShopItemConf::OnVipItemReceived(const std::shared_ptr<ZVSnsEvent>& /*evt*/) { NOT_BUILT(); }

DESCRIBE(VipShopItemConf::CConfirmUseDiamond, GemPromptBox::IConfirmUseDiamond) {}

void VipShopItemConf::CConfirmUseDiamond::Confirm() { NOT_BUILT(); }

}  // namespace Conf
