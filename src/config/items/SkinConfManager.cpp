#include "config/items/SkinConfManager.h"

namespace Conf {

DESCRIBE(SkinConfManager, Conf::AConf) { FIELDS(cnf_item_skins, cnf_client_skin_effects); }

void SkinConfManager::ParseServerConf(const std::string& /*bts*/) { NOT_BUILT(); }

std::shared_ptr<SkinConf> SkinConfManager::GetConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<SkinLevelConf> SkinConfManager::GetSkinLevelConf(const std::string& /*item_code*/,
                                                                 int /*level*/) {
  NOT_BUILT();
}

std::shared_ptr<ItemEffectConf> SkinConfManager::GetEffectConf(const std::string& /*item_code*/) {
  NOT_BUILT();
}

std::shared_ptr<ItemEffectUpgradeConf> SkinConfManager::GetEffectUpgradeConf(
    const std::string& /*item_code*/, int /*level*/) {
  NOT_BUILT();
}

void SkinConfManager::ParseSkinEquipHeroes() { NOT_BUILT(); }

}  // namespace Conf
