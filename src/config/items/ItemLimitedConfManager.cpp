#include "config/items/ItemLimitedConfManager.h"

#include "config/items/QELItemConf.h"
#include "game/PlayerManager.h"

namespace Conf {

DESCRIBE(ItemLimitedConfManager, Conf::AConf) {}

void ItemLimitedConfManager::ParseServerConf(const std::string& bts) {
  cnf_items = std::make_shared<Rows<QELItemConf>>(ReadRows<QELItemConf>(DecodeRows(bts)));
}

void ItemLimitedConfManager::OnLoadAssetsComplete() {
  BaseConf::OnLoadAssetsComplete();
  InitPlayerData();
}

void ItemLimitedConfManager::InitPlayerData() { PlayerManager::instance()->InitItems(); }

}  // namespace Conf
