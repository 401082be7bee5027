/*
 * Names the fields by which each record of the built-in shop list is described, fills in the
 * readable names of the bugle records and lists the product ids of the diamond packs. The records
 * with a price reduction name their common base, so its field is described once for all of them.
 */
#include "shop/catalogue/ShopItemPredefinedData.h"

#include "game/QELUtility.h"

DESCRIBE(ShopItemPredefinedData::Novel) { FIELDS(number); }

DESCRIBE(ShopItemPredefinedData::PriceOff) { FIELDS(off); }

DESCRIBE(ShopItemPredefinedData::ExchangeRate) { FIELDS(platform, rate); }

DESCRIBE(ShopItemPredefinedData::Treasure) {
  FIELDS(m_Id, m_Out, m_Resource, m_In, m_Favorable, m_Icon, m_Org, m_Now, s_CD, m_Desc,
         m_NextFavorables, m_Novel);
}

DESCRIBE(ShopItemPredefinedData::TreasurePer) { FIELDS(m_Id, m_Out, m_In, m_Per, m_Icon); }

// Lists sOut but not mOut, which is no part of the stored data; refresh copies it over.
DESCRIBE(ShopItemPredefinedData::Shield, ShopItemPredefinedData_PriceOff) {
  FIELDS(m_Id, m_Remain, m_Icon, sOut, m_Novel);
}

DESCRIBE(ShopItemPredefinedData::BugleRef) {
  FIELDS(m_name, m_id, m_ResType, m_pack, m_PurchaseType, m_price, m_number);
}

// The name follows from the id, so any text set by hand is overwritten.
void ShopItemPredefinedData_BugleRef::refresh() { m_name = enumText(m_id); }

DESCRIBE(ShopItemPredefinedData::BugleGift) {
  FIELDS(m_name, shopId, shopType, shopPack, shopPurchaseType, shopPrice, shopBugleRefs);
}

void ShopItemPredefinedData_BugleGift::refresh() {
  m_name = enumText(shopId);
  // Taken by reference, so that the stored entries get their names and not copies of them.
  for (ShopItemPredefinedData_BugleRef& ref : shopBugleRefs) ref.refresh();
}

DESCRIBE(ShopItemPredefinedData::ItemGift, ShopItemPredefinedData_PriceOff) {
  FIELDS(name, m_Id, price, price_type, item_code, num, m_Icon, m_Novel);
}

DESCRIBE(ShopItemPredefinedData::ItemAttachment, ShopItemPredefinedData_PriceOff) {
  FIELDS(name, m_Id, price, price_type, item_code, num, m_Icon, m_Novel);
}

DESCRIBE(ShopItemPredefinedData::HeroGift, ShopItemPredefinedData_PriceOff) {
  FIELDS(m_Id, price_type, m_HeroID, price, m_Icon, m_Novel);
}

DESCRIBE(ShopItemPredefinedData, DataAsset) {
  FIELDS(m_Defenses, m_Army, m_Resources, m_Decorations, m_ExchangeRate, m_Treasure, m_TreasurePer,
         m_Shield, m_Avatars, m_Magics, m_BugleRefs, m_Bugles, m_Gifts, m_attachments, m_vipItems,
         m_Heros);
}

std::vector<std::string> ShopItemPredefinedData::ProductIDs() const {
  std::vector<std::string> ids;
  for (const auto& pack : m_Treasure) {
    // Packs for other resources and packs without an id are left out. An id of 1001 becomes the
    // text "1001"; the order of the list is kept, and so are duplicates.
    if (pack->m_Resource == RESOURCE_Diamond && pack->m_Id != ID_None) {
      ids.push_back(std::to_string(pack->m_Id));
    }
  }
  return ids;
}
