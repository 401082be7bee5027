#include "config/shop/ShopItemConfManager.h"

namespace Conf {

DESCRIBE(ShopItemConfManager, Conf::AConf) {
  FIELDS(cnf_defenses, cnf_armies, cnf_resources, cnf_decorations, cnf_avatars, cnf_magics,
         cnf_exchangerates, cnf_treasures, cnf_treasure_pers, cnf_shields, cnf_bugles, cnf_gifts,
         cnf_attachments, cnf_vipitems, cnf_heroes);
}

void ShopItemConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::vector<std::string> ShopItemConfManager::ProductIDs() { NOT_BUILT(); }

JsonList ShopItemConfManager::GetTypeArray(const JsonList& /*rows*/, ShopItemSk /*category*/) {
  NOT_BUILT();
}

Value ShopItemConfManager::CheckShopId(const JsonMap& /*row*/, const std::string& /*key*/) {
  NOT_BUILT();
}

void ShopItemConfManager::ConvertCustomDatas() { NOT_BUILT(); }

}  // namespace Conf
