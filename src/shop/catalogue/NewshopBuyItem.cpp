#include "shop/catalogue/NewshopBuyItem.h"

namespace Conf {

DESCRIBE(NewshopBuyItem::ServerNewShopData, QuvData::BaseServerData) {
  FIELDS(state, gem, gold, oil, iron, items, pet_soul, skin_list, hero);
}

DESCRIBE(NewshopBuyItem, ZVSnsEvent) { CONSTANTS(api_name); }

void NewshopBuyItem::SetSendArguments(const std::string& /*shopCode*/) { NOT_BUILT(); }

std::shared_ptr<NewshopBuyItem::ServerNewShopData> NewshopBuyItem::Data() { NOT_BUILT(); }

void NewshopBuyItem::decode() { NOT_BUILT(); }

DESCRIBE(NewshopBuyVipItem, ZVSnsEvent) {}

void NewshopBuyVipItem::SetSendArguments(int /*slotIndex*/, const std::string& /*shopCode*/) {
  NOT_BUILT();
}

std::shared_ptr<NewshopBuyItem_ServerNewShopData> NewshopBuyVipItem::Data() { NOT_BUILT(); }

void NewshopBuyVipItem::encode() { NOT_BUILT(); }

void NewshopBuyVipItem::decode() { NOT_BUILT(); }

DESCRIBE(NewshopBuyVipPet, NewshopBuyVipItem) {}

}  // namespace Conf
