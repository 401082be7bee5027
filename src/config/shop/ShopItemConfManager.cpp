/*
 * Splits one table by its category column and reads each share into a list with the row type that
 * fits. The treasures then get their text converted, which makes them ready for use. ProductIDs
 * picks the diamond packs on sale out of the finished list.
 */
#include "config/shop/ShopItemConfManager.h"

#include "config/core/TableFile.h"
#include "config/shop/ShopItemBaseConf.h"

namespace Conf {

DESCRIBE(ShopItemConfManager, Conf::AConf) {
  FIELDS(cnf_defenses, cnf_armies, cnf_resources, cnf_decorations, cnf_avatars, cnf_magics,
         cnf_exchangerates, cnf_treasures, cnf_treasure_pers, cnf_shields, cnf_bugles, cnf_gifts,
         cnf_attachments, cnf_vipitems, cnf_heroes);
}

void ShopItemConfManager::ParseServerConf(const std::string& bts) {
  // The split comes first because the category decides which type, and so which columns, a row is
  // read with.
  Dictionary<ShopItemSk, TableRows> rows = SplitRows<ShopItemSk>(DecodeRows(bts), "category");
  // The first six lists need no columns beyond the shared ones, so the base type is enough.
  cnf_defenses = ReadRows<ShopItemBaseConf>(rows[ShopItemSk::Defense]);
  cnf_armies = ReadRows<ShopItemBaseConf>(rows[ShopItemSk::Army]);
  cnf_resources = ReadRows<ShopItemBaseConf>(rows[ShopItemSk::Resource]);
  cnf_decorations = ReadRows<ShopItemBaseConf>(rows[ShopItemSk::Decoration]);
  cnf_avatars = ReadRows<ShopItemBaseConf>(rows[ShopItemSk::Avatar]);
  cnf_magics = ReadRows<ShopItemBaseConf>(rows[ShopItemSk::Magic]);
  cnf_exchangerates = ReadRows<ExchangeRateConf>(rows[ShopItemSk::ExchangeRate]);
  cnf_treasures = ReadRows<TreasureConf>(rows[ShopItemSk::Treasure]);
  cnf_treasure_pers = ReadRows<TreasurePerConf>(rows[ShopItemSk::TreasurePer]);
  cnf_shields = ReadRows<ShieldConf>(rows[ShopItemSk::Shield]);
  // Gifts, attachments and VIP items have the same columns but stay in lists of their own.
  cnf_gifts = ReadRows<ItemGiftConf>(rows[ShopItemSk::Gift]);
  cnf_attachments = ReadRows<ItemGiftConf>(rows[ShopItemSk::Attachment]);
  cnf_vipitems = ReadRows<ItemGiftConf>(rows[ShopItemSk::VipItem]);
  cnf_heroes = ReadRows<HeroGiftConf>(rows[ShopItemSk::Hero]);
  // Horns are nested: the list holds packs and each pack has its own BugleRefConf rows, so
  // ReadRows is not used here. The column m_Id serves as the key.
  CopyCombatDataToConfList<BugleRefConf>(cnf_bugles, rows[ShopItemSk::Bugle], {"m_Id"},
                                         &ShopItemConfManager::CheckEnumKeyVal);
  // Must follow the reading, as it works on the filled text columns. Only these two kinds of row
  // override ConvertCustomData.
  for (const std::shared_ptr<TreasureConf>& row : cnf_treasures) row->ConvertCustomData();
  for (const std::shared_ptr<TreasurePerConf>& row : cnf_treasure_pers) row->ConvertCustomData();
}

std::vector<std::string> ShopItemConfManager::ProductIDs() {
  CheckLazyLoad();
  std::vector<std::string> ids;
  for (const std::shared_ptr<TreasureConf>& pack : cnf_treasures) {
    // Unlike IAPConfManager::StoreIds this leaves out disabled packs, and it gives the game's own
    // number as text, not the name used in the store.
    if (pack->enable > 0 && pack->m_Resource == RESOURCE_Diamond && pack->m_Id != ID_None)
      ids.push_back(std::to_string(pack->m_Id));
  }
  return ids;
}

}  // namespace Conf
