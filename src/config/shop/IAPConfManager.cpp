/*
 * Joins the diamond packs of the older shop to the names a store has for them. Rows are found by
 * the id of the treasure, and StoreIds walks the treasures of ShopItemConfManager to pick the
 * matching ones.
 */
#include "config/shop/IAPConfManager.h"

#include "config/shop/ShopItemBaseConf.h"
#include "config/shop/ShopItemConfManager.h"

namespace Conf {

DESCRIBE(IAPConfManager, Conf::AConf) {}

void IAPConfManager::ParseServerConf(const std::string& bts) {
  mStoreCnfs = ReadRows<StoreConf>(DecodeRows(bts));
}

std::shared_ptr<IAPConfManager::StoreConf> IAPConfManager::GetConf(QELObjectID iid) {
  return Find<&StoreConf::treasure_id>(mStoreCnfs, iid);
}

std::vector<std::string> IAPConfManager::StoreIds() {
  std::vector<std::string> ids;
  for (const std::shared_ptr<TreasureConf>& pack : ShopItemConfManager::Instance()->cnf_treasures) {
    const bool forMoney = pack->m_Resource == RESOURCE_Diamond && pack->m_Id != ID_None;
    // A pack without a row here is left out, so the result can be shorter than the list of packs
    // and its positions do not correspond.
    if (const auto conf = forMoney ? GetConf(pack->m_Id) : nullptr) ids.push_back(conf->iap_id);
  }
  return ids;
}

DESCRIBE(IAPConfManager::StoreConf) { FIELDS(treasure_id, iap_id, iap_type); }

}  // namespace Conf
