#include "shop/window/ShopItemCard.h"

DESCRIBE(ShopItemCard, Component) {
  PARTS(m_ItemName, m_TimeLabel, m_OutgoResourceCount, m_OutgoResourceIcon, m_BtnInfo, m_Intro);
  HANDLERS(OnClick, OnInfoClick, OnInited);
}

void ShopItemCard::OnClick() { NOT_BUILT(); }

void ShopItemCard::IsFree(bool /*free*/) { NOT_BUILT(); }

void ShopItemCard::Enable() { NOT_BUILT(); }

void ShopItemCard::Disable() { NOT_BUILT(); }

void ShopItemCard::CheckResource(Resource /*resource*/, int /*count*/) { NOT_BUILT(); }

void ShopItemCard::OnInfoClick() { NOT_BUILT(); }

int ShopItemCard::GetItemId() const { NOT_BUILT(); }

void ShopItemCard::OnInited(const std::shared_ptr<ShopItemDatabase_ItemBase>& /*item*/) {
  NOT_BUILT();
}

void ShopItemCard::_Init(const std::shared_ptr<ShopItemDatabase_ItemBase>& /*item*/,
                         bool /*isAvailable*/) {
  NOT_BUILT();
}
